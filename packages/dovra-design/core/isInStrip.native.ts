import type { GestureResponderEvent } from 'react-native';

/** Whether the finger is in a list that scrolls sideways. An iPhone would move the list and what is around it. */
export function isInStrip(event: GestureResponderEvent): boolean {
  for (let node = event.target as unknown as Element | null; node; node = node.parentElement) {
    if (!/ScrollView$/.test(node.tagName)) continue;
    const hidden = {
      width: node.scrollWidth - node.clientWidth,
      height: node.scrollHeight - node.clientHeight,
    };
    if (hidden.width > Math.max(1, hidden.height)) return true;
  }
  return false;
}
