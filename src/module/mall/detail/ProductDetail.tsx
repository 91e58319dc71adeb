import type { ScreenProps } from 'pre_box';
import { useEffect, useId } from 'react';
import { leavePage } from '@/component/leavePage';
import { useRefreshed } from '@/component/load';
import { FocusPageContainer } from '@/component/page/FocusPageContainer';
import type { Id } from '@/services';
import { looks } from '@/shared/mall/looks';
import { ActionButton } from '../common/ActionBar';
import { exitOf, hideTabBar, type Origin, track } from '../common/navigation';
import { loading } from '../common/pageState';
import { OFF_SALE, type ProductRecord } from '../records';
import { useCartCount } from '../spec/useCartCount';
import { store, useStore } from '../store';
import { DetailFrame } from './DetailFrame';
import { DetailBottomBar, DetailIntro, DetailPriceBlock, SpecialCustomRow } from './parts';
import './productDetailModel';

const { productDetailModel } = store.dispatch;
const pageName = 'Kel商城-产品详情';

const priceText = ({ minPrice, maxPrice }: ProductRecord) =>
  [...new Set([minPrice, maxPrice])].filter((price) => price != null).join('-');

function ProductDetailBottomBar({ record, onCustomize }: { record: ProductRecord; onCustomize(): void }) {
  const isOffSale = record.onlineStatus === OFF_SALE;
  const canCustomize = !isOffSale && record.skuCount !== 0;
  return (
    <DetailBottomBar chatExtra={{ productId: record.productId ?? '', pageName }}>
      <ActionButton
        label={isOffSale ? '已下架' : '开始定制'}
        look={canCustomize ? 'main' : 'grey'}
        onPress={canCustomize ? onCustomize : undefined}
      />
    </DetailBottomBar>
  );
}

export default function ProductDetail({ navigation, screenProps }: ScreenProps<Origin & { productId?: Id }>) {
  const {
    productId = screenProps?.productId as Id | undefined,
    fromRN,
    fromHomePage,
  } = navigation.state.params ?? {};
  const key = `${productId}${useId()}`;
  const { record, pageIndicator = loading } =
    useStore((root) => root.productDetailModel.productMap[key]) ?? {};
  useCartCount(navigation);
  const retry = useRefreshed(
    () => productDetailModel.queryProductDetail({ productId, key }),
    [productId, key],
  );
  useEffect(() => {
    hideTabBar();
    return () => void productDetailModel.cleanData(key);
  }, [key]);

  const tracked = { productId, pageName };
  function customize() {
    navigation.push('CustomizationProduct', { productId, fromHomePage });
    track('action_mall_product_detail_start_customize', '开始定制', tracked);
  }
  return (
    <FocusPageContainer
      indicator={pageIndicator}
      onIndicatorPress={retry}
      hideTitle={Boolean(record)}
      style={looks.page}
    >
      {record ? (
        <DetailFrame
          name={record.productName}
          pictures={record.productPicUrl}
          sharedPage={`ProductDetailWeb?productId=${productId}`}
          tracked={tracked}
          backPressed={() => leavePage(navigation, exitOf(!fromRN))}
          bottomBar={<ProductDetailBottomBar record={record} onCustomize={customize} />}
        >
          <DetailPriceBlock name={record.productName} price={priceText(record)} visitNum={record.visitNum}>
            <SpecialCustomRow {...record} />
          </DetailPriceBlock>
          <DetailIntro html={record.productDetail} />
        </DetailFrame>
      ) : null}
    </FocusPageContainer>
  );
}
