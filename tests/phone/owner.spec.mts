/*
 * Plays one long story on a single phone, from the first log-in to a repair. Each step starts from
 * what the one before has left on the home and in the service, so none can run alone or change
 * places. Where the order waits for others, `letStaffWork` moves it on and then looks for the text
 * that the home should show.
 */
import { testCards } from '../../sandbox/service/bankCard/banks.ts';
import { expect, type Phone, test } from './phone.mts';

/** Staff do all that the order waits for, and the home hears of it. */
async function letStaffWork(phone: Phone, text: string) {
  const { host } = phone;
  // Asked anew before each round, because the staff's work changes which actions are open.
  const isWaiting = async () => {
    const { actions } = await host.service.staffOffer({ user: host.phone.user, orderId: host.home.orderId });
    return actions.some(({ isNext }) => isNext);
  };
  // Ends when no action is next. If none is at the start, the staff do nothing and only the text
  // is awaited.
  while (await isWaiting()) await host.staff();
  await phone.see(text);
}

test('a newcomer goes from an empty flat to a repair', async ({ openPhone, os }) => {
  // Triples the time limit of the configuration, from 120 to 360 seconds, as all steps share one
  // test.
  test.slow();
  const phone = await openPhone(undefined, { user: 'none' });

  await test.step('logs in and registers a house', async () => {
    await phone.press('好的');
    await phone.press(/去登录$/);
    await phone.logIn('new');
    await phone.press(/去添加$/);
    await phone.press(/^装修地址/);
    await phone.press('南京市');
    await phone.press(/^小区名称/);
    await phone.press('紫麓山居一期');
    await phone.press(/^楼栋房号/);
    for (const name of ['4栋', '2单元', '1102']) await phone.press(name);
    await phone.press(/^户型格局/);
    await phone.press(/^B2户型·118㎡/);
    await phone.press('确定');
    // The name is composed from Latin letters, as on a Chinese keyboard, and not set at once. The
    // design shows it again later as 小满的新房.
    await phone.compose('业主姓名', 'xiaoman', '小满');
    await phone.press('保存');
    await phone.see('待交定金');
  });

  await test.step("pays the deposit by the bank's gateway", async () => {
    await phone.press('交定金');
    await phone.press('好的');
    await phone.press('同意签订');
    await phone.press('绑定银行卡支付');
    // The card has to be one that the bank accepts, since the rest is paid by it later on.
    await phone.type('银行卡号', testCards.passes);
    await phone.type('身份证号', '110101199003071153');
    await phone.press('下一步');
    await phone.pay();
    await phone.press('关闭');
    await phone.see('￥10000');
    await phone.press('完成');
    await phone.see('已支付：');
    await phone.leavePage();
    await phone.see('定金已支付');
  });

  await test.step('submits a demand and gets a design', async () => {
    await phone.press('提交设计需求');
    await phone.press('知道了，去提交');
    await phone.press(/^Kelvra杭州/);
    await phone.press('下一步');
    await phone.press('选这套');
    await phone.press('确认选择');
    await phone.press('确定');
    await phone.press('完成');
    await phone.see('设计师正在出图');
    // The design only comes after the staff's part, so the next step would find no 查看方案 without
    // this.
    await letStaffWork(phone, '方案已完成');
  });

  await test.step('looks at the design and signs the contract', async () => {
    await phone.press('查看方案');
    await phone.press('我知道了');
    await phone.press(/\d元$/);
    await phone.see('小满的新房');
    // Three swipes, for `page` 1, 2 and 3, lead from the first page to the fourth. Each moves 263
    // points to the left, from 319 to 56, at the same height.
    for (let page = 1; page < 4; page += 1) await phone.swipe({ x: 319, y: 650 }, { x: 56, y: 650 });
    await phone.press('查看方案详情');
    await phone.press('知道了');
    await phone.press('提交签约');
    // The role picks the box to tick, where the words alone could also fit a text or a button.
    await phone.press('同意签订', 'checkbox');
    await phone.press('确认提交');
    await phone.see('恭喜您成功签约KelvraTavora！');
    // The two phones' own ways back.
    if (os === 'android') await phone.leavePage();
    else await phone.press('返回', 'button');
    await phone.see(/^签约时间/);
    await phone.leavePage();
    await phone.see('合同已生成，待付款');
  });

  await test.step('pays the rest by the same card, and confirms the checklist', async () => {
    await phone.press('去支付');
    // The card was bound when the deposit was paid, so it is chosen here and not typed again.
    await phone.press(/尾号5678/, 'radio');
    await phone.press('支付');
    await phone.pay();
    await phone.press('关闭');
    await phone.press('完成');
    await phone.press('确认清单');
    await phone.press('确认方案清单');
    await phone.press('确认方案');
    await phone.see('开工准备中');
  });

  await test.step('consents to the start, and accepts the finished home', async () => {
    await phone.press('确认开工');
    await phone.press('清单确认无误，我同意开工');
    await phone.press('同意开工');
    await phone.press('我知道了');
    await phone.see('硬装施工中');
    // The building work is the staff's too. The home can be accepted only once they have no next
    // action.
    await letStaffWork(phone, '新家已完工');
    await phone.press('验收通过');
    await phone.press('确认');
    await phone.see('欢迎回家');
  });

  await test.step('asks for a repair with a picture', async () => {
    await phone.press(/极速报修$/);
    await phone.compose('请简单描述您的问题', 'tuilamen', '推拉门关不严');
    await phone.press('添加图片');
    // The two systems choose pictures differently: one call does it on iOS, while Android needs a
    // press on the picture and another on the button that confirms.
    if (os === 'ios') await phone.pickPictures();
    else {
      await phone.press('IMG_1.jpg');
      await phone.press(/^确定/);
    }
    await phone.press('提交');
    await phone.see('提交成功');
    await phone.press('返回');
    await phone.see('欢迎回家');
  });
  // After the whole story nothing may be left open above the home.
  expect(phone.pages).toEqual([]);
});
