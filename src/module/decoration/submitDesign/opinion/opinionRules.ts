import { sameId } from '@/services';
import type { Opinion, OpinionSpace, OpinionSubject, OpinionTag, SolutionLook } from './Opinion';

const statusTexts: Record<number, string | undefined> = {
  1: '待提交',
  2: '待确认',
  3: '设计中',
  4: '已完成',
};

export const getStatus = (status = 0) => ({
  text: statusTexts[status] ?? '',
  isWaiting: status <= 2,
  isEditable: status === 1 || status === 2,
});

export const subTitleOf = ({ solutionStyleName, solutionTypeName }: SolutionLook) =>
  `${solutionStyleName ?? ''} ${solutionTypeName ?? ''}`;

export const subjectOf = ({ solutionId, userId, source, createUserId, orderNum }: OpinionSubject) => ({
  solutionId,
  userId,
  source,
  createUserId,
  orderNum,
});

export const isChosen = (space: OpinionSpace, tag: OpinionTag) =>
  Boolean(space.selectedTagList?.some(({ tagId }) => sameId(tagId, tag.tagId)));

export function toggleTag(space: OpinionSpace, tag: OpinionTag): OpinionSpace {
  const chosen = space.selectedTagList ?? [];
  const others = chosen.filter(({ tagId }) => !sameId(tagId, tag.tagId));
  return { ...space, selectedTagList: isChosen(space, tag) ? others : [...chosen, tag] };
}

export const checkHasChosen = (opinion?: Opinion) =>
  Boolean(opinion?.reviseOpinionList?.some((space) => space.selectedTagList?.length || space.remarks));
