import { Refusal } from '../endpoint';

/** Hard construction: none, paid, allocated, not scheduled, scheduled, under construction, finished, cancelled. */
type HardState = -1 | 0 | 1 | 2 | 3 | 4 | 5 | 6;
/** Furniture: paid, to buy, being bought, waiting, on the way, finished, cancelled. */
type SoftState = 0 | 1 | 2 | 3 | 4 | 5 | 6;

interface StageFacts {
  /** 1 contact, 2 intention, 3 deposit, 4 signing, 5 delivery, 6 after-sales, 7 cancelled */
  orderStatus: number;
  /** Within signing: 161 not signed, 162 signing, 163 signed. */
  orderSubStatus: number;
  /** The home's timeline: 1 about us, 2 design, 3 confirm, 4 delivery, 5 check, 6 maintenance. */
  node: number;
  /** The same place on the older timeline of ten nodes. */
  focusNode: number;
  hard: HardState;
  soft: SoftState;
}

const facts = (
  orderStatus: number,
  orderSubStatus: number,
  node: number,
  focusNode: number,
  hard: HardState = -1,
  soft: SoftState = 0,
): StageFacts => ({ orderStatus, orderSubStatus, node, focusNode, hard, soft });

/** Every stage of a whole-home order, in the order in which one passes through them. */
export const stages = {
  created: facts(1, 0, 2, 1),
  interested: facts(2, 0, 2, 1),
  deposited: facts(3, 0, 2, 2),
  designing: facts(3, 0, 2, 2),
  designed: facts(3, 0, 2, 3),
  unsigned: facts(4, 161, 3, 6),
  signing: facts(4, 162, 3, 6),
  signed: facts(4, 163, 3, 4),
  scheduled: facts(5, 0, 4, 7, 3, 1),
  building: facts(5, 0, 4, 7, 4, 2),
  furnishing: facts(5, 0, 4, 7, 5, 4),
  checking: facts(5, 0, 5, 8, 5, 5),
  finished: facts(6, 0, 6, 9, 5, 5),
  cancelled: facts(7, 0, 1, 0, 6, 6),
} as const satisfies Record<string, StageFacts>;

export type Stage = keyof typeof stages;

const order = Object.keys(stages) as Stage[];
export const hasReached = (stage: Stage, goal: Stage) =>
  stage !== 'cancelled' && order.indexOf(stage) >= order.indexOf(goal);

/** The one table of what may happen to an order, and when. */
const moves = {
  showInterest: { from: ['created'], to: 'interested' },
  payDeposit: { from: ['created', 'interested'], to: 'deposited' },
  submitDemand: { from: ['deposited', 'designed'], to: 'designing' },
  deliverDesign: { from: ['designing'], to: 'designed' },
  chooseSolution: { from: ['deposited', 'designing', 'designed'], to: 'unsigned' },
  dropSolution: { from: ['designing', 'designed', 'unsigned'], to: 'deposited' },
  prepareContract: { from: ['unsigned'], to: 'signing' },
  sign: { from: ['signing'], to: 'signed' },
  payInFull: { from: ['signed'], to: 'scheduled' },
  startWork: { from: ['scheduled'], to: 'building' },
  furnish: { from: ['building'], to: 'furnishing' },
  finishWork: { from: ['furnishing'], to: 'checking' },
  accept: { from: ['checking'], to: 'finished' },
  cancel: {
    from: ['created', 'interested', 'deposited', 'designing', 'designed', 'unsigned'],
    to: 'cancelled',
  },
} as const satisfies Record<string, { from: Stage[]; to: Stage }>;

export type Move = keyof typeof moves;

export function canMove(stage: Stage, move: Move) {
  return (moves[move].from as readonly Stage[]).includes(stage);
}

export interface Staged {
  stage: Stage;
  history: { stage: Stage; at: number }[];
}

/** When the order last entered the stage. */
export const reachedAt = ({ history }: Staged, stage: Stage) =>
  history.findLast((step) => step.stage === stage)?.at;

export function moveOrder(staged: Staged, move: Move) {
  if (!canMove(staged.stage, move)) throw new Refusal('当前订单状态不支持此操作');
  staged.stage = moves[move].to;
  staged.history.push({ stage: staged.stage, at: Date.now() });
}
