import { NavigationBar, PageContainer } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreTouchView, type ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useRefreshed } from '@/component/load';
import { useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { looks } from '@/shared/mall/looks';
import { categoryParams, type FrontCategory } from '@/shared/mall/records';
import { exitOf, type Origin } from '../common/navigation';
import { store, useStore } from '../store';
import './customizedProduct';

const CategoryTile = ({
  frontCategoryName,
  frontCategoryImage,
  onPress,
}: FrontCategory & { onPress(): void }) => (
  <PreTouchView activeOpacity={0.9} onPress={onPress} style={[looks.center, styles.tile]}>
    <Picture source={{ uri: frontCategoryImage }} resizeMode="contain" style={styles.picture} />
    <Text style={[looks.text, styles.name]}>{frontCategoryName}</Text>
  </PreTouchView>
);

export default function ArtCustomization({ navigation }: ScreenProps<Origin>) {
  const { pageIndicator, customizedProductCateories } = useStore((root) => root.customizedProduct);
  const back = useBack({ navigation }, exitOf(!navigation.state.params?.fromRN));
  useEffect(() => void FunNativeUtils.sendTracker('/艺术定制专区'), []);
  const retry = useRefreshed(store.dispatch.customizedProduct.loadCustomizedProductCateories);

  function renderTile(category: FrontCategory, index: number) {
    const params = categoryParams(category);
    return (
      <CategoryTile
        key={index}
        {...category}
        onPress={() => params && navigation.navigate('ArtCustomizationList', params)}
      />
    );
  }
  return (
    <View style={looks.page}>
      <NavigationBar title="艺术定制专区" onLeftClick={back} />
      <PageContainer indicator={pageIndicator} onIndicatorPress={retry}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {customizedProductCateories.map(renderTile)}
        </ScrollView>
      </PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: PreDimens.p20,
    paddingHorizontal: PreDimens.p36,
    paddingTop: PreDimens.p40,
    paddingBottom: PreDimens.p290,
  },
  tile: {
    width: PreDimens.p330,
    height: PreDimens.p250,
    borderRadius: PreDimens.p30,
    backgroundColor: PreColors.white,
    boxShadow: '0 2px 10px rgba(0,0,0,0.1)',
  },
  picture: { width: PreDimens.p300, height: PreDimens.p230 },
  name: { position: 'absolute', left: PreDimens.p30, maxWidth: PreDimens.p150, fontSize: PreDimens.p34 },
});
