import { useEffect, useState } from 'react';
import type { Ask } from './InfoService';

/** Asks once; nothing until the service has given an answer that can be shown. */
export function useInfo<Info>(ask: Ask<Info>): Info | undefined {
  const [info, setInfo] = useState<Info>();
  const [load] = useState(() => ask);
  useEffect(() => {
    let isOpen = true;
    load().then(({ code, obj }) => {
      if (isOpen && code === 1 && obj) setInfo(() => obj);
    });
    return () => {
      isOpen = false;
    };
  }, [load]);
  return info;
}
