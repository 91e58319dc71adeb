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
  { orderId: 10015003, stage: 'deposited', roomNo: '401', traits: { isValet, depositPaid: 4000 } },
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
  { orderId: 10015025, stage: 'furnishing', styleId: 2, roomNo: '901', traits: { isValet, isSoft: true } },
  { orderId: 10015006, stage: 'finished', styleId: 3, roomNo: '1001', traits: { isValet } },
  { orderId: 10015007, stage: 'cancelled', roomNo: '1101', traits: { isValet } },
  { orderId: 10015017, stage: 'cancelled', roomNo: '1201', traits: { isMigrated: true } },
  { orderId: 10015034, stage: 'signing', styleId: 8, roomNo: '1301', traits: {} },
];

export const sampleHouseId = (orderId: number) => orderId - 10_015_000 + 7100;

/** Every stage with the days that an order usually spends in it. */
const road: [Stage, number][] = [
  ['created', 2],
  ['interested', 3],
  ['deposited', 1],
  ['designing', 14],
  ['designed', 6],
  ['unsigned', 2],
  ['signing', 1],
  ['signed', 5],
  ['scheduled', 12],
  ['building', 78],
  ['furnishing', 9],
  ['checking', 4],
  ['finished', 0],
];

/** The stages that led to this one, with the days ago when each was reached. */
export function roadTo(stage: Stage): [Stage, number][] {
  const passed =
    stage === 'cancelled'
      ? road.filter(([step]) => step === 'created' || step === 'deposited')
      : road.slice(
          0,
          road.findIndex(([step]) => step === stage),
        );
  return [
    ...passed.map(([step], index): [Stage, number] => [
      step,
      passed.slice(index).reduce((days, [, length]) => days + length, 2),
    ]),
    [stage, 2],
  ];
}
