/*
 * Builds an empty-state component around a table of pictures. The outer call fixes the table and
 * the button's width, and the component it returns picks one picture by `imageType`. Call it once
 * at module level: a call during rendering would give React a new component type each time and
 * remount the view.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreColors, PreStyles } from 'pre_box';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';

/**
 * `Key` comes from the keys of the picture table, so a name that the table lacks is a type error.
 */
export interface DesignEmptyViewProps<Key> {
  /**
   * Null or undefined shows the tip without a picture.
   */
  imageType?: Key | null;
  tipTitle?: string;
  tipsStyle?: StyleProp<TextStyle>;
  btnText?: string;
  /**
   * Counts as true when left out, so a view without a button must pass false.
   */
  isShowBtn?: boolean;
  handleBtnPress?(): void;
}

/** Makes a bundle's `DesignEmptyView` over its own pictures. Without a width the button is as wide as its text. */
export const designEmptyView = <Key extends string>(images: Record<Key, ImageSourcePropType>, buttonWidth?: number) =>
  function DesignEmptyView({ imageType, isShowBtn = true, ...props }: DesignEmptyViewProps<Key>) {
    return (
      <View style={[PreStyles.center, styles.view]}>
        {imageType ? <Image source={images[imageType]} resizeMode="contain" style={styles.picture} /> : null}
        <Text style={[styles.tip, props.tipsStyle]}>{props.tipTitle}</Text>
        {isShowBtn && (
          <DebouncedTouchable time={2000} onPress={props.handleBtnPress} style={[PreStyles.center, styles.button, { width: buttonWidth }]}>
            <Text style={PreStyles.tvNormalWhite}>{props.btnText}</Text>
          </DebouncedTouchable>
        )}
      </View>
    );
  };

const styles = StyleSheet.create({
  view: { flex: 1, gap: Dimens.p36, paddingBottom: Dimens.p160 },
  picture: { width: Dimens.p300, height: Dimens.p300 },
  tip: { fontSize: Dimens.p28, color: Colors.LightDark },
  button: { height: Dimens.p76, paddingHorizontal: Dimens.p30, borderRadius: Dimens.p20, backgroundColor: PreColors.Orange.orange_2 },
});
