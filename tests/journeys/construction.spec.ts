import { expect, test } from './journey';
import { askForRepair } from './steps/delivery';

const ORDER = 10012987;

test('an owner follows the site, evaluates a node, and asks for a repair after moving in', async ({
  phone,
}) => {
  await phone.start({ open: `rn://decoration/HardProgressPage?orderId=${ORDER}` });
  const app = phone.bundle('decoration');

  await app.tap('查看完整计划');
  await app.tap('我知道了');
  await app.tap(/水电验收/);
  await app.see(/^Kel师傅检查水路打压/);
  await phone.back();
  await app.seeNo(/^Kel师傅检查水路打压/);
  await phone.back();

  await phone.staff('Complete the construction stage', ORDER);
  await app.getByRole('tab', { name: '瓦木阶段' }).click();
  await app.tap('我要评价');
  await phone.force({ path: '/delivery/confirmNode', delay: 500 });
  await app.button('提交').dblclick();
  await app.tap('好的');
  await app.seeNo('我要评价');
  expect(await phone.asked('/delivery/confirmNode')).toMatchObject([{ nodeId: 103, confirm: 1 }]);

  for (const step of ['Finish construction', 'Deliver the furniture', 'For the customer: accept the home'])
    await phone.staff(step, ORDER);
  await phone.start({ open: 'rn://decoration/RepairPage?localFrom=UserHomePage' });
  await askForRepair(phone);
  expect(await phone.asked('/maintain/addTask')).toMatchObject([
    { orderId: ORDER, maintainUrls: [expect.stringMatching(/^http/)] },
  ]);

  for (const step of ['Take on', 'Make an appointment for', 'Carry out'])
    await phone.staff(`${step} repair BX860107`);
  await phone.start({ open: 'rn://decoration/RepairPage?localFrom=UserHomePage' });
  await app.tap('评价服务');
  await app.getByRole('radio', { name: '比较满意' }).click();
  await app.tap('提交');
  await app.see('您的评价对我们很重要~');
  await phone.back();
  await app.see('本次报修已完成，感谢您的评价');
  await phone.back();
  await expect(app.getByText('报修记录', { exact: true })).toHaveCount(1);
  await app.see('本次报修已完成，感谢您的评价');
});
