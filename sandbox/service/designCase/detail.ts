/*
 * Serves the detail page of a case, the filter choices of the library and the changes to a
 * person's collection. A detail request finds its case, notes the visit and then describes either
 * one room or the whole home, with pictures and texts made per room. Collecting and cancelling
 * both end in setCollected, which edits the list kept in the world.
 */
import { type Call, number, Refusal } from '../endpoint';
import { noteCaseVisit } from '../footprints/caseVisits';
import type { Handlers } from '../handlers';
import { styles } from '../solution/styles';
import { findUsage, type Usage } from '../submitDesign/usages';
import { priceBands, tourUrl } from './board';
import { cases, type DesignCase, findCase, roomPicture, shownUsages } from './cases';
import { collectionOf } from './collections';
import { colorLabels } from './colors';

function askedCase(dnaId: unknown): DesignCase {
  const design = findCase(number(dnaId));
  if (!design) throw new Refusal('该案例已下架');
  return design;
}

/**
 * There are three sentences, so view must be 0, 1 or 2, and the room use needs at least three
 * scenes.
 */
export function roomIdea({ style }: DesignCase, { name, scenes }: Usage, view = 0): string {
  const [wall, feature, wood, fabric, accent] = colorLabels(style).map(({ labelName }) => labelName);
  return [
    `${name}以${wall}打底，配上${wood}的家具，把${style.name}的味道落到日常里，${scenes[0]}都很从容。`,
    `一面${feature}的背景墙拉开层次，${fabric}的织物让光线柔和下来，也照顾到了${scenes[1]}。`,
    `角落点缀少许${accent}，动线保持通畅，为${scenes[2]}留足了位置。`,
  ][view];
}

const views = (design: DesignCase, usage: Usage, count: number) =>
  Array.from({ length: count }, (_, view) => ({
    imgUrl: roomPicture(design, usage, view),
    roomName: usage.name,
    roomPraise: roomIdea(design, usage, view),
  }));

/**
 * The list is changed in place because the world holds that very array. Taking the id out first
 * avoids duplicates and moves a case collected again to the front: [3, 2, 1] with 2 becomes [2, 3,
 * 1]. Cancelling does not go through askedCase, so a case no longer on offer can still be removed.
 */
function setCollected({ world, user }: Call, dnaId: number, isCollected: boolean): void {
  const collection = collectionOf(world, user);
  const others = collection.filter((other) => other !== dnaId);
  collection.splice(0, collection.length, ...(isCollected ? [dnaId] : []), ...others);
}

/**
 * Id 0 matches no style, bedroom count or price band, and the board treats it as no filter.
 */
const options = (all: string, list: readonly { id: number; name: string }[]) =>
  [{ id: 0, name: all }, ...list].map(({ id, name }) => ({ filterId: id, filterName: name }));

/**
 * Only bedroom counts that occur among the cases are offered. The plain sort compares them as
 * text, which is right for single digits, and the numerals reach from 0 to 5: 2 becomes 两居室.
 */
const sizes = [...new Set(cases.map(({ plan }) => plan.counts[0]))]
  .sort()
  .map((id) => ({ id, name: `${'零一两三四五'[id]}居室` }));

export const detailHandlers: Handlers = {
  '/homeCard/getDnaDetailById': ({ dnaId, roomUsageId }, { world, visitor }) => {
    const design = askedCase(dnaId);
    // Comes after askedCase, so a refused id leaves no visit, and neither does a viewer without an
    // account.
    if (visitor) noteCaseVisit(world, visitor, design.dnaId);
    const usage = findUsage(number(roomUsageId));
    const rooms = usage ? [usage] : shownUsages;
    // Earlier rooms get more pictures: a whole home shows 3, 2 and then 1 for each of the other
    // four, nine in all, while a single room shows 3. The film, the tour and the idea text depend
    // on whether one room was asked for.
    return {
      dnaId: design.dnaId,
      name: design.title + (usage?.name ?? ''),
      headImgUrl: roomPicture(design, rooms[0]),
      headImgWidth: 800,
      headImgHeight: 600,
      headImgList: rooms.map((room) => roomPicture(design, room)),
      imgList: rooms.flatMap((room, index) => views(design, room, Math.max(1, 3 - index))),
      dnaVideoUrl: usage ? undefined : design.video,
      vrLinkUrl: usage ? undefined : tourUrl(world, design),
      lightPoint: { pointList: [{ skipUrl: `site://caseFurniture?id=${design.dnaId}` }] },
      idea: usage && roomIdea(design, usage) + roomIdea(design, usage, 1),
    };
  },
  '/homeCard/getProductFilterInfo': () => ({
    styleInfo: { styleName: '风格', styleList: options('全部', styles) },
    roomInfo: { roomName: '户型', roomList: options('全部户型', sizes) },
    priceInfo: { priceName: '价格', priceList: options('全部', priceBands) },
  }),
  '/dna/collect': ({ dnaId }, call) => setCollected(call, askedCase(dnaId).dnaId, true),
  '/dna/cancelCollect': ({ dnaId }, call) => setCollected(call, number(dnaId), false),
};
