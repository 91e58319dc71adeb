import { expect, test } from './journey';

for (const os of ['android', 'ios']) {
  test(`an owner registers a flat on one page and finds it again, on ${os}`, async ({ phone, page }) => {
    await phone.start({ os, user: 'new', open: 'rn://decoration/SubmitApartmentPage' });
    const form = phone.bundle('decoration');
    const press = (name: string) => form.getByRole('button', { name, exact: true }).click();

    await form.getByRole('textbox', { name: '姓名' }).fill('林小满');
    await form.getByRole('button', { name: '所在小区' }).click();
    for (const name of ['四川省', '成都市', '锦里芳华', '一期']) await press(name);
    await form.getByRole('button', { name: '户型', exact: false }).click();
    await press('通过楼栋房号确定户型');
    for (const name of ['3栋', '2单元', '902']) await press(name);
    await expect(form.getByRole('heading', { name: '3栋 2单元 902' })).toBeVisible();
    await press('确定');
    for (const style of ['原木日式', '现代简约']) await form.getByRole('checkbox', { name: style }).click();
    await form.getByRole('button', { name: '提交', exact: true }).dblclick();

    await expect(form.getByText('多套方案供您选择')).toBeVisible();
    const saved = (await phone.serviceLog()).filter(({ path }) => path.endsWith('addOrUpdateHouseInfo'));
    expect(saved.map(({ body }) => body)).toMatchObject([{ styleIds: [1, 4], roomNo: '902' }]);

    await press('返回首页');
    await expect(phone.bundle('home').getByText('锦里芳华').first()).toBeVisible();
    await expect(page.locator('iframe[name=decoration]')).toBeHidden();
  });
}
