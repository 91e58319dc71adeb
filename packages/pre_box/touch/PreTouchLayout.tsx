import { Press } from 'dovra-design/core';
import { type ColorValue, View, type ViewProps } from 'react-native';
import { PreColors } from '../resources';

export interface PreTouchLayoutProps extends ViewProps {
  onPress?: () => void;
  underlayColor?: ColorValue;
  /** Milliseconds after an accepted press in which further presses are ignored. */
  delay?: number;
  disable?: boolean;
  disabled?: boolean;
}

/** The pressable area of most screens; disabled, it is a plain view of the same layout. */
export function PreTouchLayout({
  onPress,
  underlayColor = PreColors.bgBgPress,
  delay = 1500,
  disable,
  disabled,
  children,
  ...rest
}: PreTouchLayoutProps) {
  const content = <View>{children}</View>;
  if (disable || disabled) return <View {...rest}>{content}</View>;
  return (
    <Press {...rest} onPress={onPress} guard={delay} pressedStyle={{ backgroundColor: underlayColor }}>
      {content}
    </Press>
  );
}
