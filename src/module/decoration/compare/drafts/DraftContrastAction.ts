/*
 * Loads the list of drafts and the comparison of drafts into the state of the page that asks. Both
 * requests take the same path: a response with a body becomes data while the page is open and
 * still has none, and a failure hands its code to the page's loading state.
 */
import type { LoadingPage } from '@/component/page';
import type { Id } from '@/services';
import { type DraftCompareQuery, DraftContrastService } from './DraftContrastService';
import { preselect } from './select/selection';
import type { DraftCompareInfo, DraftListItem } from './types';

/** Only the first response counts: one that a retry has overtaken would reset what the user did since. */
const isWaiting = (page: LoadingPage<{ data?: unknown }>) => page.scope.isOpen && !page.state.data;

export class DraftContrastAction {
  static queryDraftList(page: LoadingPage<{ data?: DraftListItem[] }>, orderId?: Id): void {
    // Asks for a single page, so at most 100 drafts are requested; a missing list is read as
    // empty.
    DraftContrastService.queryDraftList(
      page,
      { orderId, pageNo: 1, pageSize: 100, sortType: 1 },
      ({ obj }) =>
        obj && isWaiting(page) && page.setState({ data: preselect(obj.orderDraftSimpleList ?? []) }),
      ({ code }) => page.loading?.processWrongCode(code),
    );
  }

  static compareDraftList(page: LoadingPage<{ data?: DraftCompareInfo }>, body: DraftCompareQuery): void {
    DraftContrastService.compareDraftList(
      page,
      body,
      ({ obj }) => obj && isWaiting(page) && page.setState({ data: obj }),
      ({ code }) => page.loading?.processWrongCode(code),
    );
  }
}
