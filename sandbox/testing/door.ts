import type { HostDoor } from '@kelvra/platform';
import { DeviceStore } from '../host/DeviceStore';

const nothing = {
  os: 'android',
  modules: {},
  settings: {},
  store: new DeviceStore('kelvra-test/'),
  album: { read: async () => ({ items: [], hasNext: false }), save: async () => {} },
  statusBarHeight: 0,
  isDarkMode: () => false,
  isOnline: () => true,
} satisfies HostDoor;

const present: Pick<HostDoor, 'store' | 'album'> = { ...nothing };

/** Client modules capture this object when they load, so it forwards to the current host's. */
const lasting = <Name extends keyof typeof present>(name: Name) =>
  new Proxy({} as HostDoor[Name], {
    get(_, operation) {
      const part: object = present[name];
      return Reflect.get(part, operation).bind(part);
    },
  });
const store = lasting('store');
const album = lasting('album');

/** The test page's one adapter. It offers nothing until a test starts a host. */
export const door: HostDoor = { ...nothing, store, album };

export function connectDoor(connect: (door: HostDoor) => void): void {
  connect(door);
  Object.assign(present, { store: door.store, album: door.album });
  Object.assign(door, { store, album });
}

export const disconnectDoor = () => connectDoor((door) => Object.assign(door, nothing));
