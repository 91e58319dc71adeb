/*
 * Draws one glyph of the icon font as text, hidden from assistive technology unless it can be
 * pressed. The caller's other text props are spread after the defaults, so they win over these.
 */
import { type ColorValue, Text, type TextProps } from 'react-native';
import { ICON_GLYPHS } from './iconGlyphs';
import './loadIconFont';

export type IconName = keyof typeof ICON_GLYPHS;

export interface IconProps extends TextProps {
  name?: IconName;
  size?: number;
  color?: ColorValue;
}

/** One glyph of the icon font. With `onPress` give it an `aria-label` too. */
export function Icon({ name, size = 12, color, style, onPress, ...rest }: IconProps) {
  // Without a name the text stays empty but keeps its line height.
  const glyph = name && ICON_GLYPHS[name];
  return (
    <Text
      aria-hidden={!onPress}
      role={onPress && 'button'}
      allowFontScaling={false}
      {...rest}
      onPress={onPress}
      style={[{ fontFamily: 'iconfont', fontSize: size, lineHeight: size, color }, style]}
    >
      {glyph && String.fromCodePoint(glyph)}
    </Text>
  );
}
