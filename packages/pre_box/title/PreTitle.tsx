/*
 * Fills the shared bar frame with a back picture, a centred heading and an optional right-hand
 * part. The props for the right side are gathered by a rest pattern and passed on together, with
 * defaults added for the image size and the text look. The top inset is computed once, when the
 * module loads, and not on each render.
 */
import { bottomInset } from '@kelvra/platform';
import { BarFrame, BarPicture, BarRight } from 'dovra-design/core';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { PreColors, PreDimens, PreImages } from '../resources';
import { PlatformUtils } from '../utils/PlatformUtils';

export interface PreTitleProps {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  onLeftClick?: () => void;
  isRightShow?: boolean;
  /** "text" or "image" */
  rightShowType?: string;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  rightImage?: ImageSourcePropType;
  rightImageStyle?: StyleProp<ImageStyle>;
  onRightClick?: (rightText?: string) => void;
  noLine?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A phone with a bottom inset gets 70 design units, others 40: 35 or 20 points on a window 375
 * points wide. The value is used on iOS only.
 */
const phoneInset = bottomInset() ? PreDimens.p70 : PreDimens.p40;
const inset = PlatformUtils.isIOS() ? phoneInset : 0;
/**
 * Shared by the back picture, the default right image and the `space` given to the right side, so
 * a change here moves all three.
 */
const iconSize = { width: 30, height: 18 };

/** pre_box's simple title bar. */
export function PreTitle({ title, textStyle, onLeftClick, noLine, style, ...right }: PreTitleProps) {
  // "button" is not passed on: it becomes undefined, as if no type had been given. Other values go
  // through unchanged.
  const rightShowType = right.rightShowType === 'button' ? undefined : right.rightShowType;
  return (
    <BarFrame
      inset={inset}
      noLine={noLine}
      rowStyle={style}
      title={
        <Text role="heading" style={[styles.title, textStyle]}>
          {title}
        </Text>
      }
      left={
        <BarPicture
          label="返回"
          source={PreImages.grayBack}
          style={iconSize}
          areaStyle={styles.back}
          onPress={onLeftClick}
        />
      }
      right={
        <BarRight
          {...right}
          rightShowType={rightShowType}
          rightImageStyle={right.rightImageStyle ?? iconSize}
          look={{ textStyle: styles.rightText, space: iconSize }}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  // A long title is shown whole, in a second line where the window is narrow.
  title: { marginHorizontal: 50, fontSize: 18, lineHeight: 21, textAlign: 'center', color: '#333333' },
  back: { padding: 10 },
  rightText: { fontSize: 16, color: PreColors.light_orange },
});
