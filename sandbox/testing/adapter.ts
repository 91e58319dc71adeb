import type { HostAdapter } from '@kelvra/platform';
import { DeviceStore } from '../host/device/DeviceStore';

const nothing = {
  os: 'android',
  modules: {},
  settings: {},
  store: new DeviceStore('kelvra-test/'),
  album: { read: async () => ({ items: [], hasNext: false }), save: async () => {} },
  statusBarHeight: 0,
  homeIndicatorHeight: 0,
  isDarkMode: () => false,
  isOnline: () => true,
} satisfies HostAdapter;

const present: Pick<HostAdapter, 'store' | 'album'> = { ...nothing };

/** Client modules capture this object when they load, so it forwards to the current host's. */
const lasting = <Name extends keyof typeof present>(name: Name) =>
  new Proxy({} as HostAdapter[Name], {
    get(_, operation) {
      const part: object = present[name];
      return Reflect.get(part, operation).bind(part);
    },
  });
const store = lasting('store');
const album = lasting('album');

/** The test page's one adapter. It offers nothing until a test starts a host. */
export const adapter: HostAdapter = { ...nothing, store, album };

/** Another one with every phone that comes or goes. What was asked under an earlier one never gets its response. */
export let connection = { requests: 0 };

export function connectAdapter(connect: (adapter: HostAdapter) => void): void {
  connection = { requests: 0 };
  connect(adapter);
  Object.assign(present, { store: adapter.store, album: adapter.album });
  Object.assign(adapter, { store, album });
}

export const disconnectAdapter = () => connectAdapter((adapter) => Object.assign(adapter, nothing));
