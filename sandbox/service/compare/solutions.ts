/*
 * Describes a whole solution for the contrast page: its idea and cover, then each room with
 * pictures and soft furnishings. contrastInfo looks up the texts by the style's key and calls
 * contrastSpace for each design. No changes are passed on, so the goods are those of the design as
 * offered.
 */
import type { ContrastInfo, ContrastSpace } from '@/module/decoration/compare/solutions/types';
import { goodsOf } from '../solution/changes';
import { ideas } from '../solution/designs/ideas';
import { isSoft } from '../solution/designs/items';
import type { Design, Solution } from '../solution/designs/solutions';
import { offeredVersion } from '../solution/Version';
import { coverOf, roomPictures, skuPicture } from '../solution/views/pictures';
import type { World } from '../World';

function contrastSpace(world: World, design: Design): ContrastSpace {
  const goods = goodsOf(world, design).filter(({ item }) => isSoft(item));
  const roomImgList = roomPictures(world, design);
  // Goods are grouped by their category's section object. Sections A, B, A give group A with two
  // goods and then B with one, in order of first appearance. The head image is the first of the
  // room's pictures.
  return {
    roomUsageName: design.room.name,
    roomHeadImgURL: roomImgList[0],
    roomImgList,
    furnitureClassifyList: [...new Set(goods.map(({ sku }) => sku.category.section))].map((section) => ({
      classTwoName: section.name,
      furnitureList: goods
        .filter(({ sku }) => sku.category.section === section)
        .map(({ item, sku }) => ({
          brand: sku.brand,
          itemCount: item.quantity,
          itemSize: sku.size,
          imgUrl: skuPicture(sku),
        })),
    })),
  };
}

export function contrastInfo(world: World, solution: Solution): ContrastInfo {
  const { tags, text, colors } = ideas[solution.style.key];
  return {
    solutionName: solution.name,
    solutionHeadImgURL: coverOf(world, offeredVersion(solution)),
    tagList: tags,
    solutionDesignIdea: text,
    advantage: colors,
    spaceList: solution.designs.map((design) => contrastSpace(world, design)),
  };
}
