import { PageIndicatorStatus } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import type { ChangingPage } from '@/component/page';
import type { HouseInfo, Id } from '@/services';
import { QueryType, SIGNED, SolutionType } from '../../decorate/DecorateConst';
import { type PlanListState, SolutionDraftService } from '../../decorate/SolutionDraftService';
import type { PlanEntry } from '../../decorate/types';
import { getVirtualHouseInfo } from '../../house/getVirtualHouseInfo';
import { DEMO_ORDER_ID, isOn } from '../SolutionDetailParams';
import { Stage, SubStatus } from '../signing/barLayout';

export interface MyPlanRecordParams {
  /** A link carries it as JSON text. */
  houseInfo?: Partial<HouseInfo> | string;
  /** Picks the house when there is no `houseInfo`. */
  orderId?: Id;
  /** Lists the plans of other homes of the same house type. */
  isNeighbourMode?: boolean;
  experienceVirtual?: boolean;
  localFrom?: string;
}

export interface PlanPageState extends PlanListState {
  experienceVirtual: boolean;
}

/** `purchaseType` of goods that staff bought for the customer. */
const BOUGHT_BY_STAFF = 4;
/** `bottomFlag` when there are no other plans to look at. */
const NO_OTHERS = 2;

export function initialPlanState(params: MyPlanRecordParams): PlanPageState {
  const experienceVirtual = isOn(params.experienceVirtual);
  const given =
    typeof params.houseInfo === 'string' ? readJson<HouseInfo>(params.houseInfo) : params.houseInfo;
  return {
    params: {
      orderId: params.orderId,
      houseInfo: given ?? (experienceVirtual ? getVirtualHouseInfo() : undefined),
    },
    queryType: isOn(params.isNeighbourMode) ? QueryType.neighbours : QueryType.own,
    experienceVirtual,
    data: [],
    firstIn: true,
    showLoading: true,
    refreshing: false,
    indicator: { status: PageIndicatorStatus.LOADING },
  };
}

export const houseOf = (state: PlanListState): Partial<HouseInfo> => state.params.houseInfo ?? {};

export function loadPlans(page: ChangingPage<PlanPageState>): void {
  if (houseOf(page.state).orderId) SolutionDraftService.queryDraftList(page, page.state.params);
  else SolutionDraftService.queryUserHouseList(page);
}

export const hasTopTips = (state: PlanPageState): boolean =>
  !state.isConfirmed &&
  state.data.length === state.totalCount &&
  state.allMoney === 0 &&
  state.queryType !== QueryType.neighbours &&
  !state.experienceVirtual;

export function hasFooter(state: PlanPageState): boolean {
  const { orderStatus = 0, orderSubStatus, isLoan, bottomFlag, hasTask } = state;
  const isSignedAmongNeighbours =
    orderStatus === Stage.signing &&
    orderSubStatus === SubStatus.signed &&
    state.queryType === QueryType.neighbours;
  if (!isLoan && (isSignedAmongNeighbours || orderStatus > Stage.signing)) return false;
  const hasNeighbours = (state.neighborProgramNum ?? 1) >= 1;
  return (
    !state.experienceVirtual && hasNeighbours && !!state.hasPayed && !(bottomFlag === NO_OTHERS && hasTask)
  );
}

const beingDesigned = '您当前还没有设计方案，如果已经提交了设计需求，请耐心等待';

export function emptyFace({ bottomFlag, hasTask, isNoHouseList, queryType }: PlanPageState) {
  const imageType = 'empty_design';
  if (bottomFlag === NO_OTHERS)
    return {
      imageType,
      tipTitle: hasTask ? beingDesigned : '暂未发现与您有关的方案，快去首页提交设计需求吧',
    } as const;
  if (isNoHouseList)
    return {
      imageType: 'empty_order',
      tipTitle: '创建Tavora订单后才能选择喜欢的设计方案哦',
      btnText: '创建房产订单',
    } as const;
  const btnText = queryType === QueryType.neighbours ? undefined : '看看邻居家的设计方案';
  return { imageType, tipTitle: beingDesigned, btnText } as const;
}

export function shipToPlanDetail(
  { push }: Pick<Navigation, 'push'>,
  state: PlanPageState,
  entry: PlanEntry,
): void {
  const { experienceVirtual } = state;
  const { solutionId: programId, solutionType, solutionVersionId } = entry;
  const houseInfo = houseOf(state);
  const orderId = houseInfo.orderId ?? '';
  const plan = { programId, orderId, houseInfo, solutionType, solutionVersionId };
  const isSigned = entry.signStatus === SIGNED && !experienceVirtual;

  if (experienceVirtual) {
    push('DecoratePlanGuidePage2', { ...plan, orderId: DEMO_ORDER_ID, dataType: SolutionType.solution });
  } else if (isSigned && entry.purchaseType === BOUGHT_BY_STAFF) {
    push('WholeListPage', { orderId });
  } else if (!isSigned && entry.hasRead === 0 && programId) {
    push('DecoratePlanGuidePage2', plan);
  } else if (programId) {
    push('SolutionDetailPage', isSigned ? { ...plan, dataType: SolutionType.order } : plan);
  } else {
    push('SolutionExcelPage', { orderNum: orderId });
  }
}
