import { test } from './phone.mts';

test('a sheet takes the place of another one', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/PerfectApartmentPage?customerHouseId=7004', {
    user: 'partner',
  });
  await phone.press('户型格局');
  await phone.press('通过楼栋房号确定户型');
  await phone.press('6栋');
  await phone.seeNo('通过楼栋房号确定户型');
});

test("the host's picker opens once its sheet has gone", async ({ openPhone }) => {
  const phone = await openPhone('rn://screen/MyScreenPage');
  // The tabs wait for the screens.
  await phone.see(/^客厅画屏/);
  await phone.press('上传');
  await phone.press('个人上传');
  await phone.press('图片库');
  await phone.hostPage('album');
  await phone.leavePage();
  await phone.see('上传');
  await phone.seeNo('图片库');
});
