import type { TextInput } from 'react-native';

/** The height of a field's text. The browser only tells it for a field that is lower than that. */
export function naturalHeight(field: TextInput | null): number | undefined {
  const node = field as unknown as HTMLTextAreaElement | null;
  if (!node) return undefined;
  const { scrollTop } = node;
  const { height } = node.style;
  node.style.height = '0';
  const text = node.scrollHeight;
  node.style.height = height;
  node.scrollTop = scrollTop;
  return text;
}
