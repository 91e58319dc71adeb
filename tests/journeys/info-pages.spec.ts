/*
 * Walks through three information pages as a visitor and as an owner: a film must play, tabs must
 * switch, and a shared link must open. The last part takes the link from the host's log and loads
 * it as an ordinary page outside the phone.
 */
import { expect, test } from './journey';

test('a visitor hears an owner, looks how the work is done, and sends the service on to a friend', async ({
  phone,
  page,
}) => {
  await phone.start({ user: 'none', open: 'rn://decoration/UserStoryPage' });
  const pages = phone.bundle('decoration');
  await pages.tap('播放：七十岁的阳光房');
  const film = page.locator('video');
  // A play time above zero shows that the film runs, not merely that its element exists.
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  await phone.back();

  await phone.start({ user: 'none', open: 'rn://decoration/QualityEngineeringPage?seletcedIndex=1' });
  await pages.tap('查看更多水路工艺');
  await pages.see('封槽前做0.8MPa打压试验');
  await phone.back();
  await pages.tap('施工流程', 'tab');
  await expect(pages.getByRole('tab', { name: '施工流程' })).toHaveAttribute('aria-selected', 'true');

  await phone.start({ user: 'owner', open: 'rn://decoration/ServiceProcessPage' });
  await pages.tap('看施工', 'tab');
  await expect(pages.getByRole('tab', { name: '看施工' })).toHaveAttribute('aria-selected', 'true');
  // Being in the viewport asks more than being visible: the tab has to scroll its section into
  // sight.
  await expect(pages.getByText('每天播报现场进度')).toBeInViewport();
  await pages.tap('分享');
  await pages.tap(/好友/);
  await pages.seeNo('分享到');

  const shared = (await phone.hostLog()).find(({ operation }) => operation === 'share');
  // The second argument of a share is JSON text; without a logged share, parsing fails here.
  const { mUrl, shareContent } = JSON.parse(String(shared?.args[1]));
  await page.goto(mUrl);
  await expect(page.getByRole('heading', { name: shareContent.title })).toBeVisible();
});
