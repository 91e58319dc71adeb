import { DURATION, Logger, type ResponseEnvelope } from 'pre_box';
import type { PageViews } from '@/component/page';
import { BaseService, type ServiceCall } from '@/services';
import { HomeBuildingService } from '../HomeBuildingService';
import type { Id } from '../HouseInfo';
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
  updateLoadingStatus(show: boolean): void;
  submitSuccess(orderId: Id, orderStatus: number): void;
}

const queryOrder = BaseService.operation<{ orderId: Id }>('programOrder', 'queryAllProductOrderDetailById');

/** The service's answer; nothing when it failed, which the owner is told in the service's words. */
export const ask = <Params extends object, Payload>(
  page: ToastPage,
  call: ServiceCall<Params, Payload>,
  params: Params | null = null,
): Promise<Payload | undefined> =>
  new Promise((resolve) => {
    const fail = ({ ext }: ResponseEnvelope) => {
      if (ext?.msg) page.refs.toast?.show(ext.msg, DURATION.LENGTH_SHORT);
      resolve(undefined);
    };
    const succeed = (answer: ResponseEnvelope<Payload>) => {
      Logger.log('ActionService:', JSON.stringify(answer));
      if (answer.obj) resolve(answer.obj);
      else fail(answer);
    };
    call(page, params, succeed, fail);
  });

/** The requests of the form that registers a house by its type. */
export class SubmitApartmentActionService {
  static async getBuildingInfo(page: ApartmentFormPage): Promise<void> {
    const answer = await ask(page, HomeBuildingService.getBuildingInfo);
    if (answer) {
      page.change({ buildingProvinceList: sortProvinces(answer.buildingProvinceList ?? []) });
      await SubmitApartmentActionService.getStyleInfo(page);
    }
    page.change({ showLoading: false });
  }

  static async getStyleInfo(page: ApartmentFormPage): Promise<void> {
    const answer = await ask(page, HomeBuildingService.getStyleInfo);
    if (!answer?.styleList) return;
    const { styleList } = answer;
    page.change(({ houseInfo }) => ({
      styleList: styleList.map((style) => ({
        ...style,
        isSelect: houseInfo?.styleIds?.includes(style.filterId) ?? false,
      })),
    }));
  }

  /** The buildings and the house types of the chosen zone. */
  static async queryBuildingUnitNoByZoneId(page: ApartmentFormPage, zoneId: Id): Promise<void> {
    const answer = await ask(page, HomeBuildingService.queryBuildingUnitListAndHouseTypeListByZoneId, {
      zoneId,
    });
    if (answer && page.state.seletedPartitions?.zoneId === zoneId) {
      page.change({ buildingNoList: answer.buildingNoList ?? [], apartmentList: answer.houseTypeList ?? [] });
    }
    page.updateLoadingStatus(false);
  }

  static async addOrUpdateHouseInfo(page: ApartmentFormPage, body: object): Promise<void> {
    const saved = await ask(page, HomeBuildingService.addOrUpdateHouseInfo, body);
    page.updateLoadingStatus(false);
    if (saved) page.submitSuccess(saved.orderId, saved.orderStatus);
    else page.change({ isSubmit: false });
  }

  static async queryAllProductOrderDetailById(page: ToastPage, orderId: Id): Promise<void> {
    await ask(page, queryOrder, { orderId });
  }
}
