import type { GestureResponderEvent } from 'react-native';

/** Whether the finger is in a list that scrolls sideways. An iPhone would move the list and what is around it. */
export function isInStrip(event: GestureResponderEvent): boolean {
  // Of a list, the view around its rows. The list's own `scrollWidth` also counts what stands out of them.
  let content: Element | undefined;
  for (let node = event.target as unknown as Element | null; node; node = node.parentElement) {
    if (content && /ScrollView$/.test(node.tagName)) {
      const hidden = {
        width: content.clientWidth - node.clientWidth,
        height: content.clientHeight - node.clientHeight,
      };
      if (hidden.width > Math.max(1, hidden.height)) return true;
    }
    content = node;
  }
  return false;
}
