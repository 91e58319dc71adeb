/*
 * Runs the mall through requests to a test world: pricing and stock at the checkout, refusals
 * shared by cart and checkout, and the pages behind shared links. In the replies, code 1 means
 * success and code 0 a refusal.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const owner = async () => (await testWorld().signIn('owner')).ask;

test("the checkout charges the catalogue's price, and an order holds its stock until it is cancelled", async () => {
  const ask = await owner();
  // The goodsPrice of 1 is there to be ignored: the order must still come to the catalogue's sum.
  // SKU 61150 is variant 0 of artwork 6115.
  const place = () => ask('/goodsOrder/place', { goods: [{ skuId: 61150, goodsAmount: 1, goodsPrice: 1 }] });
  const { orderId } = (await place()).obj;
  expect((await ask('/artorder/298/orderDetail', { orderId })).obj).toMatchObject({
    actualPayMent: 26_000,
    orderDetailRespList: [{ worksId: '6115' }],
  });
  expect((await ask('/DovraMall/queryArtInfo', { worksId: 6115 })).obj.inventoryCount).toBe(0);
  expect((await place()).code).toBe(0);
  // Cancelling gives the piece back, because stockOf skips the lines of cancelled orders. The same
  // request that was refused above then succeeds.
  await ask('/artorder/orderCancel', { orderId });
  expect((await place()).code).toBe(1);
});

// Each SKU fails for the reason in its label. 630961010, for instance, is product 6309, which is
// off sale, with artwork 6101, and 61010 fails only through its amount of -1.
test.each([
  ['sold out', 61110, 1],
  ['off sale', 61140, 1],
  ['a variant that is not made', 61180, 1],
  ['a product that is off sale', 630961010, 1],
  ['a work that may not be printed', 630561150, 1],
  ['a negative amount', 61010, -1],
])('neither cart nor checkout takes %s', async (_, skuId, goodsAmount) => {
  const ask = await owner();
  expect((await ask('/userCart/addGoods', { goodsId: skuId, goodsAmount })).code).toBe(0);
  expect((await ask('/goodsOrder/place', { goods: [{ skuId, goodsAmount }] })).code).toBe(0);
});

// An artwork that is off sale still leads to a page, whose title says so, and not to an error.
test.each([
  ['ArtProductDetailWeb', 'worksId=6101', '晨光'],
  ['ArtProductDetailWeb', 'worksId=6114', '商品已下架'],
  ['ProductDetailWeb', 'productId=6305', '骨瓷马克杯'],
  ['ArtistDetailWeb', 'artistId=502', '顾南枝'],
])('the shared link %s?%s leads to %s', async (page, query, title) => {
  const response = await fetch(`${testWorld().url}/content?page=${page}&${query}`);
  expect(await response.json()).toMatchObject({ title });
});
