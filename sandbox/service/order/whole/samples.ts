import { daysAgo } from '../../dates';
import type { Stage } from '../stages';
import type { JoinedPromotions, OrderTraits } from '../traits';

interface Sample {
  orderId: number;
  stage: Stage;
  /** Of its solution. */
  styleId?: number;
  isOffline?: boolean;
  /** Empty for a house whose address is incomplete. */
  roomNo: string;
  traits: OrderTraits;
  promotions?: JoinedPromotions;
}

const isValet = true;

/** The landlord's orders: one in each state and of each kind. The last digit of an id is the state. */
export const sampleOrders = (): Sample[] => [
  { orderId: 10015000, stage: 'created', roomNo: '', traits: { isValet, isUncontacted: true } },
  { orderId: 10015001, stage: 'created', roomNo: '201', traits: { isValet } },
  { orderId: 10015002, stage: 'interested', roomNo: '301', traits: { isValet } },
  { orderId: 10015003, stage: 'deposited', roomNo: '401', traits: { isValet } },
  { orderId: 10015004, stage: 'unsigned', styleId: 1, roomNo: '', traits: { isValet } },
  {
    orderId: 10015014,
    stage: 'unsigned',
    styleId: 4,
    roomNo: '501',
    traits: { isOld: true, isPrepaid: true },
  },
  {
    orderId: 10015024,
    stage: 'signed',
    styleId: 7,
    roomNo: '601',
    traits: { groupDeadline: daysAgo(-2, 22) },
  },
  {
    orderId: 10015005,
    stage: 'scheduled',
    styleId: 6,
    roomNo: '701',
    traits: { isValet, hasIncrements: true, priceDrop: 1260, carnivalJoinedAt: daysAgo(30, 20, 19) },
    promotions: { codes: ['FULL_PAY'], amount: 5000, deadline: daysAgo(-2, 23, 59) },
  },
  { orderId: 10015015, stage: 'building', styleId: 5, roomNo: '801', isOffline: true, traits: {} },
  { orderId: 10015025, stage: 'furnishing', styleId: 2, roomNo: '901', traits: { isValet } },
  { orderId: 10015006, stage: 'finished', styleId: 3, roomNo: '1001', traits: { isValet } },
  { orderId: 10015007, stage: 'cancelled', roomNo: '1101', traits: { isValet } },
  { orderId: 10015017, stage: 'cancelled', roomNo: '1201', traits: { isMigrated: true } },
  { orderId: 10015034, stage: 'signing', styleId: 8, roomNo: '1301', traits: {} },
];

export const sampleHouseId = (orderId: number) => orderId - 10_015_000 + 7100;

const road: Stage[] = [
  'created',
  'interested',
  'deposited',
  'designing',
  'designed',
  'unsigned',
  'signing',
  'signed',
  'scheduled',
  'building',
  'furnishing',
  'checking',
  'finished',
];

/** The stages that led to this one, with the days ago when each was reached. */
export function roadTo(stage: Stage): [Stage, number][] {
  const passed: Stage[] =
    stage === 'cancelled' ? ['created', 'deposited', stage] : road.slice(0, road.indexOf(stage) + 1);
  return passed.map((step, index) => [step, 2 + 9 * (passed.length - 1 - index)]);
}
