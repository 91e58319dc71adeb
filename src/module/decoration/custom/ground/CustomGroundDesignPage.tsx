import { paramsOf } from '@/component/page/paramsOf';
import './customGroundModel';
import { type Navigation, PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title';
import { Page } from '@/services/tracking';
import { staticFile } from '../../info/staticPicture';
import { DecorateImages } from '../../res/DecorateImages';
import { SkuPicture } from '../../sku/components/ChoiceRow';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import { useVisitStore } from '../../store';
import type { FloorArea } from '../types';
import { CustomGroundCraftDiagram } from './CustomGroundCraftDiagram';
import { GroundLoading } from './GroundLoading';
import type { FloorDesignQuery } from './loadEffects';
import { ground, useGround } from './useGround';

interface AreaProps {
  area: FloorArea;
  showsName: boolean;
  navigation: Pick<Navigation, 'navigate'>;
}

function Area({ area, showsName, navigation }: AreaProps) {
  const { processImage, processDesc = '' } = area;
  return (
    <View style={styles.area}>
      {showsName ? (
        <View style={styles.nameColumn}>
          <Text style={styles.areaName}>{[...(area.areaName ?? '')].join('\n')}</Text>
        </View>
      ) : null}
      <View style={skuStyles.fill}>
        {area.skuList?.map(({ skuId, skuName, skuImage }) => (
          <DebouncedTouchable
            key={skuId}
            onPress={() => navigation.navigate('HardSkuDetailPage', { skuId, skuName })}
            style={[skuStyles.row, styles.sku]}
          >
            <SkuPicture uri={skuImage} style={styles.skuPicture} />
            <Text style={[skuStyles.name, skuStyles.fill]}>{skuName}</Text>
            <Image source={DecorateImages.arrow_right_grey} style={skuStyles.arrow} />
          </DebouncedTouchable>
        ))}
        <View style={[skuStyles.row, styles.foot]}>
          <Text style={[styles.small, skuStyles.fill]}>{area.areaCopyWriter}</Text>
          {processImage ? (
            <DebouncedTouchable
              hitSlop={12}
              onPress={() => ground.setAreaModalVisibleInfo({ visible: true, processImage, processDesc })}
              style={skuStyles.row}
            >
              <Text style={[styles.small, skuStyles.accent]}>工艺图示</Text>
              <Image source={DecorateImages.arrow_left_active} style={skuStyles.arrow} />
            </DebouncedTouchable>
          ) : null}
        </View>
      </View>
    </View>
  );
}

function CustomGroundDesignPage(props: ScreenProps<{ data?: FloorDesignQuery }>) {
  const { navigation } = props;
  const [data] = useState(() => paramsOf(props).data ?? {});
  const { areaSkuDetail: design, areaSkuDetailShowLoading } = useGround();
  const { customGroundModel: model } = useVisitStore().dispatch;
  useEffect(() => void model.queryAreaSkuDetail(data), [model, data]);
  const areas = design?.roomAreaList ?? [];

  return (
    <View style={skuStyles.page}>
      <Title title="地面设计" navigation={navigation} />
      {areaSkuDetailShowLoading ? (
        <GroundLoading onRetry={() => ground.queryAreaSkuDetail(data)} />
      ) : (
        <ScrollView>
          <ImageView
            uri={design?.headImage || staticFile('staticImage/floor_design.png')}
            resizeMode="cover"
            style={styles.head}
          />
          <SectionHeading title="地面设计" look="short" />
          <Text style={skuStyles.paragraph}>{design?.copyWriter}</Text>
          {areas.map((area) => (
            <Area key={area.areaName} area={area} showsName={areas.length > 1} navigation={navigation} />
          ))}
          <View style={skuStyles.end} />
        </ScrollView>
      )}
      <CustomGroundCraftDiagram />
    </View>
  );
}

const { p8, p20, p24, p30, p56, p120, p750, PIXEL } = PreDimens;

const styles = StyleSheet.create({
  head: { width: p750, height: p750 },
  area: {
    flexDirection: 'row',
    marginTop: p30,
    marginHorizontal: p30,
    borderRadius: p8,
    borderWidth: PIXEL,
    borderColor: PreColors.line,
    overflow: 'hidden',
  },
  nameColumn: { width: p56, alignItems: 'center', justifyContent: 'center', backgroundColor: '#EAF2FA' },
  areaName: { fontSize: p24, color: PreColors.tvBlack4 },
  sku: { marginHorizontal: p20, paddingVertical: p20, borderBottomWidth: PIXEL, borderColor: PreColors.line },
  skuPicture: { width: p120, height: p120, marginRight: p20, borderRadius: p8 },
  foot: { padding: p20 },
  small: { fontSize: p24, color: PreColors.warmGrey },
});

export default Page({ name: '地面设计' })(CustomGroundDesignPage);
