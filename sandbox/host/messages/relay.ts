import type { Host } from '../Host';
import { openWeb } from '../links';

/** The token has expired: the person is signed out and led to the log-in page. */
export async function logInAgain(host: Host): Promise<void> {
  await host.logOut();
  await host.askForLogIn();
}

/** Messages that are meant for the host itself as well. */
const heard: Record<string, (host: Host, payload: Record<string, string>) => void> = {
  action_kickoff_reLogin: (host) => void logInAgain(host),
  'message.decoration.submit.design.demand': ({ screen }, { title }) => screen.toast?.(`已发送：${title}`),
  'message.decoration.submit.design.webview': (host, { url }) => openWeb(host, url),
  'message.decoration.submit.design.download': (host, { url }) => openWeb(host, url),
  'message.decoration.submit.design.send': ({ screen }) => screen.toast?.('已发送给客户'),
  'message.decoration.submit.design.share': ({ screen }) => screen.toast?.('已分享给客户'),
};

/** Carries a bundle's message to every running bundle, its own included. */
export function relay(host: Host, action: string, data: string): void {
  const payload = JSON.parse(data);
  void host.send(action, payload);
  if (Object.hasOwn(heard, action)) heard[action](host, payload);
}
