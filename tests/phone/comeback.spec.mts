import { expect, test } from './phone.mts';

type Source = { uri: string } | { uri: string }[];
interface View {
  node: { props: { source?: Source; src?: Source } };
  height: number;
}

test('what a page could not load comes by itself with the network', async ({ openPhone }) => {
  const phone = await openPhone('rn://home/HomeTab', { online: false });
  await phone.see('我的');
  expect(phone.texts()).not.toContain('云栖澜庭');
  await phone.setOnline(true);
  await phone.see('云栖澜庭');
});

test('what a page could not load comes by itself with the app', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/HousePropertyPage', { online: false });
  const answers = (method: string, answer?: object) =>
    fetch(`${phone.service}/answers`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(answer),
    });
  // As long as an iPhone asks whether the app may use the network, all requests fail.
  await answers('POST', { path: '*', noAnswer: true, times: 1000 });
  await phone.setOnline(true);
  await phone.phone.rest();
  phone.goAway();
  await answers('DELETE');
  phone.comeBack();
  await phone.see(/云栖澜庭/);
});

test('pictures that could not be loaded come by themselves', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/RightsActivityPage', { online: false });
  const pictures = () => {
    const heights: number[] = [];
    phone.phone.walk(({ node, height }: View) => {
      const [source] = [node.props.source ?? node.props.src].flat();
      if (source?.uri.includes('rights_huodong')) heights.push(height);
    });
    return heights.filter((height) => height > 0).length;
  };
  await phone.phone.rest();
  expect(pictures()).toBe(0);
  await phone.setOnline(true);
  await expect.poll(pictures, { timeout: 30_000 }).toBe(4);
});

test('whoever has left the log-in is led there again only by a tap', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/HousePropertyPage', { user: 'none' });
  await phone.hostPage('login');
  await phone.leavePage();
  for (const _ of [1, 2]) {
    phone.goAway();
    phone.comeBack();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    expect(phone.pages).toEqual([]);
  }
  await phone.press('登录已过期，请重新登录');
  await phone.logIn('owner');
  await phone.see(/云栖澜庭/);
  expect(phone.pages).toEqual([]);
});

test('the app’s return asks once for what a page could not load', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/HousePropertyPage', { online: false });
  await phone.force({ path: '*', noAnswer: true, times: 1000 });
  await phone.setOnline(true);
  await phone.phone.rest();
  const countRequests = async () => {
    const log: { path: string }[] = await (await fetch(`${phone.service}/log`)).json();
    return log.filter(({ path }) => path === '/productprogram/queryUserHouseList').length;
  };
  await new Promise((resolve) => setTimeout(resolve, 1500));
  const before = await countRequests();
  phone.goAway();
  phone.comeBack();
  await new Promise((resolve) => setTimeout(resolve, 2500));
  expect(await countRequests()).toBe(before + 1);
});

test('what a covered page could not load comes once it is seen again', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/MyPlanRecordPage?orderId=10013633', { online: false });
  await phone.openLink('rn://decoration/GuaranteePolicyPage');
  await phone.setOnline(true);
  await phone.leavePage();
  await phone.see('森林晨光');
});

test('whoever has left the log-in is not led there again by going back', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/MyPlanRecordPage?orderId=10013633', { online: false });
  await phone.openLink('rn://decoration/HousePropertyPage');
  await phone.force({ path: '*', answer: { code: 102697 }, times: 1000 });
  await phone.setOnline(true);
  await phone.hostPage('login');
  await phone.leavePage();
  await phone.leavePage();
  await phone.see('我的方案');
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(phone.pages).toEqual([]);
});
