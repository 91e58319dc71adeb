import { host, type OpenRoute, type RouteArguments, type RouteTarget } from '@kelvra/platform';

type OpenLink = (url: string) => void;

const openInHost: OpenLink = (url) => host.DovraDesign?.pushNative?.(url);

let openOtherLink = openInHost;

/** The bundle's link dispatcher takes the links that are neither rn:// nor native://. */
export function dispatchOtherLinks(open: OpenLink): void {
  openOtherLink = open;
}

export const Router = {
  /** Only the prefix decides: the query of an rn:// link may contain arbitrary text. */
  push(url: string): void {
    if (/^(rn|native):\/\//.test(url)) openInHost(url);
    else openOtherLink(url);
  },

  navigate<Name extends RouteTarget>(
    navigation: { navigate: OpenRoute },
    routeName: Name,
    ...params: RouteArguments<Name>
  ): void {
    navigation.navigate(routeName, ...params);
  },
};
