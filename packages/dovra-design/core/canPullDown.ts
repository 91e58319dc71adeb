import type { GestureResponderEvent } from 'react-native';

/** False while the finger is in a list that can itself be pulled further down. */
export function canPullDown(event: GestureResponderEvent): boolean {
  for (let node = event.target as unknown as Element | null; node; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
  }
  return true;
}
