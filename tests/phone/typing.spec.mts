import { setTimeout as sleep } from 'node:timers/promises';
import { expect, type Phone, test } from './phone.mts';

interface Field {
  props: { accessibilityLabel?: string };
}

/** Types letters one by one, then takes each choice that the keyboard offers for what it may still change. */
async function compose({ engine }: Phone, field: Field, letters: string, ...choices: string[]) {
  const steps = [...letters].map((_, index) => letters.slice(0, index + 1));
  for (const step of [...steps, ...choices]) {
    engine.insert(field, step, step !== choices.at(-1));
    await sleep(30);
  }
  await engine.rest();
}

const signature = '请输入您的署名';
const tooLong = '署名不能多于8个字哦';

test('a name is composed in front of another one, and only what is too much of it is lost', async ({
  os,
  openPhone,
}) => {
  // Android's keyboards show the pinyin outside of the field.
  test.skip(os !== 'ios');
  const phone = await openPhone('rn://decoration/CardMakePage?jsonObj={"rowData":{"picId":6103}}');
  await phone.type('请输入您想说的话', '新年好');
  await phone.type(signature, '');
  const { node } = await phone.reach(signature);
  const field = phone.engine.written(node);
  await compose(phone, node, 'babamama', '爸爸mama', '爸爸妈妈');
  field.moveCaret(0);
  await compose(phone, node, 'yeyenaina');
  expect(phone.texts()).not.toContain(tooLong);
  // On a busy machine the toast is gone before the phone rests.
  await Promise.all([phone.see(tooLong), compose(phone, node, '', '爷爷naina', '爷爷奶奶')]);
  expect(field.text).toBe('爷爷奶奶爸爸妈妈');
  await compose(phone, node, 'he', '和');
  expect(field).toMatchObject({ text: '爷爷奶奶爸爸妈妈', interruptions: [] });
  await phone.press('完成');
  expect(await (await fetch(`${phone.service}/log`)).text()).toContain('"爷爷奶奶爸爸妈妈"');
});

test('Chinese is composed in the field of a dialog, which takes the keyboard along', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/HardProgressPage?orderId=10012987');
  await phone.press('水电阶段');
  await phone.press('我要评价');
  await phone.compose(/^您对/, 'manyi', '满意');
  await phone.compose(/^您对/, 'hen', '很', 0);
  expect(await phone.written(/^您对/)).toBe('很满意');
  await phone.press('关闭');
  expect(phone.engine.hasKeyboard).toBe(false);
});

test("an amount's comma is the decimal point where the phone's region writes one, and else groups digits", async ({
  os,
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/OptPayOrderPage?orderId=10013633');
  const amount = () => phone.engine.find(({ props }: Field) => props.accessibilityLabel === '支付金额');
  await phone.type('支付金额', '');
  for (const [shown, ...texts] of [
    ['12,345', '12345'],
    // Faster than the field takes over what the page makes of it.
    ['123', '12,34', '12,3'],
    os === 'ios' ? ['1,234.5', '1234', '1234,', '1234,5'] : ['1,000', '1', '1,', '1,0', '1,00', '1,000'],
  ]) {
    for (const text of texts) {
      phone.engine.type(amount(), text);
      await sleep(0);
    }
    await phone.until(() => amount().props.text === shown, `${texts} does not become ${shown}`);
  }
});

test('a payment that stops says why, though the look-up of its card has failed as well', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/AddBankPage?orderId=10014210&inputMoney=10000&type=1');
  await phone.force({ path: '/lianlian/getCardInfo', status: 500, text: '', times: 3 });
  await phone.type('银行卡号', '6214830012345678');
  await phone.press('下一步');
  await phone.see('系统出现异常，请稍后再试');
});
