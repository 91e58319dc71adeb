import type { ViewStyle } from 'react-native';

/** What makes a box larger at its bottom, and keeps its content clear of that. */
export function insetBelow(style: ViewStyle | undefined, inset: number): ViewStyle | undefined {
  if (!inset) return undefined;
  const { height, minHeight, padding = 0, paddingVertical = padding } = style ?? {};
  const { paddingBottom = paddingVertical } = style ?? {};
  const larger: ViewStyle = { paddingBottom: Number(paddingBottom) + inset };
  if (typeof height === 'number') larger.height = height + inset;
  if (typeof minHeight === 'number') larger.minHeight = minHeight + inset;
  return larger;
}
