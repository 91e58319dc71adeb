import { Toast } from 'dovra-design';
import { PreRouterUtils, type ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { type LoadStatus, LoadView, useLoad } from '@/component/load';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { ask, FunNativeUtils, type Id, ServiceError } from '@/services';
import { Page } from '@/services/tracking';
import { skuStyles } from '../components/skuStyles';
import { useLeave } from '../components/useLeave';
import { productTypeOf, SkuService } from '../SkuService';
import { detailView } from '../tracking';
import { DetailScroll } from './parts';
import { CustomSkuDetail, SoftSkuDetail } from './SoftSkuDetail';

export interface SoftSkuDetailParams {
  skuId?: Id | null;
  /** The number 3 marks a custom product. */
  furnitureType?: number | string | null;
  skuName?: string | null;
  type?: number;
  groupId?: Id;
}

/** Only a withdrawn SKU ends the loading view; after any other failure a tap on it loads again. */
const withdrawal = (error: unknown) =>
  error instanceof ServiceError && error.envelope.code === 2 ? error.envelope.ext?.msg : undefined;
const failure = (error: unknown): LoadStatus | undefined =>
  withdrawal(error) ? { status: 'success' } : undefined;

function SoftSkuDetailPage(props: ScreenProps<SoftSkuDetailParams>) {
  const { skuId, furnitureType } = PreRouterUtils.getParams({ props });
  const { back } = useLeave(props.navigation);
  useBackPressed(props.navigation, back);
  const detail = useLoad(
    async () => {
      if (!skuId) return undefined;
      return ask(
        SkuService.detail,
        { skuId, productType: productTypeOf(furnitureType) },
        { mayBeEmpty: true },
      );
    },
    [],
    {
      failure,
      onSuccess: (sku) =>
        sku && FunNativeUtils.sendTracker(['/软装sku详情', sku.lastCategoryName].filter(Boolean).join('-')),
      onError: (error) => withdrawal(error) && Toast.info(withdrawal(error) ?? ''),
    },
  );
  const Body = furnitureType === 3 ? CustomSkuDetail : SoftSkuDetail;

  return (
    <View style={skuStyles.page}>
      <Title title="商品详情" onLeftClick={back} />
      <LoadView {...detail} pressWhileLoading empty={<View />}>
        {(sku) => (
          <DetailScroll>
            <Body sku={sku} />
          </DetailScroll>
        )}
      </LoadView>
    </View>
  );
}

export default Page(detailView)(SoftSkuDetailPage);
