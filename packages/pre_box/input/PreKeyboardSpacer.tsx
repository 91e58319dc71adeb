import { useKeyboardHeight } from '@kelvra/platform';
import { View } from 'react-native';

/** Room below the end of a page while the keyboard is open: the page itself ends where the keyboard begins. */
export function PreKeyboardSpacer({ topSpacing = 0 }: { topSpacing?: number }) {
  const isOpen = useKeyboardHeight() !== null;
  return <View style={{ height: isOpen ? topSpacing : 0 }} />;
}
