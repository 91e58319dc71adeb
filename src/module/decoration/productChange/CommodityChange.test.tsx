import { asked, host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { Message } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import CommodityChange from './CommodityChange';
import { selectionOf, signedPrice } from './ProductChangeBatch';

const LIST = '/productOrder/queryProductChangeList';
const CONFIRM = '/productOrder/customerConfirm';
const ALL_DONE = '你已处理所有商品变更信息';

const waiting = (amounts: number[]) =>
  amounts.map((changeAmount, batchId) => ({ batchId, applyStatus: 5, changeAmount }));
const listOf = (productChangeList: object[]) => ({
  path: LIST,
  answer: { code: 1, obj: { orderNum: '7', productChangeList } },
});
const confirmButton = () => page.getByRole('button', { name: '确认变更' });

test.each([
  [[-100, 64.5], '- ¥ 35.5'],
  [[0.1, 0.2, -0.3], '+ ¥ 0'],
  [[1200.1, -0.1], '+ ¥ 1200'],
])('%j add up to %s', (amounts, text) => {
  const decided = { batchId: 9, applyStatus: 1, changeAmount: 500 };
  expect(signedPrice(selectionOf([...waiting(amounts), decided], []).total)).toBe(text);
});

test('a failed load is an error with a retry; only an empty list is "all done"', async () => {
  await startHost({ user: 'new' });
  await host.answers({ path: LIST, answer: { code: 0 } });
  await openScreen(CommodityChange);
  await shows('点击屏幕重试');
  await hides(ALL_DONE);
  await page.getByText('点击屏幕重试').click();
  await shows(ALL_DONE);
  expect((await asked(LIST))[0]).toMatchObject({ queryType: 2 });
  expect((await asked(LIST))[0]).not.toHaveProperty('orderNum');
});

test('only ticked batches are sent, and the list that a refusal renews keeps the ticks', async () => {
  await startHost();
  const list = { ...listOf(waiting([1200.1, -800.2, -399.9])), times: 2 };
  await host.answers(list, { path: CONFIRM, answer: { code: 0 } });
  await openScreen(CommodityChange);
  await shows('无价格变动');
  await page.getByRole('checkbox').nth(1).click();
  await shows('+ ¥ 800.2');
  await confirmButton().click();
  await eventually(async () =>
    expect(await asked(CONFIRM)).toMatchObject([{ batchIds: [0, 2], orderNum: '7', status: 1 }]),
  );
  await eventually(async () => expect(await asked(LIST)).toHaveLength(2));
  await page.getByRole('checkbox').nth(0).click();
  await page.getByRole('checkbox').nth(2).click();
  await expect.element(confirmButton()).toBeDisabled();
});

test('a reload that fails after a confirmation keeps the list, and the order page still hears of it', async () => {
  const send = vi.spyOn(Message, 'sendMessage');
  await startHost();
  await openScreen(CommodityChange, { params: { orderNum: 10012987 } });
  await shows('待确认');
  await host.answers({ path: LIST, status: 500, text: '' });
  await confirmButton().click();
  await eventually(async () => expect(await asked(LIST)).toHaveLength(2));
  await page.getByRole('checkbox').first().click();
  await shows('已驳回');
  expect(send).toHaveBeenCalledWith('refreshHomeRn', {});
});
