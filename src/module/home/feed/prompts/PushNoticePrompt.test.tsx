import { textStore } from '@kelvra/platform';
import { told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { openPhone } from '../../phone.testing';
import { store } from '../../store';
import { PushNoticePrompt } from './PushNoticePrompt';

const guideKey = 'com.kelvra.cs.guide.cache.key2';
const declinedKey = 'saveCancelNotificationRight';

const open = (notifications: boolean) =>
  openPhone({ permissions: { notifications, camera: true, photos: true } });

const draw = () => mount(<PushNoticePrompt />, store);
const title = page.getByText('开启推送通知', { exact: true });

test('the guide shows once, and the prompt for notices only behind it', async () => {
  await open(false);
  draw();
  await expect.element(page.getByText('客服系统全新升级')).toBeVisible();
  expect(title.elements()).toEqual([]);
  (page.getByText('好的').element() as HTMLElement).click();
  await expect.element(title).toBeVisible();
  expect(page.getByText('客服系统全新升级').elements()).toEqual([]);
  expect(await CacheStorage.get(guideKey)).toBe(true);

  press('先不开');
  await eventually(() => expect(title.elements()).toEqual([]));
  await eventually(async () => expect(await textStore.getItem(declinedKey)).toBe('saveCancelNotification'));
});

test.each([
  ['notices are on', true, false],
  ['the user has declined before', false, true],
])('no prompt when %s', async (_, notifications, hasDeclined) => {
  await open(notifications);
  CacheStorage.save(guideKey, true, null);
  if (hasDeclined) await textStore.setItem(declinedKey, 'saveCancelNotification');
  draw();
  await eventually(() => expect(told('areNotificationsEnabled')).toHaveLength(1));
  await new Promise(requestAnimationFrame);
  expect(page.getByRole('dialog').elements()).toEqual([]);
});
