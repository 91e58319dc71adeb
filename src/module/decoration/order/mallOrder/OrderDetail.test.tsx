import { asked, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { afterEach, expect, test, vi } from 'vitest';
import OrderDetail from './OrderDetail';
import { PayCountdown } from './PayCountdown';

afterEach(() => void vi.useRealTimers());

test.each([5000, 5500])('a countdown of %d ms shows zero for a second and then ends once', (lastPayTime) => {
  vi.useFakeTimers();
  const onEnd = vi.fn();
  mount(<PayCountdown lastPayTime={lastPayTime} loadedAt={Date.now()} onEnd={onEnd} />);
  expect(document.body.textContent).toContain('剩余付款时间0分5秒');
  wait(5000);
  expect(document.body.textContent).toContain('剩余付款时间0分0秒');
  expect(onEnd).not.toHaveBeenCalled();
  wait(5000);
  expect(onEnd).toHaveBeenCalledOnce();
});

test('a refused cancellation renews the order; an accepted one shows, also when its response is lost', async () => {
  const host = await startHost();
  await host.answers({ path: '/artorder/orderCancel', answer: { code: 0, ext: { msg: '商家已发货' } } });
  mount(<OverlayHost />);
  await openScreen(OrderDetail, { params: { orderId: 20010001 } });
  const cancel = async () => {
    await eventually(() => {
      press('取消订单');
      press('我意已决');
    });
  };
  await cancel();
  await shows('商家已发货');
  await hides('取消中');
  await eventually(async () => expect(await asked('/artorder/298/orderDetail')).toHaveLength(2));

  await host.answers({ path: '/artorder/orderCancel', afterWork: true, noAnswer: true });
  await cancel();
  await shows('已取消');
  await hides('剩余付款时间');
});

test.for([
  [undefined, '快件已到达杭州'],
  [false, '物流单查询暂无结果'],
] as const)('courier news with the result %s show as %s', async ([result, text]) => {
  const host = await startHost();
  const obj = { result, data: [{ context: '快件已到达杭州' }] };
  await host.answers({ path: '/kuaidi100/viewKuadi100ByOrder', answer: { code: 1, obj } });
  await openScreen(OrderDetail, { params: { orderId: 20010006 } });
  await shows(text);
});
