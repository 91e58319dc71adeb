/*
 * Lists the services of the solution held in the shared store and opens the detail page of the one
 * tapped. It takes nothing from the route, so the solution has to be in the store before the page
 * opens; SolutionContent navigates here from a page that shows it.
 */
import { NavigationBar } from 'dovra-design';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBack } from '@/component/useBack';
import { useSolution } from './solutionStore';
import { GoodsRow } from './spaces/GoodsRow';

/** The services that come with the solution on show. */
export default function ServiceListPage({ navigation }: ScreenProps) {
  // Without a solution or a service list this is undefined, and just the title bar and an empty
  // scroll area appear.
  const items = useSolution((state) => state.solutionData?.serviceItemList);
  const back = useBack({ navigation }, { to: 'pop' });
  return (
    <View style={PreStyles.container}>
      <NavigationBar title="服务清单" onLeftClick={back} />
      <ScrollView contentContainerStyle={styles.list}>
        {items?.map(({ skuId, skuImage, secondCategoryName, lastCategoryName, itemCount }) => (
          <GoodsRow
            key={skuId}
            image={skuImage}
            title={secondCategoryName}
            lines={[lastCategoryName]}
            craft={lastCategoryName}
            count={itemCount}
            onPress={() => navigation.navigate('HardSkuDetailPage', { skuId, skuName: lastCategoryName })}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: PreDimens.p20 } });
