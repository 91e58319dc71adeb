/*
 * Asks the server what can be added to or swapped in the chosen scheme and keeps the answers for
 * the wizard. Three functions take a WizardRun, read the order type and the chosen rooms and
 * programs from its state, and answer with a boolean. One of them stores its groups in the run's
 * state, the other two hand JSON to CaseWizardCache. The fourth works for a page instead and puts
 * the replaceable rooms both in the run and on the screen.
 */
import { MathUtils } from '@/component/common/money/MathUtils';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { type Id, payloadOf } from '@/services';
import { ProductProgramService } from '../api/ProductProgramService';
import { CaseWizardCache } from '../CaseWizardCache';
import { CaseWizardState, type WizardRun } from '../CaseWizardState';
import type { ReplaceRoom } from '../types';
import type { RunPage } from './LoadingPage';

// The three checks store what is on offer and resolve with whether there is any. A failure counts as none.

export async function querySolutionExtraInfo({ state, update }: WizardRun): Promise<boolean> {
  const body = { roomIds: state.roomIdList, programIds: state.programIdList };
  const extras = payloadOf(await ProductProgramService.querySolutionExtraInfo.send(body));
  // An empty list is turned into null, so null is the one sign of no offer that the result below
  // has to test.
  const groups = extras?.optionalSoftSpaceList?.length ? extras.optionalSoftSpaceList : null;
  // The original is a deep copy, so edits to the groups in use leave it unchanged. With no offer
  // the update still runs and replaces the groups of an earlier query.
  update({ optionalSoftSpaceList: groups, originOptionalSoftSpaceList: deepCopy(groups) });
  return groups !== null;
}

export async function querySolutionStandardUpgrades(run: WizardRun): Promise<boolean> {
  const { orderType, roomIdList, caseRowData } = run.state;
  const programId = caseRowData?.programListModel?.programId;
  const offer = payloadOf(
    await ProductProgramService.querySolutionStandardUpgrades.send({ orderType, programId, roomIdList }),
  );
  if (!offer?.upgradesList?.length) return false;
  const items = offer.upgradesList.flatMap(({ upgradeItems }) => upgradeItems ?? []);
  // The fees are rounded in place on the SKUs inside offer, so this loop has to run before offer
  // is turned into JSON below.
  for (const sku of items.flatMap(({ skuInfos }) => skuInfos ?? [])) {
    for (const fee of ['upgradeFee', 'upgradeCostFee', 'discountUpgradeFee'] as const)
      sku[fee] = MathUtils.roundNumber(sku[fee]);
  }
  CaseWizardCache.saveUpdatePatchInfo(run, JSON.stringify(offer));
  return true;
}

export async function queryAddBagByProgramIds(run: WizardRun): Promise<boolean> {
  const { ORDER_CASE, ORDER_SPACE } = CaseWizardState;
  const { orderType, caseRowData } = run.state;
  const whole = [caseRowData?.programListModel?.programId];
  // A whole-case order asks with its single program, a per-space order with the programs of its
  // rooms. Another order type finds no entry and sends an empty list.
  const programIdList = { [ORDER_CASE]: whole, [ORDER_SPACE]: run.state.programIdList }[orderType] ?? [];
  const offer = payloadOf(await ProductProgramService.queryAddBagByProgramIds.send({ programIdList }));
  if (!offer?.addBagList?.length) return false;
  CaseWizardCache.saveAddBagInfo(run, JSON.stringify(offer.addBagList));
  return true;
}

export async function queryOptionalSpaceList(
  page: RunPage<{ replaceRoomList?: ReplaceRoom[] | null }>,
  programId?: Id,
) {
  const offer = payloadOf(await ProductProgramService.queryOptionalSpaceList.send({ programId }));
  // The page may have closed during the request, and then neither the run nor the page is touched.
  if (!page.scope.isOpen) return;
  // Each design gets an isSelect flag that starts true just where isDefault is 1. A failed or
  // empty answer gives null.
  const replaceRoomList =
    offer?.replaceRoomList?.map((room) => ({
      ...room,
      optionalSpaceList: room.optionalSpaceList?.map((design) => ({
        ...design,
        isSelect: design.isDefault === 1,
      })),
    })) ?? null;
  // The run keeps a separate copy as the starting point, and the rooms replaced earlier are reset
  // to null because they belonged to the previous list.
  page.run.update({ originReplaceRoomList: deepCopy(replaceRoomList), optionalReplaceRoomList: null });
  page.setState({ replaceRoomList });
}
