import { events } from '@kelvra/platform';
import { asked, startHost, told } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import type { PhotoPickerGridProps } from '@/component/camera/PhotoPickerGrid';
import { PageScope } from '@/component/page';
import { FunNativeUtils } from '@/services';
import { LifeFeed } from '@/shared/life/LifeFeed';
import type { ShareOrderPost } from '@/shared/life/records';
import { constructShowDate } from './article/constructShowDate';
import LifeArticleCommentPage from './article/LifeArticleCommentPage';
import LifeHomePage from './home/LifeHomePage';
import LifeWayPage from './home/LifeWayPage';
import NewHomeSun from './post/NewHomeSun';
import NewHomeSunDetail from './post/NewHomeSunDetail';
import { PostView } from './post/PostView';
import { usePostActions } from './post/usePostActions';
import PublishHome from './publish/PublishHome';
import SubjectDetailPage from './topic/SubjectDetailPage';

vi.mock('@/component/camera/PhotoPickerGrid', () => ({
  PhotoPickerGrid: ({ onImageSelectCallBack }: PhotoPickerGridProps) => (
    <Text onPress={() => onImageSelectCallBack(Array(9).fill({ uri: 'data:image/png;base64,iVBORw0KGgo=' }))}>
      pick
    </Text>
  ),
}));

const press = (text: string) => page.getByText(text, { exact: true }).last().click();

test.each([
  [-5, '刚刚'],
  [0.5, '刚刚'],
  [59, '59分钟前'],
  [1439, '23小时前'],
  [1440, '3月7日 9:5'],
  [1440 * 365, '2021年3月8日 9:5'],
])('%d minutes ago reads %s', (minutes, text) => {
  const now = new Date(2022, 2, 8, 9, 5).getTime();
  expect(constructShowDate(String(now - minutes * 60_000), now)).toBe(text);
});

test.for([
  [6002, '效果图出来了', 1],
  [6001, '住满一年来交作业', 0],
] as const)('only the own post can be deleted: %i', async ([shareOrderId, text, count]) => {
  await startHost({ bundle: 'life' });
  await openScreen(NewHomeSunDetail, { params: { shareOrderId } });
  await shows(text);
  expect(page.getByText(/删除/).elements()).toHaveLength(count);
});

test.for([
  [
    'comments of a topic',
    SubjectDetailPage,
    '/shareorder/getShareOrderCommentList',
    '评论加载失败，点击重试',
  ],
  ['article over its comments', LifeArticleCommentPage, '/lifeComment/articleSimpleInfo', '作者'],
] as const)('without the %s the rest still shows', async ([, Screen, path, text]) => {
  const host = await startHost({ bundle: 'life' });
  await host.answers({ path, status: 500, times: 9 });
  await openScreen(Screen, { params: { shareOrderId: 6901, articleId: 5001 } });
  await shows(text);
});

test('a refused delete brings the post back', async () => {
  const host = await startHost({ bundle: 'life' });
  await host.answers({
    path: '/shareorder/deleteShareOrderById',
    answer: { code: 0, ext: { msg: '暂不能删除' } },
  });
  mount(<OverlayHost />);
  await openScreen(NewHomeSun);
  await press('删除');
  await shows('确定删除吗？');
  await press('删除');
  await shows('暂不能删除');
  await expect.element(page.getByText(/效果图出来了/).first()).toBeInTheDocument();
});

test('a post whose deletion is still under way from another page stays listed', async () => {
  await startHost({ bundle: 'life' });
  vi.spyOn(Date, 'now').mockReturnValueOnce(0);
  void new PageScope().write(() => new Promise(() => {}), { once: 'delete post 6002' });
  mount(<OverlayHost />);
  await openScreen(NewHomeSun);
  await press('删除');
  await shows('确定删除吗？');
  await press('删除');
  await shows('正在处理，请稍候');
  await expect.element(page.getByText(/效果图出来了/).first()).toBeInTheDocument();
});

test("a praise marks the owner's post alone, also in a list that was asked for before", async () => {
  const host = await startHost({ bundle: 'life' });
  const post = { shareOrderId: 41, praiseNum: 7 };
  await host.answers({
    path: '/shareorder/getList',
    answer: {
      code: 1,
      obj: [
        { ...post, type: 1, buildingTopicData: {} },
        { ...post, type: 0 },
      ],
      totalPage: 1,
    },
    times: 2,
  });
  await host.answers({ path: '/shareorder/addPraise', answer: { code: 1 } });
  await openScreen(NewHomeSun);
  await page.getByRole('button', { name: '点赞' }).last().click();
  await expect.element(page.getByRole('button', { name: '已点赞' })).toHaveTextContent('8');
  events.emit('refresh');
  await eventually(async () => expect(await asked('/shareorder/getList')).toHaveLength(2));
  await expect.element(page.getByRole('button', { name: '点赞', exact: true })).toHaveTextContent('7');
  await expect.element(page.getByRole('button', { name: '已点赞' })).toHaveTextContent('8');
});

test('a praise counts once after a log-out', async () => {
  const host = await startHost({ bundle: 'life' });
  await openScreen(NewHomeSun);
  const buttons = page.getByRole('button', { name: /点赞$/ });
  const count = () => Number(buttons.first().element().textContent);
  await expect.element(buttons.first()).toBeVisible();
  const before = count();
  await buttons.first().click();
  await eventually(() => expect(count()).toBe(before + 1));
  await host.set({ user: 'none' });
  events.emit('refresh');
  await expect.element(page.getByRole('button', { name: '已点赞' })).not.toBeInTheDocument();
  await eventually(() => expect(count()).toBe(before + 1));
});

function Posts(props: { posts: ShareOrderPost[] }) {
  const [posts, setPosts] = useState(props.posts);
  const { actions, overlays } = usePostActions({
    kind: 'feed',
    update: (id, change) =>
      setPosts((all) => all.map((post) => (post.shareOrderId === id ? change(post) : post))),
  });
  return (
    <>
      {posts.map((post) => (
        <PostView key={post.shareOrderId} post={post} actions={actions} canDelete={false} />
      ))}
      {overlays}
    </>
  );
}

test('a praise renders only the post that it is about', async () => {
  const host = await startHost({ bundle: 'life' });
  await host.answers({ path: '/shareorder/addPraise', answer: { code: 1 } });
  let renders = 0;
  const other: ShareOrderPost = {
    shareOrderId: 2,
    get textContent() {
      renders += 1;
      return '另一条';
    },
  };
  const posts = [{ shareOrderId: 1, textContent: '第一条' }, other];
  await openScreen(() => <Posts posts={posts} />);
  const before = renders;
  await page.getByRole('button', { name: '点赞' }).first().click();
  await expect.element(page.getByRole('button', { name: '已点赞' })).toHaveTextContent('1');
  expect(renders).toBe(before);
});

test('after a failed upload the post goes out once, with each picture once', async () => {
  const host = await startHost({ bundle: 'life' });
  await host.answers({ path: '/file/upload', status: 500, text: '' });
  mount(<OverlayHost />);
  await openScreen(PublishHome);
  await page.getByRole('textbox').fill('a&b?<i>');
  await press('pick');
  await press('发表');
  await shows('发表失败');
  await press('发表');
  await eventually(async () =>
    expect(await asked('/shareorder/addShareOrder')).toMatchObject([
      { textContent: 'a&b?<i>', imgContent: Array(9).fill(expect.any(String)) },
    ]),
  );
});

test('a post of somebody who leaves the log-in goes nowhere, nor do its pictures', async () => {
  await startHost({ bundle: 'life', user: 'none' });
  const logIn = vi.spyOn(FunNativeUtils, 'fetchTokenEvents').mockImplementationOnce((leave) => leave(''));
  await openScreen(PublishHome);
  await page.getByRole('textbox').fill('新家第一天');
  await press('pick');
  await press('发表');
  await eventually(() => expect(logIn).toHaveBeenCalledOnce());
  await new Promise((resolve) => setTimeout(resolve, 100));
  for (const path of ['/file/upload', '/shareorder/addShareOrder']) expect(await asked(path)).toEqual([]);
});

test.for([
  ['is lost', { afterWork: true, noAnswer: true }],
  ['comes late', { afterWork: true, delay: 3000 }],
] as const)(
  'a post whose response %s goes out once, and can not be given up meanwhile',
  async ([, answer]) => {
    const host = await startHost({ bundle: 'life' });
    await host.answers({ path: '/shareorder/addShareOrder', ...answer });
    mount(<OverlayHost />);
    await openScreen(PublishHome);
    await page.getByRole('textbox').fill('新家第一天');
    await press('pick');
    await press('发表');
    await press('取消');
    expect(document.body.textContent).not.toContain('去意已决');
    // The toast of the test before may still be there.
    await eventually(async () => expect(await asked('/shareorder/addShareOrder')).toHaveLength(1));
    await shows('发表成功');
    expect(await asked('/shareorder/addShareOrder')).toHaveLength(1);
  },
);

test('a post that never reached the service has failed, though an older one says the same', async () => {
  const host = await startHost({ bundle: 'life' });
  await host.answers({ path: '/shareorder/addShareOrder', noAnswer: true });
  mount(<OverlayHost />);
  await openScreen(PublishHome);
  await page.getByRole('textbox').fill('效果图出来了，爸妈看了都说省心，就照这个装！');
  await press('pick');
  await press('发表');
  await shows('发表失败');
});

test('the tab shows its sections while the posts are still on their way', async () => {
  const host = await startHost({ bundle: 'home' });
  await host.answers({ path: '/shareorder/getList', delay: 60_000 });
  const links = { article() {}, category() {}, posts() {}, post() {} };
  await openScreen(() => <LifeFeed isTab links={links} />);
  await shows('编辑精选');
});

test('the life home offers a retry when its posts fail at first', async () => {
  const host = await startHost({ bundle: 'life' });
  await host.answers({ path: '/shareorder/getList', answer: { code: 0, ext: { msg: '晒家开小差了' } } });
  await openScreen(LifeHomePage);
  // A write that the test before has left may make the page ask again before the tap.
  await eventually(() => {
    for (const text of page.getByText('晒家开小差了', { exact: true }).elements())
      (text as HTMLElement).click();
    expect(document.body.textContent).toContain('编辑精选');
  });
});

test("an article opened from its category's list covers the host's tab bar", async () => {
  await startHost({ bundle: 'life' });
  const routes = await openScreen(LifeWayPage, { others: ['EssayDetailPage'], params: { id: 2 } });
  await press('厨房动线做对了，每天少走两百步');
  await eventually(() => expect(routes().at(-1)?.routeName).toBe('EssayDetailPage'));
  expect(told('hideTabBar')).toEqual([[true]]);
});

test('publishing is open only after the real-name check', async () => {
  const host = await startHost({ bundle: 'life', verified: false });
  mount(<OverlayHost />);
  const routes = await openScreen(NewHomeSun, { others: ['PublishHome'] });
  await press('发布');
  await press('认证');
  await eventually(() => expect(told('jumpAttestation')).toHaveLength(1));
  expect(routes()).toHaveLength(1);
  await host.set({ verified: true });
  // The title bar ignores a second tap for a while.
  await eventually(async () => {
    if (routes().length === 1) await press('发布');
    expect(routes().at(-1)?.routeName).toBe('PublishHome');
  });
});
