import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStore } from '../host/adapter';

/** String storage on the device, shared by all bundles. */
export const textStore: TextStore = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
  getAllKeys: async () => [...(await AsyncStorage.getAllKeys())],
};
