/*
 * Defines the typed requests for switch combinations, one for the list to choose from and one for
 * the details of given groups, and adds both to the global ServiceCalls type.
 */
import { HttpUtil, type Id } from '@/services';
import { DecorateUrlConst } from '../../decorate/DecorateUrlConst';
import type { SwitchCombination, SwitchCombinationDetail } from '../types';

const { paths } = DecorateUrlConst;

export const querySwitchList = HttpUtil.operation(paths.QUERY_REPLACE_SKU_GROUP_BY_ID)<
  { skuGroupId?: Id; spaceId?: Id },
  SwitchCombination[]
>();

export const querySwitchDetail = HttpUtil.operation(paths.QUERY_SKU_LIST_GROUP_BY_ID)<
  { skuGroupIdList: (Id | undefined)[] },
  SwitchCombinationDetail[]
>();

declare global {
  interface ServiceCalls {
    querySwitchList: typeof querySwitchList;
    querySwitchDetail: typeof querySwitchDetail;
  }
}
