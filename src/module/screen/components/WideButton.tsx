import { Colors } from 'dovra-design';
import { FootBar, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';

interface WideButtonProps {
  title: string;
  onPress(): void;
  icon?: ImageSourcePropType;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const WideButton = ({ title, onPress, icon, disabled, style }: WideButtonProps) => (
  <Press
    guard={500}
    disabled={disabled}
    onPress={onPress}
    pressedStyle={styles.pressed}
    style={[styles.button, disabled && styles.disabled, style]}
  >
    {icon ? <Image source={icon} style={styles.icon} /> : null}
    <Text style={styles.title}>{title}</Text>
  </Press>
);

/** The button at the foot of a page or sheet. */
export const BottomButton = (props: WideButtonProps) => (
  <FootBar style={styles.bar}>
    <WideButton {...props} />
  </FootBar>
);

const styles = StyleSheet.create({
  bar: {
    paddingVertical: PreDimens.p16,
    backgroundColor: Colors.White,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: PreDimens.p14,
    width: PreDimens.p630,
    height: PreDimens.p100,
    borderRadius: PreDimens.p12,
    backgroundColor: Colors.Orange,
  },
  pressed: { opacity: 0.8 },
  disabled: { backgroundColor: Colors.Grey },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
  title: { fontSize: PreDimens.p32, color: Colors.White },
});
