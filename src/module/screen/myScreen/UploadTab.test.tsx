import { startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { UserScreenService } from '../service/UserScreenService';
import { UploadTab } from './UploadTab';

const tip = '图片免费存储数量有限';

test('a touch beside buttons and cards closes the tips', async () => {
  await startHost({ bundle: 'screen' });
  await openScreen(() => <UploadTab emptyKind="uploads" />);
  await page.getByRole('button', { name: '上传空间说明' }).click();
  await shows(tip);
  await page.getByRole('button', { name: '编辑' }).click();
  await page.getByRole('checkbox').last().click();
  await expect.element(page.getByRole('checkbox').last()).toBeChecked();
  await shows(tip);
  await page.getByText('上传空间已用').click();
  await hides(tip);
});

const lost = { afterWork: true, noAnswer: true };
const photo =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('a photo is stored once, and a picture deleted, also when the response gets lost', async () => {
  const host = await startHost({ bundle: 'screen' });
  const stored = async () => (await UserScreenService.queryUserCustomUsageRate()).used;
  const [before, [screen]] = [await stored(), await UserScreenService.queryScreenList()];
  await host.answers({ path: '/userScreen/addPersonalWorkPush', ...lost });
  await UserScreenService.addPersonalWorkPush(photo, [screen.macId], () => {});
  expect(await stored()).toBe(Number(before) + 1);

  await host.answers({ path: '/userScreen/batchDeletePersonalWorks', ...lost });
  await openScreen(() => <UploadTab emptyKind="uploads" />);
  await page.getByRole('button', { name: '编辑' }).click();
  const pictures = page.getByRole('checkbox');
  const count = pictures.elements().length;
  await pictures.first().click();
  await page.getByText('删除所选').click();
  await eventually(async () => expect(await stored()).toBe(before));
  await page.getByRole('button', { name: '编辑' }).click();
  await eventually(() => expect(pictures.elements()).toHaveLength(count - 1));
});
