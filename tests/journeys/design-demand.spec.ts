import { expect, type Journey, test } from './journey';
import { choosePackage } from './steps/design';

const COMMIT = '/personalneed/commitDesignDemandV3';
const SEND = '/designDemand/sendToUserAffirm';
const wizard = 'rn://decoration/SubmitDesignDemandProcess?orderId=10014210&storeId=1101';

/** A button ignores a second tap for half a second, and the request after the first may fail sooner. */
const tapAgain = (app: ReturnType<Journey['bundle']>, name: string) =>
  expect(async () => {
    await app.tap(name);
    await expect(app.button('确定')).toBeVisible({ timeout: 5000 });
  }).toPass();

test("from the home feed, a customer takes a store's package and the designer finishes it", async ({
  phone,
}) => {
  await phone.start({ user: 'partner' });
  const home = phone.bundle('home');
  const app = phone.bundle('decoration');
  await home.tapText('好的');
  await choosePackage(phone, /^Kelvra天府家居中心/);

  await phone.force({ path: COMMIT, status: 500 });
  await app.tap('确定');
  await app.see('系统异常，请稍后再试...');
  await tapAgain(app, '确认选择');
  await app.button('确定').dblclick();
  await app.see('专属方案设计中');
  const bodies = await phone.asked(COMMIT);
  expect(bodies).toHaveLength(2);
  expect(bodies[1]).toMatchObject({ dnaId: 8002, storeId: 8802, submitType: 0, newLayoutId: 203 });
  expect(bodies[1]).not.toHaveProperty('questions');

  await app.tap('完成');
  await home.see('您的专属方案正在设计中');
  await phone.staff('Designer starts');
  await phone.staff('Design finished');
  await home.seeNo('您的专属方案正在设计中');
});

test('the simple path: a room on the plan, a style, a video, and a collected case', async ({ phone }) => {
  await phone.start({ open: wizard });
  const app = phone.bundle('decoration');
  const plan = app.frameLocator('iframe');
  await plan.getByRole('button', { name: '书房' }).click();
  await app.tap('茶室');
  await expect(plan.getByRole('button', { name: '茶室' })).toBeVisible();
  await app.tap('下一步');
  await app.tap('北欧风情');
  await app.tap('雾霾蓝');
  await app.tap('下一步');
  await app.tap('简选');

  await app.button('播放视频').first().click();
  await app.button('视频').click();
  await app.tap('全屏');
  await expect(app.getByRole('dialog', { name: '全屏视频' }).locator('video')).toBeVisible();
  await expect(app.locator('video')).toHaveCount(1);
  await phone.back();
  await expect(app.getByRole('dialog', { name: '全屏视频' })).toHaveCount(0);

  await app.tap('我的收藏');
  const sheet = app.getByRole('dialog');
  await sheet.getByRole('button', { name: '选这套' }).nth(1).click();
  await sheet.getByRole('button', { name: '关闭' }).click();
  await app.tap('确认选择');
  await app.tap('确定');
  await app.see('专属方案设计中');
  expect((await phone.asked(COMMIT))[0]).toMatchObject({
    dnaId: 8005,
    questions: { global: { dnaStyleId: 2, answerMaps: [{ labelName: '雾霾蓝' }] } },
    dnaRoomList: expect.arrayContaining([{ roomId: 20507, roomUsageId: 9, userSelected: 1 }]),
  });
});

test('the detailed path: a room with another use, occupants, a scene and a case', async ({ phone }) => {
  await phone.start({ open: wizard, os: 'ios' });
  const app = phone.bundle('decoration');
  await app.frameLocator('iframe').getByRole('button', { name: '书房' }).click();
  await app.tap('茶室');
  await app.tap('下一步');
  await app.tap('法式奶油');
  await app.tap('下一步');
  await app.tap('精配');
  await expect(app.button('完成配置')).toBeDisabled();

  await app.tap('餐厅');
  await app.tap('下一个房间1/9');
  await app.tap('男孩');
  await app.tap('2人');
  await app.tap('睡前阅读');
  await expect
    .poll(async () => (await phone.asked('/homeCard/getProductBoard')).at(-1))
    .toMatchObject({ labelIdList: [2032] });
  await app.button('选这套').first().click();
  await app.tap('收起');
  await expect(app.getByRole('dialog')).toHaveCount(0);
  await app.tap('完成配置');
  await app.tap('确定');
  await app.see('专属方案设计中');

  const questionList = [
    { questionCode: '201', answerMaps: [expect.objectContaining({ labelName: '男孩', number: 2 })] },
    { questionCode: '202', answerMaps: [expect.objectContaining({ labelName: '睡前阅读' })] },
  ];
  expect((await phone.asked(COMMIT))[0]).toMatchObject({
    submitType: 1,
    dnaId: null,
    dnaRoomList: expect.arrayContaining([
      expect.objectContaining({ roomUsageId: 3, dnaId: expect.any(Number) }),
    ]),
    questions: { roomAnswerList: expect.arrayContaining([{ roomId: 20508, roomUsageId: 3, questionList }]) },
  });
  await app.tap('查看我的选择');
  await expect(app.button('茶室')).toBeVisible();
});

test("another order's record comes over the wizard and goes, and the demand stays as it was", async ({
  phone,
}) => {
  await phone.start({ open: wizard });
  const app = phone.bundle('decoration');
  await app.frameLocator('iframe').getByRole('button', { name: '书房' }).click();
  await app.tap('茶室');
  await app.tap('下一步');
  await app.tap('法式奶油');
  await phone.openOver('rn://decoration/NewStyleSubmitDetailPage?orderId=10013633&styleCommitRecordId=6005');
  await app.see('设计完成');
  await phone.back();
  await app.tap('下一步');
  await app.tap('简选');
  await app.button('选这套').first().click();
  await app.tap('确认选择');
  await app.tap('确定');
  await app.tap('查看我的选择');
  await expect(app.button('茶室')).toBeVisible();
  expect((await phone.asked(COMMIT))[0]).toMatchObject({
    orderId: '10014210',
    newLayoutId: 205,
    questions: { global: { dnaStyleName: '法式奶油' } },
  });
});

test("the host's case page leads to a demand for that case", async ({ phone, page }) => {
  await phone.start({ open: 'native://decoration/dnaDetail?dnaId=8003&orderId=10014210' });
  const app = phone.bundle('decoration');
  await page.getByRole('button', { name: '照这套装我家' }).click();
  await app.tap('提交');
  await app.see('专属方案设计中');
  expect((await phone.asked(COMMIT))[0]).toMatchObject({
    dnaId: '8003',
    storeId: '1101',
    questions: { global: { dnaStyleName: '法式奶油' } },
  });
});

test('staff lose nothing to a failed upload, and send the demand to the customer', async ({
  phone,
  page,
}) => {
  await phone.start({ app: 'tessik', open: `${wizard}&userId=1001&createUserId=9001&source=1` });
  const app = phone.bundle('decoration');
  await app.tap(/^Kelvra杭州/, 'radio');
  await app.tap('下一步');
  await app.button('选这套').first().click();
  await app.tap('下一步');
  await app.type('输入文字信息...', '要一个猫爬架');
  await app.tap('添加图片');
  for (const index of [0, 1, 2]) await app.getByRole('checkbox').nth(index).click();
  await app.tap('确定');
  await expect(app.button('删除图片3')).toBeVisible();

  let uploads = 0;
  await page.route('**/unifyfile/file/upload', (route) =>
    ++uploads === 2 ? route.abort() : route.continue(),
  );
  await app.tap('发送给用户');
  await app.tap('确定');
  await app.see('图片上传失败，请稍后再试');
  expect(await phone.asked(SEND)).toEqual([]);

  await tapAgain(app, '发送给用户');
  await app.tap('确定');
  await expect(page.getByText('设计需求确认').first()).toBeVisible();
  const stored = { url: expect.stringMatching(/^http/) };
  const [sent] = await phone.asked(SEND);
  expect(sent).toMatchObject({
    description: '要一个猫爬架',
    createUserId: '9001',
    documents: [stored, stored, stored],
  });
  expect(uploads).toBe(5);
});

test('a house gets another type, and the wizards that are open below go on with its new plan', async ({
  phone,
}) => {
  await phone.start({ open: wizard });
  const app = phone.bundle('decoration');
  await app.tap('下一步');
  await app.tap('法式奶油');
  await app.tap('下一步');
  await app.tap('精配');
  await expect(app.button('卫生间')).toHaveCount(2);

  await phone.openOver('rn://decoration/DNACaseList?buildingId=320501&customerHouseId=7003&orderId=10014210');
  await app.see('B2户型');
  await app.tapText('奶油时光');
  await app.see('设计理念');

  await phone.openOver('rn://decoration/EditApartmentPage?customerHouseId=7003');
  await app.type('姓名', '沈知远');
  await app.tap(/户型/);
  for (const name of ['通过楼栋房号确定户型', '3栋', '2单元', '901', '确定', '提交']) await app.tap(name);
  await app.see('观看选方案教程');
  await app.see('B1户型');
  await phone.back();
  await expect(app.locator('.root')).toHaveCount(2);
  await app.see('B1户型');
  await phone.back();

  await expect(app.button('卫生间')).toHaveCount(1);
  await app.tap('餐厅');
  await app.button('选这套').first().click();
  await app.tap('收起');
  await app.tap('完成配置');
  await app.tap('确定');
  await app.see('专属方案设计中');
});
