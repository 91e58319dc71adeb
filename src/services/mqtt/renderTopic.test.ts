/*
 * Follows one awaited render through `keepRenderHeard`: the topic is announced again after each
 * wait until the unsubscribe message ends the chain. Only the timeouts are faked, and only after
 * start-up, so the start-up itself runs on real time.
 */
import { afterStartUp } from '@kelvra/platform';
import { startHost, told } from '@sandbox/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { keepRenderHeard, renderTopic } from './renderTopic';

const LISTEN = 'MQTT_HOME_DECORATION_LISTEN_TOPIC';

test('a bundle that opens while a render is awaited announces its topic until it has come', async () => {
  const phone = await startHost({ bundle: 'life' });
  const topic = await renderTopic();
  AppUtils.setMemoryCache('MQTT_RENDER_PROGRESS', '3042');
  await afterStartUp();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await keepRenderHeard();

  const announced = async () => {
    // Exactly one wait of `REPEAT_TIME`, so each call lets one announcement through at most.
    // `told` accumulates: 1, then 2, and still 2 after the unsubscribe message.
    vi.advanceTimersByTime(40_000);
    // The bundle hears its own message before this one.
    await phone.send('action_message_count');
    return told('sendMessage').filter(([action]) => action === LISTEN);
  };
  expect(await announced()).toEqual([[LISTEN, JSON.stringify({ topic })]]);
  expect(await announced()).toHaveLength(2);
  await phone.send('MQTT_UNSUBCRIBE_TOPIC');
  expect(await announced()).toHaveLength(2);
});
