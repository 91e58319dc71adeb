import { type Call, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { NO_NAME } from '../house/houses';
import { askedOrder, houseOf } from '../order/orders';
import { Kind } from './designs/items';
import { askedDesign, askedSolution, findSolution } from './designs/solutions';
import { giftList } from './gifts';
import { idsOf } from './requests';
import { upgradeCoupons } from './upgradeRights';
import { offeredVersion } from './Version';
import { askedVersion, demoSolution, newestOf, optionalOrder, orderedVersion } from './versions';
import { solutionView, stageView } from './views/detail';
import { offlineView } from './views/documents';
import { guideView } from './views/guide';
import { serviceItemList, spacesOf, spaceView } from './views/spaces';

const online = { offlineImgs: undefined, offlineDetailListUrls: undefined, designPreviewUrl: undefined };
/** `solutionTypeFlag`: what the notice above another version leads to. */
const Other = { none: 0, ordered: 1, newer: 2 };

function askedOrdered(call: Call, orderId: unknown) {
  const order = askedOrder(call, orderId);
  const version = orderedVersion(call.world, order);
  if (!order.solution || !version) throw new Refusal('订单还没有选择方案');
  return { order, solution: order.solution, version };
}

export const detailHandlers: Handlers = {
  '/solutionVersion/querySolutionVersionDetail': (body, call) => {
    const { world } = call;
    if (!body.solutionId && !body.experienceVirtual) {
      const { order, solution, version } = askedOrdered(call, body.orderNum);
      return { ...solutionView(world, version, order), ...offlineView(world, solution) };
    }
    const named = optionalOrder(call, body.orderNum);
    const version = askedVersion(
      call,
      body.solutionId || demoSolution.solutionId,
      body.solutionVersionId,
      named,
    );
    return { ...solutionView(world, version, named ?? optionalOrder(call, version.orderId)), ...online };
  },
  '/productprogram/queryProgramDetailNew': ({ solutionId }, { world }) =>
    solutionView(world, offeredVersion(askedSolution(solutionId))),

  '/solutionVersion/querySolutionStatusInfo': (body, call) => {
    const order = optionalOrder(call, body.orderNum);
    const shown = askedVersion(call, body.solutionId, body.solutionVersionId, order);
    const ordered = order && !order.solution?.isOffline ? orderedVersion(call.world, order) : undefined;
    const other = ordered ?? newestOf(call.world, shown);
    return {
      solutionTypeFlag:
        other.versionId === shown.versionId ? Other.none : ordered ? Other.ordered : Other.newer,
      solutionId: other.solutionId,
      solutionVersionId: other.versionId,
    };
  },
  '/programOrder/queryOrderSolutionInfo': ({ orderNum }, call) => stageView(optionalOrder(call, orderNum)),
  '/personalCenter/queryRightsInfoByOrderId': ({ orderId }, call) => {
    const gradeId = optionalOrder(call, orderId)?.gradeId;
    return { gradeId: gradeId ?? 0, upGradeCouponAmount: gradeId ? upgradeCoupons[gradeId] : 0 };
  },

  '/productprogram/v554/querySelectedDesign': ({ orderNum, orderId }, call) => {
    const { solution, version } = askedOrdered(call, orderNum ?? orderId);
    return { spaceDesignList: spacesOf(call.world, version), totalPrice: solution.price };
  },
  '/productprogram/v529/querySpaceDesignList': ({ spaceIdList, solutionId }, { world }) => {
    const designs = [...new Set(idsOf(spaceIdList))].map(askedDesign);
    const context = { solutionId: findSolution(solutionId)?.solutionId ?? designs.at(-1)?.solutionId };
    return {
      spaceDesignList: designs.map((design) => spaceView(world, design, context)),
      serviceItemList,
      replaceAbleDto: giftList(world, designs, Kind.furniture),
      bomReplaceAbleDto: giftList(world, designs, Kind.curtain),
    };
  },

  '/productprogram/v2/queryProgramDetailsGuide': ({ programId, orderId }, call) => {
    const order = optionalOrder(call, orderId);
    const name = order ? houseOf(call.world, order).customerName : NO_NAME;
    return guideView(call.world, askedSolution(programId), name === NO_NAME ? '您' : name);
  },
};
