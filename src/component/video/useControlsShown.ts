import { useEffect, useState } from 'react';

/** Controls that hide `timeout` ms after the last interaction, but not while they are held. */
export function useControlsShown(showOnStart: boolean, timeout: number) {
  const [state, setState] = useState({ isShown: showOnStart, isHeld: false });

  // Every interaction makes a new state object, which restarts the timer.
  useEffect(() => {
    if (!state.isShown || state.isHeld) return;
    const timer = setTimeout(() => setState({ isShown: false, isHeld: false }), timeout);
    return () => clearTimeout(timer);
  }, [state, timeout]);

  return {
    isShown: state.isShown,
    toggle: () => setState(({ isShown }) => ({ isShown: !isShown, isHeld: false })),
    hold: () => setState({ isShown: true, isHeld: true }),
    restartTimer: () => setState({ isShown: true, isHeld: false }),
  };
}
