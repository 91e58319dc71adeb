import { NavigationBar, PageContainer } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { View } from 'react-native';
import { readJson } from '@/component/common/utils/readJson';
import { useRefreshed } from '@/component/load';
import { usePageScope } from '@/component/page';
import { useBack } from '@/component/useBack';
import { FunNativeUtils, listOf } from '@/services';
import { looks } from '@/shared/mall/looks';
import { PictureCard } from '@/shared/mall/PictureCard';
import type { ArtCategory } from '@/shared/mall/records';
import { CardGrid } from '../common/CardGrid';
import { exitOf, type Origin } from '../common/navigation';
import type { ProductRow } from '../records';
import { useStore, useVisitStore } from '../store';
import './customizedProduct';

interface Params extends Origin {
  category?: string;
  /** The category's `artCategoryInfo` as JSON. */
  ids: string;
}

const CustomizedProductCard = ({
  productPicUrl,
  productName,
  minPrice,
  onPress,
}: ProductRow & { onPress(): void }) => (
  <PictureCard
    uri={productPicUrl?.[0]}
    name={productName}
    nameLines={2}
    price={`¥ ${minPrice ?? ''}`}
    onPress={onPress}
  />
);

export default function ArtCustomizationList({ navigation }: ScreenProps<Params>) {
  const { category = '', ids, fromHomePage, fromRN } = navigation.state.params ?? {};
  const { productList, productPageIndicator } = useStore((root) => root.customizedProduct);
  const back = useBack({ navigation }, exitOf(!fromRN));
  useEffect(() => void FunNativeUtils.sendTracker(`/${category}`), [category]);
  const visit = useVisitStore();
  const scope = usePageScope();
  const retry = useRefreshed(async () => {
    const categories = listOf(readJson<ArtCategory[]>(ids));
    const isLoaded = await visit.dispatch.customizedProduct.loadCustomizedProductList(categories);
    const [only, ...others] = visit.getState().customizedProduct.productList;
    if (only && !others.length)
      scope.leave(() =>
        navigation.replace('ProductDetail', { productId: only.productId, fromRN: !fromHomePage }),
      );
    return isLoaded;
  }, [ids]);

  if (productList.length === 1) return <View style={looks.page} />;
  const open = ({ productId }: ProductRow) =>
    navigation.navigate('ProductDetail', { productId, fromHomePage, fromRN: true });
  return (
    <View style={looks.page}>
      <NavigationBar title={category} onLeftClick={back} />
      <PageContainer indicator={productPageIndicator} onIndicatorPress={retry}>
        <CardGrid
          data={productList}
          renderCard={(product) => <CustomizedProductCard {...product} onPress={() => open(product)} />}
          contentContainerStyle={{ paddingBottom: PreDimens.p200 }}
        />
      </PageContainer>
    </View>
  );
}
