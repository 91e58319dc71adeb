/** Takes the pictures of the README, docs/phone.jpg and docs/features.jpg, from the built client. */
import { join, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { tsImport } from 'tsx/esm/api';
import { findBrowser } from './findBrowser.mjs';

const root = resolve(import.meta.dirname, '..');
const design = 'programId=3042&orderId=10013633';

/** Each phone: a link, or without one the home; a text to wait for; then what to tap. */
const pictures = {
  'phone.jpg': [
    ['', '方案已确认，待签约', '好的'],
    ['rn://decoration/HousePropertyPage', '苏州市'],
    ['', '方案已确认，待签约', '好的', '装修进度'],
    ['rn://im/ChatRoom', '合同在哪里签'],
    ['', '方案已确认，待签约', '好的', '我的'],
  ],
  'features.jpg': [
    [`rn://decoration/SolutionDetailPage?${design}`, '设计理念', '知道了'],
    [`rn://decoration/DecorateSelectionPage?${design}`, '选配明细'],
    ['rn://decoration/WholeDetailedListPage?orderId=10013633', '开关插座'],
    ['rn://mall/Home', '装饰画'],
    ['rn://life/NewHomeSun', '住满一年来交作业'],
  ],
};

const { startService } = await tsImport('../sandbox/service/index.ts', import.meta.url);
const service = await startService({ port: 0, client: 'dist' });
const browser = await chromium.launch({ executablePath: findBrowser() });

async function takePhone([link, text, ...taps]) {
  const page = await browser.newPage({ viewport: { width: 1500, height: 900 }, deviceScaleFactor: 2 });
  await page.goto(`${service.url}/?${new URLSearchParams(link && { open: link })}`);
  const bundle = page.frameLocator(`iframe[name=${link.split('/')[2] ?? 'home'}]`);
  await bundle.getByText(text).first().waitFor();
  for (const name of taps) {
    const target = bundle
      .getByRole('button', { name, exact: true })
      .or(bundle.getByText(name, { exact: true }));
    await target.filter({ visible: true }).last().click();
    await page.waitForTimeout(1000);
  }
  // Pictures load, and what slides or fades in comes to rest.
  await page.waitForTimeout(3000);
  const screen = await page.locator('.screen').screenshot();
  await page.close();
  return `data:image/png;base64,${screen.toString('base64')}`;
}

for (const [file, phones] of Object.entries(pictures)) {
  const screens = [];
  for (const phone of phones) screens.push(await takePhone(phone));
  const page = await browser.newPage({ viewport: { width: 1500, height: 640 } });
  await page.setContent(`
    <style>
      body { display: flex; gap: 16px; justify-content: center; margin: 0; padding: 20px; background: #f4f1ed }
      img { width: 270px; border: 5px solid #1c1a18; border-radius: 34px }
    </style>
    ${screens.map((screen) => `<img src="${screen}">`).join('')}`);
  await page.screenshot({ path: join(root, 'docs', file), quality: 85 });
}
await browser.close();
await service.close();
