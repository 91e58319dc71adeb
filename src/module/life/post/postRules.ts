import { PreDimens } from 'pre_box';
import { sessionToken } from '@/services/session/baseRequest';
import { ofPerson } from '@/services/session/ofPerson';
import type { ShareOrderComment, ShareOrderPost } from '@/shared/life/records';

/** A list that was asked for before the praise doesn't know of it yet. One for a visitor counts it, but doesn't mark it. */
const praisedHere = ofPerson(() => new Set<string>());
const keyOf = ({ shareOrderId, type }: Pick<ShareOrderPost, 'shareOrderId' | 'type'>) =>
  `${shareOrderId}:${type}`;

export const notePraise = (post: Pick<ShareOrderPost, 'shareOrderId' | 'type'>) =>
  void praisedHere.current.add(keyOf(post));

export function praiseOf(post: ShareOrderPost) {
  const { praised, praiseNum, buildingTopicData } = post;
  const isCounted = String(praised) === '1' || Boolean(buildingTopicData?.praiseTag);
  const isNew = !isCounted && Boolean(sessionToken()) && praisedHere.current.has(keyOf(post));
  return { isLiked: isCounted || isNew, count: (praiseNum ?? 0) + Number(isNew) };
}

/** The `officialFlag` of the user's own reply to the record. */
export const getOfficialFlag = ({ userNickName }: ShareOrderComment, officialName?: string | null) =>
  officialName && userNickName === officialName ? 2 : 0;

export function pictureSide(count: number): number {
  const third = (PreDimens.fill_width - PreDimens.p90) / 3;
  if (count === 1) return 2 * third + PreDimens.p15;
  return count === 4 ? third + 2 : third;
}
