import { expect, test } from './journey';

const MAC = 'A4:7B:9D:20:5E:05';

test('a newcomer scans a screen, buys a painting, and sees it appear on the wall', async ({
  phone,
  page,
}) => {
  // The screen confirms its binding only once, so the page must be listening by then.
  const hasSubscribed = new Promise<void>((resolve) =>
    page.on('websocket', (socket) =>
      socket.on('framesent', ({ payload }) => payload.includes(`1/${MAC}/#`) && resolve()),
    ),
  );
  await phone.start({ open: 'rn://screen/DeviceManagePage', user: 'new' });
  const app = phone.bundle('screen');
  await app.tap('添加画屏');
  await app.see('即可自动扫描');
  await phone.panel.tap('Scan 新画屏');
  await app.type('请输入画屏名称', '玄关画屏');
  await hasSubscribed;
  await app.tap('绑定');
  // On a busy machine the page may ask about the screen before its confirmation arrives.
  await expect(async () => {
    if (await app.button('已进入').isVisible()) await app.tap('已进入');
    await expect(phone.host.button('我知道了')).toBeVisible({ timeout: 1000 });
  }).toPass();

  await phone.start({ open: 'rn://screen/ArtGalleryPage', user: 'new' });
  await app.tap('庭院');
  await app.tap('推送画屏');
  await app.tap('￥12 购买');
  await app.tap(/^￥12\s+支付$/);
  await phone.host.see('¥12.00');
  await phone.host.tap('确认支付');
  await app.tap('立即推屏');
  const wall = page.getByRole('figure', { name: '玄关画屏' });
  await expect(wall.getByAltText('Now playing')).toHaveAttribute('src', /painting\/6102$/);
  expect(await phone.asked('/userScreen/pushScreen')).toMatchObject([{ artId: 6102, macIdList: [MAC] }]);
});

test('a painting whose payment lost its answer is bought, and not for sale again', async ({ phone }) => {
  await phone.start({ open: 'rn://screen/PaintingDetailsPage?artId=6107' });
  const app = phone.bundle('screen');
  await phone.force({ path: '/artGallery/artPay', afterWork: true, noAnswer: true });
  await app.tap('购买');
  await app.tap(/^￥\d+\s+支付$/);
  await phone.host.tap('确认支付');
  await app.see('恭喜您，支付成功');
  await app.tap('完成');
  await expect(app.button('已购')).toBeDisabled();

  await phone.start({ open: 'rn://screen/MyScreenPage' });
  await app.tap('已购', 'tab');
  await app.see('潮生');
});
