/*
 * Declares the case library's server operations with the types of their requests and answers.
 */
import { BaseService, type Id } from '@/services';
import type { BoardQuery } from '../../submitDesign/api/DemandApi';
import type { StoreDetail } from '../../submitDesign/api/DemandHouse';
import type { CasePage } from '../DnaCaseItem';
import type { FilterInfo } from './filters';

/**
 * The type arguments are stated by hand and not checked against the server at run time. The filter
 * options take null as their request.
 */
export class DnaCaseLibraryService extends BaseService {
  static getProductBoard = BaseService.operation('/homeCard/getProductBoard')<
    BoardQuery & { pageNo: number; pageSize: number },
    CasePage
  >();
  static getProductFilterInfo = BaseService.operation('/homeCard/getProductFilterInfo')<null, FilterInfo>();
  static queryStoreDetail = BaseService.operation('/store/queryStoreDetail')<{ storeId?: Id }, StoreDetail>();
}

/**
 * Merges this class into the global ServiceCalls interface under its own name.
 */
declare global {
  interface ServiceCalls {
    DnaCaseLibraryService: typeof DnaCaseLibraryService;
  }
}
