/*
 * Renders a text whose font size is looked up in a table of design units and converted by `p`. The
 * caller's `style` comes last in the array, so it overrides size, colour, font and line height.
 */
import { p } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, Text, type TextStyle } from 'react-native';

export { DEVICE_HEIGHT_DP, DEVICE_WIDTH_DP } from './ScreenUtil';

/** In design units. Of several set flags the last in this order counts. */
const sizes = {
  big: 38,
  biger: 64,
  h1: 36,
  h2: 34,
  h3: 32,
  h4: 30,
  h5: 28,
  h6: 24,
  h7: 22,
  font26: 26,
  font9: 18,
  small: 14,
  normal: 32,
  middle: 40,
  large: 48,
};

/**
 * Derived from the table, so a new size there becomes a prop as well.
 */
type SizeFlags = { [Name in keyof typeof sizes]?: boolean };

export interface TextViewProps extends SizeFlags {
  color?: ColorValue;
  fontFamily?: string;
  /**
   * In screen units: it does not go through `p`, unlike the sizes.
   */
  lineHeight?: number;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A text whose size is a flag: <TextView h6>…</TextView> */
export function TextView({
  color = '#333333',
  fontFamily,
  lineHeight,
  numberOfLines,
  style,
  children,
  ...flags
}: TextViewProps) {
  // The order of the table decides, not that of the props; a flag set to `false` is passed over.
  const size = Object.entries(sizes).findLast(([name]) => flags[name as keyof SizeFlags])?.[1];
  return (
    <Text
      numberOfLines={numberOfLines}
      style={[{ fontSize: p(size ?? sizes.normal), color, fontFamily, lineHeight }, style]}
    >
      {children}
    </Text>
  );
}
