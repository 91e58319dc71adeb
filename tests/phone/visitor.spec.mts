import { expect, test } from './phone.mts';

test('a visitor logs in to like an article, and then takes part in everything', async ({ openPhone, os }) => {
  test.slow();
  const phone = await openPhone(undefined, { user: 'none' });

  await test.step('likes an article, and comments on it', async () => {
    await phone.press('好的');
    await phone.press('生活');
    await phone.press(/^98㎡三口之家/);
    await phone.press('点赞');
    await phone.logIn('resident');
    await phone.reach('已点赞');
    await phone.press('评论');
    await phone.compose('添加评论', 'zhenhao', '真好');
    await phone.press('发表');
    await phone.see('真好');
  });

  await test.step('posts pictures', async () => {
    await phone.openLink('rn://life/PublishHome?localFrom=home');
    await phone.compose(/^说说你的新家/, 'xinjia', '新家');
    await phone.press('添加图片');
    if (os === 'ios') await phone.pickPictures(2);
    else {
      await phone.press('IMG_1.jpg');
      await phone.press(/^确定/);
    }
    await phone.press('发表');
    await phone.seeNo('发表晒家');
  });

  await test.step('buys an original', async () => {
    await phone.openLink('rn://mall/ArtProductDetail?worksId=6101');
    await phone.press(/^直接购买原作/);
    await phone.press('立即购买');
    await phone.pay();
    await phone.see('(原作已售罄)');
    await phone.leavePage();
  });

  await test.step('votes for a design', async () => {
    await phone.openLink('rn://user/PelmoDnaVotePage');
    await phone.press(/^江心云岸 · 意式轻奢/);
    await phone.press('投票');
    await phone.see('已投票');
  });
  expect(phone.pages.map(({ kind }) => kind)).not.toContain('login');
});
