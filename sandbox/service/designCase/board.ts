/*
 * Serves the case library as pages of cards, either whole homes or single rooms, and the lists by
 * which it is sorted and coloured. A board request goes through offered, which filters and ranks
 * the cases, then through a second sort that moves exact matches to the front, and last through
 * casePage, which cuts out one page and builds its cards. The collection list uses the same paging
 * and cards. The detail module borrows the price bands and the tour address from here.
 */
import type { CasePage, DnaCaseItem } from '@/module/decoration/designCase/DnaCaseItem';
import { type Call, number } from '../endpoint';
import type { BodyOf, Handlers } from '../handlers';
import { pageOf } from '../page';
import { styles } from '../solution/styles';
import { findUsage, sceneLabels, type Usage } from '../submitDesign/usages';
import type { World } from '../World';
import { cases, type DesignCase, dnaRoomIdOf, findCase, roomPicture, shownUsages } from './cases';
import { collectionOf, collectorCount } from './collections';
import { colorLabels } from './colors';

/**
 * Browsing needs no account: visitor may be undefined, and listedCase then reports the case as not
 * collected.
 */
type Viewer = Pick<Call, 'world' | 'visitor'>;

/**
 * The position in this list is the code that clients send back as sortRole, so moving a rule
 * changes what existing codes mean. Lower ranks come first, hence the minus signs for descending
 * orders.
 */
const sortRules: { name: string; rank(design: DesignCase): number }[] = [
  { name: '综合排序', rank: () => 0 },
  { name: '选择人数最多', rank: ({ orderCount }) => -orderCount },
  { name: '最新上架', rank: ({ dnaId }) => -dnaId },
  { name: '价格从低到高', rank: ({ price }) => price },
];

/** The library's price filter, in yuan for one m². Its room filter is the number of bedrooms. */
export const priceBands = [
  { id: 1, name: '1800元/㎡以下', from: 0, to: 1800 },
  { id: 2, name: '1800-2200元/㎡', from: 1800, to: 2200 },
  { id: 3, name: '2200元/㎡以上', from: 2200, to: Number.POSITIVE_INFINITY },
];

/**
 * The path has to match the /caseTour route that the feature registers.
 */
export const tourUrl = (world: World, { dnaId, hasTour }: DesignCase) =>
  hasTour ? `${world.url}/caseTour/${dnaId}` : undefined;

/** A whole-house case as every list shows it to this person. */
export function listedCase({ world, visitor }: Viewer, design: DesignCase): DnaCaseItem {
  const { dnaId, price, plan } = design;
  const roomHeadImageList = shownUsages.map((usage) => ({
    roomUsageId: usage.usageId,
    roomUsageName: usage.name,
    backgroundImage: roomPicture(design, usage),
  }));
  // The set list has two to four entries, depending on the id: 8001 leaves remainder 0 and gets
  // two, 8002 gets three, 8003 gets four. The comment and visit numbers are computed from the case
  // too, so they stay the same between requests, while favoriteNum grows with each collector in
  // this world.
  return {
    productId: dnaId,
    name: design.title,
    style: design.style.name,
    praise: design.summary,
    headImgUrl: design.pictures[0],
    headImageList: roomHeadImageList.map(({ backgroundImage }) => backgroundImage),
    roomHeadImageList,
    hasVideo: Boolean(design.video),
    dnaVideo: design.video,
    support3D: design.hasTour,
    dnaGlobalViewUrl: tourUrl(world, design),
    solutionTag: design.tags,
    orderCount: design.orderCount,
    setList: [price - 700, plan.area * 220, plan.area * 360, 19_800]
      .slice(0, 2 + (dnaId % 3))
      .map((setPrice, index) => ({ setType: index + 1, setPrice })),
    userCollect: visitor !== undefined && collectionOf(world, visitor).includes(dnaId),
    favoriteNum: design.praiseCount + collectorCount(world, dnaId),
    commentNum: (dnaId * 31) % 47,
    visitNum: design.praiseCount * 7 + design.orderCount,
  };
}

/**
 * The product id stays that of the whole case and dnaRoomId tells the rooms apart: case 8002 with
 * usage 3 becomes 800203.
 */
const listedRoom = (design: DesignCase, usage: Usage): DnaCaseItem => ({
  productId: design.dnaId,
  dnaRoomId: dnaRoomIdOf(design, usage),
  name: `${design.title}${usage.name}`,
  headImgUrl: roomPicture(design, usage),
  headImageList: [0, 1, 2].map((view) => roomPicture(design, usage, view)),
  orderCount: design.orderCount,
});

/**
 * Anything that is not an array counts as an empty list, which the board reads as no choice made.
 */
const numbers = (list: unknown) => (Array.isArray(list) ? list.map((value) => number(value)) : []);

function casePage<Row>(
  rows: Row[],
  body: { pageNo?: unknown; pageSize?: unknown },
  view: (row: Row) => DnaCaseItem,
) {
  // Only the rows of the asked page are turned into cards, but totalCount covers all rows.
  const { items, pageNo, totalPages } = pageOf(rows, body.pageNo, body.pageSize);
  return {
    productList: items.map(view),
    pageNo,
    totalPage: totalPages,
    totalCount: rows.length,
  } satisfies CasePage;
}

function offered(body: BodyOf<'/homeCard/getProductBoard'>): DesignCase[] {
  // For these three fields a value of 0 or less means no filter, which agrees with the "all"
  // option of the filter lists.
  const [style, room, tenantId] = [body.style, body.room, body.tenantId].map((value) => number(value));
  const band = priceBands.find(({ id }) => id === number(body.price));
  // A code without a rule falls back to the first one, whose equal ranks keep the library's own
  // order.
  const { rank } = sortRules[number(body.sortRole)] ?? sortRules[0];
  // The filters produce a new array, so sorting in place leaves the shared cases untouched. A band
  // includes its lower bound and excludes its upper one: a price of 1800 belongs to band 2 only.
  return cases
    .filter((design) => style <= 0 || design.style.id === style)
    .filter((design) => room <= 0 || design.plan.counts[0] === room)
    .filter((design) => tenantId <= 0 || design.tenantId === tenantId)
    .filter(({ price }) => !band || (price >= band.from && price < band.to))
    .sort((one, other) => rank(one) - rank(other));
}

export const boardHandlers: Handlers = {
  // Colours and scenes exclude nothing: the cases without them follow as similar ones.
  '/homeCard/getProductBoard': (body, call) => {
    const usage = findUsage(number(body.roomUsageId));
    const [colors, scenes] = [numbers(body.colorTags), numbers(body.labelIdList)];
    // Each case is assigned one scene of the asked room use by its id: with three scenes, 8002
    // leaves remainder 1 and gets the second. Colours need one match among the chosen ones.
    // Without a room use the scenes are not compared.
    const isExact = ({ colorIds, dnaId }: DesignCase) => {
      const scene = usage && sceneLabels(usage)[dnaId % usage.scenes.length].labelId;
      const hasColor = !colors.length || colorIds.some((id) => colors.includes(id));
      return hasColor && (!scene || !scenes.length || scenes.includes(scene));
    };
    // The sort is stable, so the ranking made by offered survives within the exact and within the
    // similar cases.
    const ranked = offered(body).sort((one, other) => Number(isExact(other)) - Number(isExact(one)));
    return casePage(ranked, body, (design) => ({
      ...(usage ? listedRoom(design, usage) : listedCase(call, design)),
      similarityDna: !isExact(design),
    }));
  },
  '/dna/getDnaListSortRule': () => ({
    sortRuleList: sortRules.map(({ name }, sortRuleCode) => ({ sortRuleCode, sortRuleName: name })),
  }),
  '/designDemand/queryStyleColorLabel': () =>
    styles.map((style) => ({
      dnaStyleId: style.id,
      dnaStyleName: style.name,
      dnaStyleImage: `picture://room/${style.key}-living`,
      labelList: colorLabels(style),
    })),
  '/dna/queryUserDnaCollectList': (body, call) => {
    // Ids without a case vanish here, so the total counts only cases still on offer. The status
    // handler below counts the others as soldOutNum.
    const collected = collectionOf(call.world, call.user).flatMap((dnaId) => findCase(dnaId) ?? []);
    return casePage(collected, body, (design) => listedCase(call, design));
  },
  '/dna/queryUserDnaCollectStatusList': (_, { world, user }) => ({
    soldOutNum: collectionOf(world, user).filter((dnaId) => !findCase(dnaId)).length,
  }),
};
