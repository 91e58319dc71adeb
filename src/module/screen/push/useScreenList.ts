import { useCallback, useEffect, useRef, useState } from 'react';
import { usePageScope } from '@/component/page';
import { UserSession } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import type { Screen } from '../records';
import { GalleryService } from '../service/GalleryService';

const none: Screen[] = [];

/** The user's screens for a push. They load with the page, so that a tap rarely has to wait. */
export function useScreenList() {
  const scope = usePageScope();
  const [screens, setScreens] = useState(none);
  const newest = useRef<Promise<Screen[] | undefined>>(undefined);

  const load = useCallback(() => {
    // A visitor may look at a painting without being sent to the log-in page.
    const request = UserSession.getToken()
      .then((token) => (token ? GalleryService.queryScreenList() : undefined))
      .catch(() => undefined);
    newest.current = request;
    void request.then((list) => list && newest.current === request && setScreens(list));
  }, []);
  useEffect(load, [load]);
  useEvent('deviceListRefresh', load);

  /** Waits for the list, and asks again after a failure: an unknown list is not an empty one. */
  const withScreens = (next: (screens: Screen[]) => void) =>
    scope.run(async () => (await newest.current) ?? GalleryService.queryScreenList(), {
      onSuccess(list) {
        setScreens(list);
        next(list);
      },
    });

  return { screens, withScreens };
}
