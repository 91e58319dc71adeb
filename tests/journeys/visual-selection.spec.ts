/*
 * Exchanges a sofa in the sideways room, has the first save refused, and saves again from the
 * question that appears on leaving. The product's id, taken from its picture, must be in the last
 * save request.
 */
import { expect, test } from './journey';
import { exchangeInRoom } from './steps/design';

test('an owner chooses a sofa, sees it rendered in the room, and saves after one refusal', async ({
  phone,
}) => {
  await phone.start({
    user: 'partner',
    open: 'rn://decoration/SolutionDetailPage?programId=3031&orderId=10013902',
  });
  const app = phone.bundle('decoration');
  // Evaluated on an element of the bundle, so it measures the bundle's own frame and not the
  // browser's window.
  const isSideways = () => app.locator('body').evaluate(() => window.innerWidth > window.innerHeight);

  await app.tap('知道了');
  await app.tap('自助搭配');
  await app.see('方案总价');
  await expect.poll(isSideways).toBe(true);
  const { skuId } = await exchangeInRoom(phone, '沙发');

  await phone.force({
    path: '/solutionVersion/addSolutionVersion',
    answer: { code: 2, ext: { msg: '请稍后再保存' } },
  });
  await app.tap('保存全屋');
  await app.see('请稍后再保存');
  await phone.back();
  await app.see('你已选配 1 个空间，是否保存选配内容并更新效果图？');
  await app.tap('保存');
  await app.seeNo('看看效果');
  await expect.poll(isSideways).toBe(false);
  // The refused save may be listed too, so only the last request counts.
  expect((await phone.asked('/solutionVersion/addSolutionVersion')).at(-1)).toMatchObject({
    roomList: [{ solutionVersionRecordList: [{ newItemList: [{ skuId }] }] }],
  });
});
