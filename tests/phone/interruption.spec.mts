import { test } from './phone.mts';

test('a comment is sent after a call has come between, and a lost network', async ({ openPhone }) => {
  const phone = await openPhone('rn://life/LifeArticleCommentPage?articleId=5001');
  await phone.type('添加评论', '客厅真亮堂');
  phone.goAway();
  await phone.setOnline(false);
  await phone.setOnline(true);
  phone.comeBack();
  await phone.press('发表');
  await phone.see('客厅真亮堂');
});
