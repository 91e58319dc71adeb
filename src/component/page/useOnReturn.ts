import type { Navigation } from 'pre_box';
import { useEffect, useRef } from 'react';

/** Runs when the pages that covered this one have closed, but not on its first focus. */
export function useOnReturn({ addListener }: Pick<Navigation, 'addListener'>, onReturn: () => unknown): void {
  const latest = useRef(onReturn);
  latest.current = onReturn;
  useEffect(() => {
    let wasCovered = false;
    const blur = addListener('didBlur', () => {
      wasCovered = true;
    });
    const focus = addListener('didFocus', () => wasCovered && latest.current());
    return () => {
      blur.remove();
      focus.remove();
    };
  }, [addListener]);
}
