import { cutNetwork } from '../host/network';
import { adapter } from './adapter';

// The client reads the adapter when its modules load, so it must be set before the first of them.
window.kelvraHost = adapter;
cutNetwork(window, () => adapter.isOnline());
