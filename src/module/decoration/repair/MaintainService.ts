import { BaseService, type Id } from '@/services';
import type { Sparse } from '@/services/request/Sparse';

export type RepairableHouse = Sparse<{
  orderId: Id;
  maintainAddress: string;
  /** The order's payments are settled. */
  fundProcessComplete: boolean;
  /** The warranty is over. */
  afterExpiryDate: boolean;
}>;

export type MaintenanceInfo = Sparse<{
  linkMan: string;
  linkMobile: string;
  maintainList: RepairableHouse[];
}>;

export type RepairRecord = Sparse<{
  taskId: Id;
  /** 1 submitted, 2 taken on, 3 appointed, 4 repaired, 5 evaluated, 6 cancelled */
  taskStatus: number;
  taskStatusDesc: string;
  nextTaskStatusDesc: string;
  /** Explains the state. */
  praiseDesc: string;
  /** When the application was made. */
  maintainTime: string;
  maintainAddress: string;
  /** The agreed day of the repair. */
  subscribeTime: string;
}>;

export type RepairDetail = RepairRecord &
  Sparse<{
    orderId: Id;
    cancelMan: string;
    cancelDesc: string;
    linkMan: string;
    linkMobile: string;
    hideLinkMobile: string;
    questionDesc: string;
    maintainUrls: string[];
  }>;

export interface RepairTask {
  /** 0 new, 1 modify */
  taskType: 0 | 1;
  taskId?: Id | null;
  linkMan: string;
  linkMobile: string;
  orderId: Id;
  maintainAddress: string;
  questionDesc: string;
  maintainUrls: string[];
}

export type Aspect =
  'customerServiceStar' | 'maintainServiceStar' | 'maintainTimeStar' | 'maintainQualityStar';

/** An aspect that was not rated is the empty text. */
export interface Evaluation extends Record<Aspect, number | ''> {
  overallSatisfactionStar: number;
  evaluationContent: string;
}

type OfTask = Pick<RepairRecord, 'taskId'>;

export class MaintainService extends BaseService {
  static getMaintainUserInfo = BaseService.operation('/maintain/getMaintainUserInfo')<
    null,
    MaintenanceInfo
  >();
  static queryMaintainRecordList = BaseService.operation('/maintain/queryMaintainRecordList')<
    { orderId: Id | null },
    { list?: RepairRecord[] | null }
  >();
  static queryMaintainRecordDetail = BaseService.operation('/maintain/queryMaintainRecordDetail')<
    OfTask,
    RepairDetail
  >();
  /** Creates, modifies or (`taskType` 2) cancels. */
  static addTask = BaseService.operation('/maintain/addTask')<RepairTask | (OfTask & { taskType: 2 })>();
  static judgeInProcess = BaseService.operation('/maintain/judgeInProcess')<RepairTask, boolean>();
  static addServiceEvaluation = BaseService.operation('/maintain/addServiceEvaluation')<
    OfTask & Evaluation,
    boolean
  >();
}

declare global {
  interface ServiceCalls {
    MaintainService: typeof MaintainService;
  }
}
