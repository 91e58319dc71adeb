import { type Body, type Call, number } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedHouse } from '../house/houses';
import type { World } from '../World';
import { isSoft } from './designs/items';
import { planOfHouse, planOfHouseType, roomsOfPlan } from './designs/rooms';
import {
  askedDesign,
  askedSolution,
  type Design,
  designsOf,
  designsOfRoom,
  findSolution,
  roomIdsOf,
  type Solution,
  solutionsOfPlan,
} from './designs/solutions';
import { designedFor } from './orderSolution';
import { hasDesigns } from './planList';
import { choiceOf, idsOf, listOf } from './requests';
import { offeredVersion } from './Version';
import { optionalOrder, planOfOrder } from './versions';
import { coverOf, roomPicture, roomPictures } from './views/pictures';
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
  return { order, plan, exclusive, offers: [...new Set([...first, ...exclusive, ...solutionsOfPlan(plan)])] };
}

const summaries = (world: World, solution: Solution) =>
  designsOf(roomIdsOf(solution)).map((design) => spaceSummary(world, design, solution));

const inSeries = ({ style }: Solution | Design) => ({ seriesId: style.id, seriesName: style.name });

function schemeRow(world: World, solution: Solution) {
  const version = offeredVersion(solution);
  return {
    programId: solution.solutionId,
    name: solution.name,
    style: solution.style.name,
    headImgUrl: coverOf(world, version),
    price: version.price,
  };
}

const designRow = (world: World, design: Design) => ({
  programId: design.solutionId,
  roomId: design.designId,
  name: `${askedSolution(design.solutionId).name}·${design.room.name}`,
  style: design.style.name,
  headImgUrl: roomPicture(world, design),
  spaceSeriesId: design.style.id,
  spaceSeriesName: design.style.name,
  spacePrice: design.price,
  programDiscount: 0,
  furnitureNum: design.items.filter(isSoft).length,
  category: 1,
});

export const offerHandlers: Handlers = {
  '/productprogram/v545/querySolutionList': (body, call) => {
    const { order, plan, exclusive, offers } = askedOffers(body, call);
    return {
      solutionEffectInfoList: offers.map((solution) => ({
        solutionId: solution.solutionId,
        solutionName: solution.name,
        solutionPrice: offeredVersion(solution).price,
        solutionStyle: solution.style.name,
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

  '/productprogram/getUserSpecificProgram': ({ customerHouseId }, call) => {
    const seriesProgramList = solutionsOfPlan(planOfHouse(askedHouse(call, customerHouseId))).map(
      (solution) => ({
        ...inSeries(solution),
        programNum: 1,
        programList: [schemeRow(call.world, solution)],
      }),
    );
    return { seriesProgramList, solutionCount: seriesProgramList.length, selectLimitFlag: 1 };
  },
  '/productprogram/getSpaceProgramListByHouseType': ({ customerHouseId }, call) => {
    const plan = planOfHouse(askedHouse(call, customerHouseId));
    const rooms = roomsOfPlan(plan);
    return {
      spaceList: rooms.map((room) => ({
        spaceId: room.roomNo,
        spaceName: room.markName,
        bindGroup: rooms
          .filter((other) => room.linkage && other.linkage && other !== room)
          .map(({ roomNo }) => roomNo),
        spaceProgramList: designsOfRoom(plan, room).map((design) => ({
          ...inSeries(design),
          spaceProgramList: [designRow(call.world, design)],
        })),
      })),
      bindDesc: '客厅与餐厅相连，选择其一将自动匹配同系列方案',
    };
  },
};
