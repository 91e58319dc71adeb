import { PreLoading } from 'pre_box';
import { useEffect, useRef } from 'react';

/** Blocks the screen, back button included, with a turning spinner. */
export function BusyOverlay({ isBusy = false }: { isBusy?: boolean }) {
  const spinner = useRef<PreLoading>(null);
  useEffect(() => (isBusy ? spinner.current?.startAnimation() : spinner.current?.stopAnimation()), [isBusy]);
  return <PreLoading ref={spinner} isModal={isBusy} />;
}
