import type { BundleName, ParamsArgument, ParamsIn } from '@kelvra/platform';
import { addQuery } from 'pre_box';

type QueryValue = string | number | boolean | undefined;
type Query<P> = keyof P extends never ? Record<string, QueryValue> : { [Key in keyof P]: QueryValue };

/** Pages that links call by another name. */
const aliases: Record<string, string | undefined> = { 'im/ChatRoom': 'im/chat' };

const address = (bundle: string, routeName: string) =>
  `rn://${aliases[`${bundle}/${routeName}`] ?? `${bundle}/${routeName}`}`;

/** The link to a bundle's page, for `UrlDispatcher.push`. The page gets every value as a string. */
export const routeLink = <Bundle extends BundleName, Name extends RouteNames[Bundle]>(
  bundle: Bundle,
  routeName: Name,
  ...[params]: ParamsArgument<Query<ParamsIn<Bundle, Name>>>
): string => addQuery(address(bundle, routeName), params ?? {});

/** The same with the params as `jsonObj`, so that they keep their types and may be nested. */
export const jsonRouteLink = <Bundle extends BundleName, Name extends RouteNames[Bundle]>(
  bundle: Bundle,
  routeName: Name,
  params: ParamsIn<Bundle, Name>,
): string => addQuery(address(bundle, routeName), { jsonObj: JSON.stringify(params) });
