import { useState } from 'react';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { usePagedList } from '@/component/list/usePagedList';
import { useLoad } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { toastRefusal } from '@/component/toast/toastRefusal';
import { ask, type Id } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { DnaVoteAction, VoteTab } from './DnaVoteAction';
import { DnaVoteService, type VoteDesign } from './DnaVoteService';

export function useVoteCampaign() {
  const page = useChangingPage({ showPreLoading: false });
  // A new object at each press, since a press on the open tab reloads it too.
  const [pressed, setPressed] = useState<{ tabType: VoteTab }>();
  const tabType = pressed?.tabType ?? VoteTab.all;
  const isRules = tabType === VoteTab.rules;

  const figures = useLoad(() => ask(DnaVoteService.queryDnaVoteTopData, null), [], { onError: toastRefusal });
  const designs = usePagedList<VoteDesign>(
    async (pageNo) => (isRules ? {} : DnaVoteAction.queryVoteDnaList(tabType, pageNo)),
    [pressed],
    { endsBy: 'totalPage', keyOf: ({ id }) => id },
  );
  const rules = useLoad(
    async () => (isRules ? ask(DnaVoteService.queryDnaVoteWinnerList, null) : undefined),
    [pressed],
    { onError: toastRefusal },
  );
  const content = isRules ? rules : designs;

  const countVote = (dnaId: Id) => designs.setData((rows) => DnaVoteAction.updateDnaListData(rows, dnaId));
  useMessage(TypeCode.EMIT_REFRESH_PELMO_DNA_VOTE_PAGE, ({ id }) => id && countVote(id));

  return {
    tabType,
    dnaVoteInfo: figures.data,
    dnaVoteWinnerInfo: rules.data ?? {},
    designs,
    /** The load of the open tab. */
    content,
    showPreLoading: page.state.showPreLoading || (pressed !== undefined && content.status === 'loading'),
    changeType: (type: VoteTab) => setPressed({ tabType: type }),
    doVote: (dnaId: Id) => DnaVoteAction.doVote(page, dnaId, () => countVote(dnaId)),
    refresh() {
      figures.refresh();
      content.refresh();
    },
  };
}
