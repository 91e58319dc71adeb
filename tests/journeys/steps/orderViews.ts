import { expect, type Journey } from '../journey';

/** How far an order has come, in the words of each page that shows it. */
export interface Stage {
  card: string;
  /** The decoration home's current node, and its heading. */
  node: string;
  heading: string;
  /** The last mark that the order page has reached. */
  mark: string;
}

/** What the customer has done to the order so far. */
export interface Account {
  /** Newest first. */
  payments: { title: string; amount: number }[];
  /** Known once a solution is signed. */
  price?: number;
  /** What the signed checklist must hold. */
  products: string[];
}

const figure = (amount: number) => amount.toLocaleString('en-US');

const paidOf = ({ payments }: Account) => payments.reduce((sum, { amount }) => sum + amount, 0);

/** Taps the title bar's arrow, which both phone kinds have. While a page slides there are two. */
export async function leave(phone: Journey) {
  const arrow = phone.bundle('decoration').button('返回');
  await expect(arrow).toHaveCount(1);
  await arrow.click();
}

async function expectDecorationHome(phone: Journey, { node, heading }: Stage, account: Account) {
  const app = phone.bundle('decoration');
  const { price } = account;
  await phone.bundle('home').tap('装修进度');
  await expect(app.getByRole('tab', { name: node, selected: true })).toContainText('进行中');
  await app.see(heading);
  if (price) {
    const paid = paidOf(account);
    await app.tap('确认方案', 'tab');
    await app.see(`¥${figure(price)}全屋总价¥${figure(paid)}已支付¥${figure(price - paid)}待支付`);
    await expectChecklist(phone, account);
  }
  await leave(phone);
}

async function expectChecklist(phone: Journey, { products }: Account) {
  const app = phone.bundle('decoration');
  await phone.tapAtRest(app.button(/^(查看清单|核对并确认清单)$/));
  await app.see('合同签约方案');
  for (const product of products) await app.see(product);
  await leave(phone);
  await app.seeNo('合同签约方案');
}

async function expectOrderPage(phone: Journey, { mark }: Stage, account: Account) {
  const app = phone.bundle('decoration');
  const paid = paidOf(account);
  await phone.bundle('home').tap('我的订单');
  await app.getByRole('listitem').click();
  await expect(app.getByRole('img', { name: /^已到/ }).last()).toHaveAccessibleName(`已到${mark}`);
  if (account.price) await app.see(`订单总价：${figure(account.price)}元`);
  await (paid ? app.see(`已付金额：${figure(paid)}元`) : app.seeNo('已付金额'));
  await leave(phone);
  await app.seeNo('订单编号');
  await leave(phone);
}

async function expectPaymentRecords(phone: Journey, { payments }: Account) {
  const app = phone.bundle('decoration');
  await phone.bundle('home').tap('款项记录');
  if (payments.length) {
    await app.tap(/查看记录/);
    await expect(app.button(/^微信支付/)).toHaveText(
      payments.map(({ title, amount }) => new RegExp(`\\[${title}].*-${amount}支付成功`)),
    );
    await leave(phone);
    await app.seeNo('支付明细');
  } else {
    await app.see('您还没有款项记录');
  }
  await leave(phone);
}

/** Walks from the home through every page that shows the person's only order, and back. */
export async function expectEverywhere(phone: Journey, stage: Stage, account: Account) {
  const home = phone.bundle('home');
  await home.see(stage.card);
  // The card shows a price only while the order is being signed.
  if (account.price && stage.mark === '签约') await home.see(`¥${figure(account.price)}`);
  await expectDecorationHome(phone, stage, account);
  await home.tap('我的', 'tab');
  await expectOrderPage(phone, stage, account);
  await expectPaymentRecords(phone, account);
  await home.tap('Tavora', 'tab');
}
