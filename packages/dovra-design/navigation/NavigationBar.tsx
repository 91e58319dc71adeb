/*
 * Builds the kit's title bar from a frame, a back picture, a title and a right part, each of which
 * the caller can replace with a view of its own. One inner component draws both looks and is told
 * through `isDark` which to use. Which wrapper is exported depends on the host: one is always
 * light, the other follows the phone's dark mode unless the page has added something made for the
 * light look. The frame does the layout, and presses go to the caller's handlers.
 */
import { host, statusBarHeight, useIsDark } from '@kelvra/platform';
import type { ReactElement } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { LightStatusBar } from '../core/LightStatusBar';
import { Press } from '../core/Press';
import { Colors } from '../resources/Colors';
import { Dimens } from '../resources/Dimens';
import { BarFrame, type BarStyle } from './BarFrame';
import { BarPicture } from './BarPicture';
import { BarRight, type BarRightProps } from './BarRight';
import { cutTitle } from './cutTitle';
import backNormal from './images/back_normal.png';
import backSimple from './images/back_simple.png';
import titleArrow from './images/title_arrow.png';

export interface NavigationBarProps extends BarRightProps {
  title?: string;
  /** Replaces the title. */
  titleView?: ReactElement;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Applied to the area around the title, whereas `textStyle` reaches the text itself.
   */
  titleStyle?: StyleProp<ViewStyle>;
  onTitleClick?: () => void;
  /** Renders a small arrow after the title. */
  isTitleShowClick?: boolean;
  /** "simple" takes the arrow that stands out from a picture. */
  type?: string;
  /**
   * Hides only the built-in back button, leaving a spacer in its place; a `leftView` is shown
   * either way.
   */
  isLeftShow?: boolean;
  leftView?: ReactElement;
  /**
   * Replaces the back arrow of either type; it also keeps the bar light and is drawn without a
   * tint.
   */
  leftImage?: ImageSourcePropType;
  leftIconStyle?: StyleProp<ImageStyle>;
  onLeftClick?: () => void;
  rightView?: ReactElement;
  noLine?: boolean;
  /** The bar floats over the page. */
  gradient?: boolean;
  style?: BarStyle;
  lineStyle?: BarStyle;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Passed by some pages but unused: going back is up to `onLeftClick`. */
  navigation?: unknown;
}

/**
 * Read once when the module loads, so all bars share this value and a later change of the status
 * bar's height does not reach them.
 */
const inset = statusBarHeight();
const rightText = { fontSize: 16, color: '#FFA940' };

function Bar({ isDark, ...props }: NavigationBarProps & { isDark: boolean }) {
  const { onTitleClick, type = 'normal', isLeftShow = true, leftView, rightView, style } = props;
  const isSimple = type === 'simple';
  // The caller's style comes last and so wins over the dark ground.
  const ground = [isDark && styles.darkGround, style];
  const tintColor = isDark ? Colors.White : undefined;

  // Only the normal arrow is tinted white in the dark; the "simple" one and a caller's own picture
  // keep their colours.
  const back = (
    <BarPicture
      label="返回"
      source={props.leftImage ?? (isSimple ? backSimple : backNormal)}
      tintColor={props.leftImage || isSimple ? undefined : tintColor}
      style={props.leftIconStyle ?? (isSimple ? styles.simpleIcon : styles.icon)}
      onPress={props.onLeftClick}
      areaStyle={styles.back}
    />
  );
  // Without a handler the title is disabled, so it does not react to presses. `cutTitle` shortens
  // the string itself, and `numberOfLines` still guards against a text too wide for the bar.
  const title = (
    <Press onPress={onTitleClick} disabled={!onTitleClick} style={styles.title}>
      <Text
        role="heading"
        numberOfLines={1}
        style={[styles.titleText, isDark && styles.darkText, props.textStyle]}
      >
        {cutTitle(props.title)}
      </Text>
      {props.isTitleShowClick ? (
        <Image source={titleArrow} tintColor={tintColor} resizeMode="contain" style={styles.arrow} />
      ) : null}
    </Press>
  );
  // `style` is passed to the whole bar and, within `ground`, to the strip and the row too: those
  // two have a white ground of their own, which would otherwise hide the caller's colour.
  return (
    <BarFrame
      inset={inset}
      isFloating={props.gradient}
      noLine={props.noLine}
      onLayout={props.onLayout}
      style={style}
      lineStyle={props.lineStyle}
      insetStyle={ground}
      rowStyle={ground}
      titleStyle={props.titleStyle}
      title={props.titleView ?? title}
      left={leftView ?? (isLeftShow ? back : <View style={styles.noLeft} />)}
      right={rightView ?? <BarRight {...props} look={{ textStyle: rightText, space: styles.noRight }} />}
    />
  );
}

/**
 * Leaves out `useIsDark`, so the hook does not run at all in a host without a dark mode.
 */
const LightBar = (props: NavigationBarProps) => <Bar {...props} isDark={false} />;
/** What a page adds to the bar, be it a ground, a view or a picture, is made for the light look. */
function isMadeForLight(props: NavigationBarProps): boolean {
  const { titleView, leftView, leftImage, rightView, isRightShow, rightShowType } = props;
  // Flattening merges nested style arrays into one object; without a style it gives undefined,
  // which the `in` test below could not take.
  const ground = StyleSheet.flatten(props.style as StyleProp<ViewStyle>) ?? {};
  // The picture counts only if it is actually shown: a kind of "image" with `isRightShow` off
  // leaves the bar free to turn dark.
  const hasPicture = isRightShow && rightShowType === 'image';
  // The key alone decides, not its colour, so even a dark background set by the page keeps the
  // light look.
  return (
    'backgroundColor' in ground || Boolean(titleView || leftView || leftImage || rightView || hasPicture)
  );
}

function PhoneBar(props: NavigationBarProps) {
  // The hook has to stay on the left of `&&`; behind the other condition it would be skipped on
  // some renders, which React does not allow.
  const isDark = useIsDark() && !isMadeForLight(props);
  return (
    <>
      {isDark && <LightStatusBar />}
      <Bar {...props} isDark={isDark} />
    </>
  );
}

/** The kit's title bar. It follows the phone's dark mode only in a host that offers one. */
export const NavigationBar = host.RNDarkMode ? PhoneBar : LightBar;

const styles = StyleSheet.create({
  darkGround: { backgroundColor: Colors.Dark },
  darkText: { color: Colors.White },
  title: {
    flexDirection: 'row',
    width: '100%',
    height: Dimens.p88,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Dimens.p100,
  },
  titleText: { flexShrink: 1, fontSize: 17, color: '#383533' },
  arrow: { width: Dimens.p20, height: Dimens.p12, marginLeft: Dimens.p12 },
  back: { width: Dimens.p100, height: Dimens.p88, alignItems: 'center', justifyContent: 'center' },
  icon: { width: Dimens.p40, height: Dimens.p40 },
  simpleIcon: { width: Dimens.p60, height: Dimens.p60 },
  noLeft: { width: Dimens.p40, height: Dimens.p40 },
  noRight: { width: Dimens.p60, height: Dimens.p32 },
});
