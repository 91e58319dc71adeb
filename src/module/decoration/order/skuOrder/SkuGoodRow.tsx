import { AppUtils } from '@/component/common/utils/AppUtils';
import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import type { SkuGood } from './SkuOrderApi';

export const skuAmount = (amount?: number) => `￥${AppUtils.formatCurrency(amount) ?? 0}`;

export const SkuGoodRow = ({ good }: { good: SkuGood }) => (
  <OrderGoodsRow
    picture={good.productImage}
    name={good.productName}
    count={`x ${good.productCount ?? 0}`}
    detail={good.itemSize}
  />
);
