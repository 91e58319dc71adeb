import { Text, type TextProps } from 'react-native';
import { PlatformUtils } from '../utils/PlatformUtils';

const fontFamily = PlatformUtils.isIOS() ? 'PingFangSC-Regular' : 'Roboto';

/** Text in the phone's own font, unless `style` names another. */
export const PreText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[{ fontFamily }, style]} />
);
