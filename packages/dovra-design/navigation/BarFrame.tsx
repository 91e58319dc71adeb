import type { ReactNode } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Dimens, PIXEL } from '../resources/Dimens';

/** Some bars change their colours while the page scrolls. */
export type BarStyle = StyleProp<ViewStyle> | Animated.WithAnimatedValue<StyleProp<ViewStyle>>;

export interface BarFrameProps {
  /** Height of the strip under the phone's status bar. */
  inset: number;
  rowHeight?: number;
  /** Centred on the window, whatever stands beside it. */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  left?: ReactNode;
  right?: ReactNode;
  /** Merged into the style of the whole bar: status bar strip and row. */
  style?: BarStyle;
  insetStyle?: BarStyle;
  rowStyle?: BarStyle;
  lineStyle?: BarStyle;
  noLine?: boolean;
  /** The page's content runs under the bar. */
  isFloating?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The base of all title bars: status bar strip, row and hairline. */
export function BarFrame(props: BarFrameProps) {
  const {
    inset,
    rowHeight = Dimens.p88,
    title,
    titleStyle,
    left,
    right,
    noLine,
    isFloating,
    onLayout,
  } = props;
  const floating = isFloating && [styles.floating, { height: inset + rowHeight }];
  return (
    <Animated.View onLayout={onLayout} style={[floating, props.style as ViewStyle]}>
      <Animated.View style={[styles.ground, { height: inset }, props.insetStyle as ViewStyle]} />
      <Animated.View style={[styles.ground, styles.row, { height: rowHeight }, props.rowStyle as ViewStyle]}>
        <View style={[styles.title, { height: rowHeight }, titleStyle as ViewStyle]}>{title}</View>
        {left}
        {right}
      </Animated.View>
      {noLine ? null : <Animated.View style={[styles.line, props.lineStyle as ViewStyle]} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 0, zIndex: 99, width: Dimens.fill_width },
  ground: { backgroundColor: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: Dimens.fill_width,
  },
  // The sides render later, on top of the title, so that they stay pressable.
  title: {
    position: 'absolute',
    left: 0,
    width: Dimens.fill_width,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  line: { height: PIXEL, backgroundColor: '#e5e5e5' },
});
