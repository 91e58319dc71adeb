/*
 * Covers the article and post pages: reading, liking, commenting, replying and deleting, with text
 * that holds markup characters. A second test feeds an article whose content tries to open pages
 * by itself, and compares the host's log with the one link that was really tapped.
 */
import { expect, test } from './journey';

test('an owner reads, likes and comments on an article, then replies to a post', async ({ phone }) => {
  await phone.start({ open: 'rn://life/LifeHomePage' });
  const app = phone.bundle('life');

  await app.tap('装修攻略');
  await app.tap(/卧室窗帘怎么选/);
  await app.tap('点赞');
  await expect(app.button('已点赞')).toBeVisible();
  await app.tap('评论');
  await app.getByPlaceholder('添加评论').fill('遮光 & 垂感?');
  await app.tap('发表');
  await app.see('发表成功');
  await phone.back();
  // The count is on the article below, which must have taken in the new comment without being
  // reopened.
  await app.see('共 1 条');

  await phone.start({ open: 'rn://life/NewHomeSunRowDetail?shareOrderId=6002' });
  await app.tap(/好温馨/);
  await app.getByPlaceholder(/^回复/).fill('<b>谢谢</b>');
  await app.tap('发送');
  // The tags must appear as typed; if they were rendered as markup, this text would not be found.
  await app.see(/沈知远回复 .*<b>谢谢<\/b>/);
  await app.tap('删除');
  await app.see('确定删除吗？');
  // The post's own delete button has the same text, and the confirmation's comes last in the
  // document.
  await app.getByText('删除', { exact: true }).last().click();
  await app.see('内容已删除');
});

test('an article opens no page by itself, and its links still open', async ({ phone }) => {
  const open = `parent.postMessage('native://user/login', '*')`;
  // Tries a script, a page refresh, a failing image and a script link, and ends with one ordinary
  // link that has to work.
  const content = `<script>${open}; ReactNativeWebView.postMessage('native://user/login')</script>
    <meta http-equiv="refresh" content="0; url=data:text/html,登录">
    <img src="data:," onerror="${open}">
    <p><a href="javascript:${open}">领取红包</a></p>
    <p><a href="rn://life/NewHomeSunRowDetail?shareOrderId=6002">看看新家</a></p>`;
  await phone.start();
  await phone.force({
    path: '/life/getArticleInfo',
    answer: { code: 1, obj: { title: '收纳', content } },
  });
  // The forced answer is in place before the article opens, since that is when its content is
  // requested.
  await phone.openOver('rn://life/EssayDetailPage?articleId=5003');
  const article = phone.bundle('life').frameLocator('iframe');
  await article.getByText('领取红包').click();
  await article.getByText('看看新家').click();
  await phone.bundle('life').see(/好温馨/);
  const opened = (await phone.hostLog()).filter(({ operation }) => operation === 'pushNative');
  // Comparing the whole list proves both things: the ordinary link opened its page, and none of
  // the other attempts reached the host.
  expect(opened.map(({ args }) => args)).toEqual([['rn://life/NewHomeSunRowDetail?shareOrderId=6002']]);
});
