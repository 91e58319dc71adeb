import { useContext, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { PageInFront } from '../core/PageInFront';

/** Milliseconds until what has failed is asked for again. Each time it takes twice as long. */
const firstPause = 3000;
const longestPause = 30_000;

interface LoadingView {
  /** What a press on it does. */
  current?: () => void;
}

/** Those in front. */
const views = new Set<LoadingView>();
let timer: ReturnType<typeof setTimeout> | undefined;
let repeatLoads = (_presses: (() => void)[]): boolean => false;

/** `repeat` asks again for what the pages in front could not load, and returns whether there was any. */
export function repeatWhileLoading(repeat: typeof repeatLoads): void {
  repeatLoads = repeat;
}

function wait(pause: number): void {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const presses = [...views].flatMap(({ current }) => current ?? []);
    const hasAsked = AppState.currentState !== 'background' && repeatLoads(presses);
    wait(hasAsked ? Math.min(2 * pause, longestPause) : pause);
  }, pause);
}

function show(view: LoadingView): () => void {
  views.add(view);
  if (views.size === 1) wait(firstPause);
  // The app's return asks for all that has failed, too.
  const change = AppState.addEventListener('change', () => wait(firstPause));
  return () => {
    change.remove();
    views.delete(view);
    if (!views.size) clearTimeout(timer);
  };
}

/**
 * For a view that says that its page loads. Some pages stay there after a failure: so that it is true, they ask again
 * by themselves while they are in front.
 */
export function useStillLoading(isLoading = true, onPress?: () => void): void {
  const view = useRef(onPress);
  view.current = onPress;
  const isSeen = useContext(PageInFront) && isLoading;
  useEffect(() => (isSeen ? show(view) : undefined), [isSeen]);
}
