import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Press, type PressProps } from '../core/Press';
import { BackPress, backLabel } from '../core/WayBack';

interface BarPictureProps extends Pick<PressProps, 'hitSlop'> {
  source?: ImageSourcePropType;
  tintColor?: ColorValue;
  /** The button's accessibility label. */
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ImageStyle>;
  /** The pressable area around the picture. */
  areaStyle?: StyleProp<ViewStyle>;
}

/** The way back reaches into nothing that stands below the bar. */
const backReach = { top: 12, left: 12, right: 12 };

/** A picture in a title bar that can be pressed. */
export const BarPicture = ({
  source,
  tintColor,
  label,
  onPress,
  disabled,
  style,
  areaStyle,
  hitSlop = label === backLabel ? backReach : 12,
}: BarPictureProps) => {
  const Area = label === backLabel ? BackPress : Press;
  return (
    <Area
      role="button"
      aria-label={label}
      hitSlop={hitSlop}
      onPress={() => onPress?.()}
      disabled={disabled}
      style={areaStyle}
    >
      {source ? <Image source={source} tintColor={tintColor} resizeMode="contain" style={style} /> : null}
    </Area>
  );
};
