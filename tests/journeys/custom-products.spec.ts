import { expect, test } from './journey';

const open = 'rn://decoration/DecorateSelectionPage?programId=3041&orderId=10013633';
const SAVE = '/solutionVersion/addSolutionVersion';

test('what is chosen on each custom product page reaches its row, the total and the saved version', async ({
  phone,
  page,
}) => {
  await phone.start({ open });
  const app = phone.bundle('decoration');
  const row = (name: string | RegExp) => app.getByRole('group', { name });
  const edit = (name: string | RegExp) =>
    row(name)
      .getByRole('button', { name: /替换$|定制$|可选择赠品$/ })
      .last()
      .click();
  const pick = (name: RegExp) => app.getByRole('radio', { name }).first().click();
  const bar = app.getByRole('button', { name: /元 选配明细$/ });
  const total = async () => Number(/[\d,.]+/.exec(await bar.innerText())![0].replaceAll(',', ''));
  let expected = await total();
  async function totalGrowsBy(difference: number) {
    expected += difference;
    await expect.poll(total).toBeCloseTo(expected, 1);
  }

  await edit('地面');
  await pick(/云际水磨石砖/);
  await app.tap('菱形铺');
  await app.tap('查看');
  await pick(/云际回纹波打线/);
  await app.tap('保存');
  await app.see('地砖已搭配波打线');
  await app.tap('保存');
  await expect(row('地面')).toContainText('云际水磨石砖');
  await totalGrowsBy(828.4 + 501.4 + 187);

  await edit('吊顶');
  await pick(/云际木格栅吊顶/);
  await app.tap('返回');
  await app.getByRole('dialog').getByRole('button', { name: '保存', exact: true }).click();
  await expect(row('吊顶')).toContainText('云际木格栅吊顶');
  await totalGrowsBy(700);

  await app.tap('全屋', 'tab');
  await edit(/开关/);
  await pick(/云际智能开关组合/);
  await app.tap('保存');
  await expect(row(/开关/)).toContainText('云际智能开关组合');
  await totalGrowsBy(490);

  await app.tap('厨房', 'tab');
  await edit(/橱柜/);
  await app.tap('台面');
  await app.tap('鱼肚白岩板');
  await app.tap('定制好了，保存');
  await app.tap('全部定制完成，保存');
  await expect(row(/橱柜/)).toContainText('1,280元');
  await totalGrowsBy(1280);

  await app.tap('软装', 'tab');
  await app.tap('客厅', 'tab');
  await edit(/书柜/);
  await app.tap('基材');
  await app.tap('纯实木');
  await app.tap('樱桃木');
  await app.tap('我选好了');
  await app.see('纯实木/樱桃木/哑光清漆等多项');
  await app.tap('保存');
  await totalGrowsBy(980 + 380);

  await edit(/帘/);
  await app.tap('替换纱帘');
  await pick(/雾灰金刚纱/);
  await app.tap('保存');
  await app.see('+189.5元');
  await app.tap('保存');
  await expect(row(/帘/)).toContainText('+189.5元');
  await totalGrowsBy(189.5);

  // The service refuses a version whose price is not its own sum of the changes.
  const response = page.waitForResponse((each) => each.url().endsWith(SAVE));
  await app.tap('保存选配');
  await app.tap('确定');
  const saved = await response;
  expect(Number(saved.request().postDataJSON().solutionVersionPrice)).toBeCloseTo(expected, 1);
  expect(await saved.json()).toMatchObject({ code: 1 });
});
