import type { TextInput } from 'react-native';

export const growsItself = false;

/** The content height of a field. The browser only reports it while the field is shorter than its content. */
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
