import { paramsOf } from '@/component/page/paramsOf';
import './customGroundModel';
import { FlatList } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { Page } from '@/services/tracking';
import { skuStyles } from '../../sku/components/skuStyles';
import { useVisitStore } from '../../store';
import { CustomGroundSkuItem } from './CustomGroundSkuItem';
import { CustomGroundConst, type CustomGroundPageParams } from './floorChoice';
import { GroundEditor } from './GroundEditor';
import { ground, useGround } from './useGround';

function CustomGroundWaveLinePage(
  props: ScreenProps<Pick<CustomGroundPageParams, 'spaceId' | 'floorPavePasteDto'>>,
) {
  const { navigation } = props;
  const { waveLineList, waveLineShowLoading, selectedWaveLineTemporary } = useGround();
  const [{ spaceId, floorPavePasteDto }] = useState(() => paramsOf(props));
  const { customGroundModel: model } = useVisitStore().dispatch;
  useLayoutEffect(() => {
    model.cleanWaveLineProcessVisible();
    // Only a link names the floor; the floor page has put its own into the model.
    if (floorPavePasteDto) model.setPreviousPageParams({ spaceId, floorPavePasteDto });
    void model.queryWaveLineList();
  }, [model, spaceId, floorPavePasteDto]);

  return (
    <GroundEditor
      navigation={navigation}
      title="波打线"
      pick={selectedWaveLineTemporary}
      isLoading={waveLineShowLoading}
      onRetry={() => ground.queryWaveLineList()}
      onSave={() => ground.savaWaveLine({ navigation })}
    >
      <FlatList
        data={waveLineList}
        ListHeaderComponent={<View style={PreStyles.paddingTop} />}
        ListFooterComponent={<View style={skuStyles.end} />}
        renderRow={(data) => (
          <CustomGroundSkuItem data={data} type={CustomGroundConst.WAVE_LINE} navigation={navigation} />
        )}
      />
    </GroundEditor>
  );
}

export default Page({ name: '波打线' })(CustomGroundWaveLinePage);
