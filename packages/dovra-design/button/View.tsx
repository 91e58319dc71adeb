import type { Ref } from 'react';
import { type ColorValue, View as PlainView, type ViewProps as PlainViewProps } from 'react-native';
import { Press } from '../core/Press';

export interface ViewProps extends PlainViewProps {
  onPress?: () => void;
  disabled?: boolean;
  /** Milliseconds after a tap in which further presses are ignored. */
  disableDelay?: number;
  underlayColor?: ColorValue;
  /** false: no highlight colour while pressed. */
  underlay?: boolean;
  activeOpacity?: number;
  ref?: Ref<PlainView>;
}

/** A container that becomes a pressable area when it gets `onPress`. */
export function View({
  onPress,
  disabled,
  disableDelay,
  underlayColor,
  underlay = true,
  activeOpacity = underlay && !underlayColor ? 0.8 : 1,
  ...rest
}: ViewProps) {
  if (!onPress) return <PlainView {...rest} />;
  return (
    <Press
      {...rest}
      onPress={onPress}
      disabled={disabled}
      guard={disableDelay}
      pressedStyle={[
        { opacity: activeOpacity },
        underlay && underlayColor && { backgroundColor: underlayColor },
      ]}
    />
  );
}
