import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, type KeyboardMetrics } from 'react-native';
import { openKeyboard } from './openKeyboard';

/** Where the keyboard is, anew each time that it turns to a field; undefined while it is closed or nobody listens. */
export function useKeyboard(isListening: boolean): KeyboardMetrics | undefined {
  const [place, setPlace] = useState(openKeyboard);
  useEffect(() => {
    if (!isListening) return;
    setPlace(openKeyboard());
    const show = ({ endCoordinates }: KeyboardEvent) => setPlace(endCoordinates);
    const hide = () => setPlace(undefined);
    // An iPhone tells beforehand how the keyboard will move, and what makes room for it moves along.
    const moveAlong = (change: (event: KeyboardEvent) => void) => (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      change(event);
    };
    const listeners = [
      Keyboard.addListener('keyboardWillShow', moveAlong(show)),
      Keyboard.addListener('keyboardDidShow', show),
      Keyboard.addListener('keyboardWillHide', moveAlong(hide)),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
      hide();
    };
  }, [isListening]);
  return isListening ? place : undefined;
}
