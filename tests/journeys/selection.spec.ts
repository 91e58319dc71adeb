import { expect, test } from './journey';

const SAVE = '/solutionVersion/addSolutionVersion';

test('an owner changes a solution in its lists and finds the new version on its page', async ({ phone }) => {
  await phone.start({
    user: 'partner',
    open: 'rn://decoration/SolutionDetailPage?programId=3031&orderId=10013902',
  });
  const app = phone.bundle('decoration');
  const bar = app.getByRole('button', { name: /元 选配明细$/ });
  const total = async () => Number((await bar.innerText()).replace(/,|元.*/gs, ''));
  const row = (name: string) => app.getByRole('group', { name, exact: true });
  const difference = async (name: string) => Number(/([+-][\d.]+)元/.exec(await row(name).innerText())![1]);

  await app.tap('知道了');
  const designed = await total();
  await app.getByText('列表选配').nth(1).click();
  await app.see('撤销操作');

  await app.tap('吊顶', 'checkbox');
  await expect.poll(total).toBeLessThan(designed);
  await app.tap('撤销操作');
  await app.tap('确定');
  await expect.poll(total).toBe(designed);

  await app.tap('全屋', 'tab');
  await row('全屋净水').getByText('去挑选').click();
  await app.getByRole('radio', { checked: false }).first().click();
  await app.tap('保存');
  await expect(row('全屋净水')).toContainText('元');
  const filter = await difference('全屋净水');

  await app.tap('软装', 'tab');
  await row('沙发').getByText('替换').click();
  await app.getByRole('radio', { checked: false }).first().click();
  await app.tap('保存');
  await expect(row('沙发')).toContainText('元');
  const price = designed + filter + (await difference('沙发'));
  await expect.poll(total).toBe(price);

  await phone.force({ path: SAVE, delay: 500 });
  await phone.back();
  await app.getByRole('button', { name: '保存并关闭' }).dblclick();
  await app.see('提交签约');
  await app.seeNo('撤销操作');
  await expect.poll(total).toBe(price);
  await bar.click();
  await app.see('加购了');
  expect(await phone.asked(SAVE)).toMatchObject([{ solutionVersionPrice: price }]);
});
