import { expect, test } from './phone.mts';

test('a dark page has its white clock again after another bundle has closed', async ({ openPhone, os }) => {
  test.skip(os !== 'ios', 'Each page of the host has a clock of its own there.');
  const phone = await openPhone('rn://decoration/RightsPublicityPage?orderId=10013633');
  await phone.see('权益说明');
  const shown: string[] = [];
  phone.phone.context.nativeModuleProxy.StatusBarManager.setStyle = (style: string) => shown.push(style);
  await phone.host.reappear('decoration');
  await expect.poll(() => shown.at(-1)).toBe('light-content');
});
