import type { DeviceStore } from './device/DeviceStore';

const planListGuide = 'expiring:guideSolutionList';

/** The phone starts with the plan list's guide dismissed, so that it covers no page that someone came to see. */
export const dismissGuides = (store: DeviceStore) =>
  store.write(planListGuide, JSON.stringify({ value: true, expiresAt: null }));

/** Forgets that the person has seen any guide: each one's flag has the word in its key. */
export async function bringBackGuides(store: DeviceStore) {
  const keys = await store.getAllKeys();
  await Promise.all(keys.filter((key) => /guide/i.test(key)).map((key) => store.removeItem(key)));
}
