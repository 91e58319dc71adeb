import { BarRight, type BarRightProps, cutTitle } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { type BarLeftProps, InsetBarLeft, iconSize } from './BarLeft';
import { rightText } from './Title';
import { TitleFrame } from './TitleFrame';

interface TwoLineTitleProps extends Omit<BarLeftProps, 'navigation' | 'screenProps' | 'backProp'> {
  title: string;
  titleTwo: string;
  textStyle?: StyleProp<TextStyle>;
  /** Merged into the style of the bar and the strip under the status bar; the texts are white. */
  style?: StyleProp<ViewStyle>;
  noLine?: boolean;
}

interface TwoLineRightTitleProps
  extends TwoLineTitleProps,
    Omit<BarRightProps, 'rightImageDisabled' | 'rightDisabled' | 'onRightClick'> {
  /** For the second line; `textStyle` is for the first alone. */
  textStyleTwo?: StyleProp<TextStyle>;
  onRightClick?: () => void;
}

const Line = ({ style, text }: { style: StyleProp<TextStyle>; text: string }) => (
  <Text numberOfLines={1} style={[styles.line, style]}>
    {text}
  </Text>
);

/** A bar for a dark page. It has no arrow of its own: without `leftIcon` nothing leads back. */
export function TwoLineRightTitle(props: TwoLineRightTitleProps) {
  const { isLeftShow = true, leftIcon } = props;
  return (
    <TitleFrame
      rowHeight={PreDimens.p100}
      titleStyle={styles.title}
      noLine={props.noLine}
      style={props.style}
      title={
        <View role="heading" style={styles.lines}>
          <Line text={props.title} style={props.textStyle} />
          <Line text={props.titleTwo} style={props.textStyleTwo} />
        </View>
      }
      left={isLeftShow && !leftIcon ? <View /> : <InsetBarLeft {...props} areaStyle={styles.left} />}
      right={
        <BarRight
          {...props}
          onRightClick={() => props.onRightClick?.()}
          rightImageStyle={props.rightImageStyle ?? iconSize}
          look={{ textStyle: rightText, space: iconSize }}
        />
      }
    />
  );
}

/** The same without a right end, each line cut at 14 characters. */
export const TwoLineTitle = ({ title, titleTwo, textStyle, ...props }: TwoLineTitleProps) => (
  <TwoLineRightTitle
    {...props}
    isRightShow={false}
    title={cutTitle(title, 14)}
    titleTwo={cutTitle(titleTwo, 14)}
    textStyle={textStyle}
    textStyleTwo={textStyle}
  />
);

const styles = StyleSheet.create({
  title: { height: PreDimens.p88 },
  lines: { alignItems: 'center', gap: PreDimens.p10, maxWidth: PreDimens.fill_width - PreDimens.p200 },
  line: { fontSize: 18, lineHeight: 20, fontWeight: 'bold', color: '#ffffff' },
  left: { width: PreDimens.p90, paddingVertical: PreDimens.p20 },
});
