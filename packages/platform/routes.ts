import type { BundleName } from './bundle';

declare global {
  /** Bundle to the names of its pages, built or not. Filled by src/shell/routeNames.ts. */
  interface RouteNames {}
  /** Bundle to its route table. Filled by each bundle's routes.ts. */
  interface RouteTables {}
}

export type RouteName = RouteNames[BundleName];

declare const unchecked: unique symbol;
export type UncheckedRoute = string & { [unchecked]: true };

/** For a name that is only known at run time, such as one from the service. Its params go unchecked too. */
export const uncheckedRoute = (routeName: string) => routeName as UncheckedRoute;

export type RouteTarget = RouteName | UncheckedRoute;

/** Every page may be given these. */
export interface CommonParams {
  /** The page that opened it. */
  localFrom?: string;
  fromNative?: boolean;
}

/**
 * A component whose return type is left alone. Asking for it makes TypeScript read the body, which fails
 * with a circular reference when two pages open each other.
 */
export type ComponentOf<Props> = ((props: Props) => void) | (new (props: Props) => object);

type PropsOf<Screen> = Screen extends new (
  props: infer Props,
) => object
  ? Props
  : Screen extends (props: infer Props) => void
    ? Props
    : never;

type DeclaredParams<Props> = Props extends { navigation: { state: { params?: infer P } } }
  ? string extends keyof P
    ? CommonParams
    : P & Omit<CommonParams, keyof P>
  : CommonParams;

/** The params that a bundle's page declares; any object while the page is not in the bundle's table. */
export type ParamsIn<Bundle extends BundleName, Name> = Name extends keyof RouteTables[Bundle]
  ? RouteTables[Bundle][Name] extends { screen: () => Promise<{ default: infer Screen }> }
    ? DeclaredParams<PropsOf<Screen>>
    : never
  : object;

/** A name that several bundles have takes the params of any of their pages. */
export type RouteParams<Name> = Name extends UncheckedRoute
  ? object
  : { [Bundle in BundleName]: Name extends RouteNames[Bundle] ? ParamsIn<Bundle, Name> : never }[BundleName];

/** The params as an argument, which can be left out when none of them is required. */
export type ParamsArgument<P> = Record<never, never> extends P ? [params?: P] : [params: P];
export type RouteArguments<Name> = ParamsArgument<RouteParams<Name>>;

/** `open('CityPick', params)` */
export type OpenRoute = <Name extends RouteTarget>(routeName: Name, ...params: RouteArguments<Name>) => void;
