/*
 * Chooses the feed cards that lead from an order to its lists and changes, and builds the link to
 * the list of hard items. checklistCards writes down every possible card with its condition, then
 * drops those that do not apply. What shows depends on the order's stage, its solution, its draft
 * and a waiting batch of changes.
 */
import { daysAgo } from '../dates';
import type { Notice } from '../message/notices';
import type { Order } from '../order/orders';
import { hasReached, type Stage } from '../order/stages';
import { batchesOf, isWaiting } from '../productChange/batches';
import { jsonLink } from '../sampleLinks';
import { Kind } from '../solution/designs/items';
import { askedDesign, type Design } from '../solution/designs/solutions';
import { defaultHardSkuView } from '../solution/views/skus';
import type { World } from '../World';

/** The page asks the service nothing, so its link carries the whole list. */
export function hardListLink(designs: readonly Design[]) {
  // Takes the designs as they are in the catalogue, without the changes of an order. Optional
  // items are left out, and the others appear with their default SKU.
  const spaceDesignList = designs.map(({ room, items }) => ({
    spaceUsageName: room.name,
    hardItemList: items
      .filter(({ kind, role }) => kind === Kind.hard && role !== 'optional')
      .map((item) => {
        // An item without a default SKU view stays in the list with its name alone.
        const { hardSelectionId, hardSelectionName, hardSelectionDesc, headImage } =
          defaultHardSkuView(item) ?? {};
        return {
          hardItemName: item.name,
          hardItemDefault: { hardSelectionId, hardSelectionName, hardSelectionDesc, headImage },
        };
      }),
  }));
  return jsonLink('decoration/HardListPage', { spaceDesignList });
}

/** The sheet on adjusting a design that helps most at a stage. */
const sheets: Partial<Record<Stage, [type: number, content: string]>> = {
  deposited: [1, '预选的设计，怎样改成你想要的家'],
  designing: [2, '方案确认之前，随时可以调整'],
  designed: [3, '按预算调整方案的整体价格'],
  unsigned: [4, '调整之后，合同会自动更新'],
};

/** The cards of the home's feed that lead to an order's lists and changes. */
export function checklistCards(world: World, order: Order): Notice[] {
  const { orderId, stage, solution, draft } = order;
  // Adjusting is possible from the deposit on and ends as soon as signing is reached.
  const isAdjustable = hasReached(stage, 'deposited') && !hasReached(stage, 'signing');
  // Just the first waiting batch gets a card, however many there are.
  const change = batchesOf(world, order).find(isWaiting);
  // Stages without an entry in sheets give undefined here, and so no sheet card.
  const sheet = sheets[stage];
  const cards = [
    change && {
      title: '商品变更',
      content: '您有商品变更待确认',
      subContent: '确认后按变更协议多退少补',
      picture: 'picture://site/contract',
      openUrl: `rn://decoration/CommodityChange?orderNum=${orderId}`,
      at: change.createdAt,
    },
    isAdjustable &&
      draft && {
        title: '装修清单',
        content: '您上次挑选的方案，清单在这里',
        subContent: '换了什么、差价多少，一目了然',
        picture: 'picture://room/japanese-living-31',
        openUrl: `rn://decoration/DecorationListPage?type=0&orderId=${orderId}`,
      },
    solution &&
      stage !== 'cancelled' && {
        title: '硬装清单',
        content: '基础方案包含哪些硬装',
        subContent: '各空间的材料逐项列明',
        picture: 'picture://site/building',
        openUrl: hardListLink(solution.rooms.map(askedDesign)),
      },
    isAdjustable && {
      title: '调整设计',
      content: '关于调整设计，您需要知道的四件事',
      subContent: '方案确认前不限调整次数',
      picture: 'picture://site/design',
      openUrl: 'rn://decoration/AdjustIntroductionPage',
    },
    sheet && {
      title: '调整设计',
      content: sheet[1],
      subContent: '在手机上就能完成',
      picture: 'picture://room/cream-bedroom',
      openUrl: jsonLink('decoration/AdjustStaticPage', { type: sheet[0] }),
    },
  ];
  // The index counts places in the full list, before inapplicable cards fall out, so a card keeps
  // its msgId whichever others show. For order 10013633 the third place gives 10013633902.
  // Inserting a card in the middle shifts the ids after it, so add new ones at the end. The spread
  // follows the default time, which lets the change card bring its own.
  return cards.flatMap((card, index) =>
    card ? { at: daysAgo(index, 10), ...card, orderId, msgId: orderId * 1000 + 900 + index } : [],
  );
}
