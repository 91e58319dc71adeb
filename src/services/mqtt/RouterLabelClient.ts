import { events, phoneOS, setting } from '@kelvra/platform';
import { log, warn } from 'pre_box';
import { readBaseRequest } from '../session/baseRequest';
import { UserSession } from '../session/UserSession';
import { takeLabelFrom } from './routingLabel';
import { TagCollector } from './TagCollector';

let collector: TagCollector | undefined;

/**
 * Asks once for the routing label of the user who is logged in now, and again when the session passes to another. A
 * visitor's bundle goes without a label until it starts again.
 */
export async function tagConnect(): Promise<void> {
  if (collector) return;
  const own = TagCollector.newInstance();
  collector = own;
  takeLabelFrom(own);
  const change = events.addListener('newPerson', () => {
    change.remove();
    own.close();
    collector = undefined;
    void tagConnect();
  });
  try {
    const base = await readBaseRequest();
    const user = await UserSession.getUserInfo();
    if (!user.isLogin || own !== collector) return;
    own
      .user(user.accessToken, user.nickName, user.moblieNumber || user.bookPhoneNumber)
      .client('dovra_app', phoneOS(), base?.appVersion)
      .connect(setting('labelBrokerUrl'), {
        username: 'dovra_app',
        password: setting('labelBrokerPassword'),
        reconnectPeriod: 300_000,
      })
      .tag((label) => log('tag =>', label));
  } catch (error) {
    warn(error);
  }
}

export { getTag } from './routingLabel';
