import { expect, type Phone, test } from './phone.mts';

const post = async (url: string, body: object) => {
  const headers = { 'content-type': 'application/json' };
  return (await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) })).json();
};

/** What another phone of the owner saves. */
async function correct({ service }: Phone, house: object) {
  const { accessToken } = await post(`${service}/session`, { user: 'owner' });
  const saved = await post(`${service}/api/homeBuilding/addOrUpdateHouseInfo`, { accessToken, ...house });
  expect(saved).toMatchObject({ code: 1 });
}

const corrected = { customerHouseId: 7003, customerName: '沈知远', zoneId: 3205011, houseTypeId: 320501104 };
const order = 'orderId=10014210&storeId=1101';

test('a demand takes up the floor plan that was corrected during a chat', async ({ openPhone }) => {
  const phone = await openPhone(`rn://decoration/SubmitDesignDemandProcess?${order}`);
  await phone.see(/B2户型/);
  await phone.press(/请联系小Kel/);
  await phone.see('小Kel');
  await correct(phone, corrected);
  await phone.leavePage();
  await phone.see(/B1户型/);
});

test('a room that is being configured closes when a call has brought another floor plan', async ({
  openPhone,
}) => {
  const phone = await openPhone(`rn://decoration/SubmitDesignDemandProcess?${order}`);
  for (const name of ['下一步', '现代简约', '下一步', '精配', '厨房']) await phone.press(name);
  await phone.see('下一个房间1/9');
  phone.goAway();
  await correct(phone, corrected);
  phone.comeBack();
  await phone.seeNo(/下一个房间/);
  await phone.press('厨房');
  await phone.see('下一个房间1/8');
  await phone.see('选这套');
});

test('a demand that is refused for its old floor plan can be sent with the new one', async ({
  openPhone,
}) => {
  const page = await openPhone(`rn://decoration/DnaSubmitDesignDemandPage?${order}&dnaId=8002&styleId=2`);
  await page.see(/B2户型/);
  await correct(page, corrected);
  await page.press('提交');
  await page.see(/B1户型/);
  await page.press('提交');
  await page.see('提交成功');

  const step = await openPhone(`rn://decoration/TheThirdComplexStepComponent?${order}`);
  const send = async () => {
    await step.press('厨房');
    await step.press('选这套');
    await step.press('收起');
    await step.press('完成配置');
    await step.press('确定');
  };
  await step.see('主卧');
  await correct(step, corrected);
  await send();
  await step.see('房间与户型不符，请重新选择');
  await send();
  await step.see('提交成功');
});

for (const [form, name] of [
  ['PerfectApartmentPage', '业主姓名'],
  ['EditApartmentPage', '姓名'],
]) {
  test(`${form} shows what was corrected meanwhile, unless something has been typed`, async ({
    openPhone,
  }) => {
    const phone = await openPhone(`rn://decoration/${form}?customerHouseId=7003`);
    const correctMeanwhile = async (houseTypeId: number) => {
      await phone.openLink('rn://decoration/CityPick');
      await phone.see(/当前定位城市/);
      await correct(phone, { ...corrected, customerName: 'APP客户自建', houseTypeId });
      await phone.leavePage();
    };
    await phone.see(/B2户型/);
    await correctMeanwhile(320501107);
    await phone.see(/D1户型/);
    phone.goAway();
    await correct(phone, { ...corrected, customerName: 'APP客户自建' });
    phone.comeBack();
    await phone.see(/B1户型/);
    await phone.type(name, '沈知远');
    await correctMeanwhile(320501105);
    await phone.engine.rest();
    expect(await phone.written(name)).toBe('沈知远');
    await phone.see(/B1户型/);
  });
}

test('a form that was saved shows what was corrected while the cashier was open', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/EditApartmentPage?customerHouseId=7003&finishAction=1');
  await phone.see(/B2户型/);
  await phone.type('姓名', '沈知远');
  await phone.press('提交');
  await phone.see('支付定金');
  await correct(phone, corrected);
  await phone.leavePage();
  await phone.see(/B1户型/);
});

for (const [page, presses, text] of [
  ['EditApartmentPage', ['提交'], '请输入您的姓名'],
  ['HousePick', ['手动填写小区', '确定'], '请输入小区名称'],
] as const) {
  test(`${page} says what is missing when it is confirmed too early`, async ({ openPhone }) => {
    const phone = await openPhone(`rn://decoration/${page}`);
    for (const name of presses) await phone.press(name);
    await phone.see(text);
  });
}
