import type { ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { LoadView } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { skuStyles } from '../components/skuStyles';
import { useLeave } from '../components/useLeave';
import { detailView } from '../tracking';
import { DetailScroll } from './parts';
import { CustomSkuDetail, SoftSkuDetail } from './SoftSkuDetail';
import { useSoftSkuDetail } from './useSoftSkuDetail';

export interface SoftSkuDetailParams {
  skuId?: Id | null;
  /** The number 3 marks a custom product. */
  furnitureType?: number | string | null;
  skuName?: string | null;
  type?: number;
  groupId?: Id;
}

function SoftSkuDetailPage(props: ScreenProps<SoftSkuDetailParams>) {
  const { skuId, furnitureType } = paramsOf(props);
  const { back } = useLeave(props.navigation);
  useBackPressed(props.navigation, back);
  const detail = useSoftSkuDetail(skuId, furnitureType, (sku) => {
    if (sku) FunNativeUtils.sendTracker(['/软装sku详情', sku.lastCategoryName].filter(Boolean).join('-'));
  });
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
