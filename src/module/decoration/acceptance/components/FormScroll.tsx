import { useKeyboardHeight } from '@kelvra/platform';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

interface FormScrollProps {
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A form that ends in a text field: it scrolls to its end when the keyboard has opened. */
export function FormScroll({ contentContainerStyle, children }: FormScrollProps) {
  const scroll = useRef<ScrollView>(null);
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => {
    if (!keyboardHeight) return;
    const timer = setTimeout(() => scroll.current?.scrollToEnd(), 100);
    return () => clearTimeout(timer);
  }, [keyboardHeight]);
  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
    >
      {children}
      <View style={{ height: keyboardHeight ?? 0 }} />
    </ScrollView>
  );
}
