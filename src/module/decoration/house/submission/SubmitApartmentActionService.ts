import { DURATION } from 'pre_box';
import type { PageViews } from '@/component/page';
import type { PageScope } from '@/component/page/PageScope';
import type { PagePart } from '@/component/page/pagePart';
import { ask, FunNativeUtils, failText, listOf, orNone } from '@/services';
import { ProductOrderService } from '../../order/ProductOrderService';
import { preparePinyin } from '../community/pinyinOf';
import { readProvinces, readZoneHouses } from '../community/readLists';
import { HomeBuildingService, type HouseBody } from '../HomeBuildingService';
import type { Id } from '../HouseInfo';
import { houseSaving } from '../houseSaving';
import type { ApartmentForm } from './apartmentForm';
import { sortProvinces } from './sortProvinces';

export interface ToastPage {
  readonly refs: PageViews;
}

export type FormChange = Partial<ApartmentForm> | ((form: Readonly<ApartmentForm>) => Partial<ApartmentForm>);

/** What the operations need of the form that calls them. */
export interface ApartmentFormPage extends ToastPage {
  readonly state: Readonly<ApartmentForm>;
  change(values: FormChange): void;
  readonly scope: PageScope;
  readonly styles: PagePart;
  updateLoadingStatus(show: boolean): void;
}

export interface SubmitFormPage extends ApartmentFormPage {
  submitSuccess(orderId: Id, orderStatus: number): void;
}

/** A rejection handler that shows the service's own text, if there is one. */
export const toastFailure =
  (page: ToastPage) =>
  (error: unknown): undefined => {
    const text = failText(error, '');
    if (text) page.refs.toast?.show(text, DURATION.LENGTH_SHORT);
  };

/** Says why a house was not saved. */
export const tellRefusal =
  (page: ToastPage) =>
  (error: unknown): void =>
    page.refs.toast?.show(failText(error), DURATION.LENGTH_SHORT);

/** The requests of the form that registers a house by its type. */
export class SubmitApartmentActionService {
  /** Rejects when it failed. */
  static async getBuildingInfo(page: ApartmentFormPage): Promise<void> {
    preparePinyin();
    const { buildingProvinceList } = await orNone(ask(HomeBuildingService.getBuildingInfo, null), {});
    page.change({ buildingProvinceList: sortProvinces(readProvinces(buildingProvinceList)) });
  }

  /** Resolves with false when it failed. */
  static async getStyleInfo(page: Pick<ApartmentFormPage, 'refs' | 'change'>): Promise<boolean> {
    const answer = await ask(HomeBuildingService.getStyleInfo, null).catch(toastFailure(page));
    if (!answer) return false;
    const styleList = listOf(answer.styleList);
    page.change(({ houseInfo }) => ({
      styleList: styleList.map((style) => ({
        ...style,
        isSelect: houseInfo?.styleIds?.includes(style.filterId) ?? false,
      })),
    }));
    return true;
  }

  /** The buildings and the house types of the chosen zone. Rejects when it failed. */
  static async queryBuildingUnitNoByZoneId(page: ApartmentFormPage, zoneId: Id): Promise<void> {
    const answer = await orNone(
      ask(HomeBuildingService.queryBuildingUnitListAndHouseTypeListByZoneId, { zoneId }),
      {},
    );
    if (page.state.seletedPartitions?.zoneId === zoneId) {
      const { buildingNoList, houseTypeList } = readZoneHouses(answer);
      page.change({ buildingNoList, apartmentList: houseTypeList });
    }
  }

  static addOrUpdateHouseInfo(page: SubmitFormPage, body: HouseBody): Promise<void> {
    const { save, ...saving } = houseSaving(body);
    return page.scope.write(save, {
      ...saving,
      onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
      onDone: () => FunNativeUtils.refreshHome(),
      onSuccess: ({ orderId, orderStatus }) => page.submitSuccess(orderId, orderStatus),
      onError: tellRefusal(page),
    });
  }

  static async queryAllProductOrderDetailById(page: ToastPage, orderId: Id): Promise<void> {
    await ask(ProductOrderService.queryAllProductOrderDetailById, { orderId }).catch(toastFailure(page));
  }
}
