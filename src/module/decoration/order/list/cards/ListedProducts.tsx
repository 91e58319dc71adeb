import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';

const renderProductRow = (
  { headImage, productName, selectAttr, productAmount }: ProductLine,
  index: number,
) => (
  <OrderGoodsRow
    key={index}
    picture={headImage}
    name={`${productName ?? ''}${selectAttr ?? ''}`}
    count={productAmount ? `x ${productAmount}` : undefined}
  />
);

export const ListedProducts = ({ products }: { products: ProductLine[] }) => products.map(renderProductRow);
