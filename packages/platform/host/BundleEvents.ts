import type { Listener, Subscription } from './emitter';

declare global {
  /** Event name to payload. The client's are in src/services/bus/events.ts. */
  interface BundleEvents {
    appearanceChanged: unknown;
    /** From a host page in a browser: its phone has a network again. */
    reconnected: unknown;
  }
}

export type EventName = keyof BundleEvents;

/** The payload as an argument, which can be left out where the event needs none. */
export type PayloadArgument<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload];

export interface BundleEmitter {
  addListener<Name extends EventName>(name: Name, listener: Listener<BundleEvents[Name]>): Subscription;
  emit<Name extends EventName>(name: Name, ...payload: PayloadArgument<BundleEvents[Name]>): void;
}
