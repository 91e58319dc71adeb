import { host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { store } from '../../store';
import { InputToolbar } from './InputToolbar';

const ignore = () => {};
const Composer = () => <InputToolbar onSend={ignore} onMenuAction={ignore} onMenuShow={ignore} />;

test('the back key closes the panel below the composer before it leaves the chat', async () => {
  await startHost({ bundle: 'im' });
  const routes = await openScreen(Composer, { isAbove: true, store });
  await eventually(() => press('更多'));
  await shows('拍摄');
  host.back();
  await hides('拍摄');
  expect(routes()).toHaveLength(2);
});
