import { ask, type Id, listOf, sameId } from '@/services';
import { DraftService } from '../api/DraftService';
import { OFFER, QueryType } from '../DecorateConst';
import type { PlanEntry, Solution } from '../types';

/** The saved versions of an order's design. Two houses with the same floor plan may have the same design. */
export async function listVersions(
  orderId: Id | undefined,
  { solutionId, apartmentId }: Pick<Solution, 'solutionId' | 'apartmentId'>,
): Promise<PlanEntry[]> {
  const { solutionEffectInfoList } = await ask(DraftService.querySolutionList, {
    orderNum: orderId ?? '',
    apartmentId,
    queryType: QueryType.own,
    version: 2,
  });
  return listOf(solutionEffectInfoList).filter(
    (plan) => plan.type !== OFFER && sameId(plan.solutionId, solutionId),
  );
}
