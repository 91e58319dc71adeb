import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount, pressUnguarded, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { OverlayHost } from 'dovra-design/core';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import { DeliveryService } from '../DeliveryService';
import HardProgressPage from './HardProgressPage';

const CONFIRM = '/delivery/confirmNode';
const button = (name: string) => page.getByRole('button', { name, exact: true });

async function evaluate(nodeName: string) {
  await startHost();
  mount(<OverlayHost />);
  await openScreen(HardProgressPage, { params: { orderId: '10012987' } });
  await shows('已进行');
  await page.getByRole('tab', { name: nodeName }).click();
  await button('我要评价').click();
}

test('a complaint needs words, and they survive a failed save', async () => {
  await evaluate('水电阶段');
  await page.getByRole('radio', { name: '不满意' }).click();
  pressUnguarded('提交');
  await eventually(() => expect(told('showToast')).toEqual([['告诉我们哪些地方让您不满意吧', 'center']]));
  await page.getByRole('textbox').fill('插座太低');
  await host.answers({ path: CONFIRM, answer: { code: 0 } });
  await button('提交').click();
  await shows('服务开小差');
  await eventually(async () => {
    // Ignored while a save is under way, and gone after it.
    (button('提交').query() as HTMLElement | null)?.click();
    expect(await asked(CONFIRM)).toHaveLength(2);
  });
  await shows('很抱歉');
  expect((await asked(CONFIRM))[1]).toMatchObject({
    confirm: 0,
    comment: '插座太低',
    nodeId: 102,
    nextNodeId: 103,
  });
});

test.for([{}, { afterWork: true, noAnswer: true }])(
  'the invitation ends with the verdict, though the reload fails, when it is answered with %j',
  async (answer) => {
    await evaluate('开工交底');
    await host.answers({ path: CONFIRM, ...answer });
    await host.answers({ path: '/delivery/getHardDetail', answer: { code: 0 } });
    await button('提交').click();
    await button('好的').click();
    await hides('诚邀您的评价');
  },
);

function tap() {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  recoverPages();
  wait(0);
  vi.useRealTimers();
}

test('a tap asks for a node again once that has failed, not while it is on its way', async () => {
  await startHost();
  const nodes = pendingCalls<Awaited<ReturnType<typeof DeliveryService.getNodeDetailV2.send>>>();
  const send = vi.spyOn(DeliveryService.getNodeDetailV2, 'send').mockImplementation(nodes.request);
  await openScreen(HardProgressPage, { params: { orderId: '10012987' } });
  await eventually(() => expect(send).toHaveBeenCalledTimes(1));
  tap();
  expect(send).toHaveBeenCalledTimes(1);
  await nodes.resolve(0, { code: 0 });
  tap();
  expect(send).toHaveBeenCalledTimes(2);
  send.mockRestore();
});
