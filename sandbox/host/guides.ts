import type { DeviceStore } from './DeviceStore';

const planListGuide = 'expiring:guideSolutionList';

/** The phone starts with the plan list's guide dismissed, so that it covers no page that someone came to see. */
export const dismissGuides = (store: DeviceStore) =>
  store.write(planListGuide, JSON.stringify({ value: true, expiresAt: null }));

export const bringBackGuides = (store: DeviceStore) => store.removeItem(planListGuide);
