/*
 * Holds the queries behind the gallery pages and the commands to a screen. Queries go through
 * `ask` and, where needed, shape the answer into rows or cells. Commands take another way: `send`
 * wraps a typed field in JSON, addresses it to one screen and returns at once. The object keeps no
 * state of its own; a changed collection is announced by an event.
 */
import { events } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { ask, type Id, listOf, orNone } from '@/services';
import type { PowerSchedule } from '../records';
import { GalleryApi, type Paging } from './api';
import { COLUMN_WIDTH, pageOfCells } from './cells';
import { commandTopic, usableFirst } from './screens';

const pageSize = 10;

/**
 * Ties each command name to its payload, so `send` accepts only matching pairs. The key itself
 * also goes into the topic of the command.
 */
interface Commands {
  setBrightness: { light: { open: number; light: number } };
  setHorizontal: { horizontal: string };
  setLoopSetting: { loopSetting: { open: number; time: number } };
  setPowerList: { time: PowerSchedule[] };
}

async function queryScreens(paging: Partial<Paging>) {
  const { list } = await orNone(ask(GalleryApi.queryScreenList, paging), {});
  return usableFirst(listOf(list));
}

export const GalleryService = {
  queryArtHomePage: () => ask(GalleryApi.queryArtHomePage, null),

  queryScreenSimple: (id: Id) => ask(GalleryApi.queryScreenSimple, { id }),

  queryBrowseCount: (id: Id) => ask(GalleryApi.queryBrowseCount, { id }),

  async queryHostScreenSimple(pageNo: number) {
    const { list, totalCount } = await ask(GalleryApi.queryHostScreenSimple, { pageNo, pageSize });
    // An entry without `resourceDetail` stays undefined here. Spreading it regardless would make a
    // work that has nothing but a `browseCount`.
    const works = listOf(list).map(
      ({ resourceDetail: work, browseCount }) => work && { ...work, browseCount },
    );
    return pageOfCells({ list: listOf(works), totalCount }, PreDimens.p160);
  },

  async querySelectedScreenSimple(pageNo: number) {
    const { list, totalCount } = await ask(GalleryApi.querySelectedScreenSimple, { pageNo, pageSize });
    const size = { width: COLUMN_WIDTH, imageHeight: PreDimens.p440, height: PreDimens.p588 };
    // The size is spread last, so it wins over fields of the same name in the album.
    const albums = listOf(list).map(({ resourceDetail: album }) => album && { ...album, ...size });
    return { rows: listOf(albums), totalCount };
  },

  async querySelectedScreenSimpleDetail(id: Id, pageNo: number) {
    const page = await ask(GalleryApi.querySelectedScreenSimpleDetail, { pageNo, pageSize, id });
    return pageOfCells(page, PreDimens.p150);
  },

  queryScreenList: () => queryScreens({ pageSize: 100, pageNo: 0 }),

  RemoteControllerQueryScreenList: () => queryScreens({}),

  async queryUserDevice(deviceId: Id) {
    const { facilityProperty } = await ask(GalleryApi.queryUserDevice, { deviceId });
    // A screen without stored properties gives an empty object. The readers in the settings code
    // destructure their argument, which would throw on undefined; this way they reach their
    // defaults.
    return facilityProperty ?? {};
  },

  async worksCollection(productionId: Id, isCollected: boolean) {
    const collectionAction = isCollected ? 1 : 2;
    await ask(GalleryApi.worksCollection, { productionId, collectionAction }, { mayBeEmpty: true });
    // Comes after the await, so a failed request emits nothing and its error goes to the caller.
    events.emit('collectionRefresh');
  },

  pushScreen: (artId: Id, macIdList: string[]) =>
    ask(GalleryApi.pushScreen, { artId, macIdList, pushType: 1, resourceType: 1 }),

  async createArtOrder(itemId: Id) {
    const { orderId } = await ask(GalleryApi.createArtOrder, { orderItemDtoList: [{ itemId, itemType: 0 }] });
    // The id is optional in the answer. Throwing here means that a caller who gets a result has an
    // id to pay with and to ask about.
    if (!orderId) throw new Error('The order has no id');
    return orderId;
  },

  async isOrderPaid(orderId: Id) {
    const { orderState } = await ask(GalleryApi.queryOrderDetail, { orderId });
    // A missing state counts as not paid.
    return orderState === 1;
  },

  /** The control that sends a command keeps its new value whatever the response. */
  send<Name extends keyof Commands>(macId: string, name: Name, field: Commands[Name]): void {
    // The payload is text inside the command, for example
    // {"requestType":0,"requestId":"…","light":{"open":0,"light":40}} for setBrightness. The
    // request id is the current time in milliseconds.
    const data = JSON.stringify({ requestType: 0, requestId: String(Date.now()), ...field });
    const command = { directive: commandTopic(macId, name), data };
    // Nobody awaits this promise, so its failure has to be handled here; otherwise it would be an
    // unhandled rejection.
    ask(GalleryApi.send, command, { mayBeEmpty: true }).catch(() => Toast.info('服务请求失败！'));
  },
};
