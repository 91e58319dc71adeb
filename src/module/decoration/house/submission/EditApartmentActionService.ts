import { events, phoneOS } from '@kelvra/platform';
import { Message } from 'dovra-design';
import { TypeCode } from '@/component/common/constants/TypeCode';
import type { Step } from '@/component/page/PageScope';
import { ask, FunNativeUtils, MessageAction } from '@/services';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import { readHouse } from '../community/readLists';
import { HomeBuildingService, type SavedHouse } from '../HomeBuildingService';
import type { Id } from '../HouseInfo';
import { changeBody, findInLists, formOf } from './knownHouse';
import {
  type ApartmentFormPage,
  SubmitApartmentActionService,
  toastFailure,
} from './SubmitApartmentActionService';

export interface EditFormPage extends ApartmentFormPage {
  loadError(): void;
  houseSaved(saved: SavedHouse): Promise<void>;
}

function refreshHome(): void {
  if (phoneOS() === 'android') FunNativeUtils.refreshHomeRnFromOtherPage();
  else events.emit(TypeCode.EMIT_REFRESH_HOME);
}

const write = (page: EditFormPage, task: (step: Step) => Promise<void>) =>
  page.scope.write(task, {
    onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
    onError: toastFailure(page),
  });

async function save(page: EditFormPage): Promise<void> {
  const { houseInfo, seletedApartment } = page.state;
  const saved = await ask(HomeBuildingService.addOrUpdateHouseInfo, changeBody(page.state));
  refreshHome();
  Message.sendMessage(MessageAction.ACTION_SAVE_HOUSE_PROPERTY, { customerHouseId: saved.customerHouseId });
  const houseTypeId = seletedApartment?.houseTypeId;
  if (houseInfo?.orderId && String(houseInfo.houseTypeId) !== String(houseTypeId)) {
    // A draft for the previous house type no longer fits. Nothing waits for the deletion.
    MainFrameService.deleteSolutionDraft(
      null,
      { orderId: houseInfo.orderId },
      ({ obj }) => obj && refreshHome(),
    );
  }
  if (!page.scope.isOpen) return;
  page.updateLoadingStatus(false);
  // Keeps the saved house, so that returning to the form edits the same one.
  page.change({ houseInfo: { ...houseInfo, ...saved, houseTypeId } });
  await page.houseSaved(saved);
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
      ...form,
      houseInfo: { ...form.houseInfo, houseTypeId: form.seletedApartment?.houseTypeId },
    });
    const { seletedPartitions: zone } = form;
    await Promise.all([
      SubmitApartmentActionService.getBuildingInfo(page),
      zone && SubmitApartmentActionService.queryBuildingUnitNoByZoneId(page, zone.zoneId),
    ]);
    page.change(findInLists);
  }

  /** Saves the form if the service allows the change; else the owner decides. */
  static checkCanUpdateHouse(page: EditFormPage): Promise<void> {
    return write(page, async (step) => {
      const check = await step(ask(HomeBuildingService.checkCanUpdateHouse, changeBody(page.state)));
      if (check.checkResultType === 1) await save(page);
      else page.change({ updateCheck: check });
    });
  }

  static addOrUpdateHouseInfo(page: EditFormPage): Promise<void> {
    return write(page, () => save(page));
  }
}
