/*
 * Shows an optional picture, a tip and a button below each other for a screen without content. The
 * caller passes the picture itself, not a key, so the view knows no bundle's table. Presses pass
 * through `DebouncedTouchable` before they reach `handleBtnPress`.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreColors, PreStyles } from 'pre_box';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';
import { DebouncedTouchable } from '@/component/press';

export interface EmptyViewProps {
  image?: ImageSourcePropType;
  /** Without it the button is as wide as its text. */
  buttonWidth?: number;
  tipTitle?: string;
  tipsStyle?: StyleProp<TextStyle>;
  btnText?: string;
  /**
   * Shown unless this is false: leaving out `btnText` does not hide the button.
   */
  isShowBtn?: boolean;
  handleBtnPress?(): void;
}

/** What each bundle's `DesignEmptyView` shows, with a picture of its own table. */
export function EmptyView({ image, buttonWidth, isShowBtn = true, ...props }: EmptyViewProps) {
  // `tipsStyle` comes after the view's own style and so overrides it. An undefined `buttonWidth`
  // sets no width, and the text with its padding decides.
  return (
    <View style={[PreStyles.center, styles.view]}>
      {image ? <Image source={image} resizeMode="contain" style={styles.picture} /> : null}
      <Text style={[styles.tip, props.tipsStyle]}>{props.tipTitle}</Text>
      {isShowBtn && (
        <DebouncedTouchable
          time={2000}
          onPress={props.handleBtnPress}
          style={[PreStyles.center, styles.button, { width: buttonWidth }]}
        >
          <Text style={PreStyles.tvNormalWhite}>{props.btnText}</Text>
        </DebouncedTouchable>
      )}
    </View>
  );
}

/**
 * `flex: 1` fills the parent, which needs a height of its own for that.
 */
const styles = StyleSheet.create({
  view: { flex: 1, gap: Dimens.p36, paddingBottom: Dimens.p160 },
  picture: { width: Dimens.p300, height: Dimens.p300 },
  tip: {
    paddingHorizontal: Dimens.p80,
    fontSize: Dimens.p28,
    lineHeight: Dimens.p44,
    textAlign: 'center',
    color: Colors.LightDark,
  },
  button: {
    height: Dimens.p76,
    paddingHorizontal: Dimens.p30,
    borderRadius: Dimens.p20,
    backgroundColor: PreColors.Orange.orange_2,
  },
});
