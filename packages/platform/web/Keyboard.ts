import type { KeyboardEvent, KeyboardEventName, KeyboardMetrics } from 'react-native';
import { Keyboard as ToolkitKeyboard } from 'react-native-web';

const typed =
  'textarea, [contenteditable], input:not([type=checkbox], [type=radio], [type=file], [type=range])';
const listeners = new Map<KeyboardEventName, Set<(event: KeyboardEvent) => void>>();
let isOpen = false;

/** How much of the page the on-screen keyboard covers; nothing with a hardware keyboard. */
function metrics(): KeyboardMetrics {
  const { clientHeight, clientWidth } = document.documentElement;
  const screenY = Math.min(clientHeight, Math.round(window.visualViewport?.height ?? clientHeight));
  return { screenX: 0, screenY, width: clientWidth, height: clientHeight - screenY };
}

function report(...names: KeyboardEventName[]): void {
  const endCoordinates = metrics();
  for (const name of names)
    for (const listener of listeners.get(name) ?? [])
      listener({ endCoordinates, duration: 0, easing: 'keyboard' } as KeyboardEvent);
}

function setOpen(isNowOpen: boolean): void {
  if (isOpen === isNowOpen) return;
  isOpen = isNowOpen;
  if (isOpen) report('keyboardWillShow', 'keyboardDidShow');
  else report('keyboardWillHide', 'keyboardDidHide');
}

let isPressed = false;

/** A press that takes the focus away must find its button where it was, so the keyboard closes when that has ended. */
function follow(focused: Element | null): void {
  if (focused?.matches(typed)) setOpen(true);
  else if (!isPressed) setOpen(false);
}

// The keyboard is there while a text field has the focus; the page shrinks a moment later.
document.addEventListener('focusin', ({ target }) => follow(target as Element));
document.addEventListener('focusout', ({ relatedTarget }) => follow(relatedTarget as Element | null));
document.addEventListener('mousedown', () => (isPressed = true), true);
document.addEventListener(
  'mouseup',
  () => {
    isPressed = false;
    setTimeout(() => follow(document.activeElement));
  },
  true,
);
window.visualViewport?.addEventListener('resize', () => {
  if (isOpen) report('keyboardWillChangeFrame', 'keyboardDidChangeFrame', 'keyboardDidShow');
});

export const Keyboard = {
  addListener(name: KeyboardEventName, listener: (event: KeyboardEvent) => void) {
    const heard = listeners.get(name) ?? new Set();
    listeners.set(name, heard.add(listener));
    return { remove: () => heard.delete(listener) };
  },
  removeAllListeners: (name: KeyboardEventName) => listeners.delete(name),
  dismiss: () => ToolkitKeyboard.dismiss(),
  isVisible: () => isOpen,
  metrics: () => (isOpen ? metrics() : undefined),
  scheduleLayoutAnimation() {},
};
