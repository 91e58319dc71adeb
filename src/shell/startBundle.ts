import {
  type BundleName,
  events,
  isConnected,
  leaveFieldsWithKeyboard,
  onComeback,
  repeatBarStyle,
  setting,
} from '@kelvra/platform';
import { askAgain, explainFailures, overlay, repeatWhileLoading, retryPictures } from 'dovra-design/core';
import { ExpiringStore, Logger, NavigatorStack, silenceConsole, warn } from 'pre_box';
import { AppRegistry } from 'react-native';
import { recoverPages, refreshPages, tapTime } from '@/component/page/PageScope';
import { repeatLoads } from '@/component/page/repeatLoads';
import { hearMessages } from '@/services/bus/hearMessages';
import { keepRenderHeard } from '@/services/mqtt/renderTopic';
import { isLogInMissed, readBaseRequest } from '@/services/session/baseRequest';
import { noteHostAct, noteReappearance, noteReturn } from '@/services/session/logInTurn';
import { PageAnalytics } from '@/services/tracking';
import { type BundleConfig, createBundleRoot } from './createBundleRoot';
import { initSentry } from './initSentry';
import '@/services/link/UrlDispatcher';

/** What a bundle keeps out of the phone's log once it is shown. */
const silenced: Record<BundleName, Parameters<typeof silenceConsole>[0]> = {
  decoration: ['log', 'info', 'warn', 'error'],
  home: ['log', 'info', 'warn', 'error'],
  im: ['log', 'info', 'warn', 'error'],
  screen: ['log', 'info', 'warn', 'error'],
  life: ['log', 'info', 'warn'],
  mall: ['log', 'info', 'warn'],
  user: ['log', 'info', 'warn'],
};

/** Registers the bundle's root with the host application, under the bundle's name. */
export function startBundle(config: BundleConfig): void {
  Object.assign(globalThis, { NavigatorStack });
  initSentry(config.name);
  PageAnalytics(config.routes);
  // Before the roots hear of it, so that they begin with an empty store.
  events.addListener('newPerson', () => {
    config.store?.reset();
    overlay.clear();
    ExpiringStore.forgetRead();
  });
  leaveFieldsWithKeyboard();
  explainFailures(() => (isLogInMissed() ? '登录已过期，请重新登录' : undefined));
  repeatWhileLoading(repeatLoads);
  // What the ended session was refused, the open pages ask for again.
  const logIn = async () => {
    await readBaseRequest();
    await refreshPages();
    // By then the states of the pages that have loaded are gone.
    setTimeout(askAgain);
  };
  const appear = (bundle: BundleName) => () => {
    noteReappearance();
    if (bundle === config.name) repeatBarStyle();
    recoverPages();
  };
  // As if the person tapped on all that says that it has failed: the rest follows as after any tap.
  onComeback(async () => {
    if (!(await isConnected())) return;
    noteReturn();
    retryPictures();
    askAgain();
    recoverPages(tapTime);
  });
  hearMessages({
    action_user_login: () => void logIn().catch(warn),
    payResult: noteHostAct,
    action_decoration_bundle_appear: appear('decoration'),
    action_home_bundle_appear: appear('home'),
    action_im_bundle_appear: appear('im'),
    action_life_bundle_appear: appear('life'),
    action_mall_bundle_appear: appear('mall'),
    action_screen_bundle_appear: appear('screen'),
    action_user_bundle_appear: appear('user'),
  });
  void keepRenderHeard().catch(warn);
  const BundleRoot = createBundleRoot(config);
  AppRegistry.registerComponent(config.name, () => {
    Logger.disableYellowBox();
    if (!setting('keepConsole')) silenceConsole(silenced[config.name]);
    return BundleRoot;
  });
}
