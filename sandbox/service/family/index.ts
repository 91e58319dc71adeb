/*
 * Answers the client's requests about a household: showing it, inviting, leaving, removing and
 * renaming. The owner is kept as the family's ownerId and not among its members, so the detail
 * view adds a row for them. What the owner changes goes through ownedFamily, while leaving has its
 * own check because only a member may leave. The state is the list that families(world) returns,
 * and the handlers change its objects in place.
 */
import type { FamilyTag } from '@/module/user/family/FamilyApi';
import type { User } from '../account/people';
import { type Call, number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { houses } from '../house/houses';
import { listed } from '../house/houseViews';
import { jsonLink } from '../sampleLinks';
import type { World } from '../World';
import { type Family, families, familyOf, type Member } from './families';

/**
 * Matches no entry of relations, so an owner without an avatar gets no head image from there.
 */
const OWNER = 0;
const FREE = 11;

const relations = (
  [
    [1, '妻子', 'family', 1],
    [2, '丈夫', 'husband', 1],
    [3, '父亲', 'grandfather', 1],
    [4, '母亲', 'grandmother', 1],
    [5, '儿子', 'boy', 0],
    [6, '女儿', 'girl', 0],
    [FREE, '其他', 'relative', 0],
  ] as const
).map(([key, value, face, defaultShowFlag]) => ({
  key,
  value,
  familyHeadImg: `picture://face/${face}`,
  canEditTagName: key === FREE ? 1 : 0,
  defaultShowFlag,
})) satisfies FamilyTag[];

const relationOf = (familyTag: unknown) => relations.find(({ key }) => key === number(familyTag));
const personWith = (world: World, isMeant: (person: User) => boolean) =>
  Object.values(world.people).find(isMeant);

/**
 * The person's own avatar wins over the picture of the relation. Houses count only if the member
 * owns them, not if they are shared with them.
 */
function memberView({ world, user }: Call, familyId: number | undefined, member: Member) {
  const houseList = houses(world)
    .filter(({ ownerId }) => ownerId === member.userId)
    .map((house) => listed(world, house))
    .map(({ buildingName, roomAddress }) => ({ appBuildingName: buildingName, appHouseName: roomAddress }));
  return {
    ...member,
    familyId,
    familyHeadImg:
      personWith(world, ({ id }) => id === member.userId)?.avatar ??
      relationOf(member.familyTag)?.familyHeadImg,
    isOneself: member.userId === user.id,
    havingHouse: houseList.length > 0,
    houseList,
  };
}

/**
 * Refuses unless the signed-in user owns the very family that was named. Without a family the left
 * side is undefined, which equals no number, so that case is refused too.
 */
function ownedFamily({ world, user }: Call, familyId: unknown): Family {
  const family = familyOf(world, user.id);
  if (family?.familyId !== number(familyId) || family.ownerId !== user.id)
    throw new Refusal('只有户主可以管理家庭');
  return family;
}

function nameOf(tagName: unknown): string {
  const name = text(tagName).trim();
  if (!name || name.length > 8) throw new Refusal('姓名须为1到8个字');
  return name;
}

/**
 * Only the tag 其他 takes the name that was sent. With familyTag 1 and any tagName, the stored name
 * is 妻子.
 */
function readInvitee({ familyTag, tagName, mobile }: Partial<Record<keyof Member, unknown>>) {
  const relation = relationOf(familyTag);
  if (!relation || !/^1[3-9]\d{9}$/.test(text(mobile))) throw new Refusal('邀请信息有误');
  return {
    familyTag: relation.key,
    tagName: relation.canEditTagName ? nameOf(tagName) : relation.value,
    mobile: text(mobile),
  };
}

const handlers: Handlers = {
  '/crm/family/queryDetail': (_, call) => {
    const family = familyOf(call.world, call.user.id);
    // Without a family no id equals undefined, so the user stands as owner and the list holds just
    // their own row.
    const owner = personWith(call.world, ({ id }) => id === family?.ownerId) ?? call.user;
    const members = [
      { userId: owner.id, familyTag: OWNER, tagName: '户主', mobile: owner.mobile },
      ...(family?.members ?? []),
    ];
    return {
      familyId: family?.familyId,
      isOneself: owner.id === call.user.id,
      familyMemberList: members.map((member) => memberView(call, family?.familyId, member)),
    };
  },
  '/crm/family/queryFamilyTagList': () => ({
    defaultHeadImg: 'picture://face/relative',
    familyTagList: relations,
  }),
  '/crm/family/queryIntroduce': () => ({
    backgroundImgUrl: 'picture://family/background',
    titleImgUrl: 'picture://family/title',
    describeImgUrl: 'picture://family/description',
    footerImgUrl: 'picture://family/footer',
  }),
  '/crm/family/addMember': ({ familyId, familyMemberList }, call) => {
    const { world, user } = call;
    // Every row is read before anything changes, so one bad row refuses the whole request. A
    // single object works like a list of one; a missing list becomes one empty row and is refused.
    const invitees = [familyMemberList].flat().map((row) => readInvitee(row ?? {}));
    // A user with neither a family nor a familyId starts a new one. A member of somebody else's
    // family ends in ownedFamily and is refused.
    const known = familyId || familyOf(world, user.id) ? ownedFamily(call, familyId) : undefined;
    const family = known ?? { familyId: world.newId(), ownerId: user.id, members: [] };
    return invitees.map((invitee) => {
      const userId = personWith(world, ({ mobile }) => mobile === invitee.mobile)?.id ?? world.newId();
      // Numbers are compared as well as ids because a stranger gets a fresh id for each row: the
      // same unknown number twice in one request joins once, and the second row gets joinResult
      // false.
      const isTaken = families(world).some(({ members }) =>
        members.some(({ mobile }) => mobile === invitee.mobile),
      );
      const joinResult = !isTaken && userId !== user.id && !familyOf(world, userId);
      if (joinResult) family.members.push({ ...invitee, userId });
      // A new family is stored along with its first member, so a request in which nobody joins
      // leaves none behind.
      if (joinResult && !families(world).includes(family)) families(world).push(family);
      return { tagName: invitee.tagName, mobile: invitee.mobile, joinResult };
    });
  },
  '/crm/family/exit': ({ familyId }, { world, user }) => {
    const family = familyOf(world, user.id);
    if (family?.familyId !== number(familyId) || family.ownerId === user.id)
      throw new Refusal('无法退出该家庭');
    family.members = family.members.filter(({ userId }) => userId !== user.id);
  },
  '/crm/family/removeMember': ({ familyId, userIdList }, call) => {
    const family = ownedFamily(call, familyId);
    const leaving = [userIdList].flat().map((id) => number(id));
    // One unknown id refuses the whole request. The owner is not in members and so cannot be
    // removed here.
    if (!leaving.every((id) => family.members.some(({ userId }) => userId === id)))
      throw new Refusal('家庭成员不存在');
    family.members = family.members.filter(({ userId }) => !leaving.includes(userId));
  },
  '/crm/family/modifyMemberTag': ({ familyId, userId, tagName }, call) => {
    const member = ownedFamily(call, familyId).members.find(
      (candidate) => candidate.userId === number(userId),
    );
    // An unknown member has no tag and is refused here as well.
    if (member?.familyTag !== FREE) throw new Refusal('该成员不能改名');
    member.tagName = nameOf(tagName);
  },
};

export default feature({
  handlers,
  links: [
    'rn://user/FamilyListPage?localFrom=UserHomePage',
    { link: 'rn://user/FamilyListPage?localFrom=UserHomePage', user: 'family' },
    { link: 'rn://user/WhyInvitationFamilyPage?localFrom=UserHomePage', user: 'resident' },
    'rn://user/FamilyInvitationListPage',
    'rn://user/FamilyAccountInstructionsPage',
    jsonLink('user/FamilyInvitationSuccessPage', {
      familyList: [
        { tagName: '父亲', mobile: '13900139001', joinResult: true },
        { tagName: '母亲', mobile: '13900139002', joinResult: false },
      ],
    }),
  ],
});
