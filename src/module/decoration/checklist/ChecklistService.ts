import { readJson } from '@/component/common/utils/readJson';
import { leavePage } from '@/component/leavePage';
import type { BaseStatePage, ChangingPage, PageScope } from '@/component/page';
import { ask, BaseService, type Envelope, type Id } from '@/services';
import { newestOf } from '../decorate/actions/newestOf';
import { HttpDecorateApi } from '../decorate/api/HttpDecorateApi';
import type { DraftContent } from '../decorate/types';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import { WholeOrderActionService } from '../order/WholeOrderActionService';
import type { ChecklistRecord } from './types';

export const SelectedDesignApi = { querySelectedDesign: HttpDecorateApi.querySelectedDesign };

export class ProgramDraftApi extends BaseService {
  static querySolutionDraft = HttpDecorateApi.querySolutionDraft;
  static queryHardStandard = BaseService.operation('/productprogram/v5/queryHardStandard')<
    { programId: Id },
    object
  >();
}

type ChecklistPage = ChangingPage<{ data?: ChecklistRecord }> &
  Pick<BaseStatePage, 'setLoadingPage' | 'setSuccessPage' | 'setErrorPage'>;

interface ConfirmingPage {
  readonly scope: PageScope;
  readonly props: { navigation: Parameters<typeof leavePage>[0] };
  readonly params: { localFrom?: string };
}

const toHome = (page: ConfirmingPage) => ({
  onSuccess() {
    if (page.params.localFrom === HomeFrameConst.homepage)
      page.scope.leave(() => leavePage(page.props.navigation, { tabBar: 'after' }));
  },
});

export class ChecklistService {
  static querySelectedDesign(page: ChecklistPage, orderId: Id): void {
    const isNewest = newestOf(page, 'checklist');
    const show = (envelope: Envelope<ChecklistRecord>) => {
      if (!isNewest()) return;
      if (envelope.code !== 1 || !envelope.obj) return page.setErrorPage(envelope);
      page.setState({ data: envelope.obj });
      page.setSuccessPage();
    };
    page.setLoadingPage();
    SelectedDesignApi.querySelectedDesign(page, { orderId }, show, show);
  }

  /** Loads the record again behind the content. Resolves with whether it has arrived. */
  static async renewSelectedDesign(page: ChecklistPage, orderId: Id): Promise<boolean> {
    const isNewest = newestOf(page, 'checklist');
    const data = await ask(SelectedDesignApi.querySelectedDesign, { orderId }).catch(() => undefined);
    if (data && isNewest()) {
      page.setState({ data });
      page.setSuccessPage();
    }
    return Boolean(data);
  }

  /** A failure, and a text that holds no draft, leave the page as it is. */
  static querySolutionDraft(page: ChangingPage<{ data?: DraftContent | null }>, orderId?: Id): void {
    ProgramDraftApi.querySolutionDraft(page, { orderId }, ({ obj }) => {
      const data = readJson<DraftContent>(obj?.draftJsonStr);
      if (data) page.setState({ data });
    });
  }

  static queryHardStandard(
    page: ChangingPage<{ data?: object; showLoading?: boolean }>,
    programId: Id,
  ): void {
    const end = ({ code, obj }: Envelope<object>) =>
      page.setState({ ...(code === 1 && obj && { data: obj }), showLoading: false });
    ProgramDraftApi.queryHardStandard(page, { programId }, end, end);
  }

  static preConfirmSolution(page: ConfirmingPage, orderId: Id, feedBack = ''): Promise<void> {
    return WholeOrderActionService.preConfirmSolution(page, orderId, feedBack, toHome(page));
  }

  static demandConfirmation(page: ConfirmingPage, orderId: Id, feedBack = ''): Promise<void> {
    return WholeOrderActionService.demandConfirmation(page, orderId, feedBack, toHome(page));
  }
}

declare global {
  interface ServiceCalls {
    ProgramDraftApi: typeof ProgramDraftApi;
  }
}
