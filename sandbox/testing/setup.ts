import { cutNetwork } from '../host/network';
import { door } from './door';

// The client reads the adapter when its modules load, so it must be set before the first of them.
window.kelvraHost = door;
cutNetwork(window, () => door.isOnline());
