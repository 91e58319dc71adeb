import { useEffect, useState } from 'react';

/** False in the first render only. What is out of sight waits for the second, so that the rest shows sooner. */
export function useLater(): boolean {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => setIsLater(true), []);
  return isLater;
}
