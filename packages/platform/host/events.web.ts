import type { BundleEmitter } from './BundleEvents';
import { Emitter } from './emitter';

const emitter = new Emitter();

/** The one emitter of the bundle: its own events and those of the host arrive here. */
export const events: BundleEmitter = emitter;

if (typeof window !== 'undefined' && window.kelvraHost) {
  window.kelvraHost.receive = (name, payload) => emitter.emit(name, payload);
}
