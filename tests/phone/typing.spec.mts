import { expect, test } from './phone.mts';

test('a name may be typed in pinyin that is longer than the name may be', async ({ os, openPhone }) => {
  const phone = await openPhone('rn://decoration/CardMakePage?jsonObj={"rowData":{"picId":6103}}');
  const typed = (text: string) =>
    phone.phone.find(({ props }: { props: { text?: string } }) => props.text === text);
  await phone.type('请输入您想说的话', '新年好');
  await phone.type('请输入您的署名', 'ouyangxiuwen');
  // Android's keyboards show the pinyin outside of the field.
  if (os === 'ios') await phone.until(() => typed('ouyangxiuwen'), 'the field refuses the pinyin');
  await phone.type('请输入您的署名', '欧阳修文同学们大家好');
  await phone.until(() => typed('欧阳修文同学们大'), 'the field holds more than 8 characters');
  await phone.press('完成');
  const log = await (await fetch(`${phone.service}/log`)).text();
  expect(log).toContain('欧阳修文同学们大');
  expect(log).not.toContain('大家');
});
