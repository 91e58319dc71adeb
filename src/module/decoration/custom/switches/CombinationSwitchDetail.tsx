/*
 * Loads one switch combination by the group id in the route params and shows it. The answer of
 * `querySwitchDetail` passes through LoadView to SwitchCombinationView, and a press on a piece
 * comes back as `onOpenSku`, which opens that piece's own page. The title's arrow and the back key
 * share the one `back` of `useLeave`.
 */
import type { Params, ScreenProps } from 'pre_box';
import { ScrollView, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { ask, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { skuStyles } from '../../sku/components/skuStyles';
import { useLeave } from '../../sku/components/useLeave';
import { launchParam } from '../../sku/tracking';
import { SwitchCombinationView } from './SwitchCombinationView';
import { querySwitchDetail } from './switchApi';

export interface CombinationSwitchDetailParams {
  skuGroupId?: Id | null;
  skuName?: string | null;
}

function CombinationSwitchDetail(props: ScreenProps<CombinationSwitchDetailParams>) {
  const { navigation } = props;
  const { skuGroupId } = paramsOf(props);
  const combination = useLoad(async () => {
    // The service takes a list of ids and answers with a list, so the single id is wrapped and the
    // first entry taken. The `??` keeps null and undefined out of the request, and an empty answer
    // makes `detail` undefined.
    const [detail] = await ask(querySwitchDetail, { skuGroupIdList: [skuGroupId ?? ''] });
    return detail;
  }, [skuGroupId]);
  const { back } = useLeave(navigation);
  useBackPressed(navigation, back);

  return (
    <View style={skuStyles.page}>
      <Title title="开关插座" onLeftClick={back} />
      <LoadView {...combination}>
        {(detail) => (
          <ScrollView>
            <SwitchCombinationView
              detail={detail}
              onOpenSku={(sku) => navigation.navigate('HardSkuDetailPage', sku)}
            />
            <View style={skuStyles.end} />
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
}

export default Page({
  name: '商品详情',
  value: (props: ScreenProps<Params>) => ({ sku_id: launchParam(props, 'skuGroupId'), cat_name: '开关' }),
})(CombinationSwitchDetail);
