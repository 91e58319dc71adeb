/*
 * Registers a flat through the one-page form on both phone systems, then checks the single saved
 * request and the home's display of the new flat.
 */
import { expect, test } from './journey';

for (const os of ['android', 'ios']) {
  test(`an owner registers a flat on one page and finds it again, on ${os}`, async ({ phone, page }) => {
    await phone.start({ os, user: 'new', open: 'rn://decoration/SubmitApartmentPage' });
    const form = phone.bundle('decoration');

    await form.type('姓名', '林小满');
    await form.tap(/所在小区/);
    for (const name of ['四川省', '成都市', '锦里芳华', '一期']) await form.tap(name);
    await form.tap(/户型/);
    await form.tap('通过楼栋房号确定户型');
    for (const name of ['3栋', '2单元', '902']) await form.tap(name);
    await expect(form.getByRole('heading', { name: '3栋 2单元 902' })).toBeVisible();
    await form.tap('确定');
    for (const style of ['原木日式', '现代简约']) await form.getByRole('checkbox', { name: style }).click();
    // The double press checks that a second tap sends no second request.
    await form.getByRole('button', { name: '提交', exact: true }).dblclick();

    // Seeing the next page means the save has been answered, so the log can be read once.
    await form.see('多套方案供您选择');
    const saved = (await phone.serviceLog()).filter(({ path }) => path.endsWith('addOrUpdateHouseInfo'));
    // Matching against an array also compares its length, so two saves would fail here even with
    // equal bodies.
    expect(saved.map(({ body }) => body)).toMatchObject([{ styleIds: [1, 4], roomNo: '902' }]);

    await form.tap('返回首页');
    await expect(phone.bundle('home').getByText('锦里芳华').first()).toBeVisible();
    await expect(page.locator('iframe[name=decoration]')).toBeHidden();
  });
}
