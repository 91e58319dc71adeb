import { events, phoneOS } from '@kelvra/platform';
import { Message } from 'dovra-design';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { ask, FunNativeUtils, MessageAction } from '@/services';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import { HomeBuildingService, type SavedHouse } from '../HomeBuildingService';
import type { Id } from '../HouseInfo';
import { readHouse } from '../readLists';
import { changeBody, findInLists, formOf } from './knownHouse';
import {
  type ApartmentFormPage,
  SubmitApartmentActionService,
  toastFailure,
} from './SubmitApartmentActionService';

export interface EditFormPage extends ApartmentFormPage {
  loadError(): void;
  houseSaved(saved: SavedHouse): void;
}

function refreshHome(): void {
  if (phoneOS() === 'android') FunNativeUtils.refreshHomeRnFromOtherPage();
  else events.emit(TypeCode.EMIT_REFRESH_HOME);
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
    page.change(form);
    const { seletedPartitions: zone } = form;
    await Promise.all([
      SubmitApartmentActionService.getBuildingInfo(page),
      zone && SubmitApartmentActionService.queryBuildingUnitNoByZoneId(page, zone.zoneId),
    ]);
    page.change(findInLists);
  }

  /** Saves the form if the service allows the change; else the owner decides. */
  static async checkCanUpdateHouse(page: EditFormPage): Promise<void> {
    const check = await ask(HomeBuildingService.checkCanUpdateHouse, changeBody(page.state)).catch(
      toastFailure(page),
    );
    if (check?.checkResultType === 1) {
      await EditApartmentActionService.addOrUpdateHouseInfo(page);
      return;
    }
    page.updateLoadingStatus(false);
    page.change({ isSubmit: false, updateCheck: check });
  }

  static async addOrUpdateHouseInfo(page: EditFormPage): Promise<void> {
    const { houseInfo, seletedApartment } = page.state;
    const saved = await ask(HomeBuildingService.addOrUpdateHouseInfo, changeBody(page.state)).catch(
      toastFailure(page),
    );
    page.updateLoadingStatus(false);
    page.change({ isSubmit: false });
    if (!saved) return;
    refreshHome();
    Message.sendMessage(MessageAction.ACTION_SAVE_HOUSE_PROPERTY, { customerHouseId: saved.customerHouseId });
    const houseTypeId = seletedApartment?.houseTypeId ?? -1;
    if (houseInfo?.orderId && String(houseInfo.houseTypeId) !== String(houseTypeId)) {
      // A draft of the former house type fits no more; the owner need not wait for its end.
      MainFrameService.deleteSolutionDraft(
        null,
        { orderId: houseInfo.orderId },
        ({ obj }) => obj && refreshHome(),
      );
    }
    // Whoever returns to the form goes on with the same house.
    page.change({ houseInfo: { ...houseInfo, ...saved, houseTypeId } });
    page.houseSaved(saved);
  }
}
