import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { useLost } from './useLost';

/** Height divided by width of a picture's file, once it is measured. That happens once, for the first address. */
export function useFileRatio(address: string | null | undefined): number | undefined {
  const [first] = useState(address);
  const [ratio, setRatio] = useState<number>();
  const [isLost, setIsLost] = useLost<true>();
  useEffect(() => {
    if (!first || isLost) return;
    Image.getSize(
      first,
      (width, height) => width && height && setRatio(height / width),
      () => setIsLost(true),
    );
  }, [first, isLost, setIsLost]);
  return ratio;
}
