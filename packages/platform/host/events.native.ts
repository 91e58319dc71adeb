import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';
import type { Listener, Subscription } from './emitter';

const iosSources = ['NativeUtil', 'ImCoreModule', 'DovraDesign'] as const;

/** The one emitter of the bundle: its own events and those of the host arrive here. */
export const events = {
  addListener<T = unknown>(name: string, listener: Listener<T>): Subscription {
    const guarded = (payload: T) => {
      try {
        listener(payload);
      } catch (error) {
        console.error(error);
      }
    };
    const own = DeviceEventEmitter.addListener(name, guarded);
    // On iOS a native module hands its events only to an emitter that is bound to it.
    const bound =
      Platform.OS === 'ios'
        ? iosSources
            .filter((source) => NativeModules[source]?.addListener)
            .map((source) => new NativeEventEmitter(NativeModules[source]).addListener(name, guarded))
        : [];
    return {
      remove: () => {
        for (const subscription of [own, ...bound]) subscription.remove();
      },
    };
  },
  emit(name: string, payload?: unknown): void {
    DeviceEventEmitter.emit(name, payload);
  },
};
