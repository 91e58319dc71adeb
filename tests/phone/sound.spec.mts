import { expect, test } from './phone.mts';

const article = (id: number) => `rn://life/EssayDetailPage?articleId=${id}`;

test("an article's sound outlives the articles above it, and the phone's own controls steer it", async ({
  openPhone,
}) => {
  const phone = await openPhone(article(5003));
  await phone.press('播放');
  const playing = { title: '原木风不等于全屋刷木色', isPlaying: true };
  expect(phone.host.video).toEqual(playing);
  for (const [id, title] of [
    [5002, '厨房动线做对了，每天少走两百步'],
    [5007, '儿童房从三岁用到十三岁的秘密'],
    [5003, playing.title],
  ] as const) {
    await phone.openLink(article(id));
    await phone.see(title);
    await phone.leavePage();
    expect(phone.host.video).toEqual(playing);
  }
  phone.host.steerVideo('pause');
  await phone.press('播放');
  expect(phone.host.video).toEqual(playing);
  await phone.leavePage();
  expect(phone.host.video).toBeUndefined();
});
