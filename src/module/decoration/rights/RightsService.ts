/*
 * Declares the remote calls of the rights pages as static members of one class. `operation` first
 * takes the path and then type arguments alone, so the types of parameters and answers exist for
 * the compiler and nothing here checks an answer against them.
 */
import { BaseService, type Id } from '@/services';
import { queryUserHouseList } from '@/services/house/queryUserHouseList';
import { BankCardService } from '../bankCard/BankCardService';
import type { Classification, GradeRights, MineRightsInfo, RightsRuleInfo, SingleClassify } from './Rights';

export interface ClassificationParams {
  gradeId?: number;
  classifyId?: number;
  width: number;
  appVersion: string;
}

/**
 * The key is required though its value may be null, so a caller without an order has to say so.
 */
interface OfOrder {
  orderNum: Id | null;
}

export class RightsService extends BaseService {
  static classification = BaseService.operation('/right/classification')<
    ClassificationParams,
    Classification
  >();
  static loadRightsDetail = BaseService.operation('/right/detail')<OfOrder, RightsRuleInfo>();
  static mine = BaseService.operation('/right/mine')<OfOrder, MineRightsInfo>();
  /** `code` 1: the order has joined another activity; 2 and 4: the rights pages offer no deposit payment. */
  static license = BaseService.operation('/right/license')<OfOrder, { code?: number }>();
  static singleClassify = BaseService.operation('/right/mine/single/classify')<
    OfOrder & { classifyNo: Id },
    SingleClassify
  >();
  static confirm = BaseService.operation('/right/classify/confirm')<
    OfOrder & { classifyNo: Id; itemIds: number[] }
  >();
  /**
   * Taken over once, when the class is set up; replacing the original later doesn't change this
   * one.
   */
  static getBankCardDetail = BankCardService.getBankCardDetail;
  static deleteOrder = BaseService.operation('/art/deleteOrder')<{ orderId: Id }>();
  static queryGradeClassifyInfo = BaseService.operation('/right/queryGradeClassifyInfo')<
    OfOrder & { gradeId?: number },
    GradeRights
  >();
  static queryUserHouseList = queryUserHouseList;
}

/**
 * Adds the class to a global interface for the compiler; this registers nothing at run time.
 */
declare global {
  interface ServiceCalls {
    RightsService: typeof RightsService;
  }
}
