/*
 * Binds a newcomer to an inviter's code and hands out the gift pack that the binding opens. A
 * request first settles who the friend is, then finds the inviter, then looks for an objection,
 * and only then stores the invitation. Prizes are not stored: just the draw times are kept, and a
 * draw's position in that list decides its prize.
 */
import type { User } from '../account/people';
import { verifySms } from '../account/sms';
import { daysAgo, timeText } from '../dates';
import { type Call, text } from '../endpoint';
import { isShared } from '../family/families';
import type { BodyOf, Handlers } from '../handlers';
import { type World, worldPart } from '../World';
import {
  hasPaidDeposit,
  type Invitation,
  invitationOf,
  invitations,
  inviteCodeOf,
  isOldUser,
} from './invitations';

/** The gift pack, one prize a draw. */
const giftPack = [
  { type: 3, prizeName: '500元装修红包', msg: '签约Tavora时可抵扣合同款' },
  { type: 1, prizeName: '软装9折券', msg: '选购Tavora软装商品时可用' },
  { type: 0, prizeName: '全屋保洁免单券', msg: '竣工后可预约一次全屋保洁' },
  { type: 2, prizeName: '99元艺术画换购券', msg: '可换购指定艺术版画一幅' },
  { type: 3, prizeName: '200元家居红包', msg: '在Tavora选购家具时可用' },
];

/** When each person drew, by their id. */
const drawTimes = worldPart(
  ({ people }) => new Map([[people.family.id, [0, 1, 2, 3].map((minute) => daysAgo(6, 19, 45 + minute))]]),
);

const drawsOf = (world: World, user: User) => drawTimes(world).get(user.id) ?? [];

/**
 * Pairs draws with prizes before reversing, since the index must count from the oldest draw. Four
 * draws give the first four prizes, with the fourth listed first.
 */
export const prizesOf = (world: World, user: User) =>
  drawsOf(world, user)
    .map((at, index) => ({ ...giftPack[index], receiveTime: timeText(at) }))
    .reverse();

/**
 * Without an invitation for the user's mobile number there are no draws; with one, four past draws
 * leave 5 - 4 = 1.
 */
export const welfareDrawsLeft = (world: World, user: User) =>
  invitationOf(world, user.mobile) ? giftPack.length - drawsOf(world, user).length : 0;

export function drawPrize(world: World, user: User): void {
  // Checking here keeps the draws within the pack's length, whatever button the client shows. A
  // surplus request changes nothing.
  if (welfareDrawsLeft(world, user) > 0) drawTimes(world).set(user.id, [...drawsOf(world, user), Date.now()]);
}

/** The app's user, or the visitor of the web page once the SMS code has proved their number. */
function askingFriend(
  { smsCode, inviterMobile }: BodyOf<'/toc/bindInviteCodeAndUser'>,
  call: Call,
): Invitation['friend'] {
  if (inviterMobile === undefined) return call.user;
  const mobile = text(inviterMobile);
  // The result is unused, so only a throw stops an unproved number from going on.
  verifySms(call.world, { mobile, kind: 'invitation' }, smsCode);
  return (
    Object.values(call.world.people).find((person) => person.mobile === mobile) ?? {
      id: call.world.newId(),
      mobile,
    }
  );
}

/**
 * The first match decides the message, so order matters: a newcomer entering their own code hears
 * that it is their own, not that it is inactive. The invitation is looked up by mobile number
 * because an unregistered visitor gets a new id on each request. Such a visitor is not among the
 * people, so the last two checks are skipped.
 */
function objection(world: World, inviter: User, friend: Invitation['friend']): string | undefined {
  const person = Object.values(world.people).find(({ id }) => id === friend.id);
  if (inviter.id === friend.id) return '不能使用自己的邀请码';
  if (!isOldUser(world, inviter)) return '该邀请码尚未生效';
  if (invitationOf(world, friend.mobile)) return '您已使用过邀请码';
  if (person && hasPaidDeposit(world, person)) return '仅限新用户参与';
  if (person && isShared(world, person, inviter.id)) return '不能使用同一房产家人的邀请码';
}

export const newcomerHandlers: Handlers = {
  '/toc/queryCurrentUserIsOldOrNew': (_, { world, user }) => {
    // Unlike welfareDrawsLeft, residueNum below counts undrawn prizes even when no invitation is
    // bound.
    const invitation = invitationOf(world, user.mobile);
    return {
      old: isOldUser(world, user),
      binding: Boolean(invitation),
      mobile: invitation?.inviter.mobile,
      residueNum: giftPack.length - drawsOf(world, user).length,
    };
  },
  '/toc/bindInviteCodeAndUser': (body, call) => {
    const { world } = call;
    const friend = askingFriend(body, call);
    const code = text(body.inviteCode).trim().toUpperCase();
    const inviter = Object.values(world.people).find((person) => inviteCodeOf(person) === code);
    const msg = inviter ? objection(world, inviter, friend) : '邀请码不存在';
    // A failed binding is a normal answer carrying its message, not a Refusal.
    if (!inviter || msg) return { qualified: false, mobile: undefined, msg };
    invitations(world).push({ inviter, friend, boundAt: Date.now(), packets: [] });
    return { qualified: true, mobile: inviter.mobile, msg };
  },
  '/toc/getPrizesInformation': (_, { world, user }) => ({ prizeDtoList: prizesOf(world, user) }),
  '/toc/getLuckDrawOrNotInformation': (_, { world, user }) => ({ times: welfareDrawsLeft(world, user) }),
};
