/*
 * Checks which atlas tab each tile of a case opens, and how a package's kind and price read on the
 * card.
 */
import { expect, test } from 'vitest';
import type { DnaCaseItem } from '../DnaCaseItem';
import { packageLine } from './CaseCard';
import { caseTiles } from './caseTiles';

const five = [...'abcde'];

// The video and the tour each move the rooms on by one, so with both the first picture opens tab
// 2. The tour's tile itself has no position.
test.for<[Partial<DnaCaseItem>, (number | undefined)[]]>([
  [{ headImageList: five }, [0, 1, 2, 3]],
  [{ headImageList: five, dnaVideo: 'v' }, [1, 2, 3, 4]],
  [{ headImageList: five, support3D: true }, [undefined, 1, 2, 3]],
  [{ headImageList: five, support3D: true, dnaVideo: 'v' }, [undefined, 2, 3, 4]],
  [{ headImageList: ['a', 'b'] }, [0, 1]],
])('the tiles of %j open the atlas at %j', ([item, positions]) => {
  const tiles = caseTiles({ productId: 1, ...item });
  expect(tiles.map(({ position }) => position)).toEqual(positions);
  // Only a fourth tile, at index 3, stands for more; two tiles leave `findIndex` at -1.
  expect(tiles.findIndex(({ isMore }) => isMore)).toBe(positions.length === 4 ? 3 : -1);
});

// Kind 7 is unknown: it takes the first name, but not the price per square metre, which belongs to
// kind 1 alone.
test.for([
  [1, '硬装套餐', '￥680/m²'],
  [2, '定制家具套餐', '￥680'],
  [7, '硬装套餐', '￥680'],
] as const)('a package of kind %i reads %s %s', ([setType, name, price]) => {
  expect(packageLine({ setType, setPrice: 680 })).toEqual({ name, price });
});
