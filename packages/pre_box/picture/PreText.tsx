import { Text, type TextProps } from 'react-native';
import { PlatformUtils } from '../utils/PlatformUtils';

const fontFamily = PlatformUtils.isIOS() ? 'PingFangSC-Regular' : 'Roboto';

/** A text in the phone's own face, which a family in `style` replaces. */
export const PreText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[{ fontFamily }, style]} />
);
