import { type Params, PreRouterUtils, type ScreenProps } from 'pre_box';
import { ScrollView, View } from 'react-native';
import { FocusPageContainer } from '@/component/page';
import { useBackPressed } from '@/component/useBackPressed';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { skuStyles } from '../../sku/components/skuStyles';
import { useLeave } from '../../sku/components/useLeave';
import { launchParam } from '../../sku/tracking';
import { store, useStore } from '../../store';
import { useModelOwner } from '../useModelOwner';
import { SwitchCombinationView } from './SwitchCombinationView';
import './switchModels';
import { requests } from './switchModels';

export interface CombinationSwitchDetailParams {
  skuGroupId?: Id | null;
  skuName?: string | null;
}

function clean() {
  requests.detail.begin();
  store.dispatch.combinationSwitchDetailModel.cleanData();
}

function CombinationSwitchDetail(props: ScreenProps<CombinationSwitchDetailParams>) {
  const { navigation } = props;
  const { skuGroupId } = PreRouterUtils.getParams({ props });
  const { hardSwitchDetail, pageIndicator } = useStore((state) => state.combinationSwitchDetailModel);
  const { back } = useLeave(navigation);
  useBackPressed(navigation, back);
  useModelOwner(
    () => store.dispatch.combinationSwitchDetailModel.queryHardSwitchDetail(skuGroupId ?? ''),
    clean,
  );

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
