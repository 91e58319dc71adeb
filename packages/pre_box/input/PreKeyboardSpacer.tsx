import { useKeyboardHeight } from '@kelvra/platform';
import { View } from 'react-native';

/** Keeps the end of a screen above the keyboard. */
export function PreKeyboardSpacer({ topSpacing = 0 }: { topSpacing?: number }) {
  const height = useKeyboardHeight();
  return <View style={{ height: height === null ? 0 : height + topSpacing }} />;
}
