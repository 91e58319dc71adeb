export * from './bundle';
export { textStore } from './device/textStore';
export type { Album, AlbumPage, AlbumPicture, HostDoor, PhoneOS, TextStore } from './host/door';
export { Emitter, type Listener, type Subscription } from './host/emitter';
export { events } from './host/events';
export { host, phoneOS } from './host/host';
export type * from './host/modules';
export { type Settings, setting } from './settings';
