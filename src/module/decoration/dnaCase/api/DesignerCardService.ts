/*
 * Declares the request for a designer's details; the paging fields are optional because the card
 * version of the request leaves them out.
 */
import { BaseService, type Id } from '@/services';
import type { DesignerDetail } from '../types';

export class DesignerCardService extends BaseService {
  static getDesignerDetailById = BaseService.operation('/homeCard/getDesignerDetailById')<
    { designerId?: Id; pageSize?: number; pageNo?: number },
    DesignerDetail
  >();
}

declare global {
  interface ServiceCalls {
    DesignerCardService: typeof DesignerCardService;
  }
}
