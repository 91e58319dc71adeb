/*
 * Pins down the room filter and the two position rules. Empty and missing lists both count as no
 * goods.
 */
import { expect, test } from 'vitest';
import { getNewProductList, sectionAt, stripEnd } from './caseRooms';

test('only rooms with goods are listed', () => {
  const goods = [{ itemType: 0 }];
  const rooms = [
    { softItemList: [], hardItemList: [] },
    { hardItemList: goods },
    {},
    { softItemList: goods },
  ];
  expect(getNewProductList(rooms)).toEqual([rooms[1], rooms[3]]);
});

// With a top of 300 the limit is 285: 285.4 rounds to 285 and isn't past it, 286 is.
test.for([
  [-40, -1],
  [0, 0],
  [285.4, 0],
  [286, 1],
  [9000, 2],
])('at the offset %f the section is %i', ([offset, position]) => {
  expect(sectionAt(offset, [0, 300, 700])).toBe(position);
});

test.for([
  [0, 5, undefined],
  [-1, 6, 'start'],
  [3, 6, 'start'],
  [4, 6, undefined],
  [5, 6, 'end'],
] as const)('tab %i of %i scrolls the strip to: %s', ([position, count, end]) => {
  expect(stripEnd(position, count)).toBe(end);
});
