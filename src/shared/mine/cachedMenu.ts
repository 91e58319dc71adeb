import { CacheUtil, warn } from 'pre_box';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { readJson } from '@/component/common/utils/readJson';
import { FunNativeUtils, phoneNumberOf, type UserInfo } from '@/services';
import type { PersonalCenter } from '@/services/session/PersonalCenter';

/** Nothing for a visitor, and an empty text for a user without a phone number. */
async function ownPhoneNumber(): Promise<string | undefined> {
  const json = await new Promise<string>((resolve) => FunNativeUtils.queryUserInfo('true', resolve));
  const user = readJson<UserInfo>(json) ?? {};
  return Object.keys(user).length ? phoneNumberOf(user) : undefined;
}

const menuUnder = async (key: string) => (await CacheStorage.get<{ data?: PersonalCenter }>(key))?.data;

/** The last menu of this user, which is kept under their phone number. */
export async function readCachedMenu(): Promise<PersonalCenter | undefined> {
  const phone = await ownPhoneNumber();
  return phone ? menuUnder(phone) : undefined;
}

/** Shows the cached menu until the service's has come. Rejects without the latter. */
export async function loadMenu(
  request: Promise<PersonalCenter>,
  show: (menu: PersonalCenter) => void,
): Promise<PersonalCenter> {
  let isPending = true;
  readCachedMenu().then((cached) => cached && isPending && show(cached), warn);
  const menu = await request;
  isPending = false;
  show(menu);
  return menu;
}

export async function refreshCacheData(data: PersonalCenter): Promise<void> {
  const key = (await ownPhoneNumber()) ?? 'default_data';
  if (key && JSON.stringify(await menuUnder(key)) !== JSON.stringify(data)) CacheUtil.save(key, { data });
}
