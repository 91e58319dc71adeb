import { host } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { logInToAnalytics } from './logInToAnalytics';
import { openPhone } from './phone.testing';

test.for([
  ['owner', ['login', 'profileSet']],
  ['none', ['login']],
] as const)('the analytics know the device, and the user who is signed in: %s', async ([user, calls]) => {
  await openPhone({ user });
  await logInToAnalytics();
  const sent = host.log.filter(({ module }) => module === 'RNAnalyticsModule');
  expect(sent.map(({ operation }) => operation)).toEqual(calls);
  expect(JSON.stringify(sent)).not.toMatch(/\d{11}/);
});
