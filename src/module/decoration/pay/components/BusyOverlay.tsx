import { PreLoading } from 'pre_box';
import { useEffect, useRef } from 'react';

/** Covers the screen, back button included, while a request is in flight. */
export function BusyOverlay({ isBusy }: { isBusy: boolean }) {
  const overlay = useRef<PreLoading>(null);
  useEffect(() => {
    if (!isBusy) return;
    overlay.current?.startAnimation();
    return () => overlay.current?.stopAnimation();
  }, [isBusy]);
  return <PreLoading ref={overlay} isModal={isBusy} />;
}
