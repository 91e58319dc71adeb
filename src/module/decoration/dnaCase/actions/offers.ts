import { MathUtils } from '@/component/common/money/MathUtils';
import { deepCopy } from '@/component/common/utils/deepCopy';
import type { ChangingPage } from '@/component/page';
import { type Id, payloadOf } from '@/services';
import { ProductProgramService } from '../api/ProductProgramService';
import { CaseWizardCache } from '../CaseWizardCache';
import { CaseWizardState, updateWizard } from '../CaseWizardState';
import type { ReplaceRoom, Scheme } from '../types';

// The three checks store what is on offer and resolve with whether there is any. A failure counts as none.

export async function querySolutionExtraInfo(roomIds: Id[], programIds: Id[]): Promise<boolean> {
  const extras = payloadOf(await ProductProgramService.querySolutionExtraInfo.send({ roomIds, programIds }));
  const groups = extras?.optionalSoftSpaceList?.length ? extras.optionalSoftSpaceList : null;
  updateWizard({ optionalSoftSpaceList: groups, originOptionalSoftSpaceList: deepCopy(groups) });
  return groups !== null;
}

export async function querySolutionStandardUpgrades(
  orderType: number,
  programId: Id | undefined,
  roomIdList: Id[],
): Promise<boolean> {
  const offer = payloadOf(
    await ProductProgramService.querySolutionStandardUpgrades.send({ orderType, programId, roomIdList }),
  );
  if (!offer?.upgradesList?.length) return false;
  const items = offer.upgradesList.flatMap(({ upgradeItems }) => upgradeItems ?? []);
  for (const sku of items.flatMap(({ skuInfos }) => skuInfos ?? [])) {
    for (const fee of ['upgradeFee', 'upgradeCostFee', 'discountUpgradeFee'] as const)
      sku[fee] = MathUtils.roundNumber(sku[fee]);
  }
  CaseWizardCache.saveUpdatePatchInfo(JSON.stringify(offer));
  return true;
}

export async function queryAddBagByProgramIds(
  scheme: Scheme | undefined,
  orderType: number,
): Promise<boolean> {
  const { ORDER_CASE, ORDER_SPACE } = CaseWizardState;
  const programIdList =
    { [ORDER_CASE]: [scheme?.programId], [ORDER_SPACE]: CaseWizardState.programIdList }[orderType] ?? [];
  const offer = payloadOf(await ProductProgramService.queryAddBagByProgramIds.send({ programIdList }));
  if (!offer?.addBagList?.length) return false;
  CaseWizardCache.saveAddBagInfo(JSON.stringify(offer.addBagList));
  return true;
}

export async function queryOptionalSpaceList(
  page: ChangingPage<{ replaceRoomList?: ReplaceRoom[] | null }>,
  programId?: Id,
) {
  const offer = payloadOf(await ProductProgramService.queryOptionalSpaceList.send({ programId }));
  if (!page.scope.isOpen) return;
  const replaceRoomList =
    offer?.replaceRoomList?.map((room) => ({
      ...room,
      optionalSpaceList: room.optionalSpaceList?.map((design) => ({
        ...design,
        isSelect: design.isDefault === 1,
      })),
    })) ?? null;
  updateWizard({ originReplaceRoomList: deepCopy(replaceRoomList), optionalReplaceRoomList: null });
  page.setState({ replaceRoomList });
}
