import type { User } from '../account/people';
import { daysAgo } from '../dates';
import { Refusal, text } from '../endpoint';
import { publish } from '../links';
import { type World, worldPart } from '../World';
import {
  Display,
  type DisplayContent,
  type DisplayMessage,
  type DisplayMode,
  readMessage,
  topicOf,
  withImage,
} from './Display';
import { galleryWorks, imageOf } from './works';

export interface Binding {
  bindId: number;
  user: User;
  isAdmin: boolean;
  isApproved: boolean;
  nickName: string;
  time: number;
}

/** The service's record of a screen; `display` is the device itself. */
export interface Screen extends DisplayContent {
  facilityId: number;
  macId: string;
  productId: string;
  name: string;
  bindings: Binding[];
  display: Display;
  /** Commands that wait until the screen is online again. */
  queue: [command: string, message: DisplayMessage][];
}

export const FACTORY_NAME = '新画屏';

const schedule = (type: number, startHour: number, startMin: number, endHour: number, isOpen: number) => ({
  type,
  startHour,
  startMin,
  endHour,
  endMin: 0,
  isOpen,
});

function seedScreen(world: World, index: number, name: string, shown: number[], bindings: Binding[]): Screen {
  const macId = `A4:7B:9D:20:5E:0${index}`;
  const content = {
    images: shown.map((at) => imageOf(galleryWorks[at])),
    settings: {
      light: { open: 0, light: 80 },
      horizontal: index === 4 ? '1' : '0',
      loopSetting: { open: 1, time: 30_000 },
      time: [schedule(2, 7, 30, 22, 1), schedule(1, 9, 0, 23, 1), schedule(0, 18, 0, 21, 0)],
    },
  };
  const display = new Display(world.broker, macId, structuredClone(content));
  return {
    ...content,
    facilityId: 7100 + index,
    macId,
    productId: 'KS2150',
    name,
    bindings,
    display,
    queue: [],
  };
}

export const screens = worldPart((world) => {
  const { owner, family, resident, landlord, partner } = world.people;
  let bindId = 7500;
  const binding = (user: User, role: 'admin' | 'member' | 'waiting', days: number): Binding => ({
    bindId: ++bindId,
    user,
    isAdmin: role === 'admin',
    isApproved: role !== 'waiting',
    nickName: user.nickName,
    time: daysAgo(days, 19, days % 60),
  });
  const livingRoom = [
    binding(owner, 'admin', 96),
    binding(family, 'member', 95),
    binding(resident, 'waiting', 1),
  ];
  const all = [
    seedScreen(world, 1, '客厅画屏', [0, 3, 9, 1, 6], livingRoom),
    seedScreen(world, 2, '卧室画屏', [2, 15], [binding(owner, 'admin', 41)]),
    seedScreen(world, 3, '书房画屏', [8, 5], [binding(landlord, 'admin', 200), binding(owner, 'waiting', 2)]),
    seedScreen(world, 4, '展厅画屏', [12, 4], [binding(partner, 'admin', 18)]),
    seedScreen(world, 5, FACTORY_NAME, [], []),
  ];
  all[1].display.mode = 'offline';

  world.broker.onMessage((topic, json) => {
    const screen = all.find(({ macId }) => topic === topicOf(macId, 'pushImg'));
    const { downloadState, image } = readMessage(json);
    if (screen && downloadState === 1 && image) screen.images = withImage(screen.images, image);
  });
  return all;
});

export const isOnline = ({ display }: Screen) => display.mode !== 'offline';

export const bindingOf = (screen: Screen, user: User) => screen.bindings.find((own) => own.user === user);

/** The screen with this MAC address or id, if the person's binding to it is approved. */
export function ownScreen(world: World, user: User, key: unknown): Screen {
  const screen = screens(world).find(({ macId, facilityId }) => [macId, `${facilityId}`].includes(text(key)));
  const binding = screen && bindingOf(screen, user);
  if (!binding) throw new Refusal('您尚未绑定该设备');
  if (!binding.isApproved) throw new Refusal('设备绑定尚未完成审核');
  return screen;
}

export function command(world: World, screen: Screen, name: string, fields: DisplayMessage = {}) {
  if (!isOnline(screen)) return void screen.queue.push([name, fields]);
  const message = { requestType: 0, requestId: String(Date.now()), ...fields };
  screen.display.client.then(
    () => publish(world, topicOf(screen.macId, name), message),
    () => {},
  );
}

export function setMode(world: World, screen: Screen, mode: DisplayMode) {
  screen.display.mode = mode;
  for (const [name, fields] of screen.queue.splice(0)) command(world, screen, name, fields);
}
