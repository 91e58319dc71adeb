import { useState } from 'react';

/** Calls `onOpen` before a sheet is drawn that was closed, so that nothing of its last showing flashes up. */
export function useOpening(isOpen: boolean, onOpen: () => void): void {
  const [wasOpen, setWasOpen] = useState(false);
  if (isOpen === wasOpen) return;
  setWasOpen(isOpen);
  if (isOpen) onOpen();
}
