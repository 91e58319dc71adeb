/*
 * Leads a newcomer from registering a house to a repair in a single test, run for each phone kind,
 * with staff steps moving the order on where the customer can't. Each step starts where the last
 * one ended, so their order can't change. `account` gathers payments, price and products on the
 * way, and after most steps `reach` has every page compared with it and with the entry of
 * `stages`.
 */
import { expect, test } from './journey';
import { askForRepair, consentToStart } from './steps/delivery';
import {
  agreeAndSign,
  choosePackage,
  exchangeInEditor,
  exchangeInRoom,
  finishDesignGuide,
  openFirstDesign,
  shownPrice,
} from './steps/design';
import { fillHouseForm } from './steps/house';
import { type Account, expectEverywhere, leave, type Stage } from './steps/orderViews';
import { payByWeChat } from './steps/paying';

const DEPOSIT = 10_000;
/**
 * Each node takes two staff steps, one to begin it and one to pass it.
 */
const CONSTRUCTION_NODES = 4;

const stage = (card: string, node: string, heading: string, mark: string): Stage => ({
  card,
  node,
  heading,
  mark,
});

/**
 * The mark does more than name a point on the order page: `expectEverywhere` looks for the price
 * on the home's card only where it is '签约', which holds for `signed` and `paid`.
 */
const stages = {
  registered: stage('待交定金', '设计新家', '交定金，锁定您的专属设计师', '创建'),
  deposited: stage('定金已支付', '设计新家', '告诉设计师，您想住进怎样的家', '定金'),
  designing: stage('设计师正在出图', '设计新家', '设计师正在设计您的新家', '定金'),
  designed: stage('方案已完成', '设计新家', '您的专属方案出炉啦', '定金'),
  signed: stage('合同已生成，待付款', '确认方案', '合同已生成，请付款并确认清单', '签约'),
  paid: stage('款项已付清，待确认清单', '确认方案', '款项已付清，请核对并确认清单', '签约'),
  scheduled: stage('开工准备中', '施工交付', '施工计划已排定，准备开工', '交付'),
  building: stage('硬装施工中', '施工交付', '新家正在施工中', '交付'),
  furnishing: stage('软装配送中', '施工交付', '硬装已完工，家具正在送来', '交付'),
  checking: stage('新家已完工', '新家验收', '新家已全部完工，请您验收', '交付'),
  finished: stage('欢迎回家', '售后维保', '家里有小问题？交给我们', '售后'),
};

for (const os of ['android', 'ios']) {
  test(`a newcomer goes from an empty flat to a repair by taps alone, on ${os}`, async ({ phone }) => {
    test.slow();
    const home = phone.bundle('home');
    const app = phone.bundle('decoration');
    const account: Account = { payments: [], products: [] };
    // `account` is read when this is called, so a step must record its payment or product first.
    const reach = (name: keyof typeof stages) =>
      test.step(`every page says: ${name}`, () => expectEverywhere(phone, stages[name], account));

    await test.step('logs in and registers a house', async () => {
      await phone.start({ os, user: 'none' });
      await home.tapText('好的');
      await home.tap(/去登录$/);
      await phone.host.tap(/^小满/);
      await home.tap(/去添加$/);
      await fillHouseForm(phone);
      await app.tap('保存');
      await reach('registered');
    });

    await test.step('pays the deposit', async () => {
      await home.tap('交定金');
      await home.tap('好的');
      await app.tap('同意签订', 'checkbox');
      await payByWeChat(phone);
      // `payByWeChat` leaves the grade window open, and it has to go before the page below can be
      // used.
      await app.tap('关闭');
      await app.tap('完成');
      // Goes to the front because the payment records are compared in order, newest first.
      account.payments.unshift({ title: '定金', amount: DEPOSIT });
      await reach('deposited');
    });

    await test.step('submits a demand and gets a design in its style', async () => {
      await choosePackage(phone, /^Kelvra杭州/);
      await app.tap('确定');
      await app.tap('完成');
      await reach('designing');
      await phone.staff();
      await phone.staff();
      await reach('designed');
      await expect(home.button('查看方案').first()).toContainText('北欧风情');
    });

    await test.step('opens the design and exchanges the sofa in the editor', async () => {
      // Read before the design opens, since the card belongs to the home; the price in it is
      // compared once the guide is done.
      const card = await home.button('查看方案').first().innerText();
      await openFirstDesign(phone);
      await finishDesignGuide(phone);
      const designed = await shownPrice(phone);
      expect(card).toContain(`¥${designed.toLocaleString('en-US')}`);
      await app.getByText('列表选配').nth(1).click();
      await app.tap('软装', 'tab');
      const sofa = await exchangeInEditor(phone, '沙发');
      await app.tap('保存选配');
      await app.tap('确定');
      await app.seeNo('撤销操作');
      // The saved price may arrive late, hence the poll: 300,000 with a difference of +1,200 must
      // become 301,200.
      await expect.poll(() => shownPrice(phone)).toBe(designed + sofa.difference);
      account.products.push(sofa.name);
    });

    await test.step('exchanges the floor in the rendered room', async () => {
      await app.tap('自助搭配');
      const floor = await exchangeInRoom(phone, '地面');
      const total = await app.getByRole('img', { name: /^方案总价/ }).getAttribute('aria-label');
      // Drops all but digits and the point, so '方案总价312,000.5元' gives 312000.5. Once this is set,
      // `reach` also checks prices and the checklist.
      account.price = Number(total?.replace(/[^\d.]/g, ''));
      await app.tap('保存全屋');
      await app.seeNo('看看效果');
      await expect.poll(() => shownPrice(phone)).toBe(account.price);
      account.products.push(floor.name);
    });

    await test.step('reads the contract, agrees to it and signs', async () => {
      await app.tap('提交签约');
      await app.tap('《置家服务合同》');
      await expect(app.getByRole('img', { name: /甲方/ }).first()).toBeVisible();
      // Back from the contract to the signing dialog, which `agreeAndSign` needs open.
      await leave(phone);
      await agreeAndSign(phone);
      await app.tapText('返回');
      await app.see('签约时间');
      await leave(phone);
      await reach('signed');
    });

    await test.step('pays the rest', async () => {
      // Subtracting binary fractions can leave a long tail, and the amount is matched as text in
      // the payment records, so it is rounded to two places.
      const rest = Number((account.price! - DEPOSIT).toFixed(2));
      await home.tap('去支付');
      await payByWeChat(phone);
      await app.tap('关闭');
      await app.tap('完成');
      account.payments.unshift({ title: '合同款', amount: rest });
      await reach('paid');
    });

    await test.step('confirms the checklist', async () => {
      await home.tap('确认清单');
      await app.tap('确认方案清单');
      await app.tap('确认方案');
      await reach('scheduled');
    });

    await test.step('consents to the start and follows the construction', async () => {
      await consentToStart(phone);
      await reach('building');

      // Staff pass a node, then begin the next.
      await phone.staff();
      await phone.staff();
      await home.tap('查看施工进度');
      await app.see('当前进度：水电阶段');
      await leave(phone);
      // Two of the eight steps for four nodes are done, so this makes the other six, with `step`
      // from 2 to 7.
      for (let step = 2; step < 2 * CONSTRUCTION_NODES; step += 1) await phone.staff();
      await reach('furnishing');

      await home.tap('查看配送进度');
      // The sofa, which was recorded before the floor.
      await app.see(account.products[0]);
      await leave(phone);
      await phone.staff();
      await reach('checking');
    });

    await test.step('accepts the home and reviews the service', async () => {
      await home.tap('验收通过');
      await home.tap('确认');
      await home.tap(/服务点评$/);
      await app.tap('做工精细', 'checkbox');
      await app.type('说说你的感受！', '和效果图一模一样');
      await app.tap('提交');
      await app.tap('完成');
      await home.see('去晒家');
      await reach('finished');
    });

    await test.step('asks for a repair, which staff take on', async () => {
      await home.tap(/极速报修$/);
      // The address is put together from the flat chosen at registration: 4栋, 2单元, 1102.
      await app.see('南京市紫麓山居4-2-1102');
      await askForRepair(phone, os);
      await leave(phone);
      await phone.staff();
      // The repair page is opened afresh after the staff step, so it has to show the new state.
      await home.tap(/极速报修$/);
      await app.see('客服已受理');
    });
  });
}
