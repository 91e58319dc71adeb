import { CacheUtil, Logger } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import { BaseService } from '@/services';
import type { Id } from '../house/HouseInfo';
import type { SelectionDraft } from './SelectionDraft';

const querySolutionDraft = BaseService.operation('/productprogram/v5/querySolutionDraft')<
  { orderId: Id },
  { draftJsonStr?: string | null }
>();
const createSolutionDraft = BaseService.operation('/programOrder/v5/createSolutionCraft')<{
  orderId: Id;
  draftJsonStr: string;
  draftProgress: number;
  draftType: number;
}>();

const draftKey = 'SelectedDesignLocalCache';
const adjustedKey = 'DraftHasAdjusted';

const isId = (id: unknown): id is Id =>
  typeof id === 'number' || (typeof id === 'string' && id !== '' && id !== 'undefined');

/** The selection draft of an order, on the device and at the service. */
export class DecorateService {
  static saveSolutionDraftCache(orderId: Id, draft: SelectionDraft): void {
    CacheUtil.save(draftKey + orderId, JSON.stringify(draft));
  }

  /**
   * Gives the draft on the device, else the service's; null when the order has none. `onUnknown` is called when
   * neither could be read.
   */
  static getSolutionDraftCache(
    orderId: Id | null | undefined,
    callback: (draft: SelectionDraft | null) => void,
    onUnknown?: () => void,
  ): void {
    if (!isId(orderId)) {
      Logger.log('getSolutionDraftCache', 'there is no order');
      onUnknown?.();
      return;
    }
    CacheUtil.read<string>(draftKey + orderId, (kept) => {
      const draft = readJson<SelectionDraft>(kept);
      if (draft) callback(draft);
      else
        querySolutionDraft(
          null,
          { orderId },
          ({ obj }) => (obj ? callback(readJson<SelectionDraft>(obj.draftJsonStr) ?? null) : onUnknown?.()),
          () => onUnknown?.(),
        );
    });
  }

  /** `draftProgress` runs from 0 to 1; 1 means that the draft has become an order. */
  static createSolutionDraft(
    orderId: Id,
    draft: SelectionDraft,
    draftType: number,
    draftProgress: number,
    onSuccess?: () => void,
  ): void {
    const draftJsonStr = JSON.stringify(draft);
    createSolutionDraft(null, { orderId, draftJsonStr, draftProgress, draftType }, onSuccess);
  }

  /** Whether the draft has changed since an order was last made of it. */
  static saveDraftHasAjutment(hasAdjusted: boolean): void {
    CacheUtil.save(adjustedKey, hasAdjusted);
  }

  /** Drafts of single orders stay: each is only read for its own order. */
  static clearDraft(): void {
    for (const key of [`Virtual-${draftKey}`, draftKey, adjustedKey]) CacheUtil.remove(key);
  }
}

declare global {
  interface ServiceCalls {
    querySolutionDraft: typeof querySolutionDraft;
    createSolutionDraft: typeof createSolutionDraft;
  }
}
