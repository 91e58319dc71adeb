import type { Screen } from '../records';

type States = Pick<Screen, 'facilityState' | 'bindState'>;

export const isApproved = ({ bindState }: States) => bindState === 1;
export const isOnline = ({ facilityState }: States) => facilityState === 1;
export const isUsable = (screen: States) => isOnline(screen) && isApproved(screen);

export const usableFirst = (screens: Screen[]) => [
  ...screens.filter(isUsable),
  ...screens.filter((screen) => !isUsable(screen)),
];

export const onlineText = (screen: States) => (isOnline(screen) ? '在线' : '离线');
export const screenState = (screen: States) => (screen.bindState === 2 ? '审核中' : onlineText(screen));

/** A MAC address becomes part of a topic, where these signs would reach other people's screens. */
export const isSafeMac = (mac: unknown) => typeof mac === 'string' && /^[^+#/\0]+$/.test(mac);

export const commandTopic = (mac: string, command: string) => `1/${mac}/1/1/${command}`;

export const codeOf = ({ macId, productId }: Screen) => `${macId}:${productId}`;

/** MAC addresses hold colons themselves, so the product starts after the last one. */
export function readCode(text: string) {
  const [, macId, productId] = /^(.+):([^:/]+)$/.exec(text) ?? [];
  return isSafeMac(macId) ? { macId, productId } : undefined;
}
