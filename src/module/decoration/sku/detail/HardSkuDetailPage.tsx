import type { ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { View } from 'react-native';
import { LoadView } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { Page } from '@/services/tracking';
import { skuStyles } from '../components/skuStyles';
import { useLeave } from '../components/useLeave';
import { detailView } from '../tracking';
import { HardSkuDetail } from './HardSkuDetail';
import { HardSkuDetailLoader, type HardSkuDetailState } from './HardSkuDetailLoader';
import { DetailScroll } from './parts';
import type { SoftSkuDetailParams } from './SoftSkuDetailPage';

function HardSkuDetailPage(props: ScreenProps<SoftSkuDetailParams>) {
  const skuId = paramsOf(props).skuId ?? undefined;
  const page = useChangingPage<HardSkuDetailState>({ skuId, showLoading: true });
  const { back } = useLeave(props.navigation);
  useEffect(() => HardSkuDetailLoader.loadHardSkuDetailData(page), [page]);

  return (
    <View style={skuStyles.page}>
      <Title title="商品详情" onLeftClick={back} />
      <LoadView
        status={page.state.showLoading ? 'loading' : 'success'}
        data={page.state.skuData}
        retry={() => HardSkuDetailLoader.loadHardSkuDetailData(page)}
        pressWhileLoading
      >
        {(sku) => (
          <DetailScroll>
            <HardSkuDetail sku={sku} />
          </DetailScroll>
        )}
      </LoadView>
    </View>
  );
}

export default Page(detailView)(HardSkuDetailPage);
