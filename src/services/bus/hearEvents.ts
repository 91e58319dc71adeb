import { type EventName, events, type Listener, type Subscription } from '@kelvra/platform';

type EventHandlers = { [Name in EventName]?: Listener<BundleEvents[Name]> };

/** Calls each event's handler until the subscription is removed. Function components use `useEvent`. */
export function hearEvents(handlers: EventHandlers): Subscription {
  const subscriptions = Object.entries(handlers).map(([name, handler]) =>
    events.addListener(name as EventName, handler as Listener),
  );
  return {
    remove() {
      for (const subscription of subscriptions) subscription.remove();
    },
  };
}
