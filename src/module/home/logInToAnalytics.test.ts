import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { logInToAnalytics, maskPhone } from './logInToAnalytics';

test('phone numbers are masked by their length', () => {
  const masked = ['13812345678', '1234567', '12345', ''].map(maskPhone);
  expect(masked).toEqual(['138****5678', '123**67', '12345', '']);
});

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
