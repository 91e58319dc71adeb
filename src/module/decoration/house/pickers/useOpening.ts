import { useState } from 'react';

/** Calls `onOpen` before a closed sheet renders as open, so that its previous content doesn't flash. */
export function useOpening(isOpen: boolean, onOpen: () => void): void {
  const [wasOpen, setWasOpen] = useState(false);
  if (isOpen === wasOpen) return;
  setWasOpen(isOpen);
  if (isOpen) onOpen();
}
