/*
 * Turns stored demands into what the record pages receive. listedDemand makes one row of the
 * record list, and questionsOf rebuilds a demand as questions with answers. Both look up the
 * chosen case by dnaId and must cope with a demand that has none.
 */
import type { AnsweredQuestion } from '@/module/decoration/submitDesign/record/StyleRecord';
import { findCase, roomPicture, shownUsages } from '../designCase/cases';
import { roomIdea } from '../designCase/detail';
import type { Order } from '../order/orders';
import { findShop } from '../store/shops';
import { demandHeading, recordedRooms } from '../submitDesign/demandHandlers';
import type { Demand } from '../submitDesign/demands';
import type { World } from '../World';

const MOST_PICTURES = 6;

export function listedDemand(world: World, order: Order, demand: Demand) {
  const shop = findShop(world, demand.storeId);
  // A room without a real picture or without an address yields an empty list, which flatMap drops.
  const pictures = recordedRooms(demand).flatMap(
    ({ dnaImageIsReal, dnaRoomPicUrl }) => (dnaImageIsReal && dnaRoomPicUrl) || [],
  );
  // Only version 3 shows the pictures of its rooms; the others show those of the chosen case, or
  // undefined if it is not found. Repeats go before the cut, so they take up none of the six
  // places.
  return {
    ...demandHeading(world, order, demand),
    styleCommitRecordId: demand.taskId,
    orderId: order.orderId,
    // The first form sent no version.
    version: demand.version === 1 ? null : demand.version,
    storeName: shop?.storeName,
    storeMobile: shop?.storeManager.mobile,
    listImageGroupList:
      demand.version === 3
        ? [...new Set(pictures)].slice(0, MOST_PICTURES)
        : findCase(demand.dnaId ?? 0)?.pictures,
  };
}

/** A demand as the older forms asked for it. */
export function questionsOf({ dnaId, questions, description }: Demand): AnsweredQuestion[] {
  // Case ids start at 8001, so 0 finds nothing and the question about the show home gets an empty
  // answer list.
  const design = findCase(dnaId ?? 0);
  // Empty texts are filtered out, so a blank description leaves its question without answers.
  const texts = (questionDetail: string, contents: string[]) => ({
    questionDetail,
    anwserList: contents.filter(Boolean).map((anwserContent) => ({ anwserType: 2, anwserContent })),
  });
  // The slice takes the main bedroom and the kitchen, since the living room is already the head
  // image.
  const obj = design && {
    dnaId: design.dnaId,
    dnaName: design.title,
    dnaStyleName: design.style.name,
    dnaHeadImgUrl: design.pictures[0],
    designDnaRoomList: shownUsages.slice(1, 3).map((usage) => ({
      dnaRoomUsageDesc: usage.name,
      dnaRoomPicUrl: roomPicture(design, usage),
      dnaRoomDesignIdea: roomIdea(design, usage),
      dnaName: design.title,
      dnaStyleStr: design.style.name,
    })),
  };
  return [
    texts('您喜欢的色彩？', questions.global?.answerMaps?.map(({ labelName }) => labelName) ?? []),
    { questionDetail: '请选择一套您喜欢的样板间？', anwserList: obj ? [{ anwserType: 1, obj }] : [] },
    texts('其他需求', [description]),
  ];
}
