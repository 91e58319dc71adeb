/*
 * Draws a title bar whose title is a button with a mark after it for the open or closed list. It
 * holds no open state itself: a press only calls the page's `titleClick`, and the page answers by
 * passing a new `open`. The remaining props go whole to both ends of the bar, and each end picks
 * what it needs.
 */
import { BarRight, type BarRightProps, cutTitle } from 'dovra-design/core';
import { PreDimens, PreIcon, PreStyles, PreTouchLayout } from 'pre_box';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { type BarLeftProps, InsetBarLeft, iconSize } from './BarLeft';
import { rightText } from './Title';
import { TitleFrame } from './TitleFrame';
import { type ScrollFadeProps, useScrollFade } from './useScrollFade';

interface DropDownTitleProps extends BarLeftProps, BarRightProps, ScrollFadeProps {
  title: string;
  /** Whether the list below the title is open; the page keeps that. */
  open?: boolean;
  titleClick: () => void;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  noLine?: boolean;
}

/** A title that opens and closes a list below it. */
export function DropDownTitle({
  title,
  open,
  titleClick,
  textStyle,
  style,
  noLine,
  ...props
}: DropDownTitleProps) {
  // `gradient` and `yOffset` are left in `props` on purpose, since the hook reads both there.
  // Without `gradient` the fade style is undefined and the bar keeps its plain look.
  const { isHidden, fadeStyle } = useScrollFade(props);
  // A title of up to 12 characters gets a space before the mark, so "支付明细" becomes "支付明细 "; a
  // longer one goes through `cutTitle`.
  return (
    <TitleFrame
      gradient={props.gradient}
      barStyle={fadeStyle}
      noLine={noLine}
      style={style}
      title={
        <PreTouchLayout underlayColor="transparent" onPress={titleClick} style={styles.title}>
          <View role="heading" style={PreStyles.rowCenter}>
            <Text style={[styles.text, textStyle]}>{title.length > 12 ? cutTitle(title) : `${title} `}</Text>
            <PreIcon name={open ? 'close' : 'open'} size={PreDimens.p20} style={styles.mark} />
          </View>
        </PreTouchLayout>
      }
      left={<InsetBarLeft {...props} />}
      right={
        <BarRight
          {...props}
          rightImageStyle={props.rightImageStyle ?? iconSize}
          look={{ textStyle: rightText, space: iconSize, textDisabled: isHidden }}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { height: PreDimens.p88, justifyContent: 'center' },
  text: { fontSize: 17, color: '#333333' },
  mark: { color: '#383533', marginLeft: PreDimens.p20, marginTop: PreDimens.p8 },
});
