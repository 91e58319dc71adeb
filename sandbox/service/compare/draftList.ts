/*
 * Describes one version as an entry of the draft list; the comparison takes its name, price and
 * status from here too, so both agree. Where the order's solution is this very version, the
 * order's name and time win over the version's own.
 */
import type { DraftListItem } from '@/module/decoration/compare/drafts/types';
import { timeText } from '../dates';
import type { Order } from '../order/orders';
import { askedSolution } from '../solution/designs/solutions';
import { wasOrdered } from '../solution/orderSolution';
import { versionName } from '../solution/planList';
import type { Version } from '../solution/Version';
import { solutionStatusOf } from '../solution/views/detail';
import type { World } from '../World';

const SignStatus = { signed: 1, draft: 2, history: 3 };
const PurchaseType = { app: 1, store: 2 };

export function draftListItem(world: World, order: Order, version: Version): DraftListItem {
  const signed = order.solution?.versionId === version.versionId ? order.solution : undefined;
  // If the order holds version 5, version 5 gets status 1 whatever this says; another version gets
  // 3 if it was ordered before, otherwise 2.
  const unsignedStatus = wasOrdered(world, version) ? SignStatus.history : SignStatus.draft;
  return {
    draftId: version.versionId,
    draftProfileNum: version.versionId,
    solutionId: version.solutionId,
    draftName: signed?.name ?? versionName(version),
    totalPrice: version.price,
    draftSignStatus: signed ? SignStatus.signed : unsignedStatus,
    updateTime: timeText(signed?.orderedAt ?? version.savedAt).slice(0, 16),
    purchaseType: signed?.isOffline ? PurchaseType.store : PurchaseType.app,
    standardHardSolutionFlag: 1,
    solutionStatus: solutionStatusOf(askedSolution(version.solutionId)),
  };
}
