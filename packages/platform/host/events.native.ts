import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import type { BundleEmitter } from './BundleEvents';

interface EventSource {
  addListener?(name: string): void;
  removeListeners?(count: number): void;
}

/** On iOS a native module sends its events only while it knows of listeners. */
const iosSources = (): EventSource[] =>
  Platform.OS === 'ios'
    ? ['NativeUtil', 'ImCoreModule', 'DovraDesign'].flatMap((name) => NativeModules[name] ?? [])
    : [];

/** The one emitter of the bundle: its own events and those of the host arrive here. */
export const events: BundleEmitter = {
  addListener(name, listener) {
    const subscription = DeviceEventEmitter.addListener(name, (payload) => {
      try {
        listener(payload);
      } catch (error) {
        console.error(error);
      }
    });
    for (const source of iosSources()) source.addListener?.(name);
    let isListening = true;
    return {
      remove() {
        if (!isListening) return;
        isListening = false;
        subscription.remove();
        for (const source of iosSources()) source.removeListeners?.(1);
      },
    };
  },
  emit(name, ...[payload]) {
    DeviceEventEmitter.emit(name, payload);
  },
};
