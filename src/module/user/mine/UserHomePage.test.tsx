import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import UserHomePage from './UserHomePage';

test('a visitor sees the menu without being sent to the log-in page, and badges after the log-in', async () => {
  await startHost({ bundle: 'user', user: 'none' });
  await openScreen(UserHomePage);
  await shows('Tavora');
  await eventually(async () => expect(await asked('/personalCenter/queryPersonalCenter')).toHaveLength(1));

  await host.set({ user: 'owner' });
  await host.send('refreshUserHome', { messageCount: 0 });
  await shows('施工中');
  const marks = await asked('/personalCenter/queryPersonalCenterCornerMark');
  expect(marks.filter(({ accessToken }) => !accessToken)).toEqual([]);
});
