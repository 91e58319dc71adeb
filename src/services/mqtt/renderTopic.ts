import { afterStartUp, host } from '@kelvra/platform';
import { Message } from 'dovra-design';
import { hearMessages } from '../bus/hearMessages';
import { readBaseRequest } from '../session/baseRequest';
import { UserSession } from '../session/UserSession';

/** ms. The broker drops a client that has been silent for 90 s. */
const REPEAT_TIME = 40_000;

/** One topic a user, so the home bundle keeps hearing a render over several visits. */
export async function renderTopic(): Promise<string> {
  const { default: sha256 } = await import('crypto-js/sha256');
  const token = await UserSession.getToken();
  return sha256(token || ((await readBaseRequest())?.deviceToken ?? '')).toString();
}

/**
 * `home` listens to the broker, but Android stops the timers of what is covered, and with them its pings. So while a
 * render is awaited, the bundle in front announces the topic again and again, on which `home` sends something.
 */
export async function keepRenderHeard(): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const repeatLater = (topic?: string) => {
    clearTimeout(timer);
    // The message comes back to its sender, and so begins the next wait.
    const repeat = (topic: string) => Message.sendMessage('MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic });
    timer = topic ? setTimeout(repeat, REPEAT_TIME, topic) : undefined;
  };
  hearMessages({
    MQTT_HOME_DECORATION_LISTEN_TOPIC: ({ topic }) => repeatLater(topic),
    MQTT_UNSUBCRIBE_TOPIC: () => repeatLater(),
  });
  await afterStartUp();
  const isAwaited = await host.NativeUtil?.getMemoryCache?.('MQTT_RENDER_PROGRESS');
  if (isAwaited && !timer) repeatLater(await renderTopic());
}
