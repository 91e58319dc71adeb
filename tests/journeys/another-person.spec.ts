import type { BundleName } from '@kelvra/platform';
import { expect, test } from './journey';

const half = '还没写完的晒家';

test('whoever logs in next finds nothing of the one before, even if the host keeps its bundles', async ({
  phone,
  page,
}) => {
  await phone.start({ bundles: 'kept', user: 'owner' });
  const open = async (link: string, see: string | RegExp) => {
    const bundle = link.split('/')[2] as BundleName;
    await phone.openOver(link);
    await phone.bundle(bundle).see(see);
  };
  await open('rn://decoration/OptPayOrderPage?orderId=10014210&customerHouseId=7003', '选择支付方式');
  await open('rn://life/PublishHome', '发表晒家');
  await phone.bundle('life').getByPlaceholder('说说你的新家之旅...').fill(half);
  await open('rn://im/chat', /小Kel|您好/);
  await open('rn://screen/RemoteControllerPage', '当前画屏');
  const ended = ['decoration', 'life', 'im', 'screen'] as const;

  await page.evaluate(() => window.host.set({ user: 'none' }));
  const requests = (await phone.serviceLog()).length;
  await page.evaluate(() => window.host.set({ user: 'new' }));
  const token = await page.evaluate(() => window.host.token);
  // Covered pages count as invisible, but they are a tap away.
  for (const bundle of ended) await expect(phone.bundle(bundle).locator('body')).toContainText('账号已切换');
  for (const bundle of [...ended, 'home'] as const)
    await expect(phone.bundle(bundle).locator('body')).not.toContainText(
      new RegExp(`沈知远|${half}|金鸡湖畔`),
    );
  const tokens = (await phone.serviceLog())
    .slice(requests)
    .map(({ body }) => (body as { accessToken?: string }).accessToken);
  expect(tokens.filter((used) => used && used !== token)).toEqual([]);

  await page.evaluate(() => window.host.set({ user: 'owner' }));
  await open('rn://life/PublishHome', '发表晒家');
  await open('rn://im/chat', /小Kel|您好/);
  await open('rn://decoration/HousePropertyPage', '云栖澜庭');
});
