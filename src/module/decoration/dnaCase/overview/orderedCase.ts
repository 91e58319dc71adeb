/*
 * Reshapes an ordered solution into the lists that the summary view draws. constructShowData does
 * two things in one call: it returns the summary, and through selectInWizard it writes the
 * solution into the wizard run, so calling it has an effect beyond its result.
 * checkHasExtraCaseInfo reads the finished summary and changes nothing.
 */
import type { Id } from '@/services';
import type { ChosenSolution, OrderCustomer } from '../../order/whole/WholeOrder';
import type { WizardRun } from '../CaseWizardState';
import type { AddBag, CaseEntry, UpgradePackage } from '../types';

export interface ExtraOption {
  categoryName?: string;
  productDesc?: string;
  /** The spaces that it covers. */
  roomName?: string;
  upgradeFee?: number;
}

export interface OrderedCase {
  orderId?: Id;
  orderType?: number;
  solutionOrderInfo?: ChosenSolution;
  userInfo?: OrderCustomer;
  upgradeInfos?: { categoryName?: string; productName?: string; skuId?: Id; upgradeFee?: number }[];
  addBagInfo?: AddBag[];
  noUpgradeInfos?: ExtraOption[];
  /**
   * Text such as '160967.00' appears unchanged in the outline, while the card shortens it to
   * 160967 through priceText.
   */
  totalPrice?: number | string;
  /** The solution's base price. */
  originalPrice?: number;
}

export interface OrderSummary {
  dataUserInfo?: OrderCustomer;
  dataSelectedCase?: CaseEntry;
  /**
   * This list and the two below are required, and empty when the order has none, whereas the
   * customer and the case may be undefined.
   */
  dataSelectedUpdatePatch: UpgradePackage[];
  dataSelectedAddBag: AddBag[];
  dataSelectedExtraUpdatePatch: ExtraOption[];
}

function selectInWizard(
  run: WizardRun,
  solution: ChosenSolution,
  { originalPrice = 0, orderType }: OrderedCase,
): CaseEntry {
  const selectCaseModel = {
    seriesName: solution.seriesName,
    programListModel: {
      name: solution.solutionName,
      allImages: solution.roomAllUrls,
      price: originalPrice,
      programId: solution.solutionId,
      style: solution.seriesName,
      furnitureNum: solution.furnitureTotalNum,
      headImgUrl: solution.headImgUrl,
      category: solution.category,
    },
  };
  // orderType goes in only when the record has one: spreading false adds no key, so the update
  // carries no undefined that could replace the wizard's own value.
  run.update({ selectCaseModel, price_case: originalPrice, ...(orderType !== undefined && { orderType }) });
  return selectCaseModel;
}

/** Also makes the ordered solution the wizard's selected case. */
export const constructShowData = (run: WizardRun, record: OrderedCase): OrderSummary => ({
  dataUserInfo: record.userInfo,
  dataSelectedCase: record.solutionOrderInfo && selectInWizard(run, record.solutionOrderInfo, record),
  dataSelectedUpdatePatch: (record.upgradeInfos ?? []).map(
    ({ categoryName, productName, skuId, upgradeFee }) => ({
      upgradeTitle: categoryName,
      selectedUpgradeItems: { selectSpuName: productName, skuId, upgradeFee },
    }),
  ),
  dataSelectedAddBag: record.addBagInfo ?? [],
  dataSelectedExtraUpdatePatch: record.noUpgradeInfos ?? [],
});

/**
 * A named case is enough by itself; without one, a single entry in any of the three lists gives
 * true.
 */
export const checkHasExtraCaseInfo = (summary: OrderSummary): boolean =>
  Boolean(summary.dataSelectedCase?.programListModel?.name) ||
  [summary.dataSelectedUpdatePatch, summary.dataSelectedAddBag, summary.dataSelectedExtraUpdatePatch].some(
    (list) => list.length > 0,
  );
