import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { isText } from '../core/isText';
import { Press, type PressProps } from '../core/Press';
import { usePressGuard } from '../core/usePressGuard';
import { Colors } from '../resources/Colors';
import { Config } from '../resources/Config';
import { Dimens } from '../resources/Dimens';

const looks = {
  primary: {
    ground: Colors.Orange,
    pressed: '#E35900',
    disabled: '#F8C89D',
    text: 'white',
    paleText: 'white',
  },
  second: {
    ground: Colors.GreyGold,
    pressed: '#DDD9D5',
    disabled: '#F6F6F5',
    text: Colors.Gold,
    paleText: '#cbcbcb',
  },
};

export interface ButtonProps extends Omit<PressProps, 'guard' | 'guardDisables' | 'pressedStyle'> {
  /** "primary"; any other value gives the second look. */
  type?: string;
  /** Milliseconds after a tap in which the button is disabled. */
  disableDelay?: number;
  titleStyle?: StyleProp<TextStyle>;
}

export function Button({
  type = 'primary',
  disabled = false,
  disableDelay = Config.disableDelay,
  onPress,
  onPressIn,
  onPressOut,
  titleStyle,
  style,
  children,
  ...rest
}: ButtonProps) {
  const { isWaiting, press } = usePressGuard(disableDelay, { disables: true });
  const look = type === 'primary' ? looks.primary : looks.second;
  const isPale = disabled || isWaiting;
  return (
    <Press
      role="button"
      {...rest}
      disabled={isPale}
      onPress={() => press(onPress)}
      style={[styles.button, { backgroundColor: isPale ? look.disabled : look.ground }, style]}
      pressedStyle={{ paddingTop: 2, backgroundColor: look.pressed }}
    >
      {isText(children) ? (
        <Text style={[styles.title, titleStyle, { color: isPale ? look.paleText : look.text }]}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    width: Dimens.p630,
    height: Dimens.p100,
    borderRadius: Dimens.p24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontWeight: 'bold' },
});
