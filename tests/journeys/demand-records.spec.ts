import { expect, test } from './journey';

const staff = 'userId=1001&createUserId=9001&source=2';

test('staff send a demand for a house, and the customer confirms it with its rooms', async ({
  phone,
  page,
}) => {
  await phone.start({ app: 'tessik', open: `rn://decoration/DesignDemandToolPage?${staff}` });
  const app = phone.bundle('decoration');
  await app.tap('提交设计需求');
  await app.see('您还没有提交过设计需求');
  await app.tap('提交设计需求');
  await app.tap(/^Kelvra杭州/, 'radio');
  await app.tap('下一步');
  await app.button('效果图').first().click();
  await app.tap('下一套');
  await app.see(/^良渚拾光里/);
  await app.tap('我要选这套');
  await app.tap('下一步');
  await app.tap('发送给用户');
  await app.tap('确定');

  await Promise.all([page.waitForURL(/app=kelvra/), phone.panel.tap('Open it as the customer')]);
  await app.see('待确认');
  await app.seeNo('04 补充需求');
  await app.tap('主卧');
  await app.see('1/3');
  await app.tap('返回');
  await app.tap('确认需求');
  await app.see('已提交');
  await expect(app.button('修改需求')).toBeVisible();
  const [body] = await phone.asked('/personalneed/updateAndCommitConfirmedDesignDemand');
  expect(body).toMatchObject({
    dnaId: 8002,
    dnaRoomList: expect.arrayContaining([expect.objectContaining({ roomUsageId: 3 })]),
  });
});

test("staff add to a demand and confirm it with the customer's code", async ({ phone }) => {
  const open = `rn://decoration/NewStyleSubmitDetailPage?orderId=10013633&designDemandId=6006&needConfirm=true&${staff}`;
  await phone.start({ app: 'orlin', open });
  const app = phone.bundle('decoration');
  await app.tap('补充需求');
  await app.type('输入文字信息...', '阳台留出猫爬架');
  await app.tap('添加图片');
  await app.getByRole('checkbox').first().click();
  await app.tap('确定');
  await app.tap('保存');
  await app.tap('确定');
  await app.see('04 补充需求');
  await app.see('阳台留出猫爬架');
  await expect(app.button('图片3')).toBeVisible();

  await app.tap('确认');
  await app.tap('获取验证码');
  const code = await phone.smsCode();
  await app.type('请输入验证码', '1a2');
  await app.tap('提交');
  await app.see('用户确认失败');
  await expect(app.getByPlaceholder('请输入验证码')).toHaveValue('12');
  await app.type('请输入验证码', code);
  await app.tap('提交');
  await app.see('确认成功');
  await app.seeNo('手机验证');
});

test('the web build records an opinion and returns through the bridge', async ({ phone, page }) => {
  await phone.start({ app: 'orlin' });
  await phone.panel.tap('WebRequestListPage');
  await phone.webPageRests();
  const web = page.frameLocator('iframe.web');
  const tap = (name: string) => web.getByRole('button', { name, exact: true }).click();
  await expect(web.getByText('森林晨光')).toBeVisible();
  await tap('提交意见');
  await web.getByRole('checkbox', { name: '墙面颜色' }).click();
  expect(page.frames().map((frame) => frame.url())).toContainEqual(
    expect.stringMatching(/activity\/#\/WebEditRequestPage$/),
  );
  await tap('返回');
  await tap('保存');
  await expect(page.locator('iframe.web')).toHaveCount(0);
  const calls = (await phone.hostLog()).filter(({ module }) => module === 'WebViewBridge');
  expect(calls.map(({ operation }) => operation)).toEqual(['plan.submitIdea', 'navigation.goBack']);
});
