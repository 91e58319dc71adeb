import { FlatList } from 'dovra-design';
import { PreRouterUtils, PreStyles, type ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { Page } from '@/services/tracking';
import { skuStyles } from '../../sku/components/skuStyles';
import { useModelOwner } from '../useModelOwner';
import { CustomGroundSkuItem } from './CustomGroundSkuItem';
import { CustomGroundConst, type CustomGroundPageParams } from './floorChoice';
import { GroundEditor } from './GroundEditor';
import { requests } from './loadEffects';
import { ground, useGround } from './useGround';

function clean() {
  requests.waveLines.begin();
  ground.cleanWaveLineProcessVisible();
}

function CustomGroundWaveLinePage(
  props: ScreenProps<Pick<CustomGroundPageParams, 'spaceId' | 'floorPavePasteDto'>>,
) {
  const { navigation } = props;
  const { waveLineList, waveLineShowLoading, selectedWaveLineTemporary } = useGround();
  useModelOwner(() => {
    // Only a link names the floor; the floor page has put its own into the model.
    const { spaceId, floorPavePasteDto } = PreRouterUtils.getParams({ props });
    if (floorPavePasteDto) ground.setPreviousPageParams({ spaceId, floorPavePasteDto });
    ground.queryWaveLineList();
  }, clean);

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
