import { Message } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { useEffect } from 'react';
import { type Id, sameId } from '@/services';
import { solutionModel, solutionState, useSolution } from '../../solution/solutionStore';

/** Loads the case into the model that it shares with its product list and with the solution pages. */
export function useCase({ addListener }: Pick<Navigation, 'addListener'>, programId?: Id) {
  useEffect(() => {
    const load = () => solutionModel.queryDataForSolutionForWeb({ programId: Number(programId) });
    const holdsCase = () => sameId(solutionState().solutionData?.solutionId, programId);
    // Only a solution page puts a draft into the model, and it has to load again when it is back on top.
    const coversSolutionPage = Boolean(solutionState().draftData);
    let hadCase = false;
    const subscriptions = [
      addListener('willBlur', () => {
        hadCase = holdsCase();
      }),
      // A case that was opened over this one has replaced the model's.
      addListener('didFocus', () => hadCase && !holdsCase() && load()),
    ];
    load();
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      if (coversSolutionPage) Message.sendMessage('SOLUTION_DETAIL_INFO_PAGE_BACK', {});
    };
  }, [addListener, programId]);
  return useSolution(({ solutionData, productData }) => ({ solutionData, productData }));
}
