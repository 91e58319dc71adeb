import { useFingerReach } from '@kelvra/platform';
import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { inertArea } from './inertArea';
import { usePressGuard } from './usePressGuard';

export interface PressProps extends Omit<PressableProps, 'onPress' | 'style' | 'children' | 'disabled'> {
  onPress?: () => void;
  /** Milliseconds after an accepted press in which further presses are ignored. */
  guard?: number;
  /** The area counts as disabled while the guard lasts. */
  guardDisables?: boolean;
  /** Merged into `style` while pressed. */
  pressedStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** The base of every pressable button, row and tile. */
export function Press({
  onPress,
  guard,
  guardDisables,
  pressedStyle,
  disabled,
  style,
  children,
  ...rest
}: PressProps) {
  const { isWaiting, press } = usePressGuard(guard, { disables: guardDisables });
  const reach = useFingerReach();
  const isDisabled = disabled || isWaiting;
  return (
    <Pressable
      role={onPress && 'button'}
      tabIndex={onPress ? undefined : -1}
      {...(onPress && rest.hitSlop === undefined && reach)}
      {...rest}
      onPress={() => press(onPress)}
      {...(isDisabled && inertArea.props)}
      // A disabled area still blocks presses to the views below.
      style={({ pressed }) => [{ pointerEvents: 'auto' }, style, pressed && !isDisabled && pressedStyle]}
    >
      {isDisabled && inertArea.floor}
      {children}
    </Pressable>
  );
}
