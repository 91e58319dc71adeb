import { expect, type Journey } from '../journey';

/** From the home's card and back to it. */
export async function consentToStart(phone: Journey) {
  const app = phone.bundle('decoration');
  await phone.bundle('home').tap('确认开工');
  await app.tap('清单确认无误，我同意开工');
  await app.tap('同意开工');
  await app.tap('我知道了');
}

/** Fills the open repair form with a text and a photo, and submits it. */
export async function askForRepair(phone: Journey, os = 'android') {
  const app = phone.bundle('decoration');
  await app.getByPlaceholder('请简单描述您的问题').fill('阳台推拉门关不严');
  await app.tap('添加图片');
  if (os === 'ios') {
    // There the album is the host's page.
    await phone.host.button(/\./).first().click();
    await phone.host.tap('完成(1)');
  } else {
    await app.getByRole('checkbox', { name: /\./ }).first().click();
    await app.tap(/^确定/);
  }
  await expect(app.button(/^删除/)).toBeVisible();
  await app.tap('提交');
  await app.see('提交成功');
}
