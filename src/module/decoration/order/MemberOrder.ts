export interface MemberProduct {
  headImg?: string;
  skuName?: string;
  skuCount?: number;
  expressNo?: string;
  sellingPrice?: number;
  marketPrice?: number;
}

export interface MemberPackage {
  itemStatus?: number;
  /** 1 a right, 2 goods that are sent by courier, 3 goods that are handed over. */
  skuType?: number;
  skuName?: string;
  headImg?: string;
  skuRemark?: string;
  useRemark?: string;
  wzOrderItemProductVos?: MemberProduct[];
}

/** An order of the PLUS membership. */
export interface MemberOrder {
  orderName?: string;
  realAmount?: number;
  createTime?: string;
  wzOrderItemVos?: MemberPackage[];
}
