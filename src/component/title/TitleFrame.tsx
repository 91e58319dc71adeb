import { BarFrame, type BarFrameProps, type BarStyle } from 'dovra-design/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { BarMetrics } from './BarMetrics';

interface TitleFrameProps
  extends Pick<BarFrameProps, 'rowHeight' | 'title' | 'titleStyle' | 'left' | 'right' | 'noLine'> {
  /** Merged into the style of the strip under the status bar and over the row. */
  style?: StyleProp<ViewStyle>;
  gradient?: boolean;
  /** Merged into the style of the whole bar. */
  barStyle?: BarStyle;
}

/** The layout shared by the common title bars. */
export const TitleFrame = ({ style, gradient, barStyle, ...frame }: TitleFrameProps) => (
  <BarFrame
    {...frame}
    inset={BarMetrics.statusBarHeight}
    insetStyle={style}
    rowStyle={style}
    isFloating={gradient}
    style={barStyle}
  />
);
