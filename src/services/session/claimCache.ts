import { CacheUtil } from 'pre_box';
import { removeChatCache } from '../chat/chatKeys';
import { readBaseRequest } from './baseRequest';

const ownerKey = 'cacheOwner';

/**
 * What features keep on the device belongs to the person who is logged in: drafts, the chosen house, a payment.
 * Whoever logs in next finds only the marks that never expire, such as that a guide was seen.
 */
export async function claimCache(): Promise<void> {
  const { mobileNum } = (await readBaseRequest()) ?? {};
  if (!mobileNum) return;
  const owner = await new Promise<string | null>((resolve) => void CacheUtil.read(ownerKey, resolve));
  if (owner === mobileNum) return;
  if (owner) {
    await CacheUtil.removeExpiring();
    await removeChatCache();
  }
  CacheUtil.save(ownerKey, mobileNum, null);
}
