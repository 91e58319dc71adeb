import type { Insets, PressableProps } from 'react-native';
import { Pressable as ToolkitPressable, View } from 'react-native-web';

type Props = PressableProps & { children?: React.ReactNode };

function reach(slop: number | Insets) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left } as const;
}

/** react-native-web's `Pressable` with `hitSlop`: a clear view behind the content catches the presses around it. */
export function Pressable({ hitSlop, children, ...rest }: Props) {
  return (
    <ToolkitPressable {...rest}>
      {hitSlop ? <View style={reach(hitSlop)} /> : null}
      {children}
    </ToolkitPressable>
  );
}
