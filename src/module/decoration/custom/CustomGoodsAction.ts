/*
 * Connects the customising pages to CustomGoodsService in three ways. Detail queries write their
 * outcome into the state of the calling page, provided its scope is still open. Editor queries go
 * through ask and return the result to the caller. Saves run as writes of the page's scope and end
 * in a callback or a failure toast.
 */
import { type PageState, Toast } from 'dovra-design';
import { failureStatus } from '@/component/load';
import { coverWith, type LoadingPage, type PageScope } from '@/component/page';
import { ask, type Call, type Envelope, type Id, ServiceError } from '@/services';
import type { Group } from '../decorate/types';
import {
  type MaterialDetailQuery,
  type MaterialQuery,
  CustomGoodsService as Service,
} from './CustomGoodsService';
import type {
  CabinetGroupDetail,
  CabinetQueryItem,
  CabinetSaveResult,
  CabinetTypeData,
  CustomGoodsDetail,
  MaterialOption,
} from './types';

export interface CustomDetailState {
  data?: CustomGoodsDetail;
  indicator: PageState;
  lastCategoryId?: Id;
  topCategoryId?: Id;
}

export interface CabinetDetailState {
  data?: CabinetGroupDetail[];
  showLoading: boolean;
}

export interface FilterSelection {
  optionId?: Id;
  options: MaterialOption[];
}

/**
 * Takes the body type from the service operation itself, so that a changed operation surfaces as a
 * type error in its callers.
 */
type ParamsOf<Operation> = Operation extends Call<infer Params> ? Params : never;

/** A group may have been withdrawn: then the service refuses it, or succeeds without it. */
function endLoading<State>(page: LoadingPage<State>, envelope: Envelope): void {
  if (page.scope.isOpen) page.loading?.processWrongCode(envelope.code === 1 ? 0 : envelope.code);
}

/**
 * Builds one handler for both outcomes: callers pass it as the success and the failure callback,
 * and it decides by the envelope. The category names the field copied from the detail into the
 * state beside the data.
 */
function showDetail(page: LoadingPage<CustomDetailState>, category: 'lastCategoryId' | 'topCategoryId') {
  return (envelope: Envelope<CustomGoodsDetail>): void => {
    const { code, obj: data } = envelope;
    if (!page.scope.isOpen) return;
    if (code === 1 && data)
      page.setState((state) => ({
        ...state,
        data,
        indicator: { status: 'success' },
        [category]: data[category],
      }));
    else {
      // Code 1 counts as success, but without data it becomes 0 here, so that an empty success is
      // shown as a failure. Another code, such as 5, passes unchanged.
      page.setState({
        indicator: failureStatus(new ServiceError({ ...envelope, code: code === 1 ? 0 : code }, '')),
      });
      endLoading(page, envelope);
    }
  };
}

const showSaveFailure = () => Toast.info('保存失败');

/** The details are written into the calling page, whichever shows them; the editors' loads return their result. */
export class CustomGoodsAction {
  static queryGroupDetail(page: LoadingPage<CustomDetailState>, body: { groupId?: Id }): void {
    const show = showDetail(page, 'lastCategoryId');
    Service.queryGroupDetail(page, body, show, show);
  }

  static queryMaterialDetail(page: LoadingPage<CustomDetailState>, body: MaterialDetailQuery): void {
    const show = showDetail(page, 'topCategoryId');
    Service.queryMaterialDetail(page, body, show, show);
  }

  static queryGroupListDetailByGroupListForCabinet(
    page: LoadingPage<CabinetDetailState>,
    body: { queryList?: CabinetQueryItem[] },
  ): void {
    // Goes by obj alone: an empty array still ends the loading and shows an empty detail, while a
    // missing one leaves showLoading true and passes the code to the page's loading handler.
    const show = (envelope: Envelope<CabinetGroupDetail[]>) => {
      if (!envelope.obj) endLoading(page, envelope);
      else if (page.scope.isOpen) page.setState({ data: envelope.obj, showLoading: false });
    };
    Service.queryGroupListDetailByGroupListForCabinet(page, body, show, show);
  }

  static queryGroupReplaceDetail = (body: ParamsOf<typeof Service.queryGroupReplaceDetail>) =>
    ask(Service.queryGroupReplaceDetail, body);

  static queryMaterialOptions = (body: ParamsOf<typeof Service.queryMaterialOptions>) =>
    ask(Service.queryMaterialOptions, body, { mayBeEmpty: true });

  /**
   * Renames the service's records to rows and drops the rest of the answer.
   */
  static querMaterialForPage = async (body: MaterialQuery) => ({
    rows: (await ask(Service.querMaterialForPage, body)).records,
  });

  static queryHardSkuList = (body: ParamsOf<typeof Service.queryHardSkuList>) =>
    ask(Service.queryHardSkuList, body);

  static queryCabinetPropertyList = (body: ParamsOf<typeof Service.queryCabinetPropertyList>) =>
    ask(Service.queryCabinetPropertyList, body);

  /**
   * Turns the chosen filters into the optionValueIdList of MaterialQuery. Filters without options
   * drop out: option 5 with attributes 7 and 9 plus option 6 with none gives one entry, optionId 5
   * with attrIdList [7, 9]. No array gives null, whereas an array of empty filters gives an empty
   * array.
   */
  static changefilter = (filterSelectArr?: FilterSelection[] | null) =>
    filterSelectArr
      ?.filter(({ options }) => options.length)
      .map(({ optionId, options }) => ({ optionId, attrIdList: options.map(({ attrId }) => attrId) })) ??
    null;

  /** `onSaved` gets the fields in which the saved group differs from the default. */
  static saveGroup(
    scope: PageScope,
    body: ParamsOf<typeof Service.saveGroup>,
    showFreeFlag: number | undefined,
    onSaved: (fields: Group) => void,
  ): void {
    scope.write(() => ask(Service.saveGroup, body), {
      once: false,
      onError: showSaveFailure,
      // The fields come from the service's answer, except showFreeFlag, which the caller supplies.
      // The freeFlag follows from it: 2 gives 1, and anything else, undefined included, gives 0. A
      // group without images gets an undefined groupImage.
      onSuccess: ({ groupId, groupName, images, priceDifferences }) =>
        onSaved({
          groupId,
          groupDesc: groupName,
          groupImage: images?.[0]?.smallImage,
          priceDiff: priceDifferences,
          showFreeFlag,
          freeFlag: showFreeFlag === 2 ? 1 : 0,
        }),
    });
  }

  static batchSaveGroup(
    scope: PageScope,
    cabinetDataDtoList: CabinetTypeData[] | undefined,
    onSuccess: (result: CabinetSaveResult) => void,
  ): void {
    scope.write(() => ask(Service.batchSaveGroup, { cabinetDataDtoList }), {
      // The groups count only once the design refers to them.
      once: false,
      onBusy: coverWith('保存中..'),
      onError: showSaveFailure,
      onSuccess,
    });
  }
}
