import { showFocusedField, useKeyboard } from '@kelvra/platform';
import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

interface AboveKeyboardProps extends ViewProps {
  /** False while what it holds can't have the focus. */
  isNeeded: boolean;
}

/**
 * Ends where the keyboard begins, so that what stands at its bottom rises, and shows the field that has the focus. It
 * measures its own frame, as the host's window may shrink by itself. It must begin at the window's top.
 */
export function AboveKeyboard({ isNeeded, style, ...rest }: AboveKeyboardProps) {
  const keyboard = useKeyboard(isNeeded);
  const [end, setEnd] = useState(0);
  // An iPhone that fades its keyboard instead of moving it names 0, and a floating one of Android has a negative height.
  const covers = keyboard && keyboard.screenY > 0 && keyboard.height > 0;
  const covered = covers ? Math.max(0, end - keyboard.screenY) : 0;
  useEffect(() => {
    if (keyboard && covered) showFocusedField();
  }, [keyboard, covered]);
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent: { layout } }) => setEnd(layout.y + layout.height)}
      style={[style, covered > 0 && { paddingBottom: covered }]}
    />
  );
}
