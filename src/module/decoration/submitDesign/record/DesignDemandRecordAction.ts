import { Toast } from 'dovra-design';
import type { LoadStatus } from '@/component/load';
import { type NewestOnly, newestOnly } from '@/component/load/newestOnly';
import type { ChangingPage } from '@/component/page';
import { type Call, type Envelope, FunNativeUtils, failText, type Id, listOf, payloadOf } from '@/services';
import { DesignDemandRecordService as calls, type RecordQuery } from './DesignDemandRecordService';
import { isCancelled } from './recordRules';
import type { SimpleInfo, StyleRecord, StyleRecordList } from './StyleRecord';

export interface RecordListState extends SimpleInfo, Omit<StyleRecordList, 'styleRecordList'> {
  indicator: LoadStatus;
  recordList: StyleRecord[];
  /** 0: a new demand may be submitted; else `message` says why not. */
  canSubmitDesign?: number;
  message?: string;
}

export interface OlderDetailState extends SimpleInfo {
  showLoading: boolean;
  paramTaskStatus: number;
}

type ListPage = ChangingPage<RecordListState>;
type WebListPage = ChangingPage<{ recordList: StyleRecord[]; showLoading: boolean }> & {
  updateLoadingStatus(isOn: boolean): void;
};

const requestsByPage = new WeakMap<object, Record<string, NewestOnly | undefined>>();

/** Resolves with nothing when the page has closed, or has sent the same call again. */
async function newest<Params, Payload>(
  page: Pick<ListPage, 'scope'>,
  call: Call<Params, Payload>,
  body: Params,
) {
  const requests = requestsByPage.get(page) ?? {};
  const own = requests[call.path] ?? newestOnly();
  requestsByPage.set(page, { ...requests, [call.path]: own });
  const isNewest = own.begin();
  const response = await call.send(body);
  return isNewest() && page.scope.isOpen ? response : undefined;
}

const tellEmpty = (response: Envelope) =>
  FunNativeUtils.showToast(failText(response, '加载失败，请稍后再试'));

export const DesignDemandRecordAction = {
  async queryStyleRecord(page: ListPage, body: { orderId: Id }): Promise<void> {
    const response = await newest(page, calls.queryStyleRecord, body);
    if (!response) return;
    if (response.code !== 1) return page.setState({ indicator: { status: 'business_error' } });
    if (response.obj) {
      const { styleRecordList, ...facts } = response.obj;
      page.setState({ whetherCoverReminder: false, ...facts, recordList: listOf(styleRecordList) });
    } else tellEmpty(response);
    page.setState({ indicator: { status: 'success' } });
  },

  async queryStyleRecordWeb(page: WebListPage, body: { orderId: Id }): Promise<void> {
    const response = await newest(page, calls.queryStyleRecordWeb, body);
    if (!response) return;
    if (response.code !== 1) Toast.info('服务异常');
    else if (response.obj) page.setState({ recordList: response.obj });
    else tellEmpty(response);
    page.setState({ showLoading: false });
    page.updateLoadingStatus(false);
  },

  async queryQuestionAnwserSimpleInfo(
    page: ChangingPage<OlderDetailState>,
    body: RecordQuery,
  ): Promise<void> {
    const response = await newest(page, calls.queryQuestionAnwserSimpleInfo, body);
    const info = payloadOf(response);
    if (info)
      page.setState({
        ...info,
        taskStatus: info.taskStatus ?? 1,
        paramTaskStatus: isCancelled(info.taskStatus) ? 4 : 1,
      });
    if (response) page.setState({ showLoading: false });
  },

  async queryWebQuestionAnwserSimpleInfo(page: ListPage, body: RecordQuery): Promise<void> {
    const info = payloadOf(await newest(page, calls.queryQuestionAnwserSimpleInfo, body));
    if (info) page.setState({ ...info, taskStatus: info.taskStatus ?? 1 });
  },

  async queryOrderSubmitDesignDemandNowStatus(page: ListPage, body: { orderId: Id }): Promise<void> {
    const status = payloadOf(await newest(page, calls.queryOrderSubmitDesignDemandNowStatus, body));
    if (status) page.setState({ canSubmitDesign: status.code, message: status.message });
  },
};
