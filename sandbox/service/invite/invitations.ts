import type { User } from '../account/people';
import { charityOrderIds } from '../charity/children';
import { daysAgo } from '../dates';
import { goodsOrdersOf } from '../goodsOrder/goodsOrders';
import { orders } from '../order/orders';
import { reachedAt } from '../order/stages';
import { type World, worldPart } from '../World';

const DRAWS_PER_FRIEND = 3;

interface RedPacket {
  money: number;
  /** 1 waiting, 2 being paid, 3 paid, 4 to be taken back, 5 taken back, 6 void */
  state: number;
  at: number;
}

/** A friend may be known by number only, when they bound the code on the web. */
export interface Invitation {
  inviter: User;
  friend: Pick<User, 'id' | 'mobile'> & Partial<User>;
  boundAt: number;
  /** For seeded friends, who have no orders in this world. */
  deposit?: Deposit;
  packets: RedPacket[];
}

interface Deposit {
  paidAt: number;
  isCancelled?: boolean;
}

export const invitations = worldPart<Invitation[]>(({ people: { owner, resident, family } }) => {
  const ofOwner = (id: number, nickName: string | undefined, mobile: string, days: number) => ({
    inviter: owner,
    friend: {
      id,
      nickName,
      mobile,
      avatar: nickName && `picture://face/${id % 2 ? 'man' : 'woman'}-friend${id}`,
    },
    boundAt: daysAgo(days, 20, 12),
    packets: [],
  });
  const packets = (days: number, ...won: [money: number, state: number][]) =>
    won.map(([money, state], index) => ({ money, state, at: daysAgo(days, 21, index) }));
  return [
    {
      ...ofOwner(2101, '何嘉树', '13905172233', 120),
      deposit: { paidAt: daysAgo(112, 14, 5) },
      packets: packets(111, [1800, 3], [1200, 2], [2600, 1]),
    },
    {
      ...ofOwner(2102, '陶然', '18651604571', 75),
      deposit: { paidAt: daysAgo(70, 11, 30), isCancelled: true },
      packets: packets(69, [1000, 6]),
    },
    { ...ofOwner(2103, '欧阳慕容清和', '13770619082', 9), deposit: { paidAt: daysAgo(2, 16, 48) } },
    ofOwner(2104, undefined, '15951883406', 1),
    { inviter: resident, friend: family, boundAt: daysAgo(6, 19, 40), packets: [] },
  ];
});

/** Six characters, as the entry field allows. */
export const inviteCodeOf = (user: User) => `KV${user.id}`;

export const invitationOf = (world: World, mobile: string) =>
  invitations(world).find(({ friend }) => friend.mobile === mobile);

function firstDeposit(world: World, userId: number): Deposit | undefined {
  const deposits = orders(world).flatMap((order) => {
    const isOwn = order.ownerId === userId && !charityOrderIds(world).has(order.orderId);
    const paidAt = isOwn && order.history.find(({ stage }) => stage === 'deposited')?.at;
    return paidAt ? [{ paidAt, isCancelled: reachedAt(order, 'cancelled') !== undefined }] : [];
  });
  return deposits.sort((one, other) => one.paidAt - other.paidAt)[0];
}

export const hasPaidDeposit = (world: World, user: User) => firstDeposit(world, user.id) !== undefined;

export const isOldUser = (world: World, user: User) =>
  hasPaidDeposit(world, user) || goodsOrdersOf({ world, user }).length > 0;

export const depositOf = (world: World, { deposit, friend }: Invitation) =>
  deposit ?? firstDeposit(world, friend.id);

export function drawsLeft(world: World, invitation: Invitation): number {
  const deposit = depositOf(world, invitation);
  return deposit && !deposit.isCancelled ? DRAWS_PER_FRIEND - invitation.packets.length : 0;
}
