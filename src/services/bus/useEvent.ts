import { type EventName, events, type Listener } from '@kelvra/platform';
import { useEffect } from 'react';
import { useNewest } from './useNewest';

/** Listens to an event of this bundle while the component is mounted. The handler need not be memoized. */
export function useEvent<Name extends EventName>(name: Name, handler: Listener<BundleEvents[Name]>): void {
  const onEvent = useNewest(handler);
  useEffect(() => events.addListener(name, onEvent).remove, [name, onEvent]);
}
