import { CacheUtil, Logger } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import type { Envelope, Id, ServiceCall } from '@/services';
import { getVirtualHouseInfo } from '../house/getVirtualHouseInfo';
import { HttpDecorateApi as api, type HardSkuQuery, type SoftSkuQuery } from './api/HttpDecorateApi';
import { DecorateConst } from './DecorateConst';
import type { DraftContent } from './types';

type Callback<Payload> = (envelope: Envelope<Payload>) => void;
type DraftCallback = (draft: DraftContent | null) => void;
type OptionalId = Id | undefined;

/** Turns a call into an operation that takes the values of `toParams`, then `onSuccess` and `onFail`. */
function forward<Params, Payload, Values extends unknown[]>(
  call: ServiceCall<Params, Payload>,
  toParams: (...values: Values) => NoInfer<Params>,
) {
  return (...all: [...Values, onSuccess?: Callback<Payload>, onFail?: Callback<Payload>]): void => {
    const [onSuccess, onFail] = all.slice(toParams.length) as (Callback<Payload> | undefined)[];
    call(null, toParams(...(all as unknown as Values)), onSuccess, onFail);
  };
}

const ofOrder = (orderId: OptionalId) => ({ orderId });
const ofHouseType = (apartmentId: OptionalId, orderId: OptionalId, solutionId: OptionalId) => ({
  apartmentId,
  orderId,
  solutionId,
});

const draftKey = 'SelectedDesignLocalCache';
const virtualDraftKey = 'Virtual-SelectedDesignLocalCache';
const adjustedKey = 'DraftHasAdjusted';
const visualTipKey = 'ToastVisualSelection';
const visualBubbleKey = 'VisualHintBubble';

const saveFlag = (key: string) => (flag: boolean) => CacheUtil.save(key, flag);
const readFlag = (key: string) => (callback: (flag: boolean | null) => void) =>
  void CacheUtil.read(key, callback);

const isId = (id: unknown): id is Id =>
  typeof id === 'number' || (typeof id === 'string' && id !== '' && id !== 'undefined');

/** The requests of the design choice and the item pages, and the drafts and flags kept on the device. */
export class DecorateService {
  static querySpaceDesignSelections = forward(api.querySpaceDesignSelections, (spaceIdList: Id[]) => ({
    spaceIdList,
  }));
  static querySpaceDesignList = forward(
    api.querySpaceDesignList,
    (spaceIdList: Id[], solutionId: OptionalId) => ({ spaceIdList, solutionId }),
  );
  /** `draftProgress` goes from 0 to 1, where an order has come of the draft. */
  static saveSolutionDraftHttp = forward(
    api.createSolutionDraft,
    (orderId: OptionalId, draft: DraftContent, draftType: number | undefined, draftProgress: number) => ({
      orderId,
      draftJsonStr: JSON.stringify(draft),
      draftProgress,
      draftType,
    }),
  );
  static createSolutionDraft = DecorateService.saveSolutionDraftHttp;
  static querySolutionList = forward(
    api.querySolutionList,
    (houseTypeId: OptionalId, orderId: OptionalId, solutionId: OptionalId) => ({
      houseTypeId,
      orderId,
      solutionId,
    }),
  );
  static querySelectedDesign = forward(api.querySelectedDesign, ofOrder);
  static getSkuDetail = forward(api.getSkuDetail, (skuId: OptionalId) => ({ skuId }));
  static getSkuDetailHard = forward(
    api.getSkuDetail,
    (skuId: OptionalId, productType: number | undefined) => ({
      skuId,
      productType,
    }),
  );
  static querySoftSkuList = forward(api.querySoftSkuList, (query: SoftSkuQuery) => query);
  static queryHardSelectionList = forward(api.queryHardSelectionList, (query: HardSkuQuery) => query);
  static queryRelationCategory = forward(api.queryRelationCategory, (categoryId: OptionalId) => ({
    categoryId,
  }));
  static querySolutionDraft = forward(api.querySolutionDraft, ofOrder);
  static queryRightsByOrderId = forward(api.queryRightsByOrderId, ofOrder);
  static getUnpaidMoneyByOrderId = forward(api.getUnpaidMoneyByOrderId, ofOrder);
  static queryDesignDemond = forward(api.queryDesignDemond, ofOrder);
  static querySolutionListV545 = forward(api.querySolutionListV545, ofHouseType);
  static queryRoomListBySolutionId = forward(api.queryRoomListBySolutionId, ofHouseType);

  static saveSolutionDraftCache(orderId: OptionalId, draft: DraftContent): void {
    CacheUtil.save(draftKey + orderId, JSON.stringify(draft));
  }

  /**
   * Reads the order's draft from the service, null when it has none. What orders or replaces a draft must begin with
   * this one, as another phone may have changed it since this one kept its copy. `onUnknown` runs instead when it
   * can't be had: the next save would replace a draft that counts as none.
   */
  static getNewestDraft(
    orderId: Id | null | undefined,
    callback: DraftCallback,
    onUnknown?: () => void,
  ): void {
    if (!isId(orderId)) {
      Logger.log('getSolutionDraftCache', '***&&&***orderId is null in getSolutionDraftCache***&&&***');
      onUnknown?.();
      return;
    }
    DecorateService.querySolutionDraft(
      orderId,
      ({ obj }) => {
        const stored = readJson<DraftContent>(obj?.draftJsonStr);
        if (stored) callback(stored);
        else if (obj && !obj.draftJsonStr) callback(null);
        else onUnknown?.();
      },
      () => onUnknown?.(),
    );
  }

  /** Reads the copy on the device, which may be days old, else the service's draft. */
  static getSolutionDraftCache(
    orderId: Id | null | undefined,
    callback: DraftCallback,
    onUnknown?: () => void,
  ): void {
    const ask = () => DecorateService.getNewestDraft(orderId, callback, onUnknown);
    if (!isId(orderId)) ask();
    else
      void CacheUtil.read<string>(draftKey + orderId, (kept) => {
        const draft = readJson<DraftContent>(kept);
        if (draft) callback(draft);
        else ask();
      });
  }

  static saveVirtualSolutionDraftCache(draft: DraftContent): void {
    CacheUtil.save(virtualDraftKey, draft);
  }

  static getVirtualSolutionDraftCache(callback: DraftCallback): void {
    CacheUtil.read(virtualDraftKey, callback);
  }

  static getDecorateDraftCache(
    decorateType: number | undefined,
    orderId: OptionalId,
    callback: DraftCallback,
    onUnknown?: () => void,
  ): void {
    if (decorateType === DecorateConst.DecorateType.virtual)
      DecorateService.getVirtualSolutionDraftCache(callback);
    else DecorateService.getSolutionDraftCache(orderId, callback, onUnknown);
  }

  /** Drafts of single orders stay: each is only read for its own order. */
  static clearDraft(): void {
    for (const key of [virtualDraftKey, draftKey, adjustedKey]) CacheUtil.remove(key);
  }

  /** Whether the draft has changed since an order was last made of it. */
  static saveDraftHasAjutment = saveFlag(adjustedKey);
  static hasDraftAjutment = readFlag(adjustedKey);
  static saveToastVisualSelection = saveFlag(visualTipKey);
  static isToastVisualSelection = readFlag(visualTipKey);
  static saveHintVisualBubble = saveFlag(visualBubbleKey);
  static isHintVisualBubble = readFlag(visualBubbleKey);

  static getVirtualHouseInfo = getVirtualHouseInfo;
}
