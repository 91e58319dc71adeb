import { setTimeout as sleep } from 'node:timers/promises';
import { expect, type Phone, test } from './phone.mts';

interface Field {
  tag: number;
  props: { accessibilityLabel?: string };
}

/**
 * Composes Chinese in a field: its letters are marked, until characters replace them. Text that comes from elsewhere
 * ends that (_setAttributedString in RCTTextInputComponentView.mm).
 */
class Composer {
  text = '';
  /** What the field was given while its letters were marked. */
  disturbed: string[] = [];
  private events = 0;
  private caret = 0;
  private marked = 0;

  private constructor(
    private readonly phone: Phone['phone'],
    private readonly tag: number,
  ) {
    const command = phone.command.bind(phone);
    phone.command = (node: Field, name: string, args: [number, string | null]) => {
      if (node.tag !== tag || name !== 'setTextAndSelection') return command(node, name, args);
      const [events, text] = args;
      if (events !== this.events || text === null || text === this.text) return;
      if (this.marked) this.disturbed.push(text);
      this.caret = Math.max(0, text.length - (this.text.length - this.caret));
      this.text = text;
      this.marked = 0;
    };
  }

  static async in(phone: Phone, name: string | RegExp) {
    await phone.type(name, '');
    const { node } = await phone.reach(name);
    return new Composer(phone.phone, node.tag);
  }

  moveTo(caret: number) {
    this.caret = caret;
  }

  /** Types the letters one by one, then takes each choice that the keyboard offers for what is still marked. */
  async compose(letters: string, ...choices: string[]) {
    const steps = [...letters].map((_, index) => letters.slice(0, index + 1));
    for (const step of [...steps, ...choices]) {
      const start = this.caret - this.marked;
      this.text = this.text.slice(0, start) + step + this.text.slice(this.caret);
      this.caret = start + step.length;
      this.marked = step === choices.at(-1) ? 0 : step.length;
      this.events += 1;
      const field = this.phone.find(({ tag }: Field) => tag === this.tag);
      const selection = { start: this.caret, end: this.caret };
      this.phone.dispatch(field, 'topChange', { text: this.text, eventCount: this.events, selection }, 1);
      await sleep(30);
    }
    await this.phone.rest();
  }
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
  const field = await Composer.in(phone, signature);
  await field.compose('babamama', '爸爸mama', '爸爸妈妈');
  field.moveTo(0);
  await field.compose('yeyenaina');
  expect(phone.texts()).not.toContain(tooLong);
  await field.compose('', '爷爷naina', '爷爷奶奶');
  expect(field.text).toBe('爷爷奶奶爸爸妈妈');
  await phone.see(tooLong);
  await field.compose('he', '和');
  expect(field.text).toBe('爷爷奶奶爸爸妈妈');
  expect(field.disturbed).toEqual([]);
  await phone.press('完成');
  expect(await (await fetch(`${phone.service}/log`)).text()).toContain('"爷爷奶奶爸爸妈妈"');
});

test('Chinese is composed in the field of a dialog, which takes the keyboard along', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/HardProgressPage?orderId=10012987');
  await phone.press('水电阶段');
  await phone.press('我要评价');
  const field = await Composer.in(phone, /^您对/);
  await field.compose('manyi', '满yi', '满意');
  field.moveTo(0);
  await field.compose('hen', '很');
  expect(field).toMatchObject({ text: '很满意', disturbed: [] });
  await phone.press('关闭');
  expect(phone.phone.hasKeyboard).toBe(false);
});

test("an amount's comma is the decimal point where the phone's region writes one, and else groups digits", async ({
  os,
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/OptPayOrderPage?orderId=10013633');
  const amount = () => phone.phone.find(({ props }: Field) => props.accessibilityLabel === '支付金额');
  await phone.type('支付金额', '');
  let eventCount = 1;
  for (const [shown, ...texts] of [
    ['12,345', '12345'],
    // Faster than the field takes over what the page makes of it.
    ['123', '12,34', '12,3'],
    os === 'ios' ? ['1,234.5', '1234', '1234,', '1234,5'] : ['1,000', '1', '1,', '1,0', '1,00', '1,000'],
  ]) {
    for (const text of texts) {
      eventCount += 1;
      const selection = { start: text.length, end: text.length };
      phone.phone.dispatch(amount(), 'topChange', { text, eventCount, selection }, 1);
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
