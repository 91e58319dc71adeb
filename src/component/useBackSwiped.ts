import { createContext, useContext, useEffect, useRef } from 'react';

/** What a page does at the iPhone's swipe back, if anything; the newest is last. */
export const SwipeActions = createContext<(() => void)[]>([]);

/**
 * What the iPhone's swipe back does instead of just going back one page: for a page that first asks about unsaved
 * work, or that tidies up. Without `onSwipe` it goes back as everywhere.
 */
export function useBackSwiped(onSwipe?: () => void): void {
  const actions = useContext(SwipeActions);
  const newest = useRef(onSwipe);
  newest.current = onSwipe;
  const isOwn = onSwipe !== undefined;
  useEffect(() => {
    if (!isOwn) return;
    const action = () => newest.current?.();
    actions.push(action);
    return () => void actions.splice(actions.indexOf(action), 1);
  }, [actions, isOwn]);
}
