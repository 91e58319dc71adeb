import { expect, test } from './phone.mts';

test('a comment survives the log-in above it, and a notification', async ({ openPhone }) => {
  const phone = await openPhone('rn://life/LifeArticleCommentPage?articleId=5001', { user: 'none' });
  await phone.type('添加评论', '客厅真亮堂');
  await phone.press('发表');
  await phone.logIn('owner');
  phone.goAway();
  await phone.openLink('rn://life/EssayDetailPage?articleId=5002');
  await phone.leavePage();
  await expect.poll(() => phone.written('添加评论')).toBe('客厅真亮堂');
  await phone.press('发表');
  await phone.see('客厅真亮堂');
  expect(phone.pages).toEqual([]);
});

test('a post that is sent below an article closes its own form, and is sent once', async ({
  openPhone,
  os,
}) => {
  const phone = await openPhone(undefined, { user: 'resident' });
  await phone.openLink('rn://life/PublishHome');
  await phone.type('说说你的新家之旅...', '新家真好看');
  await phone.press('添加图片');
  if (os === 'ios') await phone.pickPictures();
  else {
    await phone.press('IMG_1.jpg');
    await phone.press(/^确定/);
  }
  const { x, y } = await phone.reach('发表');
  await phone.force({ path: '/shareorder/addShareOrder', afterWork: true, delay: 2000 });
  await phone.engine.finger.tap(x, y);
  await phone.openLink('rn://life/EssayDetailPage?articleId=5002');
  await expect.poll(() => phone.app.toasts.concat(phone.texts()), { timeout: 30_000 }).toContain('发表成功');
  await new Promise((resolve) => setTimeout(resolve, 3000));
  expect(phone.pages).toHaveLength(2);
  await phone.leavePage();
  await expect.poll(() => phone.pages).toEqual([]);
  const log: { path: string }[] = await (await fetch(`${phone.service}/log`)).json();
  expect(log.filter(({ path }) => path === '/shareorder/addShareOrder')).toHaveLength(1);
});
