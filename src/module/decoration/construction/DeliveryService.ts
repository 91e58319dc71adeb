import { BaseService, type Id } from '@/services';
import type { Sparse } from '@/services/request/Sparse';

export interface OfOrder {
  orderId?: Id;
}

export type HardOrder = Sparse<{
  /** 0 preparing, 1 to 4 the nodes, 5 built, 6 closed with its actual dates. */
  hardStatus: number;
  hardStatusName: string;
  planBeginDate: string;
  planEndDate: string;
  actualBeginDate: string;
  actualEndDate: string;
  days: number;
  surveyorName: string;
  surveyorPhone: string;
}>;

export type SiteCamera = Sparse<{
  /** 0: a camera is bound to the site. */
  bindStatus: number;
  url: string;
  brand: number;
  cameraSn: string;
  mokanToken: string;
  deviceVersion: string;
}>;

/** `status`: 0 not started, 1 in progress, 2 done. */
export type NodeStatus = Sparse<{ nodeId: Id; nodeName: string; status: number }>;

export type HardDetail = Sparse<{
  hardOrderDetailVo: HardOrder;
  nodeStatusVos: NodeStatus[];
  cameraDetailVo: SiteCamera;
  noticeBoard: { title: string };
  /** The furniture that has arrived. The service spells the key so. */
  solfSimpleInfo: { finished: number; sum: number };
}>;

export type CheckRecord = Sparse<{
  picOperationDesc: string;
  urlDate: string;
  picRecordDetailVos: { itemDesc: string; pics: string[] }[];
}>;

export type NodeDetail = Sparse<{
  /** 1: the steward has passed the node. */
  surveyorCheckStatus: number;
  /** 0: the owner has not given a verdict yet. */
  ownerCheckStatus: number;
  planBeginDate: string;
  planEndDate: string;
  planDays: number;
  planDaysUnit: string;
  actualBeginDate: string;
  actualEndDate: string;
  days: number;
  daysUnit: string;
  nodeDesc: string;
  checkNodeVos: { name: string; nodeProcessRecordVos: CheckRecord[] }[];
}>;

interface OfNode extends OfOrder {
  nodeId?: Id | null;
}

export interface Verdict extends OfNode {
  confirm: 0 | 1;
  comment: string;
  /** 0 after the last node. */
  nextNodeId: Id;
}

export type PlanNode = Sparse<{ startDate: string; nodeName: string; nodeDesc: string; holidays: string[] }>;

/** Every further member that is an object is a node of the plan, like `finalEnd`. */
export type Schedule = Sparse<{
  startDate: string;
  endDate: string;
  days: number;
  daysUnit: string;
  /** From 7 on `endDate` is the actual one. */
  deliverStatus: number;
  scheduleDesc: string;
  finalEnd: PlanNode;
}>;

export type BroadcastDay = Sparse<{
  workDate: string;
  workNumber: number;
  /** Hours on site. */
  workTime: number;
  /** How tidy the site was. */
  confusion: string;
  capturingImageList: string[];
  recordVoList: { description: string; picUrlList: string[] }[];
  workerTodayRecordVos: { name: string; workType: string; startWork: string; endWork: string }[];
}>;

export type BroadcastStage = Sparse<{ statusName: string; broadcastDayDataVos: BroadcastDay[] }>;

export type Broadcasts = Sparse<{
  projectManagerName: string;
  statusName: string;
  workDays: number;
  /** Days and stage titles together. */
  totalCount: number;
  roadworkBroadcastStage: BroadcastStage[];
}>;

export class DeliveryService extends BaseService {
  static getHardDetail = BaseService.operation('/delivery/getHardDetail')<OfOrder, HardDetail>();
  static getNodeDetail = BaseService.operation('/delivery/getNodeDetail')<OfNode, NodeDetail>();
  static getNodeDetailV2 = BaseService.operation('/delivery/getNodeDetailV2')<OfNode, NodeDetail>();
  static confirmNode = BaseService.operation('/delivery/confirmNode')<Verdict>();
  static finalCheck = BaseService.operation('/delivery/finalCheck')<
    OfOrder & { comment: string; confirm: 0 | 1 }
  >();
  static getHardSchedule = BaseService.operation('/delivery/getHardSchedule')<OfOrder, Schedule>();
  static queryOrderRoadworkBroadcastList = BaseService.operation('/delivery/queryOrderRoadworkBroadcastList')<
    OfOrder & { pageSize: number; pageNo: number },
    Broadcasts
  >();
}

declare global {
  interface ServiceCalls {
    DeliveryService: typeof DeliveryService;
  }
}
