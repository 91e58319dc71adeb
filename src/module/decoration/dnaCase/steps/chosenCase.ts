import { CaseWizardCache } from '../CaseWizardCache';
import { noChoices, updateWizard, type WizardValues } from '../CaseWizardState';
import type { CaseEntry, SchemeDetail, SchemeSpace } from '../types';

const LIVING_ROOM = '客厅';

/** The record of the chosen case that the later steps show. */
export function toChosenCase(
  detail: SchemeDetail,
  headImage: (livingRoom: SchemeSpace) => string | undefined,
): CaseEntry {
  const { seriesName, programId, name, styleName, price, category } = detail;
  const spaces = detail.spaceList ?? [];
  const livingRoom = spaces.findLast(({ spaceName }) => spaceName === LIVING_ROOM);
  return {
    seriesName,
    programListModel: {
      programId,
      name,
      style: styleName,
      price,
      discountPrice: price,
      category,
      headImgUrl: (livingRoom && headImage(livingRoom)) ?? '',
      allImages: spaces.flatMap(({ spaceImgList }, index) => spaceImgList?.[index] ?? []),
    },
  };
}

export function chooseCase(selectCase: CaseEntry): void {
  updateWizard({ selectCase });
  CaseWizardCache.saveSelectedCase(JSON.stringify(selectCase));
}

/** Starts the way to an order. Nothing of an earlier scheme, ordered or abandoned, comes along. */
export function startRoad(
  orderType: number,
  price: number,
  ids: Pick<WizardValues, 'roomIdList' | 'programIdList'>,
): void {
  updateWizard({
    ...noChoices(),
    ...ids,
    orderType,
    price_case: price,
    price_discount_case: price,
    baseCasePrice: price,
    createdOrder: null,
  });
}
