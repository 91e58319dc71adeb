import { BarPicture } from 'dovra-design/core';
import { type Params, PreDimens, PreImages } from 'pre_box';
import type { ComponentProps } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { BackController, type BackNavigation } from '../BackController';

export interface BarLeftProps {
  isLeftShow?: boolean;
  /** Replaces the arrow; a press then does what `onLeftClick` says and nothing else. */
  leftIcon?: ImageSourcePropType;
  leftIconStyle?: StyleProp<ImageStyle>;
  /** Replaces the default back action. */
  onLeftClick?: () => void;
  /** The arrow uses these two to go back; a page passes its own props. */
  navigation?: BackNavigation;
  screenProps?: Params;
  /** Passed to the host when going back leaves the bundle. */
  backProp?: unknown;
}

/** The left end of a title bar: the back button. */
export function BarLeft(props: BarLeftProps & { areaStyle?: StyleProp<ViewStyle> }) {
  const { isLeftShow = true, leftIcon, navigation, screenProps, backProp } = props;
  if (!isLeftShow) return <View style={iconSize} />;
  if (leftIcon) {
    return (
      <BarPicture
        label="返回"
        source={leftIcon}
        style={props.leftIconStyle ?? styles.icon}
        areaStyle={props.areaStyle ?? styles.iconArea}
        onPress={props.onLeftClick}
      />
    );
  }
  const goBack = () =>
    BackController.back(navigation, backProp === undefined ? screenProps : { ...screenProps, backProp });
  return (
    <BarPicture
      label="返回"
      source={PreImages.grayBack}
      style={iconSize}
      areaStyle={styles.arrowArea}
      onPress={props.onLeftClick ?? goBack}
    />
  );
}

/** Size of the arrow, and of the empty place where an end of the bar holds nothing. */
export const iconSize = { width: 30, height: 18 };

/** The left end of the bars in which an icon of the page has no room around it but its own margin. */
export const InsetBarLeft = ({
  leftIconStyle = styles.insetIcon,
  areaStyle = styles.insetArea,
  ...props
}: ComponentProps<typeof BarLeft>) => (
  <BarLeft {...props} leftIconStyle={leftIconStyle} areaStyle={areaStyle} />
);

const styles = StyleSheet.create({
  icon: { width: PreDimens.p32, height: PreDimens.p32 },
  insetIcon: { width: PreDimens.p32, height: PreDimens.p32, marginLeft: PreDimens.p50 },
  insetArea: { paddingVertical: 14 },
  iconArea: { paddingHorizontal: 15, paddingVertical: 14 },
  arrowArea: { padding: 10 },
});
