import { host } from '@kelvra/platform';
import { useEffect } from 'react';

/** The pages that hold the swipe. One that takes another's place mounts before that unmounts. */
const holders = new Set<object>();

const tellHost = () => host.NativeUtil?.gesturesEnabled?.(!holders.size);

/** Keeps the host's back swipe from leaving the bundle while the page is mounted. */
export function useHostSwipe({ isOff }: { isOff: boolean }): void {
  useEffect(() => {
    const holder = {};
    if (isOff) holders.add(holder);
    tellHost();
    return () => {
      holders.delete(holder);
      tellHost();
    };
  }, [isOff]);
}
