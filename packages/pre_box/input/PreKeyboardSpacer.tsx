import { useBottomInset, useKeyboardHeight } from '@kelvra/platform';
import { View } from 'react-native';

interface PreKeyboardSpacerProps {
  topSpacing?: number;
  /** A field has the focus. A hardware keyboard types into it, too, and never opens. */
  isTyping?: boolean;
}

/** Room below the end of a page while somebody types: the page itself ends where the keyboard begins. */
export function PreKeyboardSpacer({ topSpacing = 0, isTyping = false }: PreKeyboardSpacerProps) {
  const isOpen = useKeyboardHeight() !== null || isTyping;
  const inset = useBottomInset();
  return <View style={{ height: isOpen ? topSpacing + inset : 0 }} />;
}
