import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/** An open dialog has the focus, and hears the Escape key. Then the focus returns to where it was. */
export function useDialogFocus(view: RefObject<View | null>, isOpen: boolean, onEscape: () => void): void {
  const [before] = useState(() => document.activeElement as HTMLElement | null);
  const newest = useRef(onEscape);
  newest.current = onEscape;
  useLayoutEffect(() => {
    const dialog = view.current as unknown as HTMLElement;
    if (!isOpen) return;
    // On the dialog itself, so that Enter presses no button by accident.
    dialog.tabIndex = 0;
    dialog.style.outline = 'none';
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });
    const press = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.repeat || event.defaultPrevented) return;
      // The dialogs below are out of reach.
      if (dialog.closest('[inert]')) return;
      event.preventDefault();
      newest.current();
    };
    document.addEventListener('keydown', press);
    return () => document.removeEventListener('keydown', press);
  }, [view, isOpen]);
  useEffect(
    () => () => {
      const { activeElement } = document;
      if (!activeElement || activeElement === document.body) before?.focus({ preventScroll: true });
    },
    [before],
  );
}
