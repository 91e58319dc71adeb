import { cutNetwork } from '../host/network';
import { door } from './door';

// The client reads the door when its modules load, so it stands here before the first of them.
window.kelvraHost = door;
cutNetwork(window, () => door.isOnline());
