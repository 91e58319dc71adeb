import type { GestureResponderEvent } from 'react-native';

/** Whether the finger is in a list that scrolls sideways. An iPhone would move the list and what is around it. */
export function isInStrip(event: GestureResponderEvent): boolean {
  for (let node = event.target as unknown as Element | null; node; node = node.parentElement) {
    const hidden = {
      width: node.scrollWidth - node.clientWidth,
      height: node.scrollHeight - node.clientHeight,
    };
    if (/ScrollView$/.test(node.tagName) && hidden.width > Math.max(1, hidden.height)) return true;
  }
  return false;
}
