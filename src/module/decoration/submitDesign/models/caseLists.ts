/*
 * Fetches pages of cases, from the product board or the user's collection, in the form a paged
 * list takes. `boardQuery` gathers the board's filters from the wizard's models, and
 * `fetchBoardPage` adds the paging and tidies the similarity marks.
 */
import type { ListPage } from '@/component/list/pagedList';
import { ask, listOf } from '@/services';
import type { CasePage, DnaCaseItem } from '../../designCase/DnaCaseItem';
import type { RootState } from '../../store';
import { type BoardQuery, DemandLabelApi, DesignDemandApi } from '../api/DemandApi';
import { findRoom } from './rooms';

const pageSize = 10;

/** The last page still counts as followed by another, which comes empty and ends the list. */
const listPage = (page: CasePage, pageNo: number): ListPage<DnaCaseItem> => ({
  rows: listOf(page.productList),
  hasNextPage: (page.totalPage ?? 0) >= pageNo,
});

/** The mark stays only where the similar cases begin: on the first page, and below some exact match. */
export function markSimilar(cases: readonly DnaCaseItem[], pageNo: number): DnaCaseItem[] {
  // If the third case of page 1 is the first similar one, `first` is 2 and only that row keeps its
  // mark. If the very first case is similar, `index > 0` fails and no row is marked. On later
  // pages -1 matches no index, which clears the marks.
  const first = pageNo === 1 ? cases.findIndex(({ similarityDna }) => similarityDna) : -1;
  return cases.map((item, index) => ({ ...item, similarityDna: index === first && index > 0 }));
}

export async function fetchBoardPage(pageNo: number, query: BoardQuery): Promise<ListPage<DnaCaseItem>> {
  const page = listPage(await ask(DesignDemandApi.getProductBoard, { ...query, pageNo, pageSize }), pageNo);
  return { ...page, rows: markSimilar(page.rows ?? [], pageNo) };
}

export const fetchCollectionPage = async (pageNo: number) =>
  listPage(await ask(DemandLabelApi.queryUserDnaCollectList, { queryType: 1, pageNo, pageSize }), pageNo);

export function boardQuery(state: RootState): BoardQuery {
  const { selectEasyDesign, tenantId } = state.submitDesignDemandModel;
  const { selectColorList, dnaStyleId, sortRuleList } = state.secondStepModel;
  const { roomInfo, answerList } = state.thirdComplexStepModel;
  // The easy path sorts by the chosen rule, or 0 if none stands at that index. The other path
  // narrows by the current room's use and chosen scenes; a room without an answer leaves
  // `labelIdList` undefined.
  const ofPath: BoardQuery = selectEasyDesign
    ? { sortRole: sortRuleList[state.theThirdEasyStepModel.itemIndex]?.sortRuleCode ?? 0 }
    : {
        roomUsageId: roomInfo.usageId,
        labelIdList: findRoom(answerList, roomInfo.roomId)?.use.map(({ labelId }) => labelId),
      };
  // Only a tenant id that reads as a number above 0 limits the query: `'0'` or a text such as
  // `'null'` adds neither field.
  const ofTenant: BoardQuery = tenantId && Number(tenantId) > 0 ? { tenantId, multipleTenantFlag: 0 } : {};
  return { colorTags: selectColorList, style: dnaStyleId, ...ofPath, ...ofTenant };
}
