/*
 * Mounts one player at the root of the main page and lets articles ask through rootPlayer whether
 * it is there.
 */
import { phoneOS } from '@kelvra/platform';
import { lazy, Suspense, useLayoutEffect } from 'react';
import type { LaunchProps } from '@/shell';

const Playback = lazy(() => import('./Playback'));
const MAIN_PAGE = 5;
let mounted = 0;

/** Without a player at a root, an article mounts its own. */
export const rootPlayer = {
  get isPresent(): boolean {
    return mounted > 0;
  },
};

function RootPlayback() {
  // The count goes up when this component commits, without waiting for the lazy Playback to load.
  useLayoutEffect(() => {
    mounted += 1;
    return () => {
      mounted -= 1;
    };
  }, []);
  return (
    <Suspense>
      <Playback />
    </Suspense>
  );
}

export const rootPlayback = (launch: LaunchProps) =>
  Number(phoneOS() === 'android' ? launch.extra_int_rn : launch.pageIndex) === MAIN_PAGE && <RootPlayback />;
