import { startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { refreshPages } from '@/component/page';
import { store } from '../store';
import ArtProductDetail from './ArtProductDetail';

test('an original whose first variant is not made has no price until one is chosen', async () => {
  await startHost({ bundle: 'mall' });
  await openScreen(ArtProductDetail, { params: { worksId: 6118 }, store });
  await page.getByRole('button', { name: /^直接购买原作/ }).click();
  await shows('选择款式类别');
  expect(document.body.textContent).not.toContain('￥');
  await page.getByRole('radio', { name: '黑色' }).click();
  await shows('￥1060');
  await refreshPages();
  await expect.element(page.getByRole('radio', { name: '黑色' })).toBeChecked();
});
