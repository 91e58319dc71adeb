import { PreDimens } from 'pre_box';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { OrangeButton } from '@/component/button/OrangeButton';
import { FunNativeUtils, Service } from '@/services';

const openLuckDraw = () =>
  FunNativeUtils.fetchToken((token) =>
    FunNativeUtils.redirectWebPage(`${Service.hostweb}/luckDraw/luckDrawIndex?userKey=${token}`),
  );

/** Opens the web page on which a new user collects the welfare. */
export const LuckDrawButton = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <OrangeButton text={text} onPress={openLuckDraw} style={[styles.button, style]} />
);

const styles = StyleSheet.create({ button: { alignSelf: 'center', width: PreDimens.p630 } });
