import {
  bundleName,
  host,
  type OpenRoute,
  type RouteArguments,
  type RouteName,
  uncheckedRoute,
} from '@kelvra/platform';
import { Message } from 'dovra-design';
import { dispatchOtherLinks } from 'dovra-design/core';
import { ApiConfigs } from '../address/ApiConfigs';
import { MessageAction } from '../bus/MessageAction';
import { FunNativeUtils } from '../host/FunNativeUtils';
import { EventCollector, EventFunc } from '../tracking';

interface Navigator {
  navigate: OpenRoute;
}

/** A link that is written out in the code is a route name or has a scheme; any other string passes. */
type Link<Url extends string> = Url extends `rn://${string}`
  ? 'Build rn:// links with routeLink()'
  : Url extends `${string}://${string}` | ''
    ? Url
    : Record<never, never> extends Record<Url, true>
      ? Url
      : RouteName;

type LinkArguments<Url> = [Url] extends [RouteName]
  ? [navigation: Navigator | null | undefined, ...RouteArguments<Url>]
  : [navigation?: Navigator | null, params?: object | null];

/** What a piece of a live-camera link must contain to be taken for one of its values. */
const cameraMarks = {
  token: 'token=',
  sn: 'sn=',
  type: 'type=',
  orderId: 'orderId',
  deviceVersion: 'deviceVersion',
};

function openLiveCamera(rest: string): void {
  const query = rest.split('?')[1];
  if (query === undefined) return;
  const values: Record<string, string | undefined> = {};
  for (const piece of query.split('&')) {
    const name = Object.entries(cameraMarks).find(([, mark]) => piece.includes(mark))?.[0];
    if (name) values[name] = piece.split('=')[1];
  }
  const { orderId = 0, ...camera } = values;
  if (bundleName() !== 'decoration') {
    EventFunc({ name: '打开摄像头', dispatch: EventCollector.dispatchEvent })({ orderId });
  }
  FunNativeUtils.redirectStuffLivePage(JSON.stringify(camera));
}

/** Turns a link, as cards, menus and the service give it, into an action. */
export const UrlDispatcher = {
  push<Url extends string>(
    link: Url extends Link<Url> ? Url : Link<Url>,
    ...[navigation, params]: LinkArguments<Url>
  ): void {
    const url: string = link;
    // A record of the service may lack its link.
    if (!url) return;
    const [scheme, rest] = url.split('://');
    if (rest === undefined) {
      navigation?.navigate(uncheckedRoute(url), { ...params });
      return;
    }
    const isHome = bundleName() === 'home';
    const target = isHome ? rest.split('?')[0]! : rest;
    if (scheme === 'h5') FunNativeUtils.redirectWebPage(`${ApiConfigs.activityHostWeb}/#/${rest}`);
    else if (scheme === 'tab') Message.sendMessage(MessageAction.HOME_PAGE_TAB_CHANGE, { tab: target });
    else if (scheme === 'tel') FunNativeUtils.phone(target);
    else if (isHome && /^https?$/.test(scheme!)) FunNativeUtils.redirectWebPage(url);
    else if (rest.includes('placeVideo')) openLiveCamera(rest);
    else if (rest.includes('ServiceChat')) FunNativeUtils.redirectService('{chatSkillGroup:0}');
    else host.DovraDesign?.pushNative?.(url);
  },
};

dispatchOtherLinks((url) => UrlDispatcher.push(url));
