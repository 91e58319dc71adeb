import { addQuery } from 'pre_box';
import type { Id } from '@/component/common/house/HouseInfo';
import { UrlDispatcher, UserSession } from '@/services';
import type { MenuNode } from '@/services/session/PersonalCenter';

/** Of the house that is selected on the home feed. */
interface HouseIds {
  orderId?: Id;
  houseId?: Id;
}

/** What the entries need to know of the user's houses. */
export interface Houses extends HouseIds {
  /** The selected house lacks what an order needs, or there is none. */
  needComplete: boolean;
  /** How many houses the user has. */
  orderSize: number;
}

/** Asks the user to complete the house that the order is about. */
export type AskForHouse = (orderId: string) => void;

const mustLogIn = ({ mustLogin }: MenuNode) => mustLogin === 3;

/** A visitor is led to the log-in instead. */
async function mayOpen(node: MenuNode): Promise<boolean> {
  if (!mustLogIn(node) || (await UserSession.getToken())) return true;
  UrlDispatcher.push('native://user/login');
  return false;
}

/** What a house must be registered for. */
const needsHouse = new Set(['FUND_RECORD', 'MY_CONTRACT', 'MY_RIGHTS']);

/** Whether an entry opens also when the houses could not be loaded, though it is for the selected one. */
export const opensAnyway = ({ key }: MenuNode): boolean =>
  ['QUICK_REPAIRS', 'KVF', 'MY_WELFARE_FOR_OLD'].includes(key);

/** Whether an entry waits until the user's houses are known. */
export const waitsForHouses = (node: MenuNode): boolean =>
  needsHouse.has(node.key) || ['CHECKOUT', 'MY_WORK_SITE'].includes(node.key) || opensAnyway(node);

const opensWithoutHouse = new Set(['KVF_RN', 'USER_SHOPPING_CART', 'BY_FAVORITE', 'MY_TRACKS', 'MY_ORDER']);

/** Opens an entry of the mine page's header. */
export async function checkLoginStatus(
  node: MenuNode,
  { orderId, houseId, needComplete }: Omit<Houses, 'orderSize'>,
  askForHouse: AskForHouse,
): Promise<void> {
  const { key, openUrl } = node;
  if (!openUrl || !(await mayOpen(node))) return;
  const lacksHouse = key === 'CHECKOUT' ? !houseId : needComplete && !opensWithoutHouse.has(key);
  if (mustLogIn(node) && lacksHouse) {
    askForHouse(String(orderId ?? ''));
    return;
  }
  const localFrom = openUrl.includes('localFrom') ? undefined : 'UserHomePage';
  UrlDispatcher.push(
    addQuery(openUrl, { orderId: orderId ?? '', localFrom, customerHouseId: houseId || undefined }),
  );
}

/** Opens an entry below the header. */
export async function openFunction(
  node: MenuNode,
  { orderId, houseId, orderSize }: Omit<Houses, 'needComplete'>,
  gotoWorkSit: (url: string) => void,
  askForHouse: AskForHouse,
): Promise<void> {
  if (!node.openUrl || !(await mayOpen(node))) return;
  const url = addQuery(node.openUrl, {
    orderId: orderId || undefined,
    customerHouseId: houseId || undefined,
  });
  if (node.key === 'MY_WORK_SITE') gotoWorkSit(url);
  else if (needsHouse.has(node.key) && orderSize === 0) askForHouse(String(orderId ?? ''));
  else UrlDispatcher.push(url);
}
