import type { AfterSalesImages } from '@/component/res';
import { cnDate } from '../cnDate';
import type { HardOrder, NodeDetail, NodeStatus } from '../DeliveryService';

export interface ConstructionNode extends NodeStatus {
  iconSource?: keyof typeof AfterSalesImages;
  nodeStatusStr?: string;
  /** Null until it has been loaded. */
  nodeDetailData: NodeDetail | null;
}

const stagePictures = ['icon_start_stage', 'icon_water_stage', 'icon_wood_stage', 'icon_end_stage'] as const;
const statuses = [
  { suffix: '', text: '未开始' },
  { suffix: '_ing', text: '进行中' },
  { suffix: '_done', text: '已完成' },
] as const;

export function toNode(node: NodeStatus, position: number): ConstructionNode {
  const picture = stagePictures[position];
  const status = statuses[node.status ?? -1];
  return {
    ...node,
    iconSource: picture && status ? `${picture}${status.suffix}` : undefined,
    nodeStatusStr: status?.text,
    nodeDetailData: null,
  };
}

/** Stage 1 is the first node; the stages before and after the nodes select the nearest one. */
export const getNodeIndex = (hardStatus?: number | null, count: number = stagePictures.length): number =>
  Math.max(0, Math.min((hardStatus ?? 0) - 1, count - 1));

export function awaitsVerdict(node?: ConstructionNode): boolean {
  const detail = node?.nodeDetailData;
  return detail?.surveyorCheckStatus === 1 && !detail.ownerCheckStatus;
}

export function dateRows(order: HardOrder): [label: string, value: string][] {
  const stage = order.hardStatus ?? 0;
  const plannedEnd: [string, string] = ['预计完工日期：', cnDate(order.planEndDate, '')];
  if (stage === 0) return [['预计开工日期：', cnDate(order.planBeginDate, '')], plannedEnd];
  if (stage !== 6) return stage >= 1 && stage <= 7 ? [plannedEnd] : [];
  return [
    ['开工日期：', cnDate(order.actualBeginDate, '')],
    ['完工日期：', cnDate(order.actualEndDate, '')],
    ['历时：', `${order.days ?? 0}天`],
  ];
}

/** The dates and the duration of a node, worded for its status. */
export function describeNode({ status, nodeDetailData: detail }: ConstructionNode) {
  if (!detail) return undefined;
  const start = cnDate(detail.actualBeginDate || detail.planBeginDate);
  const end = cnDate(detail.actualEndDate || detail.planEndDate);
  const actual = { days: detail.days ?? 0, unit: detail.daysUnit ?? '' };
  const planned = { days: detail.planDays ?? 0, unit: detail.planDaysUnit ?? '' };
  if (status === 0)
    return { dates: `此阶段预计${cnDate(detail.planBeginDate)}开始`, lead: '计划', ...planned };
  if (status === 1) return { dates: `此阶段于${start}开始`, lead: '已进行', ...actual };
  if (status === 2) return { dates: `此阶段于${start}开始,${end}结束`, lead: '历时', ...actual };
  return undefined;
}
