import type { KeyboardAvoidingViewProps } from 'react-native';
import { View } from 'react-native-web';
import { useKeyboardHeight } from '../device/input/useKeyboardHeight';

/** In a browser the page keeps its size under the keyboard, so every behaviour is to leave room for it. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  const {
    behavior,
    contentContainerStyle,
    enabled = true,
    keyboardVerticalOffset = 0,
    style,
    ...rest
  } = props;
  const height = useKeyboardHeight();
  const room = enabled && behavior && height ? { paddingBottom: height + keyboardVerticalOffset } : null;
  return <View {...rest} style={[style, room]} />;
}
