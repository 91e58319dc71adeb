import { expect, test } from './phone.mts';

test('a comment survives the log-in above it, and a notification', async ({ openPhone }) => {
  const phone = await openPhone('rn://life/LifeArticleCommentPage?articleId=5001', { user: 'none' });
  await phone.type('添加评论', '客厅真亮堂');
  await phone.press('发表');
  await phone.logIn('owner');
  await phone.openLink('rn://life/EssayDetailPage?articleId=5002');
  await phone.seeNo('客厅真亮堂');
  await phone.leavePage();
  await phone.type('添加评论', '客厅真亮堂');
  await phone.press('发表');
  await phone.see('客厅真亮堂');
  expect(phone.pages).toEqual([]);
});
