import { type Params, PreRouterUtils, type ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { FocusPageContainer } from '@/component/page';
import { useBackPressed } from '@/component/useBackPressed';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { skuStyles } from '../../sku/components/skuStyles';
import { useLeave } from '../../sku/components/useLeave';
import { launchParam } from '../../sku/tracking';
import { store, useStore } from '../../store';
import { SwitchCombinationView } from './SwitchCombinationView';
import './switchModels';
import { requests } from './switchModels';

export interface CombinationSwitchDetailParams {
  skuGroupId?: Id | null;
  skuName?: string | null;
}

function CombinationSwitchDetail(props: ScreenProps<CombinationSwitchDetailParams>) {
  const { navigation } = props;
  const { skuGroupId } = PreRouterUtils.getParams({ props });
  const { hardSwitchDetail, pageIndicator } = useStore((state) => state.combinationSwitchDetailModel);
  const { back } = useLeave(navigation);
  useBackPressed(navigation, back);
  useEffect(() => {
    const model = store.dispatch.combinationSwitchDetailModel;
    model.queryHardSwitchDetail(skuGroupId ?? '');
    return () => {
      requests.detail.begin();
      model.cleanData();
    };
  }, [skuGroupId]);

  return (
    <FocusPageContainer
      title="开关插座"
      indicator={pageIndicator}
      onTitleLeftClick={back}
      style={skuStyles.page}
    >
      <ScrollView>
        <SwitchCombinationView
          detail={hardSwitchDetail}
          onOpenSku={(sku) => navigation.navigate('HardSkuDetailPage', sku)}
        />
        <View style={skuStyles.end} />
      </ScrollView>
    </FocusPageContainer>
  );
}

export default Page({
  name: '商品详情',
  value: (props: ScreenProps<Params>) => ({ sku_id: launchParam(props, 'skuGroupId'), cat_name: '开关' }),
})(CombinationSwitchDetail);
