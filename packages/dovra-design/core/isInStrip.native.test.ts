/*
 * Checks the walk from a touched view up through its parents, on plain objects that stand in for
 * native views.
 */
import type { GestureResponderEvent } from 'react-native';
import { expect, test } from 'vitest';
import { isInStrip } from './isInStrip.native';

interface View {
  tagName: string;
  clientWidth: number;
  clientHeight: number;
  /** What a phone tells of a list also counts what stands out of its rows. */
  scrollWidth: number;
}
const view = (tagName: string, clientWidth: number, clientHeight: number, scrollWidth = clientWidth) => ({
  tagName,
  clientWidth,
  clientHeight,
  scrollWidth,
});
const row = view('RN:View', 60, 40);

// Views are listed from the finger outwards. The first strip hides 900 - 375 = 525 of its rows'
// width and 60 - 60 = 0 of their height, so it counts. The short page reports a `scrollWidth` of
// 450, but its rows hide 375 - 375 = 0.
test.each<[string, View[], boolean]>([
  ['a strip', [row, view('RN:View', 900, 60), view('RN:ScrollView', 375, 60, 900)], true],
  [
    'a strip within a list',
    [
      row,
      view('RN:View', 900, 60),
      view('RN:HorizontalScrollView', 375, 60, 900),
      view('RN:View', 375, 900),
      view('RN:ScrollView', 375, 600),
    ],
    true,
  ],
  [
    'a short page that something stands out of',
    [row, view('RN:View', 375, 500, 450), view('RN:ScrollView', 375, 600, 450)],
    false,
  ],
  ['a long page', [row, view('RN:View', 375, 2000), view('RN:ScrollView', 375, 600)], false],
])('a finger in %s: %s', (_, views, expected) => {
  // Folding from the right builds the outermost view first, with a null parent, and ends with the
  // touched one as the target.
  const target = views.reduceRight<object | null>((parentElement, own) => ({ ...own, parentElement }), null);
  expect(isInStrip({ target } as unknown as GestureResponderEvent)).toBe(expected);
});
