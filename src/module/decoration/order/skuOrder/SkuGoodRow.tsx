import { amount } from '@/component/common/money/amount';
import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import type { SkuGood } from './SkuOrderApi';

export const skuAmount = (value?: number) => amount(value, { grouped: true, prefix: '￥', missing: '￥0' });

export const SkuGoodRow = ({ good }: { good: SkuGood }) => (
  <OrderGoodsRow
    picture={good.productImage}
    name={good.productName}
    count={`x ${good.productCount ?? 0}`}
    detail={good.itemSize}
  />
);
