import { startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import type { ScreenProps } from 'pre_box';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../store';
import ArtProductDetail from './ArtProductDetail';

const Screen = (props: ScreenProps<{ worksId: number }>) => (
  <Provider store={store as never}>
    <ArtProductDetail {...props} />
  </Provider>
);

test('an original whose first variant is not made has no price until one is chosen', async () => {
  await startHost({ bundle: 'mall' });
  await openScreen(Screen, { params: { worksId: 6118 } });
  await page.getByRole('button', { name: /^直接购买原作/ }).click();
  await shows('选择款式类别');
  expect(document.body.textContent).not.toContain('￥');
  await page.getByRole('radio', { name: '黑色' }).click();
  await shows('￥1060');
});
