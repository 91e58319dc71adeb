import type { HostModules } from './modules';

/** The host's modules by name; one that this host does not offer is undefined. */
export const host: Partial<HostModules> = new Proxy({} as Partial<HostModules>, {
  get: (_, name: keyof HostModules) => window.kelvraHost?.modules[name],
});

export function phoneOS(): 'android' | 'ios' | 'web' {
  return window.kelvraHost?.os ?? 'web';
}
