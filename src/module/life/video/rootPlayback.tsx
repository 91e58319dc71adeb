import { phoneOS } from '@kelvra/platform';
import { lazy, Suspense } from 'react';
import type { LaunchProps } from '@/shell';

const Playback = lazy(() => import('./Playback'));
const MAIN_PAGE = 5;

/** Without a player at the root, an article mounts its own. */
export const rootPlayer = { isPresent: false };

export function rootPlayback(launch: LaunchProps) {
  rootPlayer.isPresent =
    Number(phoneOS() === 'android' ? launch.extra_int_rn : launch.pageIndex) === MAIN_PAGE;
  return (
    rootPlayer.isPresent && (
      <Suspense>
        <Playback />
      </Suspense>
    )
  );
}
