/*
 * Builds the client's view of each space in a version. spacesOf gets the designs for the version's
 * rooms and passes each to spaceView, which takes the facts, pictures and heating from
 * spaceSummary and adds the items, split into hard and soft. Callers that need no items can use
 * spaceSummary alone, and may leave out the version, in which case defaults apply.
 */
import type { ServiceItem, Space } from '@/module/decoration/decorate/types';
import type { World } from '../../World';
import { isSoft } from '../designs/items';
import { askedSolution, type Design, designsOf, findSolution } from '../designs/solutions';
import { defaultHeatedRooms, type Version } from '../Version';
import { hardItemView, softItemView } from './items';
import { planPicture, roomPictures, VIEW_IDS } from './pictures';

type Context = Partial<Pick<Version, 'solutionId' | 'changes' | 'heatedRooms'>>;

/** A design without its items. Pictures and heating are the version's, if one is given. */
export function spaceSummary(world: World, design: Design, version: Context = {}): Space {
  const { designId, room } = design;
  // The design's own solution comes first; the version's is used only where the design has none.
  const solution = findSolution(design.solutionId || version.solutionId);
  const pictures = roomPictures(world, design, { changes: version.changes });
  const headImage = pictures[0] ?? (solution && planPicture(solution.solutionId));
  const isWhole = room.kind === 'whole';
  // The whole house is never looked up with askedSolution, so it needs no solution of its own and
  // its `compareStatus` is 0. An empty `heatedRooms` list means that no room is heated; the
  // default applies only when the list is absent.
  return {
    spaceDesignId: designId,
    newRoomId: designId,
    oldRoomId: designId,
    spaceUsageId: room.usageId,
    spaceUsageName: room.name,
    spaceMarkName: room.markName,
    solutionId: solution?.solutionId,
    solutionName: solution?.name,
    spaceStyle: design.style.name,
    spaceDesignPrice: design.price,
    compareStatus: !isWhole && askedSolution(design.solutionId).isOffSale ? 1 : 0,
    visibleFlag: isWhole ? 0 : 1,
    headImage,
    headImageOrigin: headImage,
    linkageSpaceType: room.linkage,
    floorHeatingSelected: (version.heatedRooms ?? defaultHeatedRooms([designId])).includes(designId),
    roomPictureDtoList: pictures.map((pictureUrl, index) => ({
      pictureUrl,
      viewId: VIEW_IDS[index],
      showPicFlag: index === 0,
    })),
  };
}

/** A design with its default items. */
export const spaceView = (world: World, design: Design, version?: Context): Space => ({
  ...spaceSummary(world, design, version),
  hardItemList: design.items.filter((item) => !isSoft(item)).map((item) => hardItemView(world, item)),
  optionalSoftResponseList: design.items.filter(isSoft).map((item) => softItemView(world, item)),
});

/** The whole house, then the version's rooms. */
export const spacesOf = (world: World, version: Version) =>
  designsOf(version.rooms).map((design) => spaceView(world, design, version));

/**
 * The ids follow the order of the rows, from 501 to 504, so a row inserted in the middle changes
 * the ids after it.
 */
export const serviceItemList: ServiceItem[] = [
  ['设计服务', '全屋方案设计', '设计', 'design'],
  ['施工服务', '全程项目管理', '监理', 'building'],
  ['配送服务', '家具配送与安装', '送装', 'furniture'],
  ['保洁服务', '竣工开荒保洁', '保洁', 'check'],
].map(([secondCategoryName, skuName, lastCategoryName, site], index) => ({
  skuId: 501 + index,
  skuName,
  skuImage: `picture://site/${site}`,
  secondCategoryName,
  lastCategoryName,
  itemCount: 1,
  priceDesc: '已包含',
}));
