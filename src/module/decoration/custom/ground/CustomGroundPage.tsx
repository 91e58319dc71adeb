import { paramsOf } from '@/component/page/paramsOf';
import './customGroundModel';
import { FlatList } from 'dovra-design';
import { StateFace, stateFaces } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecovery } from '@/component/page/useRecovery';
import { Page } from '@/services/tracking';
import { skuStyles } from '../../sku/components/skuStyles';
import { useVisitStore } from '../../store';
import { CustomGroundCategoryTabs } from './CustomGroundCategoryTabs';
import { CustomGroundRecommendation } from './CustomGroundRecommendation';
import { CustomGroundSkuItem } from './CustomGroundSkuItem';
import { CustomGroundWaveLineEntrance } from './CustomGroundWaveLineEntrance';
import { CustomGroundConst, type CustomGroundPageParams } from './floorChoice';
import { GroundEditor } from './GroundEditor';
import { ground, useGround } from './useGround';

/** The first row of the list, after its header. */
const TABS = 1 as const;

function CustomGroundPage(props: ScreenProps<CustomGroundPageParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const state = useGround();
  const { customGroundModel: model } = useVisitStore().dispatch;
  // Before the first paint, or an earlier floor of the same editor would show.
  useLayoutEffect(() => {
    model.cleanAll();
    void model.queryRelationCategory(params);
  }, [model, params]);
  const retry = () => ground.queryHardSkuList(state.previousPageParams);
  useRecovery(retry, () => state.lacksFloors);

  return (
    <GroundEditor
      navigation={navigation}
      title="地面"
      pick={state.selectedSkuTemporary}
      opened={params.floorPavePasteDto}
      isLoading={state.showLoading}
      onRetry={() => ground.queryRelationCategory(params)}
      onSave={() => ground.saveAll({ navigation })}
    >
      <FlatList
        data={[TABS, ...state.skuList]}
        stickyHeaderIndices={[TABS]}
        ListHeaderComponent={<CustomGroundRecommendation navigation={navigation} />}
        ListFooterComponent={
          state.lacksFloors && !state.skuList.length ? (
            <StateFace {...stateFaces.network_error} onPress={retry} isRetry style={styles.failure} />
          ) : (
            <View style={skuStyles.end} />
          )
        }
        renderRow={(row) =>
          row === TABS ? (
            <CustomGroundCategoryTabs />
          ) : (
            <CustomGroundSkuItem data={row} type={CustomGroundConst.SKU} navigation={navigation} />
          )
        }
      />
      {state.showHalvingReplaceEntrance && state.defaultShowHalvingReplaceEntrance ? (
        <CustomGroundWaveLineEntrance navigation={navigation} />
      ) : null}
    </GroundEditor>
  );
}

const styles = StyleSheet.create({ failure: { height: PreDimens.p600 } });

export default Page({ name: '定制铺贴' })(CustomGroundPage);
