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
  await phone.engine.rest();
  phone.goAway();
  await answers('DELETE');
  phone.comeBack();
  await phone.see(/云栖澜庭/);
});

test('pictures that could not be loaded come by themselves', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/RightsActivityPage', { online: false });
  const pictures = () => {
    const heights: number[] = [];
    phone.engine.walk(({ node, height }: View) => {
      const [source] = [node.props.source ?? node.props.src].flat();
      if (source?.uri.includes('rights_huodong')) heights.push(height);
    });
    return heights.filter((height) => height > 0).length;
  };
  await phone.engine.rest();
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
  await phone.engine.rest();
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

for (const link of ['mall/ArtProductDetail?worksId=6101', 'decoration/WelfareListPage']) {
  test(`whoever leaves the log-in above ${link} stays there`, async ({ openPhone }) => {
    const phone = await openPhone('native://user/info', { user: 'owner' });
    await phone.host.service.logOut(phone.host.token);
    await phone.openLink(`rn://${link}`);
    await phone.hostPage('login');
    await phone.leavePage();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    expect(phone.pages).toHaveLength(1);
  });
}

test('a visitor who likes a post is asked to log in once', async ({ openPhone }) => {
  const phone = await openPhone('rn://life/NewHomeSun', { user: 'none' });
  for (const _ of [1, 2]) {
    await phone.press('点赞');
    await phone.hostPage('login');
    await phone.leavePage();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    expect(phone.pages).toEqual([]);
  }
});

test('the keyboard’s send key leads to the log-in as often as a button', async ({ openPhone }) => {
  const phone = await openPhone('rn://mall/ArtWorkSearchModal');
  const { node } = await phone.reachField('搜索关键词');
  await phone.force({ path: '*', answer: { code: 102697 }, times: 1000 });
  for (const _ of [1, 2]) {
    phone.engine.dispatch(node, 'topSubmitEditing', { text: '晨光' });
    await phone.hostPage('login');
    await phone.leavePage();
  }
});

test('a payment that the person breaks off leads to the log-in when the session has ended', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/OptPayOrderPage?orderId=10013633');
  await phone.type('支付金额', '6000');
  await phone.press('支付');
  await phone.hostPage('pay');
  await phone.force({ path: '*', answer: { code: 102697 }, times: 1000 });
  await phone.leavePage();
  await phone.hostPage('login');
});

test('one log-in is enough for a page and another bundle’s page above it', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/WelfareListPage');
  await phone.see('新人福利');
  await phone.force({ path: '*', answer: { code: 102697 }, delay: 2000, times: 1000 });
  phone.app.openLink('rn://decoration/HousePropertyPage');
  await new Promise((resolve) => setTimeout(resolve, 1000));
  phone.app.openLink('rn://user/KelIntegralPage');
  await phone.hostPage('login');
  await new Promise((resolve) => setTimeout(resolve, 3000));
  await phone.leavePage();
  await phone.leavePage();
  await phone.see('登录已过期，请重新登录');
  await new Promise((resolve) => setTimeout(resolve, 3000));
  expect(phone.pages).toHaveLength(1);
});

test('what the home asks for behind a page opens no second log-in', async ({ openPhone }) => {
  const phone = await openPhone();
  await phone.see('我的');
  // What a page asks for as it opens may lead there.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  await phone.host.service.logOut(phone.host.token);
  await phone.force({
    path: '/productprogram/queryUserHouseList',
    delay: 5000,
    answer: { code: 102697 },
    times: 1000,
  });
  await phone.host.refreshHome();
  phone.app.openLink('rn://user/KelIntegralPage');
  await phone.hostPage('login');
  await phone.app.leavePage();
  await new Promise((resolve) => setTimeout(resolve, 6000));
  expect(phone.pages).toHaveLength(1);
});

test('whoever asks again without a network is not led to the log-in once there is one', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/WelfareListPage', { user: 'none' });
  await phone.hostPage('login');
  await phone.leavePage();
  await phone.setOnline(false);
  await phone.press('登录已过期，请重新登录');
  await phone.see(/网络/);
  await phone.setOnline(true);
  await phone.see('登录已过期，请重新登录');
  expect(phone.pages).toEqual([]);
});

test('pages for everybody come with the network, also for whoever has left the log-in', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/HousePropertyPage', { user: 'none' });
  await phone.hostPage('login');
  await phone.leavePage();
  await phone.setOnline(false);
  await phone.openLink('rn://decoration/DnaListPage');
  await phone.see(/网络/);
  await phone.setOnline(true);
  await phone.see(/云栖澜庭/);
});

test('whoever has left the log-in may touch a page whose other response is slow', async ({ openPhone }) => {
  const phone = await openPhone('native://user/info', { user: 'owner' });
  await phone.host.service.logOut(phone.host.token);
  await phone.force({ path: '/loan/queryLoanList', delay: 30_000, answer: { code: 1 } });
  phone.app.openLink('rn://decoration/OptPayOrderPage?orderId=10013633');
  await phone.hostPage('login');
  await phone.leavePage();
  await phone.press('选择支付方式');
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(phone.pages).toHaveLength(1);
});

test('what was lost comes by itself, though something else on the page needs a log-in', async ({
  openPhone,
}) => {
  const phone = await openPhone('native://user/info', { user: 'owner' });
  await phone.force({ path: '/artGallery/queryScreenSimple', noAnswer: true, times: 1000 });
  await phone.force({
    path: '/userScreen/queryScreenList',
    delay: 1000,
    answer: { code: 102697 },
    times: 1000,
  });
  await phone.openLink('rn://screen/PaintingDetailsPage?artId=6101');
  await phone.hostPage('login');
  await phone.leavePage();
  await fetch(`${phone.service}/answers`, { method: 'DELETE' });
  phone.goAway();
  phone.comeBack();
  await phone.see('晨光');
});
