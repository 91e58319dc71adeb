/*
 * Serves the pages around a user's own screens and pictures: it lists screens and works, pushes
 * pictures to screens and removes them. Lists of pictures are turned into cells by pageOfCells.
 * The longest path is addPersonalWorkPush, which uploads a photo, prepares a lookup among the
 * user's own works and then sends the request. If that request stays unanswered, the lookup
 * decides whether it succeeded after all.
 */
import { events } from '@kelvra/platform';
import { PreDimens } from 'pre_box';
import { newEntryIn } from '@/component/page/newEntryIn';
import { ask, type Id, listOf, orNone, readBaseRequest } from '@/services';
import { isUnanswered } from '@/services/request/isUnanswered';
import { uploadPicture, uploadProfiles } from '@/services/upload';
import type { PushResults } from '../records';
import { UserScreenApi } from './api';
import { pageOfCells } from './cells';

/** The newest first. Only the first page is ever shown. */
async function queryOwnWorks() {
  const { list } = await ask(UserScreenApi.queryUserCustomList, { pageNo: 1, pageSize: 30 });
  return listOf(list);
}

export const UserScreenService = {
  async queryScreenList() {
    const { list } = await orNone(ask(UserScreenApi.queryScreenList, { pageSize: 1000, pageNo: 0 }), {});
    return listOf(list);
  },

  /** One response holds all pictures of the screen. */
  async queryUserDevice(deviceId: Id) {
    const { facilityProperty } = await ask(UserScreenApi.queryUserDevice, { deviceId });
    // The optional chaining covers a screen without stored properties, which passes on no list.
    return pageOfCells({ list: facilityProperty?.imageList });
  },

  queryPurchasedList: async (pageNo: number) =>
    pageOfCells(await ask(UserScreenApi.queryPurchasedList, { pageNo, pageSize: 10 }), PreDimens.p156),

  queryUserCollection: async (pageNo: number) =>
    pageOfCells(await ask(UserScreenApi.queryUserCollection, { pageNo, pageSize: 10 }), PreDimens.p156),

  queryUserCustomList: async () => pageOfCells({ list: await queryOwnWorks() }),

  queryUserCustomUsageRate: () => ask(UserScreenApi.queryUserCustomUsageRate, { a: 1 }),

  async batchDeletePersonalWorks(productionIdList: Id[]) {
    await ask(UserScreenApi.batchDeletePersonalWorks, { productionIdList });
    // The event comes half a second after the answer, and the returned promise does not wait for
    // it. If the deletion fails, the await throws first and no event is sent.
    setTimeout(() => events.emit('personRefresh'), 500);
  },

  // Removal is a push request with type 2. It names the picture by `artImage`, not by the id of a
  // work.
  removeFromScreen: (macId: string, imgId: Id) =>
    ask(UserScreenApi.pushScreen, { pushType: 2, artImage: imgId, macIdList: [macId] }, { mayBeEmpty: true }),

  pushScreenPerson: (userArtId: Id, macIdList: string[]) =>
    ask(UserScreenApi.pushScreen, { userArtId, macIdList, pushType: 1, resourceType: 0 }),

  /** Uploads the photo, then stores it as an own work and pushes it. */
  async addPersonalWorkPush(uri: string, macIdList: string[], onSending: () => void) {
    // The same token goes into the upload profile and into the body of the request below.
    const accessToken = (await readBaseRequest())?.accessToken ?? '';
    const { fileId, fileUrl } = await uploadPicture(uri, uploadProfiles.artwork(accessToken));
    // Looks for the new work in the list that queryOwnWorks loads, telling entries apart by
    // `artId`.
    const stored = newEntryIn({
      load: queryOwnWorks,
      idOf: ({ artId }) => artId,
      // The real push results are lost with the response, so a work found later yields an empty
      // result.
      resultOf: (): PushResults => ({}),
    });
    // Has to come before the request, while the list cannot yet contain the new work.
    await stored.note((pending) => pending);
    const body = { macIdList, imageUrl: fileUrl, imageId: fileId, accessToken };
    // Called after the upload and the note, directly before the request, so a failure in those
    // steps never reaches it.
    onSending();
    return ask(UserScreenApi.addPersonalWorkPush, body).catch(async (error) => {
      // Pushed again after a lost response, the photo would be stored twice.
      const found = isUnanswered(error) && (await stored.find());
      // An error that did come with an answer skips the lookup and is thrown on unchanged, as is
      // an unanswered one when no new work turns up.
      if (!found) throw error;
      return found.result;
    });
  },
};
