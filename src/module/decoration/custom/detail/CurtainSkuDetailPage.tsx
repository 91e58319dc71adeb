import { NavigationBar, PageContainer } from 'dovra-design';
import type { Params, ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useRecovery } from '@/component/page/useRecovery';
import { useBackPressed } from '@/component/useBackPressed';
import type { Id } from '@/services';
import { isAwaitingService } from '@/services/request/send';
import { Page } from '@/services/tracking';
import { skuStyles } from '../../sku/components/skuStyles';
import { useLeave } from '../../sku/components/useLeave';
import { launchParam } from '../../sku/tracking';
import { type CustomDetailState, CustomGoodsAction } from '../CustomGoodsAction';
import type { CurtainComponent } from '../types';
import { CustomGoodsDetailView } from './CustomGoodsDetailView';

export interface CurtainSkuDetailParams {
  /** 1: the group `groupId`; 2: the material of the curtain part `info`. */
  type?: number | string;
  groupId?: Id | null;
  info?: CurtainComponent & { groupId?: Id; defaultGroupId?: Id; defaultMaterielId?: Id };
  skuId?: Id | null;
  skuName?: string | null;
}

function CurtainSkuDetailPage(props: ScreenProps<CurtainSkuDetailParams>) {
  const [{ type, groupId, info }] = useState(() => paramsOf(props));
  const page = useChangingPage<CustomDetailState>({ indicator: { status: 'loading' } });
  const { back } = useLeave(props.navigation);
  useBackPressed(props.navigation, back);

  const load = useCallback(() => {
    page.setState({ indicator: { status: 'loading' } });
    if (Number(type) === 1) CustomGoodsAction.queryGroupDetail(page, { groupId: groupId ?? undefined });
    if (Number(type) === 2) {
      CustomGoodsAction.queryMaterialDetail(page, {
        defaultGroupId: info?.defaultGroupId ?? '',
        defaultMaterielId: info?.defaultMaterial?.materialId,
        groupId: info?.groupId,
        materielId: info?.replaceMaterial?.materialId,
        componentId: info?.componentId,
      });
    }
  }, [page, type, groupId, info]);
  useEffect(load, [load]);
  const { data, indicator } = page.state;
  // A page that waits for no response has failed, too.
  useRecovery(load, () => (data || isAwaitingService() ? undefined : indicator));

  return (
    <View style={skuStyles.page}>
      <NavigationBar title="商品详情" onLeftClick={back} />
      <PageContainer indicator={indicator} onIndicatorPress={load} pressWhileLoading>
        <ScrollView>
          <CustomGoodsDetailView {...page.state} />
          <View style={skuStyles.end} />
        </ScrollView>
      </PageContainer>
    </View>
  );
}

export default Page({
  name: '商品详情',
  value: (props: ScreenProps<Params>) => ({
    sku_id: launchParam(props, 'skuId'),
    cat_name: launchParam(props, 'skuName') ?? '定制窗帘',
  }),
})(CurtainSkuDetailPage);
