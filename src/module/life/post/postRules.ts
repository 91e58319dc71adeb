import { PreDimens } from 'pre_box';
import type { ShareOrderComment, ShareOrderPost } from '@/shared/life/records';

/** A post with what this page has added to it since it was loaded. */
export type ShownPost = ShareOrderPost & { isPraisedHere?: boolean };

export const praiseOf = ({ praised, praiseNum, isPraisedHere = false, buildingTopicData }: ShownPost) => ({
  isLiked: isPraisedHere || String(praised) === '1' || Boolean(buildingTopicData?.praiseTag),
  count: (praiseNum ?? 0) + Number(isPraisedHere),
});

/** The `officialFlag` of the user's own reply to the record. */
export const getOfficialFlag = ({ userNickName }: ShareOrderComment, officialName?: string | null) =>
  officialName && userNickName === officialName ? 2 : 0;

export function pictureSide(count: number): number {
  const third = (PreDimens.fill_width - PreDimens.p90) / 3;
  if (count === 1) return 2 * third + PreDimens.p15;
  return count === 4 ? third + 2 : third;
}
