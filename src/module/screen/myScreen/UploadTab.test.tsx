import { startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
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
