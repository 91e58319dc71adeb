/*
 * Lets a person bind a screen, manage its members and control it from afar. Handlers find the
 * screen, refuse with a message what the person may not do, change the world's record and then,
 * where the device is concerned, send it a command. The first person to bind becomes administrator
 * and is approved at once; later ones wait for the administrator's approval. The administrator can
 * leave only when no approved member remains.
 */
import type { User } from '../account/people';
import { timeText } from '../dates';
import { type Body, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import type { World } from '../World';
import { type DisplaySettings, readMessage, settingTexts } from './Display';
import {
  type Binding,
  bindingOf,
  command,
  FACTORY_NAME,
  isOnline,
  ownScreen,
  type Screen,
  screens,
} from './screens';

const stateOf = ({ isApproved }: Binding) => (isApproved ? 1 : 2);

function entryOf(screen: Screen, own: Binding) {
  // Other members, with their mobile numbers, are listed for the administrator alone; anyone else
  // gets an empty list.
  const others = own.isAdmin ? screen.bindings.filter((binding) => binding !== own) : [];
  return {
    facilityId: screen.facilityId,
    macId: screen.macId,
    productId: screen.productId,
    facilityName: screen.name,
    facilityState: isOnline(screen) ? 1 : 0,
    bindState: stateOf(own),
    bindType: own.isAdmin ? 1 : 0,
    userNikeName: own.nickName,
    bindTime: timeText(own.time).slice(0, 16),
    bindUserVoList: others.map((member) => ({
      mobile: member.user.mobile,
      userNikeName: member.nickName,
      userId: member.user.id,
      bindId: member.bindId,
      bindState: stateOf(member),
    })),
  };
}

/** Refuses a screen that the person has bound already. */
function scannedScreen(world: World, user: User, { macId, productId }: Body<'macId' | 'productId'>): Screen {
  const screen = screens(world).find((known) => known.macId === macId && known.productId === productId);
  if (!screen) throw new Refusal('未找到该画屏，请确认二维码是否正确');
  // A binding that still awaits approval counts too, so nobody can apply twice for one screen.
  const own = bindingOf(screen, user);
  if (own) throw new Refusal(own.isApproved ? '您已绑定该画屏' : '您已申请绑定，请等待管理员审核');
  return screen;
}

/**
 * Both bounds are included. Numeric text such as "5" and absent values fail, as `Number.isInteger`
 * does not convert.
 */
const isWithin = (value: unknown, least: number, most: number) =>
  Number.isInteger(value) && Number(value) >= least && Number(value) <= most;

/** The commands that an app may send, each with its field and a check of its value. */
const commands = new Map<string, [keyof DisplaySettings, (sent: Partial<DisplaySettings>) => boolean]>([
  ['setBrightness', ['light', ({ light }) => isWithin(light?.open, 0, 1) && isWithin(light?.light, 1, 100)]],
  ['setHorizontal', ['horizontal', ({ horizontal }) => horizontal === '0' || horizontal === '1']],
  [
    'setLoopSetting',
    [
      'loopSetting',
      ({ loopSetting: loop }) => isWithin(loop?.open, 0, 1) && isWithin(loop?.time, 1000, 86_400_000),
    ],
  ],
  ['setPowerList', ['time', ({ time }) => Array.isArray(time)]],
]);

export const devices: Handlers = {
  '/userScreen/queryScreenList': ({ pageNo, pageSize }, { world, user }) => {
    const entries = screens(world).flatMap((screen) => {
      // Returning an empty array lets `flatMap` drop the screens to which the person has no
      // binding.
      const own = bindingOf(screen, user);
      return own ? entryOf(screen, own) : [];
    });
    const page = pageOf(entries, pageNo, pageSize ?? 100);
    return { list: page.items, totalPage: page.totalPages, pageNo: page.pageNo };
  },

  '/userScreen/queryUserDevice': ({ deviceId }, { world, user }) => {
    // The assertion on the binding below relies on `ownScreen` returning a screen to which this
    // person is bound.
    const screen = ownScreen(world, user, deviceId);
    return {
      ...entryOf(screen, bindingOf(screen, user)!),
      totalCount: screen.images.length,
      facilityProperty: { imageList: screen.images, ...settingTexts(screen.settings) },
    };
  },

  '/userScreen/queryScreenInfo': (body, { world, user }) => {
    const { name, bindings } = scannedScreen(world, user, body);
    // 1 means that the person would become administrator. `addOrUpdateScreen` expects the same
    // value back as `bindType`.
    return { facilityName: name, bindType: bindings.length ? 0 : 1 };
  },

  // The first to bind becomes the administrator, whatever role the request claims.
  '/userScreen/addOrUpdateScreen': (body, { world, user }) => {
    const screen = scannedScreen(world, user, body);
    const isAdmin = screen.bindings.length === 0;
    // Catches a change between scan and binding. If two people scan a free screen, both are told
    // 1; once the first has bound it, the second still sends 1 and must scan again.
    if (isAdmin !== (text(body.bindType) === '1')) throw new Refusal('画屏的绑定状态已变化，请重新扫码');
    // An administrator names the screen, a later member names themself. Spaces around the name do
    // not count towards the 30 characters.
    const name = text(isAdmin ? body.facilityName : body.userNikeName).trim();
    if (!name || name.length > 30) throw new Refusal('名称须为1至30个字符');
    const nickName = isAdmin ? user.nickName : name;
    screen.bindings.push({
      bindId: world.newId(),
      user,
      isAdmin,
      isApproved: isAdmin,
      nickName,
      time: Date.now(),
    });
    // An applicant stops here: the screen keeps its name and the device hears nothing.
    if (!isAdmin) return { bindState: 2 };
    screen.name = name;
    command(world, screen, 'bind');
    return { bindState: 0 };
  },

  '/userScreen/updateScreenAuthor': ({ bindId }, { world, user }) => {
    // The search covers just the screens that this person administers, so a binding id from
    // another screen is not found.
    const member = screens(world)
      .flatMap((screen) => (bindingOf(screen, user)?.isAdmin ? screen.bindings : []))
      .find((binding) => text(binding.bindId) === text(bindId));
    if (!member) throw new Refusal('只有管理员可以审核成员');
    member.isApproved = true;
  },

  '/userScreen/deleteScreen': ({ facilityId, userId }, { world, user }) => {
    const screen = screens(world).find((known) => text(known.facilityId) === text(facilityId));
    const own = screen && bindingOf(screen, user);
    if (!own) throw new Refusal('您尚未绑定该设备');
    // Without a `userId` the person removes their own binding.
    const leaving = userId ? screen.bindings.find((binding) => text(binding.user.id) === text(userId)) : own;
    // This comes before the check for a missing member, so a plain member gets the same refusal
    // whether or not the other person is bound.
    if (leaving !== own && !own.isAdmin) throw new Refusal('只有管理员可以解绑其他成员');
    if (!leaving) throw new Refusal('该成员已解绑');
    const staying = screen.bindings.filter((binding) => binding !== leaving);
    if (!leaving.isAdmin) return void Object.assign(screen, { bindings: staying });
    // Approved members block the administrator's departure. Applicants do not; their bindings are
    // dropped with the rest below.
    if (staying.some(({ isApproved }) => isApproved)) throw new Refusal('请先解绑其他成员');
    // Puts the record back to an unbound screen with no pictures and the factory name. The reset
    // command makes the device empty its own list as well.
    Object.assign(screen, { bindings: [], images: [], queue: [], name: FACTORY_NAME });
    command(world, screen, 'reset');
  },

  '/userScreen/send': ({ directive, data }, { world, user }) => {
    // Takes apart a topic such as "1/AB12/1/1/setHorizontal" into screen and command. The id may
    // not contain a slash or the MQTT wildcards + and #. Without a match both parts are undefined,
    // no command is found, and the request is refused below.
    const [, macId, name] = /^1\/([^/+#]+)\/1\/1\/(\w+)$/.exec(text(directive)) ?? [];
    const [field, isValid] = commands.get(name) ?? [];
    const message = readMessage(text(data));
    if (!field || !isValid?.(message)) throw new Refusal('指令无效');
    const screen = ownScreen(world, user, macId);
    // Just the field that belongs to the command is passed on; whatever else the message holds is
    // dropped unchecked.
    const change = { [field]: message[field] };
    Object.assign(screen.settings, change);
    command(world, screen, name, { requestId: message.requestId, ...change });
  },
};
