/** The seven bundles of the client. */
export const bundleNames = ['decoration', 'home', 'im', 'life', 'mall', 'screen', 'user'] as const;
export type BundleName = (typeof bundleNames)[number];

let current: BundleName = 'decoration';

/**
 * The bundle running in this JavaScript context. Where bundles differ, the difference is a value in a table by this
 * name, read when it is needed.
 */
export const bundleName = (): BundleName => current;

/** Called once, by a bundle's entry, before anything else of the bundle loads. */
export function setBundleName(name: BundleName): void {
  current = name;
}
