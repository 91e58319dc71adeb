import type { GiftList } from '@/module/decoration/decorate/types';
import type { Handlers } from '../handlers';
import type { World } from '../World';
import { gifts } from './catalogue/skus';
import { type Item, Kind } from './designs/items';
import { askedDesign, askedSolution, type Design } from './designs/solutions';
import { sumOf } from './money';
import { priceDiffOf } from './prices';
import { idsOf, listOf } from './requests';
import { softItemView } from './views/items';
import { groupView, softSkuView } from './views/skus';

const giftFor = (item: Item) =>
  item.isFreeAble ? gifts.find(({ category }) => category === item.category) : undefined;

/** The items of a kind that a gift may replace, by room. */
export const giftList = (world: World, designs: Design[], kind: Kind): GiftList => ({
  spaceDesignList: designs.flatMap(({ designId, room, items }) => {
    const open = items.filter((item) => item.kind === kind && giftFor(item));
    const optionalSoftResponseList = open.map((item) => softItemView(world, item));
    return open.length > 0
      ? { spaceDesignId: designId, spaceUsageName: room.name, optionalSoftResponseList }
      : [];
  }),
});

/** The gift for each item of a posted gift list. */
const swapsIn = (spaceDesignList: unknown) =>
  listOf(spaceDesignList).map(({ spaceDesignId, optionalSoftResponseList }) => {
    const { designId, items } = askedDesign(spaceDesignId);
    const asked = idsOf(listOf(optionalSoftResponseList).map(({ itemId }) => itemId));
    const swaps = items.flatMap((item) => {
      const gift = giftFor(item);
      return gift && asked.includes(item.itemId) ? { item, gift } : [];
    });
    return { designId, swaps };
  });

export const giftHandlers: Handlers = {
  '/productprogram/queryOnceReplaceOrNot': ({ spaceDesignList, solutionId }) =>
    spaceDesignList
      ? swapsIn(spaceDesignList).some(({ swaps }) => swaps.length > 0)
      : askedSolution(solutionId).designs.some(({ items }) => items.some(giftFor)),
  '/productprogram/queryUnifiedReplacement': ({ spaceDesignList }, { world }) => {
    const rooms = swapsIn(spaceDesignList).filter(({ swaps }) => swaps.length > 0);
    return {
      totalPriceDiff: sumOf(
        rooms.flatMap(({ swaps }) => swaps.map(({ item, gift }) => priceDiffOf(item, gift))),
      ),
      spaceDesignSelected: rooms.map(({ designId, swaps }) => ({
        spaceDesignId: designId,
        softResponseList: swaps.map(({ item, gift }) => ({
          ...softItemView(world, item),
          ...(item.kind === Kind.curtain
            ? { bomGroupSelected: groupView(item, gift) }
            : { furnitureSelected: softSkuView(item, gift) }),
        })),
      })),
    };
  },
};
