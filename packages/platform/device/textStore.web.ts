import type { TextStore } from '../host/adapter';

/** String storage on the device, shared by all bundles. */
export const textStore: TextStore = window.kelvraHost?.store ?? {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, text) => localStorage.setItem(key, text),
  removeItem: async (key) => localStorage.removeItem(key),
  getAllKeys: async () => Object.keys(localStorage),
};
