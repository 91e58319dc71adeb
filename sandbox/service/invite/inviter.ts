/*
 * Serves the inviter's side of invitations: their code, their friends' progress and the lucky
 * draws that a friend's payment earns. Invitations are read from the world and turned into records
 * when asked for, while a draw appends a packet to the invitation itself. Later answers therefore
 * show the packet without further bookkeeping.
 */
import { randomInt } from 'node:crypto';
import { timeText } from '../dates';
import { type Call, number, Refusal, reply } from '../endpoint';
import type { Handlers } from '../handlers';
import type { World } from '../World';
import { depositOf, drawsLeft, type Invitation, invitations, inviteCodeOf, isOldUser } from './invitations';

const WAITING = 1;
const VOID = 6;

const invitedBy = ({ world, user }: Call) =>
  invitations(world).filter(({ inviter }) => inviter.id === user.id);

const sum = (packets: { money: number }[]) => packets.reduce((total, { money }) => total + money, 0);

function friendRecord(world: World, invitation: Invitation) {
  // A friend without a deposit counts as valid with state 1; only a cancelled deposit gives state
  // 2.
  const { friend, boundAt } = invitation;
  const deposit = depositOf(world, invitation);
  return {
    userId: friend.id,
    // The client shows the time of the deposit under a name, so a friend has one only after paying.
    name: deposit && friend.nickName,
    mobileNum: friend.mobile,
    headImgUrl: friend.avatar,
    registerTime: timeText(boundAt),
    paidTime: deposit && timeText(deposit.paidAt),
    valid: !deposit?.isCancelled,
    state: deposit?.isCancelled ? 2 : 1,
    times: drawsLeft(world, invitation),
  };
}

/**
 * A packet keeps its stored state. Cancelling the deposit shows all of that friend's packets as
 * VOID, which takes them out of moneyTotal.
 */
export function rewardRecords(world: World, invitation: Invitation) {
  const { name, mobileNum, headImgUrl, valid } = friendRecord(world, invitation);
  return invitation.packets.map(({ money, state, at }) => ({
    money,
    state: valid ? state : VOID,
    receiveTime: timeText(at),
    msg: valid ? '好友支付定金奖励，签约后可提取' : '好友已取消订单，奖励作废',
    name,
    mobileNum,
    headImgUrl,
  }));
}

export const inviterHandlers: Handlers = {
  '/toc/getInviteCode': (_, { world, user }) => {
    const isPersonalAgent = isOldUser(world, user);
    const inviteCodeMessage = isPersonalAgent ? undefined : '成为Tavora或Kel商城的客户后即可邀请好友';
    return { inviteCode: inviteCodeOf(user), name: user.nickName, isPersonalAgent, inviteCodeMessage };
  },
  '/toc/getInviteInformation': (_, call) => {
    // The filter has made a new array, so reversing it leaves the world's list in binding order.
    const own = invitedBy(call).reverse();
    const inviteList = own.map((invitation) => friendRecord(call.world, invitation));
    const paidList = inviteList.filter(({ paidTime }) => paidTime);
    // Newest first, compared as text, so timeText must give times that sort alphabetically.
    const moneyList = own
      .flatMap((invitation) => rewardRecords(call.world, invitation))
      .sort((one, other) => other.receiveTime.localeCompare(one.receiveTime));
    const moneyTotal = sum(moneyList.filter(({ state }) => state !== VOID));
    return {
      inviteTotal: inviteList.length,
      paidTotal: paidList.length,
      moneyTotal,
      inviteList,
      paidList,
      moneyList,
    };
  },
  '/toc/doOldUserLuckyDraw': ({ inviterUserId }, call) => {
    const invitation = invitedBy(call).find(({ friend }) => friend.id === number(inviterUserId));
    if (!invitation) throw new Refusal('该好友不是您邀请的');
    // An empty reply, unlike the refusal above, tells that the friend is the user's own but has no
    // draw left.
    if (drawsLeft(call.world, invitation) === 0) return reply({});
    // Three of them make between 3000 and 10000 yuan.
    const money = randomInt(10, 34) * 100;
    // Pushed before the answer is built, so times and moneyTotal include this draw: the first of
    // three returns times 2. This moneyTotal covers one friend, that of the invite information all
    // of them.
    invitation.packets.push({ money, state: WAITING, at: Date.now() });
    return { money, times: drawsLeft(call.world, invitation), moneyTotal: sum(invitation.packets) };
  },
};
