/*
 * Describes the quote service: the shapes of its queries and answers, and three operations built
 * from their paths. The first type of each operation is its query, null where nothing is sent, and
 * the second its answer.
 */
import { endpoints, HttpUtil, type Id } from '@/services';
import type { PatternOptions } from '../house/HomeBuildingService';

interface HouseType {
  chamber: number;
  hall: number;
  kitchen: number;
  toilet: number;
  balcony: number;
}

/**
 * The model extends this and marks values not yet given with -1, so a query must be checked for
 * negatives before it is sent.
 */
export interface QuoteQuery extends HouseType {
  area: number;
  orderNum: Id;
}

/**
 * Any field may be missing. An entry without options gives an empty picker column.
 */
export type HousePatternEntry = Partial<PatternOptions>;

export interface QuotePackage {
  dnaId: Id;
  dnaName?: string;
  styleName?: string;
  headImgUrl?: string;
  praiseNum?: number;
  dnaExpectPrice?: number;
  /** 1 for soft furnishing only. */
  dnaType?: number;
}

export interface QuoteResult {
  minDnaExpectPrice?: number;
  quotePriceId?: Id;
  quotePriceDetail?: QuotePackage[];
}

const { paths } = endpoints({
  QUERY_QUOTE_PRICE_INFO: '/decorationQuotation/queryQuotePriceInfo',
  QUERY_QUOTE_PRICE: '/decorationQuotation/queryQuotePrice',
  QUERY_HOUSE_PATTERN: '/homeBuilding/queryHousePatternConfig',
});

export const QuoteApi = {
  queryQuotePriceInfo: HttpUtil.operation(paths.QUERY_QUOTE_PRICE_INFO)<
    null,
    { quotePriceCount?: number; imageUrl?: string }
  >(),
  queryQuotePrice: HttpUtil.operation(paths.QUERY_QUOTE_PRICE)<QuoteQuery, QuoteResult>(),
  queryHousePattern: HttpUtil.operation(paths.QUERY_HOUSE_PATTERN)<
    null,
    { configList?: HousePatternEntry[] }
  >(),
};

/**
 * Merges into the global interface, so the operations are typed there under the name QuoteApi.
 */
declare global {
  interface ServiceCalls {
    QuoteApi: typeof QuoteApi;
  }
}
