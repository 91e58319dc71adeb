import { type Body, type Call, number } from '../endpoint';
import type { Handlers } from '../handlers';
import type { World } from '../World';
import { planOfHouseType } from './designs/rooms';
import {
  askedDesign,
  designsOf,
  findSolution,
  loanSolution,
  roomIdsOf,
  type Solution,
  solutionsOfPlan,
} from './designs/solutions';
import { designedFor } from './orderSolution';
import { hasDesigns } from './planList';
import { choiceOf, idsOf, listOf } from './requests';
import { offeredVersion } from './Version';
import { optionalOrder, planOfOrder } from './versions';
import { coverOf, roomPictures } from './views/pictures';
import { spaceSummary } from './views/spaces';

const HARD_AND_SOFT = 0;

/** The solutions that a house can choose from; the one that the request names comes first. */
function askedOffers(
  { apartmentId, orderId, solutionId }: Body<'apartmentId' | 'orderId' | 'solutionId'>,
  call: Call,
) {
  const order = optionalOrder(call, orderId);
  const plan = order ? planOfOrder(call.world, order) : planOfHouseType(number(apartmentId));
  const named = findSolution(solutionId);
  const exclusive = order && hasDesigns(order) ? designedFor(call.world, order) : [];
  const first = named?.plan === plan ? [named] : [];
  const forLoans = order && loanSolution.plan === plan ? [loanSolution] : [];
  const offers = [...new Set([...first, ...exclusive, ...solutionsOfPlan(plan), ...forLoans])];
  return { order, plan, exclusive, offers };
}

const summaries = (world: World, solution: Solution) =>
  designsOf(roomIdsOf(solution)).map((design) => spaceSummary(world, design, solution));

export const offerHandlers: Handlers = {
  '/productprogram/v545/querySolutionList': (body, call) => {
    const { order, plan, exclusive, offers } = askedOffers(body, call);
    return {
      solutionEffectInfoList: offers.map((solution) => ({
        solutionId: solution.solutionId,
        solutionName: solution.name,
        solutionPrice: offeredVersion(solution).price,
        solutionStyle: solution.style.family,
        headImage: coverOf(call.world, offeredVersion(solution)),
        customized: exclusive.includes(solution),
        decorationType: HARD_AND_SOFT,
        spaceDesignList: summaries(call.world, solution),
      })),
      houseTypeImage: `picture://plan/${plan}`,
      hasTask: order?.stage === 'designing',
    };
  },
  '/productprogram/v545/queryRoomListBySolutionId': (body, call) => {
    const { offers } = askedOffers(body, call);
    return {
      spaceMarkList: offers[0].designs.map(({ designId, room }, index) => ({
        roomId: designId,
        spaceDesignId: designId,
        spaceUsageName: room.markName,
        spaceDesignList: offers.map(({ designs }) => spaceSummary(call.world, designs[index])),
      })),
    };
  },
  '/visualFurnitureMatching/spaceImg': ({ roomId, skuIdList, replaceHardSkuIds }, { world }) => {
    const skus = [
      ...idsOf(skuIdList).map((skuId) => choiceOf(skuId)),
      ...listOf(replaceHardSkuIds).map(({ replaceSkuId, replaceCraftId }) =>
        choiceOf(replaceSkuId, replaceCraftId),
      ),
    ];
    return { imgs: roomPictures(world, askedDesign(roomId), { skus }) };
  },
};
