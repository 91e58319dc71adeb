import { BarFrame, BarPicture, cutTitle } from 'dovra-design/core';
import { PreDimens, PreImages, useNavigation } from 'pre_box';
import type { ReactElement } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { leavePage } from '@/component/leavePage';
import { bundleTraits } from '../bundleTraits';
import { BarMetrics } from './BarMetrics';

interface AppBarProps {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  /** Replaces the back button. */
  leftView?: ReactElement;
  leftImage?: ImageSourcePropType;
  /** Merged into the back icon's style, such as a tint for dark bars. */
  leftTintColor?: StyleProp<ImageStyle>;
  /** Replaces the default back action. */
  onLeftClick?: () => void;
  /** The mall's name for `onLeftClick`. */
  leftClick?: () => void;
  rightView?: ReactElement;
  /** Merged into the style of the bar and the strip under the status bar. */
  style?: StyleProp<ViewStyle>;
  noLine?: boolean;
}

/** The simple title bar of the newer pages. It handles going back itself. */
export function AppBar(props: AppBarProps) {
  const { leftView, rightView, leftClick, onLeftClick = leftClick, style } = props;
  const { tellsHostOfBack, hasBarLine } = bundleTraits().appBar;
  const navigation = useNavigation();
  const goBack = () => {
    if (!navigation) return;
    if (tellsHostOfBack) leavePage(navigation);
    else leavePage(navigation, { to: 'pop' });
  };
  return (
    <BarFrame
      inset={BarMetrics.statusBarHeight}
      insetStyle={style}
      rowStyle={style}
      noLine={props.noLine || !hasBarLine}
      titleStyle={props.titleStyle}
      title={
        <Text role="heading" numberOfLines={1} style={[appBarStyle.navTitleStyle, props.textStyle]}>
          {cutTitle(props.title)}
        </Text>
      }
      left={
        leftView ?? (
          <BarPicture
            label="返回"
            source={props.leftImage ?? PreImages.grayBack}
            style={[appBarStyle.barIcon, props.leftTintColor]}
            areaStyle={appBarStyle.barButton}
            onPress={onLeftClick ?? goBack}
          />
        )
      }
      right={<View style={appBarStyle.right}>{rightView}</View>}
    />
  );
}

const end = {
  width: PreDimens.p100,
  height: PreDimens.p88,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** For pages that put buttons of their own into the bar. */
export const appBarStyle = StyleSheet.create({
  barButton: end,
  right: end,
  navTitleStyle: { fontSize: 17, color: '#383533' },
  barIcon: { width: PreDimens.p60, height: PreDimens.p36 },
});
