import { expect, test } from './journey';
import { chooseFlat, fillHouseForm } from './steps/house';
import { payByWeChat } from './steps/paying';

test('an owner looks after two houses, and gives one of them another design', async ({ phone, page }) => {
  // So the news of the member's rights comes first.
  await phone.force({ path: '/owner/v5/getUnhandledTimeChange', delay: 4000, times: 2 });
  await phone.start({ open: 'rn://decoration/HomePage' });
  const home = phone.bundle('decoration');
  await home.see('方案已选定，核对清单后即可签约');
  const total = home.getByText('全屋总价').first().locator('xpath=preceding-sibling::*');
  expect(await total.evaluate((price) => price.scrollWidth <= price.clientWidth), 'all digits').toBe(true);

  await home.tap(/^切换房产/);
  await home.tap(/梧桐里小区/);
  await home.see('新家正在施工中');
  await home.seeNo('方案已选定，核对清单后即可签约');
  await home.tap('关闭');
  await home.tap('我知道了');
  await expect(home.getByRole('dialog')).toHaveCount(0);

  await home.tap(/^切换房产/);
  await home.tap(/云栖澜庭/);
  await home.tap('关闭');
  await home.tap('换成它');
  await home.getByRole('dialog').getByRole('button', { name: '换成它' }).click();
  await expect(home.button('换成它')).toHaveCount(0);
  const asked = (await phone.serviceLog()).map(({ path }) => path);
  expect(asked.indexOf('/programOrder/cancelOrderProgram')).toBeGreaterThan(
    asked.indexOf('/productprogram/v5/querySolutionDraft'),
  );

  // The new order reloads the home once more.
  await expect.poll(() => phone.asked('/programOrder/v5/createFamilyOrder')).toHaveLength(1);
  await phone.tapAtRest(home.button('核对并确认清单'));
  await home.see('合同签约方案');
  await expect(page.getByRole('button', { name: 'Kel商城' })).toBeHidden();
  await phone.back();
  await home.see('方案已选定，核对清单后即可签约');
  await expect(page.getByRole('button', { name: 'Kel商城' })).toBeVisible();
});

test('the home offers to sign the design that has replaced the old one', async ({ phone }) => {
  await phone.start();
  const home = phone.bundle('home');
  const app = phone.bundle('decoration');
  await home.tapText('好的');
  await home.see('森林晨光');
  await home.tap('装修进度');
  await phone.tapAtRest(app.button('换成它'));
  await app.getByRole('dialog').getByRole('button', { name: '换成它' }).click();
  await expect(app.button('换成它')).toHaveCount(0);
  await phone.back();
  await home.see('木语和风');
  await home.seeNo('森林晨光');
});

test('of two houses, the progress and the deposit are those of the one on the home', async ({ phone }) => {
  await phone.start({ user: 'new' });
  const home = phone.bundle('home');
  const app = phone.bundle('decoration');
  await home.tapText('好的');
  await home.tap(/去添加$/);
  await fillHouseForm(phone);
  await app.tap('保存');
  await home.tap(/^切换房产/);
  await home.tap('添加房产');
  await chooseFlat(phone, ['3栋', '1单元', '302']);
  await app.tap('保存');

  await home.tap('装修进度');
  await phone.tapAtRest(app.button('去交定金'));
  await app.see('3-1-302');
  await app.tap('同意签订', 'checkbox');
  await payByWeChat(phone);
  await app.tap('关闭');
  await app.tap('完成');
  await app.see('告诉设计师，您想住进怎样的家');
  await phone.back();
  await home.see('定金已支付');
  await home.tap(/^切换房产/);
  await home.tap(/4-2-1102/);
  await home.see('待交定金');
});

test('what names no house is about the one on the home', async ({ phone }) => {
  await phone.start();
  const home = phone.bundle('home');
  const app = phone.bundle('decoration');
  await home.tapText('好的');
  // The host reads the progress while the bundle starts.
  await home.tap('调整方案');
  await app.see('我的方案');
  await phone.back();
  await home.tap('切换房产，云栖澜庭');
  await home.tap(/金鸡湖畔雅苑/);
  await phone.openOver('rn://decoration/HomePage');
  await app.see('交定金，锁定您的专属设计师');

  // The progress of another house leaves the home as it is.
  await app.tap('切换房产，金鸡湖畔雅苑');
  await app.tap(/云栖澜庭/);
  await app.tap('关闭');
  await phone.back();
  await home.tap('交付案例', 'tab');
  await home.tap(/云栖澜庭 · 收得住的家/);
  await phone.host.tap('照这套装我家');
  const house = { orderId: '10014210', customerHouseId: 7003 };
  await expect
    .poll(() => phone.asked('/productprogram/queryBuildingHouseInfoByOrderNum'))
    .toEqual([expect.objectContaining(house)]);
  await phone.back();
  await phone.back();

  await home.tap('家装精选', 'tab');
  await home.tap(/98㎡三口之家/);
  await phone.bundle('life').tap('想装修成这样');
  await expect
    .poll(() => phone.asked('/designDemand/queryOrderSubmitDesignDemandNowStatus'))
    .toEqual([expect.objectContaining({ orderId: 10014210, customerHouseId: 7003 })]);
});

test('another design replaces the old one whatever gets lost, or can be ordered again', async ({ phone }) => {
  const order = { path: '/programOrder/v5/createFamilyOrder' };
  await phone.start({ open: 'rn://decoration/HomePage' });
  const home = phone.bundle('decoration');
  await phone.force({ path: '/programOrder/cancelOrderProgram', afterWork: true, noAnswer: true });
  await phone.force({ ...order, answer: { code: 0, ext: { msg: '方案已下架' } } });
  await phone.tapAtRest(home.button('换成它'));
  await home.getByRole('dialog').getByRole('button', { name: '换成它' }).click();
  await home.see('原方案已取消，新方案没有提交成功：方案已下架');
  await phone.force({ ...order, afterWork: true, noAnswer: true });
  await home.tap('重新提交');
  await home.see('方案已选定，核对清单后即可签约');
  await expect(home.button('换成它')).toHaveCount(0);
  expect(await phone.asked('/programOrder/cancelOrderProgram')).toHaveLength(1);
  expect(await phone.asked(order.path)).toHaveLength(2);
});
