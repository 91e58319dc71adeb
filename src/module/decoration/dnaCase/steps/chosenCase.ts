import { CaseWizardCache } from '../CaseWizardCache';
import { noChoices, type WizardRun, type WizardValues } from '../CaseWizardState';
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

export function chooseCase(run: WizardRun, selectCase: CaseEntry): void {
  run.update({ selectCase });
  CaseWizardCache.saveSelectedCase(run, JSON.stringify(selectCase));
}

/** Starts the way to an order. Nothing of an earlier scheme, ordered or abandoned, comes along. */
export function startRoad(
  run: WizardRun,
  orderType: number,
  price: number,
  ids: Pick<WizardValues, 'roomIdList' | 'programIdList'>,
): void {
  run.update({
    ...noChoices(),
    ...ids,
    orderType,
    price_case: price,
    price_discount_case: price,
    baseCasePrice: price,
    createdOrder: null,
    sentOrder: null,
  });
}
