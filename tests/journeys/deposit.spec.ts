import { expect, type Journey, test } from './journey';

const open = (phone: Journey, user: string, link: string) =>
  phone.start({ user, open: `rn://decoration/${link}` });

/** What the cashier asks for, and whether it takes these amounts. */
async function expectCashier(
  phone: Journey,
  text: string,
  filled: string,
  amounts: [amount: string, isTaken: boolean][] = [],
) {
  const app = phone.bundle('decoration');
  await app.see(text);
  await expect(app.getByRole('textbox', { name: '支付金额' })).toHaveValue(filled);
  await app.tap('同意签订', 'checkbox');
  for (const [amount, isTaken] of amounts) {
    await app.type('支付金额', amount);
    await expect(app.button('支付')).toBeEnabled({ enabled: isTaken });
  }
}

async function pay(phone: Journey) {
  await phone.bundle('decoration').tap('支付');
  await phone.host.tap('确认支付');
}

test('every road to the deposit asks for the same sum, and that is all of it', async ({ phone }) => {
  const roads: [link: string, button?: string | RegExp][] = [
    // The home's own button opens this link.
    ['OptPayOrderPage?orderId=10014210&customerHouseId=7003'],
    ['WholeProjectOrderPage?orderId=10014210', '交定金'],
    ['MyOrderRightsPage?orderId=10014210', '去支付'],
    ['RightsRulePage?orderId=10014210&orderGradeId=0', '付款获得更高订单权益'],
    ['PerfectApartmentSuccessPage?orderId=10014210', '支付定金'],
    ['MineRightsPage?orderId=10014210', /交定金/],
  ];
  const app = phone.bundle('decoration');
  for (const [link, button] of roads) {
    await test.step(link, async () => {
      await open(phone, 'owner', link);
      if (button) await app.tap(button);
      await expectCashier(phone, '该房源定金10,000元起', '10,000', [
        ['9999.99', false],
        ['10000', true],
      ]);
    });
  }
  await pay(phone);
  await app.see('本阶段款项已全部付清');
  await app.see('￥10000');
  await app.seeNo('剩余应付金额');
});

test('what is paid of a deposit counts, and the next payment asks for what the result has named', async ({
  phone,
}) => {
  const app = phone.bundle('decoration');
  await open(phone, 'landlord', 'OptPayOrderPage?orderId=10015002');
  await expectCashier(phone, '您已缴纳Tavora定金1,000元，还需缴纳9,000元', '', [
    ['8999', false],
    ['9000', true],
  ]);

  await open(phone, 'landlord', 'WholeProjectOrderPage?orderId=10015003');
  await app.tapText('交定金');
  await expectCashier(phone, '您已缴纳Tavora定金4,000元，还需缴纳6,000元', '6,000', [['2000', true]]);
  await pay(phone);
  await app.see('剩余应付金额：￥4000');
  await app.tap('继续支付');
  await expectCashier(phone, '您已缴纳Tavora定金6,000元，还需缴纳4,000元', '4,000');
});
