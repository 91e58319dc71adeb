import { startHost } from '@sandbox/testing';
import { mount } from '@sandbox/testing/mount';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Press } from '../Press';
import { OverlayHost } from './OverlayHost';
import { ToastCore } from './ToastCore';

const root = (name: string, onPress = () => {}) => (
  <View key={name} aria-label={name} style={{ position: 'absolute', width: 300, height: 300 }}>
    <Press aria-label={`press ${name}`} onPress={onPress} style={{ flex: 1, backgroundColor: 'white' }} />
    <OverlayHost />
  </View>
);

test('a write covers the root in which it began, and a toast stands in the newest', async () => {
  onTestFinished(ToastCore.Uncover);
  const onPress = vi.fn();
  const { draw } = mount([root('form')]);
  flushSync(() => ToastCore.Cover());
  flushSync(() => draw([root('form'), root('article', onPress)]));
  flushSync(() => ToastCore.Info('保存成功'));
  const inRoot = (name: string) => page.getByLabelText(name, { exact: true });
  await expect.element(inRoot('form').getByLabelText('加载中')).toBeInTheDocument();
  await expect.element(inRoot('article').getByText('保存成功')).toBeVisible();
  await page.getByLabelText('press article').click();
  expect(onPress).toHaveBeenCalledOnce();

  flushSync(() => ToastCore.StopLoadingInFront());
  flushSync(() => draw([root('form')]));
  await expect.element(inRoot('form').getByLabelText('加载中')).toBeVisible();
});

test('a load that ends leaves the cover of a write in place', () => {
  onTestFinished(ToastCore.Uncover);
  mount([root('form')]);
  const isCovered = () => !document.elementFromPoint(150, 150)?.closest('[aria-label="press form"]');
  const steps = [ToastCore.Loading, ToastCore.Cover, ToastCore.StopLoading, ToastCore.Uncover];
  const covered = steps.map((step) => {
    flushSync(() => step());
    return isCovered();
  });
  expect(covered).toEqual([false, true, true, false]);
});

test('a toast whose last root closes at once is shown by the host', async () => {
  const phone = await startHost();
  const { draw } = mount([root('form')]);
  flushSync(() => ToastCore.Success('保存成功'));
  flushSync(() => draw([]));
  expect(phone.log).toContainEqual(
    expect.objectContaining({ operation: 'showToast', args: ['保存成功', 'center'] }),
  );
});
