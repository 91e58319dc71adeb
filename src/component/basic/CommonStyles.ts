/*
 * Builds one flat sheet of small styles that screens combine in a `style` array. `family` turns a
 * list of numbers into entries whose names end in the number, and the spreads merge them with the
 * entries written out by hand. Lengths pass through `size`, which doubles them into design units
 * for `p`, while `flex`, `zIndex` and font weights go in as they are. All of this is worked out
 * once, when the module loads, so a later change of the window leaves the numbers alone.
 */
import { Colors } from 'dovra-design';
import { p } from 'dovra-design/core';
import { StyleSheet } from 'react-native';

/** One style for each number, under a name that ends in it. */
const family = <Name extends string, const Value extends number, Style>(
  name: Name,
  values: readonly Value[],
  style: (value: Value) => Style,
) =>
  Object.fromEntries(values.map((value) => [`${name}_${value}`, style(value)])) as Record<
    `${Name}_${Value}`,
    Style
  >;

/** The names count in points of a screen that is 375 points wide. */
const size = (points: number): number => p(points * 2);
/**
 * The margin and padding families share this list, fourteen in all, so one more step adds fourteen
 * styles. For 15, `margin_left_15` holds `marginLeft: p(30)`. `as const` matters for the types:
 * `family` builds its key names from the literal numbers. With a plain `number[]` the key type
 * would widen to `margin_${number}`, and a name such as `margin_7` would compile although no such
 * style exists.
 */
const steps = [5, 10, 15, 20, 30] as const;

/** Styles of one property each, named after it, for screens to combine. @public */
export const CommonStyles = StyleSheet.create({
  ...family('flex', [1, 2, 3, 4, 5, 6, 7], (flex) => ({ flex })),
  flex_row: { flexDirection: 'row' },
  flex_column: { flexDirection: 'column' },
  flex_Wrap: { flexWrap: 'wrap' },

  position_absolute: { position: 'absolute' },
  ...family('position_zIndex', [99, 999], (zIndex) => ({ zIndex })),

  justifyContent_center: { justifyContent: 'center' },
  justifyContent_flex_start: { justifyContent: 'flex-start' },
  justifyContent_flex_end: { justifyContent: 'flex-end' },
  justifyContent_space_between: { justifyContent: 'space-between' },
  alignItems_center: { alignItems: 'center' },
  alignItems_flex_start: { alignItems: 'flex-start' },
  alignItems_flex_end: { alignItems: 'flex-end' },

  ...family('margin', steps, (n) => ({ margin: size(n) })),
  ...family('margin_horizontal', steps, (n) => ({ marginHorizontal: size(n) })),
  ...family('margin_vertical', steps, (n) => ({ marginVertical: size(n) })),
  ...family('margin_left', steps, (n) => ({ marginLeft: size(n) })),
  ...family('margin_top', steps, (n) => ({ marginTop: size(n) })),
  ...family('margin_right', steps, (n) => ({ marginRight: size(n) })),
  ...family('margin_bottom', steps, (n) => ({ marginBottom: size(n) })),

  ...family('padding', steps, (n) => ({ padding: size(n) })),
  ...family('padding_horizontal', steps, (n) => ({ paddingHorizontal: size(n) })),
  ...family('padding_vertical', steps, (n) => ({ paddingVertical: size(n) })),
  ...family('padding_left', steps, (n) => ({ paddingLeft: size(n) })),
  ...family('padding_top', steps, (n) => ({ paddingTop: size(n) })),
  ...family('padding_right', steps, (n) => ({ paddingRight: size(n) })),
  ...family('padding_bottom', steps, (n) => ({ paddingBottom: size(n) })),

  ...family('border_width', [1, 2], (n) => ({ borderWidth: size(n) })),
  border_color_grey: { borderColor: '#BFBFBF' },
  border_color_orange: { borderColor: '#FFA940' },
  ...family('border_radius', [2, 4, 6, 8, 10, 12, 14, 16, 18, 20], (n) => ({ borderRadius: size(n) })),

  background_grey: { backgroundColor: '#F5F5F5' },
  background_white: { backgroundColor: Colors.White },
  background_orange: { backgroundColor: '#FFA940' },
  background_black: { backgroundColor: '#000000' },

  text_white: { color: Colors.White },
  text_black: { color: Colors.Dark },
  text_grey: { color: '#919191' },
  text_orange: { color: '#FFA940' },
  text_grey_failure: { color: '#BFBFBF' },
  ...family('text', [10, 11, 12, 14, 17, 20], (n) => ({ fontSize: size(n) })),
  text_bold: { fontWeight: 'bold' },
  text_bold_normal: { fontWeight: 'normal' },
  ...family('text_bold', [100, 200, 300, 400, 500, 600, 700, 800], (weight) => ({ fontWeight: weight })),
});
