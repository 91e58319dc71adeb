import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * How much of the window the keyboard covers; null while it is closed. A hardware keyboard covers nothing, and neither
 * does a floating one, for which Android reports a negative height.
 */
export function useKeyboardHeight(): number | null {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? null);
  useEffect(() => {
    // It may have closed while a hidden part of the page heard nothing.
    setHeight(Keyboard.metrics()?.height ?? null);
    const show = Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height));
    const hide = Keyboard.addListener('keyboardDidHide', () => setHeight(null));
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);
  return height && Math.max(0, height);
}
