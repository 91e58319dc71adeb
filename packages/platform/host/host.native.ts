import { NativeModules, Platform } from 'react-native';
import type { HostModules } from './modules';

/** The host's modules by name; one that this host does not offer is undefined. */
export const host = NativeModules as Partial<HostModules>;

export function phoneOS(): 'android' | 'ios' | 'web' {
  return Platform.OS === 'ios' ? 'ios' : 'android';
}
