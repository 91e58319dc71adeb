import { Emitter } from './emitter';

/** The one emitter of the bundle: its own events and those of the host arrive here. */
export const events = new Emitter();

if (typeof window !== 'undefined' && window.kelvraHost) {
  window.kelvraHost.receive = (name, payload) => events.emit(name, payload);
}
