/*
 * Checks the pure functions behind the choices in the wizard: combining designs of several spaces,
 * replacing furniture, the style line and the fading house header. No page is rendered and no
 * request is made; each test passes plain objects in and compares the result. Ids and prices are
 * mixed as numbers and strings on purpose of the cases, so these functions must accept both.
 */
import { expect, test } from 'vitest';
import { chooseDesign, getSpaceListCase } from './combination/combination';
import { styleLine } from './components/texts';
import {
  calPriceDiff,
  furnitureAmount,
  optionsOf,
  roomReplacements,
  toVisualSpaces,
  updateFurnitureSelectedStatus,
} from './furniture/softGroups';
import { scrollControllTop } from './list/listScroll';
import type { FurnitureGroup, SpaceDesign } from './types';

/**
 * Builds the smallest space the functions accept; without a second argument it has no chosen
 * design.
 */
const space = (spaceId: number, spaceProgram?: SpaceDesign) => ({ spaceId, spaceProgram });

// 450 and '380' must add up to 830, so a price in text form counts as a number. The same prices
// show 700 within one scheme and 800 across two. With decimals, 12800.7 + 9600.1 gives 22400.8 and
// is shown as 22400.
test.each([
  ['one scheme', [1, 1], [450, '380'], { shownTotal: 700, price: 830, isMixed: false, programIdList: [1] }],
  ['two schemes', [1, 2], [450, '380'], { shownTotal: 800, isMixed: true }],
  ['prices with decimals', [1, 2], [12800.7, 9600.1], { shownTotal: 22400, price: 22400.8 }],
])('a combination of %s', (_, programIds, prices, totals) => {
  const choices = programIds.map((programId, index) =>
    space(index, { programId, spacePrice: prices[index], programDiscount: 5 }),
  );
  expect(getSpaceListCase(choices)).toMatchObject(totals);
});

// Space 1 takes program 7. Space 2 is bound to it by the string '2' and offers 7, so it follows.
// Space 3 is bound through an object but offers only 8 and keeps it. Space 4 is bound to space 2
// alone and stays empty, which shows that bindings are not followed further.
test('a design takes its bound spaces along where they have one of its scheme, and no further', () => {
  const offer = (programId: number) => [{ seriesId: '12', spaceProgramList: [{ programId }] }];
  const choices = [
    { spaceId: 1, bindGroup: ['2', { spaceId: 3 }] },
    { spaceId: 2, bindGroup: [4], spaceProgramList: offer(7) },
    { ...space(3, { programId: 8 }), spaceProgramList: offer(8) },
    { spaceId: 4, spaceProgramList: offer(7) },
  ];
  const chosen = chooseDesign(choices, 1, { programId: 7, spaceSeriesId: 12 });
  expect(chosen.map(({ spaceProgram }) => spaceProgram?.programId)).toEqual([7, 7, 8, undefined]);
});

// Groups 10 and 20 lie in room 1 and group 30 in room 2, each with a default and one replacement.
// A replacement costs 120.1 - 100 = 20.1 more, times 2 items, so 40.2 per group.
test('replacements are listed by room, the same before and after the visual page, and the default is none', () => {
  const groups = [10, 20, 30].map(
    (skuId): FurnitureGroup => ({
      spaceId: skuId < 30 ? 1 : 2,
      furnitureList: [
        { skuId, parentSkuId: 0, price: 100, itemCount: 2 },
        { skuId: skuId + 1, parentSkuId: skuId, price: 120.1, itemCount: 2 },
      ],
    }),
  );
  calPriceDiff(groups);
  for (const group of groups) updateFurnitureSelectedStatus(1, optionsOf(group));
  // Puts the third group back on its default, so room 2 must be missing from the replacements and
  // from the amount.
  updateFurnitureSelectedStatus(0, optionsOf(groups[2]));

  // Both forms of the list have to give the same rooms and the same sum, 2 × 40.2 = 80.4.
  for (const list of [groups, toVisualSpaces(groups)]) {
    expect(roomReplacements(list)).toMatchObject([
      {
        roomId: 1,
        productDtos: [
          { skuId: 10, newSkuId: 11 },
          { skuId: 20, newSkuId: 21 },
        ],
      },
    ]);
    expect(furnitureAmount(list)).toBe(80.4);
  }
});

// The ending 风格 is cut from the style, and 套系 is added to a series name only where it is not there
// yet. The dot appears only between two parts.
test.each([
  ['现代风格', '北欧套系', '现代 · 北欧套系'],
  ['北欧', undefined, '北欧'],
  [undefined, '轻奢', '轻奢套系'],
])('the style %s of the series %s reads %s', (style, seriesName, line) => {
  expect(styleLine({ seriesName, programListModel: { style } })).toBe(line);
});

// An open header fades out within a short scroll: 5 down gives 0.5 and 12 gives 0. A closed one
// fades in more slowly: a pull of 30 gives 0.6, and one of 51 gives 1.02 and opens it.
test.each<[string, Parameters<typeof scrollControllTop>, ReturnType<typeof scrollControllTop>]>([
  ['open: a short way down', [true, 5, 0], { barFade: 0.5 }],
  ['open: further down', [true, 12, 0], { barFade: 0, isHouseInfoOpen: false }],
  ['scrolled away: back at the top', [false, 0, 300, true], { barFade: 1, isHouseInfoOpen: true }],
  ['closed: pulled down', [false, -30, 0], { barFade: 0.6 }],
  ['closed: pulled down far', [false, -51, 0], { barFade: 1.02, isHouseInfoOpen: true }],
])('the house header is %s', (_, scroll, change) => {
  // toEqual rejects extra fields too, so the halfway cases also check that isHouseInfoOpen is not
  // set.
  expect(scrollControllTop(...scroll)).toEqual(change);
});
