import { startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { test } from 'vitest';
import { page } from 'vitest/browser';
import UserBroadcastDetailPage from './UserBroadcastDetailPage';

test('the day before shows none of the workers and pictures of the day that was left', async () => {
  await startHost();
  const worker = { name: '张师傅', workType: '瓦工', startWork: '08:00' };
  const record = { description: '铺贴瓷砖', picUrlList: ['/tile.png'] };
  const busyDay = {
    workDate: '2026-12-02',
    workNumber: 2,
    workTime: 8,
    workerTodayRecordVos: [worker, worker],
    recordVoList: [record, record],
  };
  const quietDay = {
    ...busyDay,
    workDate: '2026-12-01',
    workerTodayRecordVos: [{ name: '李师傅', startWork: '09:00' }],
    recordVoList: [{ description: '清理现场', picUrlList: ['/floor.png'] }],
  };
  await openScreen(UserBroadcastDetailPage, {
    params: { detailArr: [busyDay, quietDay], detailArrIndex: 0 },
  });
  await shows('张师傅');
  await page.getByRole('button', { name: '前一天' }).click();
  await shows('李师傅');
  await hides('张师傅');
  await hides('铺贴瓷砖');
});
