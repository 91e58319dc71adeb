/*
 * Runs the mall's models against a simulated host, without any page, and checks what they keep in
 * the store and which requests they send. The model imports register the models with the one
 * shared store, so they have to be there before `dispatch` is read. Several tests start effects
 * without awaiting them, to make responses and taps overlap.
 */
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Toast } from 'dovra-design';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { PriceSortType } from './records';
import { store } from './store';
import './artworks/artwork';
import './artworks/artworkSearchModel';
import './customization/customizationProductModel';
import './detail/artProductDetailModel';
import './spec/cart';

const { artwork, artProductDetail, customizationProduct } = store.dispatch;
const LIST = '/DovraMall/queryArtList';
const PAIRING = '/DovraMall/queryCustomProductInfo';

beforeEach(async () => {
  await startHost({ bundle: 'mall' });
  // Models are used within a visit, so each test opens one and closes it at its end.
  const visit = store.open();
  onTestFinished(visit.close);
});

test('a sort chosen during a load replaces that load, and the next page follows it', async () => {
  await Promise.all([artwork.refresh(), artwork.loadArtWorksByPriceSort(PriceSortType.DESC)]);
  await artwork.loadMore();
  const prices = store.getState().artwork.artworkList.data.map(({ price = 0 }) => price);
  expect(prices).toHaveLength(20);
  // Compared with a sorted copy, because `sort` works in place and would otherwise change the very
  // list being checked.
  expect(prices).toEqual([...prices].sort((a, b) => b - a));
});

test('tags that were not confirmed start the list over instead of adding their second page', async () => {
  await artwork.refresh();
  // Changes the tags without a refresh, so the `loadMore` that follows meets a filter the loaded
  // list was not made with.
  artwork.setState({ styleList: [{ styleId: 1 }] });
  await artwork.loadMore();
  const [plain, filtered] = await asked(LIST);
  expect(plain).not.toHaveProperty('priceSort');
  expect(filtered).toMatchObject({ pageNo: 1, styleList: [1] });
});

test('a late response for a closed artwork page touches no other page', async () => {
  const late = artProductDetail.queryArtProductDetail({ worksId: 6101, key: 'a' });
  // The effect runs up to its first await at once, so entry 'a' has been added by now and is
  // removed before the response arrives.
  artProductDetail.cleanData('a');
  await Promise.all([late, artProductDetail.queryArtProductDetail({ worksId: 6102, key: 'b' })]);
  const { productMap } = store.getState().artProductDetail;
  expect(Object.keys(productMap)).toEqual(['b']);
  expect(productMap.b?.record?.choice.chooseProduct?.specificationId).toBe(61020);
});

const pair = (worksId: number) =>
  customizationProduct.queryCustomizationProduct({ subject: { productId: 6305 }, candidate: { worksId } });
const soldSku = () => store.getState().customizationProduct.held?.choice.chooseProduct?.skuId;

test('after a failed pairing the same picture is asked for again, but the held one is not', async () => {
  await pair(6101);
  customizationProduct.closeModal();
  // Limited to one answer, so the second attempt at 6102 can succeed.
  await host.answers({ path: PAIRING, answer: { code: 0 }, times: 1 });
  await pair(6102);
  expect(store.getState().customizationProduct.isShowModel).toBe(false);
  await pair(6102);
  await pair(6102);
  expect(soldSku()).toBe(630561020);
  // One request for 6101, one for 6102 that fails and one that succeeds; the last call finds its
  // pairing held and sends none.
  expect(await asked(PAIRING)).toHaveLength(3);
});

test('the picture tapped last is sold, whichever response comes last', async () => {
  await host.answers({ path: PAIRING, delay: 300, times: 1 });
  const slow = pair(6101);
  // Waits until the first request is out, so that the delay falls on it and not on the request for
  // 6102.
  await eventually(async () => expect(await asked(PAIRING)).toHaveLength(1));
  await Promise.all([slow, pair(6102)]);
  expect(soldSku()).toBe(630561020);
});

test.each(['android', 'ios'] as const)('on %s a visitor logs in to fill the cart', async (os) => {
  const phone = await startHost({ bundle: 'mall', os, user: 'none' });
  const added = store.dispatch.cart.addCart({ goodsId: 6101, goodsAmount: 1 });
  // With no user, the add asks the host for a login and stays pending. It goes on once the owner
  // is set, and its single request is sent after that.
  await eventually(() => expect(told('fetchTokenEvents')).toHaveLength(1));
  await phone.set({ user: 'owner' });
  await added;
  expect(await asked('/userCart/addGoods')).toHaveLength(1);
});

test('an emptied search field keeps its results and searches no more', async () => {
  const { artworkSearchModel: search } = store.dispatch;
  await search.onSearchChange('晨');
  await search.onSearchChange('');
  await Promise.all([search.refresh(), search.loadMore()]);
  expect(store.getState().artworkSearchModel.data).not.toHaveLength(0);
  // The one request is that for 晨; neither the emptied field nor the refresh and next page after
  // it add another.
  expect(await asked(LIST)).toHaveLength(1);
});

// Each row gives the test's name, the host's answer, the expected toast and the expected cart
// number. In the last row the host does the work but sends no answer, so the text leaves the
// outcome open while the number is 1.
test.for([
  ['arrives', {}, '加入购物车成功', 1],
  ['is refused', { answer: { code: 0, ext: { msg: '库存不足' } } }, '库存不足', 0],
  ['gets no response', { afterWork: true, noAnswer: true }, '网络异常，可能已提交成功，请先确认', 1],
] as const)('goods that are put into the cart twice at once %s', async ([, answer, text, count]) => {
  const toast = vi.spyOn(Toast, 'info');
  onTestFinished(() => toast.mockRestore());
  await host.answers({ path: '/userCart/addGoods', ...answer });
  store.dispatch.cart.setCartNumber(0);
  const add = () => store.dispatch.cart.addCart({ goodsId: 61010, goodsAmount: 1 });
  // Both adds start before either has finished, and together they may cause one request and one
  // toast.
  await Promise.all([add(), add()]);
  expect(toast.mock.calls).toEqual([[text]]);
  expect(await asked('/userCart/addGoods')).toHaveLength(1);
  expect(store.getState().cart.cartNumber).toBe(count);
});
