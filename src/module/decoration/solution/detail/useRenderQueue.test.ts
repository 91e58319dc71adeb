import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { readRenderQueue } from './useRenderQueue';

test.each([
  ['queued', 3, 'other'],
  ['under way', 1, 'other'],
  ['done', 2, 'nobody'],
  ['failed', 4, 'nobody'],
])('another solution beside a render that is %s', async (_, code, others) => {
  await startHost();
  AppUtils.setMemoryCache('MQTT_RENDER_PROGRESS', '3042');
  AppUtils.setMemoryCache('MQTT_DECORATION_RECORD', JSON.stringify({ code, message: {} }));
  expect([await readRenderQueue(3042), await readRenderQueue(3044)]).toEqual(['own', others]);
});
