import { Message } from 'dovra-design';
import { TypeCode } from '@/component/common/constants/TypeCode';
import type { ListPage } from '@/component/list/pagedList';
import type { ChangingPage } from '@/component/page';
import { ask, type Id, sameId } from '@/services';
import { DnaVoteService, type VoteDesign } from './DnaVoteService';

export const voteTitle = '选出你心中的最佳设计';

export const VoteTab = { all: 1, ranking: 2, rules: 3 } as const;
export type VoteTab = (typeof VoteTab)[keyof typeof VoteTab];

type VotingPage = ChangingPage<{ showPreLoading: boolean }>;

const vote = (page: VotingPage, dnaId: Id, task: () => Promise<unknown>, onVoted?: () => void) =>
  page.scope.write(task, {
    once: `vote design ${dnaId}`,
    onBusy: (showPreLoading) => page.setState({ showPreLoading }),
    done: '感谢您的投票',
    onSuccess: onVoted,
  });

export class DnaVoteAction {
  static async queryVoteDnaList(tabType: VoteTab, pageNo: number): Promise<ListPage<VoteDesign>> {
    const call = tabType === VoteTab.all ? DnaVoteService.queryVoteDnaList : DnaVoteService.queryDnaRanking;
    const { list, pages } = await ask(call, { pageSize: 10, pageNo });
    return { rows: list?.filter((design) => design?.title), totalPage: pages };
  }

  static doVote(page: VotingPage, dnaId: Id, onVoted: () => void): Promise<void> {
    return vote(page, dnaId, () => ask(DnaVoteService.doVote, { dnaId }), onVoted);
  }

  /** The campaign page is told even when the owner has left the design meanwhile. */
  static pelmoDnaVoteDetailDoVote(page: VotingPage, dnaId: Id): Promise<void> {
    const task = async () => {
      await ask(DnaVoteService.doVote, { dnaId });
      Message.sendMessage(TypeCode.EMIT_REFRESH_PELMO_DNA_VOTE_PAGE, { id: dnaId });
    };
    return vote(page, dnaId, task);
  }

  /** A row that was loaded after the vote counts it already. */
  static updateDnaListData = (designs: readonly VoteDesign[], dnaId: Id): VoteDesign[] =>
    designs.map((design) =>
      sameId(design.id, dnaId) && !design.hasVote
        ? { ...design, pollNum: (design.pollNum ?? 0) + 1, hasVote: true }
        : design,
    );
}
