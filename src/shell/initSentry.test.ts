import { reportCrash } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { getClient } from '@sentry/browser';
import { expect, test, vi } from 'vitest';
import { initSentry } from './initSentry';

test('a report names the release and carries no query of an address', async () => {
  await startHost({ os: 'ios' });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  Object.assign(window.kelvraHost!.settings, { crashDsn: 'https://0123456789abcdef@127.0.0.1:9/3' });
  history.replaceState(null, '', `${location.pathname}?token=secret${location.hash}`);
  await initSentry('mall');
  const sent: string[] = [];
  getClient()?.on('beforeEnvelope', (envelope) => sent.push(JSON.stringify(envelope)));
  reportCrash(new Error('no page for rn://im/chat?token=secret&a={"b": "private text"}'));

  await eventually(() => expect(sent.join()).toContain('no page for rn://im/chat'));
  expect(sent.join()).toMatch(/"release":"mall@mall_ios_\w+_9"/);
  expect(sent.join()).toContain('"dist":"9"');
  expect(sent.join()).not.toMatch(/secret|private/);
  vi.restoreAllMocks();
});
