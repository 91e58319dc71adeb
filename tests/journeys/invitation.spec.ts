/*
 * Plays both sides of sharing, with the app's own pages in one frame and the shared web pages in
 * another. In the first test an invitation code passes from owner to friend, the friend's payment
 * counts for the owner, and the owner draws the rewards. In the second a greeting card passes to a
 * friend who makes another, and the ids in the shared links show which card was sent. Later steps
 * rely on data that earlier ones left in the same world.
 */
import { expect, test } from './journey';

test('an owner invites a friend, who binds the code and pays; the owner opens the red packets', async ({
  phone,
  page,
}) => {
  const app = phone.bundle('decoration');
  const web = page.frameLocator('iframe.web');
  await phone.start({ open: 'rn://decoration/MyWelfarePage' });
  await app.tap(/现金红包多邀多得/);
  await app.tap('立即邀请亲友');
  await app.tap('好友');
  await phone.panel.tap('Open the last shared link');
  // The code is the last six characters of the line, after its label.
  const inviteCode = (await web.getByText(/^邀请码：/).innerText()).slice(-6);

  // Starting again changes the user but keeps the test's world, so the service still knows the
  // owner's code.
  await phone.start({ user: 'new', open: 'rn://decoration/MyWelfarePage' });
  await app.type('输入邀请码领大奖', inviteCode);
  await app.tap('激活');
  await app.see('138****8001');
  await app.tap('领取新人福利');
  await phone.webPageRests();
  await web.getByRole('button', { name: '立即抽奖' }).click();
  await expect(web.getByText('500元装修红包')).toBeVisible();

  // Adding a house has a journey of its own.
  const { orderId, customerHouseId } = await page.evaluate(async () => {
    const flat = {
      customerName: '小满',
      zoneId: 3201011,
      buildingNo: '4',
      unitNo: '2',
      roomNo: '1102',
      houseTypeId: 320101105,
    };
    // Calls the service straight from the host page with the current user's token, and hands back
    // the ids that the payment route needs.
    const { service, token } = window.host;
    return (await service.call<Record<string, number>>(token, 'homeBuilding/addOrUpdateHouseInfo', flat))
      .obj!;
  });
  await phone.start({
    user: 'new',
    open: `rn://decoration/OptPayOrderPage?orderId=${orderId}&customerHouseId=${customerHouseId}`,
  });
  await app.tap('同意签订', 'checkbox');
  await app.tap('微信支付', 'radio');
  await app.tap('支付');
  await phone.host.tap('确认支付');
  await app.see('本阶段款项已全部付清');

  await phone.start({ user: 'owner', open: 'rn://decoration/InviteRewardPage' });
  await app.tap(/^成功付款\s*4人/);
  await app.see('小**');
  await app.button('抽红包').first().click();
  await app.tap('拆红包');
  // The first packet is opened above, so two and then one chance remain. With the two taps here
  // that makes three draws, the number of requests expected at the end.
  for (const left of [2, 1]) {
    await app.see(`您有${left}次拆红包机会`);
    await app.tap('继续拆红包');
  }
  await app.see('您通过邀请好友138 **** 8002共获得现金奖励:');
  await app.tap('查看全部红包');
  await expect(app.button(/待兑现/)).toHaveCount(4);
  await app
    .button(/待兑现/)
    .first()
    .click();
  await app.see('红包金额');
  expect(await phone.asked('/toc/doOldUserLuckyDraw')).toMatchObject(Array(3).fill({ inviterUserId: 1002 }));
});

test("a shared greeting card opens in a friend's WeChat, who makes and shares their own", async ({
  phone,
  page,
}) => {
  const app = phone.bundle('decoration');
  const web = page.frameLocator('iframe.web');
  // Stands in for the phone's own steps, which don't reach into this web frame.
  const tap = (name: string) => web.getByRole('button', { name, exact: true }).click();
  await phone.start({ open: 'rn://decoration/MainCustomCardPage' });
  await app.tap('用《午后》制作贺卡');
  await app.type('请输入您想说的话', '新年快乐');
  await app.type('请输入您的署名', '知远');
  await app.tap('完成');
  await app.tap('分享');
  await app.tap('分享给朋友');

  await phone.panel.tap('Open the last shared link');
  await phone.webPageRests();
  await tap('好友的贺卡');
  await phone.host.tap('关闭图片');
  await tap('用《晨光》制作贺卡');
  await web.getByRole('textbox').fill('13900001111');
  await tap('完成');
  await web.getByPlaceholder('请输入您想说的话').fill('同乐');
  await web.getByPlaceholder('请输入您的署名').fill('小满');
  // While the card is still being written there is nothing to share, so the host's menu must be
  // absent.
  await expect(phone.host.button('更多')).toBeHidden();
  await tap('完成');
  await phone.host.tap('关闭图片');
  await phone.host.tap('更多');
  await phone.host.tap('分享到朋友圈');
  // Goes back inside the web frame alone; the phone's back button would act on the host's pages
  // instead.
  await web.locator('body').evaluate(() => history.back());
  await web.getByRole('button', { name: '好友的贺卡' }).waitFor();
  await phone.host.tap('更多');
  await phone.host.tap('发送给朋友');

  // The first painting's button still ignores a second press.
  await tap('用《富春晓色》制作贺卡');
  await web.getByPlaceholder('请输入您的署名').waitFor();
  await web.locator('body').evaluate(() => location.reload());
  await tap('用《晨光》制作贺卡');
  await expect(web.getByText('请留下您的手机号码参与抽奖')).toBeVisible();

  // The owner's card is the first request, so index 1 is the friend's, which must carry the number
  // typed above.
  expect((await phone.asked('/activity/makeGreetingCard'))[1]).toMatchObject({
    mobileNum: '13900001111',
    accessToken: '',
  });
  const links = (await phone.hostLog())
    .filter(({ operation }) => operation === 'share')
    .map(({ args }) => JSON.parse(String(args[1])).mUrl);
  // The shares come in the order of the taps: the owner's card, the friend's new card, and the
  // owner's card again after going back. So the third id must equal the first, and the second must
  // differ.
  const [friends, own, shown] = links.map(
    (link) => /\/#\/WebMainCustomCardPage\?cardId=(\d+)$/.exec(link)![1],
  );
  expect(own).not.toBe(friends);
  expect(shown).toBe(friends);
});
