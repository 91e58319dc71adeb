import { expect, test } from './phone.mts';

const dark = ['rn://decoration/RightsPublicityPage?orderId=10013633', 'light-content'] as const;
const light = ['rn://user/HomeSystemMessage', 'dark-content'] as const;

for (const [[page, clock], [other, otherClock]] of [
  [dark, light],
  [light, dark],
]) {
  test(`${page} has its ${clock} again after another bundle has closed`, async ({ openPhone, os }) => {
    test.skip(os !== 'ios', 'Each page of the host has a clock of its own there.');
    const phone = await openPhone(page);
    await expect.poll(() => phone.app.clock).toBe(clock);
    await phone.openLink(other);
    await expect.poll(() => phone.app.clock).toBe(otherClock);
    await phone.leavePage();
    await expect.poll(() => phone.app.clock).toBe(clock);
  });
}
