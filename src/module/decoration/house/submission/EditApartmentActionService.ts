import { Message } from 'dovra-design';
import { ask, MessageAction } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import { readHouse } from '../community/readLists';
import {
  HomeBuildingService,
  type HouseBody,
  type SavedHouse,
  type UpdateCheck,
} from '../HomeBuildingService';
import type { Id } from '../HouseInfo';
import { houseSaving } from '../houseSaving';
import { emptyForm, noCommunity } from './apartmentForm';
import { changeBody, findInLists, formOf } from './knownHouse';
import {
  type ApartmentFormPage,
  SubmitApartmentActionService,
  tellRefusal,
  toastFailure,
} from './SubmitApartmentActionService';

export interface EditFormPage extends ApartmentFormPage {
  loadError(): void;
  houseSaved(saved: SavedHouse): Promise<void>;
}

/** Saves the form, unless `check` leaves the decision to the owner. */
function save(page: EditFormPage, check?: (body: HouseBody) => Promise<UpdateCheck>): Promise<void> {
  const { houseInfo, seletedApartment } = page.state;
  const houseTypeId = seletedApartment?.houseTypeId;
  const body = changeBody(page.state);
  const { save: send, ...saving } = houseSaving(body);
  return page.scope.write(
    async (step) => {
      const verdict = check && (await step(check(body)));
      if (!verdict || verdict.checkResultType === 1) return send(step);
      page.change({ updateCheck: verdict });
      return undefined;
    },
    {
      ...saving,
      onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
      onDone(saved) {
        if (!saved) return;
        refreshHome();
        const { customerHouseId } = saved;
        Message.sendMessage(MessageAction.ACTION_SAVE_HOUSE_PROPERTY, { customerHouseId });
        if (!houseInfo?.orderId || String(houseInfo.houseTypeId) === String(houseTypeId)) return;
        // A draft for the previous house type no longer fits. Nothing waits for the deletion.
        MainFrameService.deleteSolutionDraft(
          null,
          { orderId: houseInfo.orderId },
          ({ obj }) => obj && refreshHome(),
        );
      },
      onSuccess(saved) {
        if (!saved) return;
        // Keeps the saved house, so that returning to the form edits the same one.
        page.change({ houseInfo: { ...houseInfo, ...saved, houseTypeId } });
        void page.houseSaved(saved);
      },
      onError: tellRefusal(page),
    },
  );
}

/** The requests of the form that changes a registered house. */
export class EditApartmentActionService {
  static async queryHouseInfoById(page: EditFormPage, customerHouseId: Id): Promise<void> {
    const house = await ask(HomeBuildingService.queryHouseInfoById, { customerHouseId }).catch(
      toastFailure(page),
    );
    if (!house) {
      page.loadError();
      return;
    }
    const form = formOf({ customerHouseId, ...readHouse(house) });
    // The record of a typed address may name 0 as its house type, -1 or none. The form has none.
    page.change({
      ...emptyForm,
      ...noCommunity,
      ...form,
      houseInfo: { ...form.houseInfo, houseTypeId: form.seletedApartment?.houseTypeId },
    });
    const { seletedPartitions: zone } = form;
    // A press on a row asks again for a list that is missing.
    await Promise.all([
      SubmitApartmentActionService.getBuildingInfo(page).catch(toastFailure(page)),
      page.styles.load(),
      zone &&
        SubmitApartmentActionService.queryBuildingUnitNoByZoneId(page, zone.zoneId).catch(toastFailure(page)),
    ]);
    page.change((loaded) => ({ ...findInLists(loaded), showLoading: false }));
  }

  /** Saves the form if the service allows the change; else the owner decides. */
  static checkCanUpdateHouse = (page: EditFormPage): Promise<void> =>
    save(page, (body) => ask(HomeBuildingService.checkCanUpdateHouse, body));

  static addOrUpdateHouseInfo = (page: EditFormPage): Promise<void> => save(page);
}
