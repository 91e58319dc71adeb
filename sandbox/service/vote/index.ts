/*
 * Runs a vote on the first 26 design cases. The votes of this world's users are kept as sets of
 * user ids and added to a fixed number of earlier votes, which gives the totals for the lists and
 * the ranking. Staff can end the vote, which stops voting, moves the end date to today and
 * publishes the winners.
 */
import { daysAgo, dayText } from '../dates';
import { cases, type DesignCase, roomPicture, shownUsages } from '../designCase/cases';
import { roomIdea } from '../designCase/detail';

import { type Call, number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import type { StaffActions } from '../staffActions';
import { type World, worldPart } from '../World';
import { rules, winners } from './rules';

const entries = cases.slice(0, 26);

/**
 * Every entry gets its set at the start, so votersOf never has to create one.
 */
const campaign = worldPart(() => ({
  isOver: false,
  /** The users who voted for each design. */
  voters: new Map(entries.map(({ dnaId }) => [dnaId, new Set<number>()])),
}));

/**
 * The cast holds only for designs from entries. Those of askedDesign qualify, as it searches
 * nothing else.
 */
const votersOf = (world: World, { dnaId }: DesignCase) => campaign(world).voters.get(dnaId) as Set<number>;

/** Other people's votes; the sixth design has none yet. */
const earlierVotes = ({ dnaId }: DesignCase) => (Math.abs(dnaId - 8006) * dnaId * 47) % 1009;

/**
 * The total joins both sources: for dnaId 8003, 3 * 8003 * 47 = 1128423 leaves 361 modulo 1009,
 * and each voter adds one. Without a visitor, hasVote is false.
 */
const entryOf = ({ world, visitor }: Call, design: DesignCase) => ({
  id: design.dnaId,
  title: `${design.name} · ${design.style.name}`,
  authorName: design.designer.name,
  pictureUrl: design.pictures[0],
  pollNum: earlierVotes(design) + votersOf(world, design).size,
  hasVote: visitor !== undefined && votersOf(world, design).has(visitor.id),
});

/**
 * Built anew on each call, so totals are current and the ranking may sort the array in place
 * without disturbing entries.
 */
const allEntries = (call: Call) => entries.map((design) => entryOf(call, design));

/**
 * Renames the fields of pageOf to those that the vote's lists answer with.
 */
function paged<Entry>(list: Entry[], body: { pageNo?: unknown; pageSize?: unknown }) {
  const { items, totalPages, pageNo } = pageOf(list, body.pageNo, body.pageSize);
  return { list: items, pages: totalPages, pageNum: pageNo };
}

/**
 * Searches the entries only, so a case outside the vote is refused even though it exists.
 */
function askedDesign(dnaId: unknown): DesignCase {
  const design = entries.find((entry) => entry.dnaId === number(dnaId));
  if (!design) throw new Refusal('作品不存在');
  return design;
}

/**
 * Builds HTML from the case's own texts, followed by the second to fourth shown usage with an idea
 * and a picture each.
 */
const description = (design: DesignCase) =>
  [
    `<p><b>${design.title}</b></p><p>设计师：${design.designer.name}</p><p>${design.summary}</p>`,
    ...shownUsages
      .slice(1, 4)
      .map(
        (usage) =>
          `<br><p><b>${usage.name}</b></p><p>${roomIdea(design, usage)}</p><img src="${roomPicture(design, usage)}">`,
      ),
  ].join('');

/**
 * Takes days back from today; a negative number lies ahead. The running vote thus spans from 12
 * days ago to 18 days ahead.
 */
const dateText = (days: number) => dayText(daysAgo(days)).replaceAll('-', '.');

const handlers: Handlers = {
  '/dnaVote/queryDnaVoteTopData': (_, call) => ({
    dnaCount: entries.length,
    voteTotalCount: allEntries(call).reduce((sum, { pollNum }) => sum + pollNum, 0),
    startTime: dateText(12),
    endTime: dateText(campaign(call.world).isOver ? 0 : -18),
  }),
  '/dnaVote/queryVoteDnaList': (body, call) => paged(allEntries(call), body),
  '/dnaVote/queryDnaRanking': (body, call) =>
    paged(
      allEntries(call).sort((a, b) => b.pollNum - a.pollNum),
      body,
    ),
  '/dnaVote/queryVoteDnaInfo': ({ dnaId }, call) => {
    const design = askedDesign(dnaId);
    const { pictureUrl, hasVote } = entryOf(call, design);
    return { detailContent: description(design), pictureUrl, hasVote };
  },
  '/dnaVote/doVote': ({ dnaId }, { world, user }) => {
    // The design is resolved first, so an unknown one is refused as such even after the vote has
    // ended.
    const voters = votersOf(world, askedDesign(dnaId));
    if (campaign(world).isOver) throw new Refusal('投票已结束');
    // One vote per user and design; the same user may still vote for other designs.
    if (voters.has(user.id)) throw new Refusal('您已经为该作品投过票了');
    voters.add(user.id);
  },
  '/dnaVote/winnerList': (_, { world }) => {
    // Until the vote is over the winners' list stays empty and only the reminder tells when they
    // will be named.
    const { isOver } = campaign(world);
    return {
      ...rules,
      openLottery: isOver,
      list: isOver ? winners : [],
      reminder: isOver
        ? '请获奖用户保持电话畅通，我们将在7个工作日内与您联系。'
        : '获奖名单将在投票结束后公布，敬请期待。',
    };
  },
};

const staffActions: StaffActions = ({ world }) => {
  const state = campaign(world);
  // Switching back reopens the vote with all votes kept, since only the flag changes.
  const run = () => {
    state.isOver = !state.isOver;
  };
  return [{ label: 'Design vote has ended', isOn: state.isOver, run }];
};

export default feature({
  handlers,
  staffActions,
  links: ['rn://user/PelmoDnaVotePage', 'rn://user/PelmoDnaVoteDetailPage?dnaId=8003'],
});
