import { useCallback, useEffect, useRef, useState } from 'react';
import { onComeback } from '../device/onComeback';

/**
 * A player that has failed never plays again. The next time that the video should play, or when the network is back,
 * a new one goes on where it stopped.
 */
export function usePlayer(paused = false) {
  const [player, setPlayer] = useState({ key: 0, startTime: 0 });
  const currentTime = useRef(0);
  const hasFailed = useRef(false);
  const renew = useCallback(() => {
    hasFailed.current = false;
    setPlayer(({ key }) => ({ key: key + 1, startTime: currentTime.current }));
  }, []);
  useEffect(() => {
    if (paused) return;
    const retry = () => hasFailed.current && renew();
    retry();
    return onComeback(retry).remove;
  }, [paused, renew]);
  return { player, currentTime, hasFailed, renew };
}
