/*
 * Answers the browsing side of the solutions: the schemes for a house, one scheme or room in
 * detail, designs room by room, the user's adviser and house, and a designer's page. Requests are
 * resolved to a house, plan, solution or design first, and the rows are then shaped by views.ts.
 * Scheme details follow the order's own rooms and changes when that order chose this scheme, and
 * the offered version otherwise. The rest read the catalogue without an order's changes.
 */
import { listedCase } from '../designCase/board';
import { cases } from '../designCase/cases';
import { designers } from '../designCase/designers';
import { number, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { findPlace } from '../house/communities';
import { askedHouse, housesOf, sharedHouse } from '../house/houses';
import { plans } from '../house/plans';
import { type Order, orderOf } from '../order/orders';
import { hasReached } from '../order/stages';
import { addBagsOf } from '../order/whole/contents';
import { ADVISER_MOBILE } from '../order/whole/facts';
import { goodsOf } from '../solution/changes';
import { ideas } from '../solution/designs/ideas';
import { isSoft } from '../solution/designs/items';
import { planOfHouse, roomsOfPlan } from '../solution/designs/rooms';
import { askedDesign, askedSolution, designsOfRoom, solutionsOfPlan } from '../solution/designs/solutions';
import { offeredVersion } from '../solution/Version';
import { optionalOrder } from '../solution/versions';
import { planPicture, roomPictures, skuPicture } from '../solution/views/pictures';
import { designsInsteadOf } from './offers';
import {
  bySeries,
  designerOf,
  designRow,
  furnishing,
  furnitureGroups,
  HARD_AND_SOFT,
  NO_DISCOUNT,
  schemeRow,
  seriesOf,
} from './views';

/**
 * Sent as selectLimitFlag. Choosing takes an order that has no solution, is not cancelled and has
 * reached the deposited stage.
 */
const MAY_CHOOSE = 1;
const MAY_NOT_CHOOSE = 2;

/** Until the deposit is paid the schemes are only there to be looked at. */
const mayChoose = ({ solution, stage }: Order) =>
  !solution && stage !== 'cancelled' && hasReached(stage, 'deposited');

export const schemeHandlers: Handlers = {
  '/productprogram/getUserSpecificProgram': ({ customerHouseId, accessToken }, call) => {
    const { world } = call;
    // A shared link carries no token; its reader sees the schemes, but nothing of the order.
    const house = accessToken ? askedHouse(call, customerHouseId) : sharedHouse(world, customerHouseId);
    // Without a token there is no order, so the rows carry no orderId and the flag below comes out
    // as MAY_NOT_CHOOSE.
    const order = accessToken ? orderOf(world, house) : undefined;
    const solutions = solutionsOfPlan(planOfHouse(house));
    // Grouping by series affects only the rows. The count and the lowest price cover the plan's
    // whole list, at offered prices.
    return {
      seriesProgramList: bySeries(solutions).map(({ series, members }) => ({
        ...series,
        programNum: members.length,
        programList: members.map((solution) => schemeRow(world, solution, order?.orderId)),
      })),
      selectLimitFlag: order && mayChoose(order) ? MAY_CHOOSE : MAY_NOT_CHOOSE,
      hardStandLookFlag: true,
      decorationType: 0,
      solutionMinPrice: Math.min(...solutions.map((solution) => offeredVersion(solution).price)),
      solutionCount: solutions.length,
      videoList: [{ videoUrl: 'media://design.webm', name: '选方案教程' }],
    };
  },

  '/productprogram/getProgramDetailById': ({ programId, orderId }, call) => {
    const { world } = call;
    const solution = askedSolution(programId);
    const { solutionId, style } = solution;
    const named = optionalOrder(call, orderId);
    // The order counts only if it chose this very scheme. An order that holds 3031 shows its own
    // version when 3031 is asked for, but another scheme opened with the same orderId shows what
    // is on offer.
    const order = named?.solution?.solutionId === solutionId ? named : undefined;
    // Rooms, changes and price have to come from one source, or the price would not match the
    // rooms shown.
    const { rooms, changes, price } = order?.solution ?? offeredVersion(solution);
    const designs = rooms.map(askedDesign);
    // designsInsteadOf returns the design itself first, so a room is swappable only when the list
    // is longer than one. This looks at the scheme's own designs, even if the order swapped some
    // of them.
    const swappable = solution.designs.filter((design) => designsInsteadOf(solution, design).length > 1);
    const namesOf = (list: typeof designs) => list.map(({ room }) => room.markName);
    const plan = plans[solution.plan];
    // The order of plan.counts matters: [3, 2, 1, 2] becomes 3室2厅1厨2卫.
    const [bedrooms, halls, kitchens, baths] = plan.counts;
    // The changes go to the pictures, the furnishing and the upgrade list alike, so the three
    // agree. upgradeInfos takes changed goods that are neither soft nor optional, and unlike
    // orderedCase it does not filter by fee. Add-ons appear only with a matching order.
    return {
      programId: solutionId,
      name: solution.name,
      styleName: style.name,
      ...seriesOf(style),
      price,
      category: HARD_AND_SOFT,
      houseTypeName: plan.name,
      houseArea: `${plan.area}㎡`,
      housePattern: `${bedrooms}室${halls}厅${kitchens}厨${baths}卫`,
      replaceRoomCount: swappable.length,
      replaceRoomPraise: namesOf(swappable).join('、'),
      replaceFruniturePraise: namesOf(
        designs.filter((design) => furnitureGroups(world, design).length > 0),
      ).join('、'),
      solutionGraphicDesignUrl: planPicture(solutionId),
      advantage: ideas[style.key].colors,
      tagList: ideas[style.key].tags,
      solutionDesignIdea: ideas[style.key].text,
      designerList: [{ ...designerOf(style), roomList: namesOf(designs) }],
      spaceList: designs.map((design) => ({
        roomId: design.designId,
        spaceImgList: roomPictures(world, design, { changes }),
        ...furnishing(world, design, changes),
      })),
      spaceDesignList: [],
      upgradeInfos: designs.flatMap((design) =>
        goodsOf(world, design, changes)
          .filter(({ item, isChanged }) => isChanged && !isSoft(item) && item.role !== 'optional')
          .map(({ item, sku }) => ({
            productImage: skuPicture(sku),
            categoryName: `${design.room.markName}${item.name}`,
            productName: sku.name,
          })),
      ),
      noUpgradeInfos: [],
      upgradeInfosForChoice: [],
      addBagInfo: order ? addBagsOf(world, order) : [],
    };
  },

  '/productprogram/getSpaceDetailById': ({ spaceId }, { world }) => {
    // The requested spaceId is a design's id, whereas the spaceId in the answer is the room's
    // usageId.
    const design = askedDesign(spaceId);
    const { style, room } = design;
    // No changes are passed to the pictures or the furnishing, so this is the design as the
    // catalogue has it, whatever an order altered.
    return {
      programName: askedSolution(design.solutionId).name,
      spaceCategory: HARD_AND_SOFT,
      styleName: style.name,
      seriesName: seriesOf(style).seriesName,
      spacePrice: design.price,
      discount: NO_DISCOUNT,
      designerList: [designerOf(style)],
      spaceId: room.usageId,
      spaceImageList: roomPictures(world, design).map((spaceImageUrl) => ({
        spaceImageUrl,
        aspectRatio: 1.5,
      })),
      spaceDesc: ideas[style.key].colors,
      ...furnishing(world, design),
    };
  },

  '/productprogram/getSpaceProgramListByHouseType': ({ customerHouseId }, call) => {
    const plan = planOfHouse(askedHouse(call, customerHouseId));
    const rooms = roomsOfPlan(plan);
    // The plan's linked rooms form a single group. If rooms 1 and 2 are linked and 3 is not, their
    // bindGroups are [2], [1] and [].
    const linked = rooms.filter(({ linkage }) => linkage);
    return {
      spaceList: rooms.map((room) => ({
        spaceId: room.roomNo,
        spaceName: room.markName,
        bindGroup: linked.filter((other) => room.linkage && other !== room).map(({ roomNo }) => roomNo),
        spaceProgramList: bySeries(designsOfRoom(plan, room)).map(({ series, members }) => ({
          ...series,
          spaceProgramList: members.map((design) => designRow(call.world, design)),
        })),
      })),
      bindDesc:
        linked.length > 0 ? '客厅与餐厅相连，选择其一将自动匹配同系列方案' : '请为每个空间选择一套设计',
    };
  },

  '/productprogram/getUserInfo': ({ customerHouseId }, call) => {
    // With no id given, the caller's first house stands in. There may be none, so the fields below
    // that depend on it are left undefined.
    const house = customerHouseId ? askedHouse(call, customerHouseId) : housesOf(call)[0];
    return {
      adviserMobileNum: ADVISER_MOBILE,
      adviserMobileName: '小Kel',
      customerHouseId: house?.customerHouseId,
      buildingName: house && findPlace(house.zoneId)?.zone.zoneName,
      houseName: house && plans[planOfHouse(house)].name,
    };
  },

  '/homeCard/getDesignerDetailById': ({ designerId }, call) => {
    const designer = designers.find((candidate) => candidate.designerId === number(designerId));
    if (!designer) throw new Refusal('设计师不存在');
    // These are design cases, matched by object identity; designer.works further down holds
    // pictures.
    const works = cases.filter((design) => design.designer === designer);
    // The first case's style describes the designer, so a designer in the list needs at least one
    // case.
    const { tags, text, colors } = ideas[works[0].style.key];
    // tradeCountSize adds up the orders of the cases: 3 and 5 give 8.
    return {
      designerId: designer.designerId,
      designerName: designer.name,
      designerLables: tags.join('、'),
      designerDescs: [designer.praise, text, colors],
      headImgUrl: designer.works[1],
      desingerBackImage: designer.works[0],
      dnaCountSize: works.length,
      tradeCountSize: works.reduce((count, { orderCount }) => count + orderCount, 0),
      dnaList: works.map((design) => {
        const { headImgUrl, style, name, commentNum, favoriteNum, praise } = listedCase(call, design);
        return { dnaId: design.dnaId, headImgUrl, style, name, commentNum, favoriteNum, praise };
      }),
    };
  },
};
