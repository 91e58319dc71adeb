import './specialSubjectModel';
import { host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { setCollection } from '../designCase/collectCase';
import { store } from '../store';
import SpecialSubjectPage from './SpecialSubjectPage';

const model = store.dispatch.specialSubjectModel;
const topic = () => store.getState().specialSubjectModel;

test('a heart changes its own case, once, whichever list it comes from', async () => {
  await startHost({ user: 'new' });
  await openScreen(SpecialSubjectPage, { params: { id: 701 }, store });
  await shows('# 年度精选');
  const before = topic().dataList;
  await model.collect({ dnaId: 8003 });
  await setCollection({ dnaId: 8003 }, false);
  await setCollection({ dnaId: 8050 }, false);
  const changed = topic().dataList.filter((row, index) => row !== before[index]);
  const { collectNum } = before[2] as { collectNum: number };
  expect(changed).toMatchObject([{ productId: 8003, userCollect: true, collectNum: collectNum + 1 }]);
});

test('the first scroll stops a video that it carries away, however quick it is', async () => {
  await startHost();
  await openScreen(SpecialSubjectPage, { params: { id: 701 }, store });
  await shows('# 年度精选');
  await page.getByRole('button', { name: '播放视频' }).first().click();
  expect(topic().videoIsPlayed).toBe(true);
  const row = document.querySelector('video')!;
  let list = row.parentElement!;
  while (list.scrollHeight <= list.clientHeight || getComputedStyle(list).overflowY !== 'auto')
    list = list.parentElement!;
  list.scrollTop = list.scrollHeight;
  await eventually(() => expect(topic().videoIsPlayed).toBe(false));
});

test('a failure tells why, and hides sharing', async () => {
  await startHost();
  await model.queryDissertationDetail({ id: 1 });
  expect(topic()).toMatchObject({
    isHiddenShare: true,
    pageIndicator: { status: 'no_data', message: '该专题已下线' },
  });
  await host.answers({ path: '/dissertation/queryDissertationDetail', status: 500 });
  await model.queryDissertationDetail({ id: 701 });
  expect(topic().pageIndicator).toEqual({ status: 'business_error', message: '网络异常，请稍后再试' });
});
