/*
 * Follows a family member from invitation through a new name to removal, and in a second test
 * collects points and clears unread messages. What the screens say is backed by what the service
 * was asked or by what the other person gets from it.
 */
import { expect, test } from './journey';

test('an owner invites a relative, who sees the house until she is removed', async ({ phone, page }) => {
  const [home, user] = [phone.bundle('home'), phone.bundle('user')];
  // Becomes the invited person for one query and then the inviter again, because the taps that
  // follow are the inviter's.
  const housesOfRelative = async () => {
    await page.evaluate(() => window.host.set({ user: 'new' }));
    const houses = await page.evaluate(() => window.host.service.houses(window.host.token));
    await page.evaluate(() => window.host.set({ user: 'resident' }));
    return JSON.parse(houses).obj.houseList.length;
  };
  await phone.start({ user: 'resident' });
  await home.tapText('好的');
  await home.tap('我的', 'tab');
  await home.tap('我的家庭');
  await user.tap('邀请家人');
  await user.tap('邀请其他角色');
  await user.tap('其他');
  await user.type('其他的手机号', '+86 138 0013 8002');
  await user.getByPlaceholder('请输入受邀者', { exact: true }).fill('表妹');
  await phone.force({ path: '/crm/family/addMember', afterWork: true, noAnswer: true });
  await user.button('一键邀请').dblclick();
  await user.see('已成功邀请家人');
  // One request, although the button was double-clicked.
  expect(await phone.asked('/crm/family/addMember')).toHaveLength(1);
  await user.tap('返回首页');
  // Asked as the relative, so the invitation must have reached her; the same count has to be 0
  // after the removal.
  expect(await housesOfRelative()).toBe(1);

  await home.tap('我的', 'tab');
  await home.see('王静怡');
  await home.tap('我的家庭');
  await user.tap('编辑表妹');
  await user.type('姓名', '小满');
  await user.tap('确定');
  await user.see('小满');
  await user.tap('编辑');
  await user.tap('小满', 'checkbox');
  await user.tap('移除家庭');
  await user.tap('确定');
  await user.seeNo('小满');
  expect(await housesOfRelative()).toBe(0);
});

test('an owner signs in for points, and reads the system messages', async ({ phone }) => {
  const [home, user] = [phone.bundle('home'), phone.bundle('user')];
  await phone.start();
  await home.tapText('好的');
  await home.tap('我的', 'tab');
  await home.button('Kel积分').last().click();
  await user.see('连续签到3天');
  await user.tap('关闭');
  await user.tap('赚积分');
  await user.see('已完成');
  await phone.back();
  // The new balance must show here and, after another step back, on the home.
  await user.see('1273');
  await phone.back();
  await home.see('1273分');

  await home.tap(/消息/, 'tab');
  await home.tap(/系统/);
  // Without waiting for an unread mark, the count of zero below could pass on a list that hasn't
  // loaded yet.
  await user.getByLabel('未读').first().waitFor();
  await user.tap('全部已读');
  await expect(user.getByLabel('未读')).toHaveCount(0);
  await expect.poll(() => phone.asked('/messageBox/readAllMessage')).toHaveLength(1);
});
