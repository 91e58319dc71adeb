/*
 * Checks the quote form from its text rules up to the whole page against a test host. The first
 * two tests call the model and the helpers directly; the others fill in the page and look at the
 * request, the message or the route that follows.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { UrlDispatcher } from '@/services';
import { store } from '../store';
import DecorationQuotePage from './DecorationQuotePage';
import './quoteDecorationModel';
import { countsOf, pickerColumns } from './quoteForm';

const QUOTE = '/decorationQuotation/queryQuotePrice';
const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();

// Each character that is neither digit nor dot turns into "0.", a leading dot goes, and later dots
// are dropped. So "ab" becomes "0.0." and then "0.0". What has no number left, such as a single
// dot, counts as -1.
test.each([
  ['120.456', '120.45', 120.45],
  ['.', '', -1],
  ['..', '.', -1],
  ['12a', '120.', 120],
  ['ab', '0.0', 0],
  ['1.2.3', '1.23', 1.23],
  ['5.', '5.', 5],
])('the area %s is shown as "%s" and counts as %d', (typed, areaStr, area) => {
  store.dispatch.quoteDecorationModel.setArea(typed);
  expect(store.getState().quoteDecorationModel).toMatchObject({ areaStr, area });
});

// Id 9 has no unit and is dropped, and the absent ids 2 to 4 leave empty columns, so positions
// still match the units. The option 0 must survive, as a home may have no balcony.
test('columns follow the ids, and counts follow the units', () => {
  const config = [
    { id: 5, optionList: [0, 12] },
    { id: 1, optionList: [3] },
    { id: 9, optionList: [1] },
  ];
  expect(pickerColumns(config)).toEqual([['3室'], [], [], [], ['0阳台', '12阳台']]);
  expect(countsOf(['3室', '12阳台'])).toEqual(['3', '0', '0', '0', '12']);
});

/**
 * Confirms the wheels without turning them, so the house type is the one the picker opens with.
 */
async function fillIn(area: string) {
  mount(<OverlayHost />);
  const routes = await openScreen(DecorationQuotePage, {
    store,
    params: { orderId: 10012987 },
    others: ['QuoteDecorationPage'],
  });
  await page.getByPlaceholder('输入房屋面积').fill(area);
  await tap('选择户型');
  await tap('完成');
  await tap('立即获取报价');
  return routes;
}

// Needs an empty list of house types in the store; chearData would not empty one loaded earlier.
test('the three fallback columns still give a quote', async () => {
  await startHost();
  await host.answers({ path: '/homeBuilding/queryHousePatternConfig', status: 500 });
  const routes = await fillIn('98');
  await eventually(() => expect(routes().at(-1)?.routeName).toBe('QuoteDecorationPage'));
  // The fallback wheels offer no kitchen or balcony, so both are sent as 0 and not as -1. The
  // order number shows that the id from the route outlived the clearing.
  expect(await asked(QUOTE)).toMatchObject([
    { area: 98, chamber: 2, hall: 1, kitchen: 0, toilet: 1, balcony: 0, orderNum: 10012987 },
  ]);
});

// 0 is not negative and so differs from an area not given. The page leaves the permitted range to
// the service.
test("an area of 0 is sent, and the service's refusal keeps the page", async () => {
  await startHost();
  const routes = await fillIn('0');
  await shows('暂只支持10至2000㎡的房屋报价');
  expect(routes()).toHaveLength(1);
});

test('a quote that does not come says so', async () => {
  await startHost();
  await host.answers({ path: QUOTE, noAnswer: true });
  await fillIn('98');
  await shows('系统异常');
});

test('a visitor is sent to the log-in', async () => {
  await startHost({ user: 'none' });
  const push = vi.spyOn(UrlDispatcher, 'push');
  onTestFinished(() => push.mockRestore());
  await fillIn('98');
  await eventually(() => expect(push).toHaveBeenCalledWith('native://user/login'));
  // The log-in comes instead of the request, not after a refused one.
  expect(await asked(QUOTE)).toEqual([]);
});
