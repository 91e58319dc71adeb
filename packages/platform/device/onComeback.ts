import { AppState } from 'react-native';
import { Emitter, type Subscription } from '../host/emitter';
import { onReconnect } from './web/connection';

const comebacks = new Emitter();

/**
 * Milliseconds in which requests fail that the phone cut off while it slept. Often the app and the connection come
 * back together, too.
 */
const settleTime = 500;

let isWatching = false;

function watch(): void {
  isWatching = true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const announce = () => {
    clearTimeout(timer);
    timer = setTimeout(() => comebacks.emit('comeback'), settleTime);
  };
  // On an iPhone also after a question of the system, such as whether the app may use the network.
  AppState.addEventListener('change', (state) => state === 'active' && announce());
  onReconnect(announce);
}

/** Calls `listener` soon after the app has come back to the front, and after the phone has got its network back. */
export function onComeback(listener: () => void): Subscription {
  if (!isWatching) watch();
  return comebacks.addListener('comeback', listener);
}
