/*
 * Loads schemes, spaces and order details from the server and writes them to the page that asked.
 * Loaders given a LoadingPage report a failure code to its loading view, while the ones that
 * resolve with a boolean leave the failure to their caller. Details that later wizard steps need
 * also go into page.run, before the page state is set. Two functions chain on:
 * getProgramDetailById passes its result through caseDetailData, and getMyProgramDetailById ends
 * with querySolutionOrderInfo.
 */
import { PlatformUtils } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import type { ChangingPage } from '@/component/page';
import { type Envelope, FunNativeUtils, type Id, payloadOf, sameId } from '@/services';
import type { ContrastInfoRecord } from '../../compare/solutions/types';
import { newestOf } from '../../decorate/actions/newestOf';
import { ProgramOrderService } from '../../order/ProgramOrderService';
import type { ChosenSolution } from '../../order/whole/WholeOrder';
import { ProductProgramService } from '../api/ProductProgramService';
import type { CaseEntry, OrderedOption, SchemeDetail, SchemeList, SpaceDetail } from '../types';
import type { LoadingPage, RunPage } from './LoadingPage';
import {
  alertNoDetail,
  type DetailState,
  type HardStandardState,
  SOFT_ONLY,
  caseDetailData as storeDetail,
} from './schemeDetails';

/**
 * The value of selectLimitFlag that turns isSelectLimit on; another value or a missing flag leaves
 * it off.
 */
export const SELECT_LIMITED = 2;

export interface SchemeListState {
  mDnaListModel?: CaseEntry[];
  userSpecificProgramObj?: SchemeList;
  isSelectLimit?: boolean;
  isRightShow?: boolean;
  showLoading?: boolean;
}

export interface SpaceDetailState {
  mSpaceDetailModel?: SpaceDetail;
  isHideHard?: boolean;
}

/**
 * State of a page for a scheme that has been ordered; getMyProgramDetailById fills the first three
 * fields and querySolutionOrderInfo the last.
 */
export interface OrderedSchemeState {
  mCaseDetailModel?: SchemeDetail;
  updateList?: OrderedOption[];
  priceDetailList?: { children: { label?: string; price?: number }[] }[];
  solutionOrderInfo?: ChosenSolution;
}

export async function getUserSpecificProgram(
  page: LoadingPage<SchemeListState>,
  houseProjectId?: Id,
  customerHouseId?: Id,
  accessToken?: string,
) {
  // The token is part of the body on the web alone. Elsewhere the spread of false adds no field.
  const body = { houseProjectId, customerHouseId, ...(PlatformUtils.isWeb() && { accessToken }) };
  const { code, obj } = await ProductProgramService.getUserSpecificProgram.send(body);
  // An answer without a code is shown as having no content. The page state stays as it was.
  if (code !== 1) return page.refs?.loading?.processContentCode(code ?? Code.ERROR_NOCONTENT);
  // The series are flattened to one entry per program, each with the fields of its series. Two
  // series with 2 and 3 programs give 5 entries, and a series without programs gives none.
  page.setState({
    mDnaListModel: (obj?.seriesProgramList ?? []).flatMap(({ programList, ...series }) =>
      (programList ?? []).map((programListModel) => ({ ...series, programListModel })),
    ),
    userSpecificProgramObj: obj ?? undefined,
    isSelectLimit: obj?.selectLimitFlag === SELECT_LIMITED,
    isRightShow: Boolean(obj?.hardStandLookFlag),
    showLoading: false,
  });
}

/**
 * Adds tracking to the function of the same name in schemeDetails, imported here as storeDetail.
 * An empty detail is not tracked but is still passed on, because storeDetail shows the alert for
 * it.
 */
export function caseDetailData(
  page: RunPage<DetailState>,
  detail: SchemeDetail | null | undefined,
  programId?: Id,
) {
  if (detail) FunNativeUtils.sendTracker('/方案详情', JSON.stringify({ title: detail.houseTypeName ?? '' }));
  return storeDetail(page, detail, programId);
}

/** Resolves with the stored detail, with undefined for an empty response, and with the envelope's code on failure. */
export async function getProgramDetailById(
  page: LoadingPage<DetailState>,
  orderId?: Id,
  orderType?: number,
  programId?: Id,
): Promise<{ failure?: Envelope; detail?: SchemeDetail }> {
  const envelope = await ProductProgramService.getProgramDetailById.send({
    orderId,
    orderType,
    programId,
  });
  if (envelope.code !== 1) {
    page.refs?.loading?.processWrongCode(envelope.code);
    return { failure: envelope };
  }
  const { obj } = envelope;
  // The run may already hold this program's detail. That object is then used again instead of the
  // new answer, so what the wizard has changed on it is not lost. The request is sent either way,
  // and its failure is reported even when a kept detail exists.
  const kept = page.run.state.caseDetailModel;
  return { detail: caseDetailData(page, sameId(kept?.programId, programId) ? kept : obj, programId) };
}

export async function getSpaceDetailById(page: LoadingPage<SpaceDetailState>, spaceId?: Id) {
  // Has to be taken before the request starts. When another space is asked for meanwhile, the
  // older answer is dropped below and cannot overwrite the newer one.
  const isNewest = newestOf(page, 'getSpaceDetailById');
  const { code, obj } = await ProductProgramService.getSpaceDetailById.send({ spaceId });
  if (!isNewest()) return;
  if (code !== 1) return page.refs?.loading?.processWrongCode(code);
  // A success without a payload is no error code for the loading view, so the view is stopped by
  // hand and the user gets an alert.
  if (!obj) {
    page.refs?.loading?.stop();
    return alertNoDetail();
  }
  page.run.update({ spaceDetailModel: obj });
  FunNativeUtils.sendTracker('/空间详情', JSON.stringify({ title: obj.programName ?? '' }));
  // Only an explicit soft-only category hides the hard part here; a space without a category still
  // shows it, unlike a scheme in storeDetail.
  page.setState({ mSpaceDetailModel: obj, isHideHard: obj.spaceCategory === SOFT_ONLY });
}

/** Resolves with false when it failed, as the two below do. */
export async function queryHardStandardDetail(
  page: RunPage<HardStandardState>,
  programId?: Id,
  orderId?: Id,
): Promise<boolean> {
  const answer = await ProductProgramService.queryHardStandardDetail.send({ programId, orderId, source: 1 });
  const hardStandardList = payloadOf(answer)?.spaceList;
  // Nothing is stored once the page has closed or when the answer has no list. The result does not
  // depend on this, as it reports the answer's code alone.
  if (hardStandardList && page.scope.isOpen) {
    page.run.update({ hardStandardList });
    page.setState({ hardStandardList });
  }
  return answer.code === 1;
}

export async function querySolutionOrderInfo(
  page: ChangingPage<Pick<OrderedSchemeState, 'solutionOrderInfo'>>,
  orderId: Id,
): Promise<boolean> {
  const answer = await ProgramOrderService.querySolutionOrderInfo.send({ orderId });
  const solutionOrderInfo = payloadOf(answer);
  // An empty success leaves the state as it was and still resolves with true.
  if (solutionOrderInfo) page.setState({ solutionOrderInfo });
  return answer.code === 1;
}

export async function getMyProgramDetailById(
  page: ChangingPage<OrderedSchemeState>,
  orderId: Id,
  orderType?: number,
  programId?: Id,
): Promise<boolean> {
  const answer = await ProductProgramService.getProgramDetailById.send({ orderId, orderType, programId });
  const detail = payloadOf(answer);
  // Without a detail there is nothing to show and the order info is not requested. An empty
  // success gives true, a failure false.
  if (!detail) return answer.code === 1;
  // Each space with furniture becomes one group of name and price rows. Returning [] for the
  // others lets flatMap drop them, so no empty group appears.
  const furniture = (detail.spaceList ?? []).flatMap(({ furnitureList }) =>
    furnitureList?.length
      ? { children: furnitureList.map(({ furnitureName, price }) => ({ label: furnitureName, price })) }
      : [],
  );
  // The bags get the productName and productImage fields so that they can stand in one list with
  // the upgrades.
  const addBags = detail.addBagInfo?.map((bag) => ({
    ...bag,
    productName: bag.skuName,
    productImage: bag.skuImgUrl,
  }));
  // The base price forms a group of its own ahead of the furniture. The option lists are joined in
  // a fixed order with the add-on bags last, and a missing list counts as empty.
  page.setState({
    mCaseDetailModel: detail,
    priceDetailList: [{ children: [{ label: '基础方案价格', price: detail.price }] }, ...furniture],
    updateList: [
      detail.upgradeInfos,
      detail.noUpgradeInfos,
      detail.upgradeInfosForChoice,
      addBags,
    ].flatMap<OrderedOption>((list) => list ?? []),
  });
  // The detail is already on the page at this point, so a false from here means that just the
  // order info failed.
  return querySolutionOrderInfo(page, orderId);
}

export async function queryContrastInfo(
  page: ChangingPage<{ showLoading?: boolean }> & { querySuccess(payload: ContrastInfoRecord): void },
  houseProjectId?: Id,
  zoneId?: Id,
  houseTypeId?: Id,
  customerHouseId?: Id,
) {
  const { code, obj } = await ProductProgramService.queryContrastInfo.send({
    houseProjectId,
    zoneId,
    houseTypeId,
    customerHouseId,
  });
  if (code !== 1) return;
  // A payload goes to the page's own querySuccess, which is then in charge of the state. An empty
  // success only ends the loading sign.
  if (obj) page.querySuccess(obj);
  else page.setState({ showLoading: false });
}
