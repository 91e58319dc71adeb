import { asked, host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { recoverPages } from '@/component/page';
import MyCollectionPage from './footprints/MyCollectionPage';
import MyFootPrintPage from './footprints/MyFootPrintPage';
import HomeSystemMessage from './message/HomeSystemMessage';

test.each([
  ['/queryUserFootMarkResource', MyFootPrintPage, '暂无足迹'],
  ['/queryUserCollectResource', MyCollectionPage, '暂无收藏'],
  ['/messageBox/queryUserMessageBoxList', HomeSystemMessage, '没有消息'],
])('a list that %s failed to bring is not taken for an empty one', async (path, Screen, emptyText) => {
  await startHost({ bundle: 'user' });
  await host.answers({ path, answer: { code: 0, ext: { msg: '系统繁忙' } } });
  await openScreen(Screen);
  await shows('系统繁忙');
  expect(document.body.textContent).not.toContain(emptyText);
  recoverPages();
  await hides('系统繁忙');
  expect(document.body.textContent).not.toContain(emptyText);
});

test('a long collection stays whole when an article is taken out of it', async () => {
  await startHost({ bundle: 'user' });
  const path = '/queryUserCollectResource';
  const [first, second] = ['今天', '昨天'].map((timeDesc) => ({
    path,
    answer: { code: 1, obj: { list: [{ timeDesc }], totalPage: 2 } },
  }));
  await host.answers(first!, second!, first!, { ...second!, delay: 1000 });
  await openScreen(MyCollectionPage);
  await shows('昨天');
  await host.send('action_collection_changed');
  await eventually(async () => expect(await asked(path)).toHaveLength(4));
  expect(document.body.textContent).toContain('昨天');
});
