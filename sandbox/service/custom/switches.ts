/*
 * Answers what can replace the switch combination of a design, and which single pieces a
 * combination is made of. Pieces are stored nowhere: they are derived from their group SKU on each
 * request, and a piece's id carries both the group's id and the place in it. That is how the
 * lookup by id gets from a piece back to its group.
 */
import { number, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { offersFor } from '../sku/slots';
import { askedSku } from '../solution/catalogue/catalogue';
import { categories } from '../solution/catalogue/categories';
import { fullNameOf, type Sku, seededSkus } from '../solution/catalogue/skus';
import { askedDesign } from '../solution/designs/solutions';
import { idsOf } from '../solution/requests';
import { skuPicture } from '../solution/views/pictures';
import { switchGroupView } from '../solution/views/skus';

const pieces = ['单开单控', '双开双控', '三开单控', '五孔插座', '16A空调插座', 'USB插座', '网络电视插座'];

/**
 * The group's model sets the length: model 0 gives the first five names, model 2 all seven. Group
 * 4012 gets pieces 40120, 40121 and so on. One digit holds the index, so the list of names must
 * not grow beyond ten.
 */
const piecesOf = (group: Sku): Sku[] =>
  pieces.slice(0, 5 + group.model).map((name, index) => ({
    ...group,
    skuId: group.skuId * 10 + index,
    baseSkuId: group.skuId,
    piece: index + 1,
    name: `${group.series}${name}`,
  }));

/** One switch or socket of a combination. It has a detail page, but no price of its own. */
export function findSwitchPiece(skuId: unknown): Sku | undefined {
  // Undoes the numbering: 40123 is piece 3 of group 4012. A last digit beyond the group's pieces
  // gives undefined.
  const group = seededSkus.get(Math.floor(number(skuId) / 10));
  return group?.category === categories.switches ? piecesOf(group)[number(skuId) % 10] : undefined;
}

export const switchHandlers: Handlers = {
  '/productprogram/queryReplaceSkuGroupById': ({ spaceId }) => {
    const item = askedDesign(spaceId).items.find(({ category }) => category === categories.switches);
    if (!item) throw new Refusal('选配项不存在');
    return offersFor(item).map((sku) => ({
      ...switchGroupView(item, sku),
      skuGroupModel: pieces.slice(0, piecesOf(sku).length).join('、'),
    }));
  },

  '/productprogram/querySkuListGroupById': ({ skuGroupIdList }, { world }) =>
    idsOf(skuGroupIdList).map((id) => {
      const group = askedSku(world, id);
      return {
        groupName: fullNameOf(group),
        headImage: skuPicture(group),
        brandName: group.brand,
        seriesName: group.series,
        skuList: piecesOf(group).map((piece, index) => ({
          skuId: piece.skuId,
          skuName: piece.name,
          propValue: pieces[index],
          skuPicture: skuPicture(piece),
          propertyValue: `${piece.material} ${piece.color.name}`,
        })),
      };
    }),
};
