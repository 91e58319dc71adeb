import { reportCrash } from '@kelvra/platform';
import { asked, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { log } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { initSentry } from './initSentry';

test('a report that is sent tells of the failure, and of no person', async () => {
  await startHost({ os: 'ios' });
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { settings } = window.kelvraHost!;
  settings.crashDsn = `${settings.collectorHost}/3`.replace('://', '://0123456789abcdef@');
  history.replaceState(null, '', `${location.pathname}?token=secret${location.hash}`);
  await initSentry('mall');

  log('answer', { consignee: 'private' });
  const row = document.body.appendChild(document.createElement('button'));
  row.ariaLabel = 'private';
  row.click();
  await fetch(`${settings.apiHost}/queryAddress?token=secret`, { method: 'POST', body: 'private' });
  reportCrash({ code: 500, obj: { consignee: 'private' } });
  try {
    JSON.parse('{"consignee": private');
  } catch (error) {
    reportCrash(error);
  }
  reportCrash(new SyntaxError('JSON Parse error: Unexpected identifier "private"'));
  reportCrash(new Error('no page for rn://im/chat?token=secret&a={"b": "private text"}'));

  const sent = async () => JSON.stringify(await asked('/api/3/envelope/')).replaceAll('\\', '');
  await eventually(async () => expect(await sent()).toContain('no page for rn://im/chat"'));
  const reports = await sent();
  expect(reports).toContain('with keys: code, obj');
  expect(reports).toContain('the text is not valid JSON');
  expect(reports).toContain('/api/queryAddress"');
  expect(reports).toMatch(/"release":"mall@mall_ios_\w+_9"/);
  expect(reports).toContain('"dist":"9"');
  expect(reports).not.toMatch(/secret|private/);
  vi.restoreAllMocks();
});
