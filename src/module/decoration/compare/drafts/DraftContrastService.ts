/*
 * Declares the two requests of the draft comparison, the list query being the very one of
 * DraftService, and adds the class to the global ServiceCalls interface, which affects types only.
 */
import { BaseService, type Id } from '@/services';
import { DraftService } from '../../decorate/api/DraftService';
import type { DraftCompareInfo, DraftCompareKey } from './types';

export interface DraftCompareQuery {
  draftSimpleList?: DraftCompareKey[];
  orderId?: Id;
}

export class DraftContrastService extends BaseService {
  static queryDraftList = DraftService.queryDraftList;
  static compareDraftList = BaseService.operation('/draftProgram/compareDraftList')<
    DraftCompareQuery,
    DraftCompareInfo
  >();
}

declare global {
  interface ServiceCalls {
    DraftContrastService: typeof DraftContrastService;
  }
}
