import { DateUtils, Logger } from 'pre_box';
import { parseTime } from '@/component/time';
import { BaseService, type Id } from '@/services';
import type { Sparse } from '@/services/request/Sparse';

type ProcessEvent = Sparse<{
  eventNode: string;
  eventNodeId: number;
  createTime: number | string;
  eventContent: string;
}>;

type DecorationProcess = Sparse<{
  masterNodeList: { masterNode: string; masterStatus: number; eventNodeList: ProcessEvent[] }[];
}>;

type TimelineEntry =
  | { type: 1; eventNode?: string | null; status?: number | null }
  | { type: 2; eventNode?: string | null; date: string; time: string; eventContent?: string | null };

/** Events of this kind have a date but no time of day. */
const ALL_DAY_EVENT = 17;

const queryDecorationProcess = BaseService.operation('/decorationQuotation/queryDecorationProcess')<
  { orderNum: Id; customerHouseId: Id },
  DecorationProcess
>();

const eventEntry = ({ eventNode, eventNodeId, createTime, eventContent }: ProcessEvent): TimelineEntry => ({
  type: 2,
  eventNode,
  date: createTime ? DateUtils.format(parseTime(createTime)) : ' ',
  time:
    createTime && eventNodeId !== ALL_DAY_EVENT ? DateUtils.format(parseTime(createTime), 'hh:mm:ss') : ' ',
  eventContent,
});

/** The last stage first; the events under each stage keep their order. */
export const decorateHistoryData = ({ masterNodeList }: DecorationProcess): TimelineEntry[] =>
  [...(masterNodeList ?? [])]
    .reverse()
    .flatMap(({ masterNode, masterStatus, eventNodeList }): TimelineEntry[] => [
      { type: 1, eventNode: masterNode, status: masterStatus },
      ...(eventNodeList ?? []).map(eventEntry),
    ]);

/** @public */
export async function getDecorationProcess(orderNum: Id, customerHouseId: Id): Promise<TimelineEntry[]> {
  const envelope = await queryDecorationProcess.send({ orderNum, customerHouseId });
  if (envelope.code !== 1) throw new Error(envelope.ext ? (envelope.ext.msg ?? '') : '网络异常');
  Logger.log('getDecorationProcess---', envelope);
  if (!envelope.obj) throw new Error('数据解析异常');
  return decorateHistoryData(envelope.obj);
}

declare global {
  interface ServiceCalls {
    queryDecorationProcess: typeof queryDecorationProcess;
  }
}
