import { cutNetwork } from '../host/network';
import { adapter, connection } from './adapter';

// The client reads the adapter when its modules load, so it must be set before the first of them.
window.kelvraHost = adapter;
cutNetwork(window, () => adapter.isOnline());

const { fetch } = window;
window.fetch = async (...request) => {
  const own = connection;
  own.requests += 1;
  const response = await fetch(...request).finally(() => {
    own.requests -= 1;
  });
  return own === connection ? response : new Promise(() => {});
};

const longestText = 200;

/** A failed test comes with what the client has logged, where whole responses would bury its error. */
const cut = (value: unknown) =>
  typeof value === 'string' && value.length > longestText ? `${value.slice(0, longestText)} …` : value;

for (const level of ['log', 'info', 'warn'] as const) {
  const write = console[level];
  console[level] = (...values) => write(...values.map(cut));
}
