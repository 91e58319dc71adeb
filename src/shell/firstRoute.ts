import { type BundleName, type ParamsIn, phoneOS, type UncheckedRoute } from '@kelvra/platform';
import { Logger, type Params, SchemeUtils } from 'pre_box';

/** What the host application starts a bundle with. */
export interface LaunchProps {
  /** Page index, as an Android host names it. */
  extra_int_rn?: number;
  /** Page index, as an iOS host names it. */
  pageIndex?: number;
  /** Route URL of the first page. */
  app_router?: string;
  rn_uri?: string;
  pageName?: string;
  [entry: string]: unknown;
}

export interface FirstRoute {
  routeName: string;
  params?: Params;
  /** Opens only where the root would stay empty otherwise. */
  isFallback?: boolean;
}

/** A page of the bundle with its params, whose values are whatever the host sent. */
type FirstRouteOf<Bundle extends BundleName> =
  | { routeName: UncheckedRoute; params?: Params }
  | {
      [Name in RouteNames[Bundle]]: { routeName: Name } & LaunchParams<ParamsIn<Bundle, Name>>;
    }[RouteNames[Bundle]];

type LaunchParams<P> = keyof P extends never
  ? { params?: Params }
  : Record<never, never> extends P
    ? { params?: { [Key in keyof P]: unknown } }
    : { params: { [Key in keyof P]: unknown } };

/** Returning nothing means that the launch names no readable page; the bundle keeps what it shows. */
export type ChooseRoute<Route = FirstRoute> = (
  launch: LaunchProps,
) => Route | undefined | Promise<Route | undefined>;

function readObject(json: string): Params {
  const value: unknown = JSON.parse(json);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error('not an object');
  return value as Params;
}

/** The senders don't encode the JSON, so its texts may hold the "&" and "?" that part a query. */
function readJsonObj(url: string, value: string): Params {
  try {
    return readObject(url.split(/[?&]jsonObj=(.*)/s)[1]);
  } catch {
    return readObject(value);
  }
}

/** Reads rn://bundle/Page?…; `renamed` holds page names that links use for a route of another name. */
export function schemeRouter(url: unknown, renamed = new Map<string, string>()): FirstRoute | undefined {
  if (!url) return undefined;
  Logger.log('app_router', url);
  let route: FirstRoute | undefined;
  SchemeUtils.parseScheme(String(url), (_bundle, page, query) => {
    const params = 'jsonObj' in query ? readJsonObj(String(url), query.jsonObj) : query;
    route = { routeName: renamed.get(page) ?? page, params: { ...params, fromNative: true } };
  });
  return route;
}

interface PageIndexes<Bundle extends BundleName> {
  [pageIndex: number]: ChooseRoute<FirstRouteOf<Bundle>>;
  /** For an index that the table lacks. */
  otherwise?: ChooseRoute<FirstRouteOf<Bundle>>;
}

const routeUrlIndex = 100;
const unreadableLink: FirstRoute = { routeName: 'NoRouterEmptyPage', isFallback: true };

/** For bundles that the host opens at a page index; one index stands for a route URL. */
export const byPageIndex =
  <Bundle extends BundleName>(
    pages: PageIndexes<Bundle>,
    renamed?: Map<string, RouteNames[Bundle]>,
  ): ChooseRoute =>
  (launch) => {
    const index = Number(phoneOS() === 'android' ? launch.extra_int_rn : launch.pageIndex);
    if (index === routeUrlIndex) return schemeRouter(launch.app_router, renamed) ?? unreadableLink;
    const choose = pages[index] ?? pages.otherwise;
    return choose ? choose(launch) : { routeName: 'NoRouterEmptyPage' };
  };

/** For bundles that the host opens at their home page or at a route URL. */
export const byRouteUrl =
  <Bundle extends BundleName>(
    homeRoute: RouteNames[Bundle] | UncheckedRoute,
    renamed?: Map<string, RouteNames[Bundle]>,
  ): ChooseRoute =>
  ({ app_router }) =>
    schemeRouter(app_router, renamed) ?? { routeName: homeRoute };

/** The named launch props as a page's params. */
export const entryValues = <Name extends string>(launch: LaunchProps, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, launch[name]])) as Record<Name, unknown>;
