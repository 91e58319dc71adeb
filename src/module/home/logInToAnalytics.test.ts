import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { logInToAnalytics } from './logInToAnalytics';

test.for([
  ['owner', ['login', 'profileSet']],
  ['none', ['login']],
] as const)('the analytics know the device, and the user who is signed in: %s', async ([user, calls]) => {
  const host = await startHost({ user });
  await logInToAnalytics();
  const sent = host.log.filter(({ module }) => module === 'RNAnalyticsModule');
  expect(sent.map(({ operation }) => operation)).toEqual(calls);
  expect(JSON.stringify(sent)).not.toMatch(/\d{11}/);
  host.close();
});
