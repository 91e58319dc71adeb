import { expect, test } from './journey';
import { exchangeInEditor, priceBar, shownPrice } from './steps/design';

const SAVE = '/solutionVersion/addSolutionVersion';

test('an owner changes a solution in its lists and finds the new version on its page', async ({ phone }) => {
  await phone.start({
    user: 'partner',
    open: 'rn://decoration/SolutionDetailPage?programId=3031&orderId=10013902',
  });
  const app = phone.bundle('decoration');
  const total = () => shownPrice(phone);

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
  const filter = await exchangeInEditor(phone, '全屋净水', '去挑选');
  await app.tap('软装', 'tab');
  const sofa = await exchangeInEditor(phone, '沙发');
  const price = designed + filter.difference + sofa.difference;
  await expect.poll(total).toBe(price);

  await phone.force({ path: SAVE, delay: 500 });
  await phone.back();
  await app.getByRole('button', { name: '保存并关闭' }).dblclick();
  await app.see('提交签约');
  await app.seeNo('撤销操作');
  await expect.poll(total).toBe(price);
  await priceBar(phone).click();
  await app.see('加购了');
  expect(await phone.asked(SAVE)).toMatchObject([{ solutionVersionPrice: price }]);
});
