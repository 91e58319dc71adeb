import { expect, test } from './phone.mts';

test('a person leaves a page the way that the phone has for it', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/CityPick');
  await phone.see('上海市');
  await phone.leavePage();
  await expect
    .poll(() => phone.host.log.map(({ operation }) => operation))
    .toEqual(expect.arrayContaining([expect.stringMatching(/^(finish|pop)/)]));
});
