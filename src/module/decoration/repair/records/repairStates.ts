import { PreColors } from 'pre_box';
import type { RepairRecord } from '../MaintainService';

export type TaskAction = 'updateRepair' | 'cancelForm' | 'connectService' | 'evaluateService';

export const actionLabels: Record<TaskAction, string> = {
  updateRepair: '修改申请',
  cancelForm: '取消申请',
  connectService: '联系客服',
  evaluateService: '评价服务',
};

interface RepairState {
  color: string;
  buttonColor: string;
  actions: TaskAction[];
  hasNextStep?: boolean;
  /** The card shows the agreed day. */
  showsDate?: boolean;
}

const SUBMITTED = 1;
export const APPOINTED = 3;
export const EVALUATED = 5;
export const CANCELLED = 6;

const open = { color: PreColors.light_orange, buttonColor: PreColors.light_orange };
const closed = { buttonColor: '#797979', actions: ['connectService'] } satisfies Partial<RepairState>;

const states: Record<number, RepairState> = {
  [SUBMITTED]: { ...open, actions: ['updateRepair', 'cancelForm'], hasNextStep: true },
  2: { ...open, actions: ['connectService'], hasNextStep: true },
  [APPOINTED]: { ...open, actions: ['connectService'], hasNextStep: true, showsDate: true },
  4: { ...open, actions: ['evaluateService'] },
  [EVALUATED]: { ...closed, color: '#797979' },
  [CANCELLED]: { ...closed, color: '#B3B3B3' },
};
const unknown: RepairState = { ...open, actions: [], hasNextStep: true, showsDate: true };

export const isSubmitted = ({ taskStatus }: RepairRecord) => taskStatus === SUBMITTED;

export const repairStateOf = ({ taskStatus }: RepairRecord): RepairState =>
  states[taskStatus ?? 0] ?? unknown;
