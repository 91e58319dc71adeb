import { Toast } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { failText } from '@/services';
import { colors, looks } from '@/shared/mall/looks';
import { track } from '../common/navigation';
import { MallImages } from '../MallImages';
import { PriceSortType } from '../records';
import { store, useStore } from '../store';
import './artwork';

const { NONE, AEC, DESC } = PriceSortType;
const sorts = {
  [NONE]: { picture: MallImages.sortNomal, next: DESC },
  [DESC]: { picture: MallImages.sortDesc, next: AEC },
  [AEC]: { picture: MallImages.sortAsc, next: NONE },
};

export const FILTER_BAR_HEIGHT = PreDimens.p110;

interface FilterBarButtonProps {
  label?: string;
  isActive: boolean;
  picture?: ImageSourcePropType;
  onPress(): void;
}

const FilterBarButton = ({ label, isActive, picture, onPress }: FilterBarButtonProps) => (
  <Press onPress={onPress} style={[looks.fill, looks.row, looks.center]}>
    <Text style={[looks.text, { color: isActive ? colors.active : colors.grey }]}>{label}</Text>
    {picture ? <Image source={picture} style={looks.icon} /> : null}
  </Press>
);

interface ArtworkFilterBarProps {
  isOpenModel: boolean;
  beforeClick(): void;
  onCheckPress(): void;
}

export function ArtworkFilterBar({ isOpenModel, beforeClick, onCheckPress }: ArtworkFilterBarProps) {
  const { freeEx, priceSort, styleList, priceRangeList } = useStore((root) => root.artwork);
  const { artwork } = store.dispatch;
  const scope = usePageScope();

  /** The former list stays, so it doesn't show that the choice has had no effect yet. */
  async function tellFailure(load: Promise<boolean>) {
    if (!(await load) && scope.isInFront) Toast.info(failText(artwork.failure()?.error));
  }
  async function toggleFreeExchange() {
    if (!(await artwork.setQueryFreeChangeIfHasToken())) return;
    beforeClick();
    void tellFailure(artwork.refresh());
    track('action_mall_art_work_list_free', 'Kel商城-艺术原作列表-筛选-免费兑换');
  }
  function sortNext() {
    beforeClick();
    track('action_mall_art_work_list_price_sort', 'Kel商城-艺术原作列表-筛选-价格排序');
    void tellFailure(artwork.loadArtWorksByPriceSort(sorts[priceSort].next));
  }
  function toggleDrawer() {
    onCheckPress();
    track('action_mall_art_work_list_screen_click', 'Kel商城-艺术原作列表-筛选-点击筛选');
  }
  return (
    <View style={styles.bar}>
      <FilterBarButton label="免费兑换" isActive={freeEx === 1} onPress={toggleFreeExchange} />
      <FilterBarButton
        label="价格"
        isActive={priceSort !== NONE}
        picture={sorts[priceSort].picture}
        onPress={sortNext}
      />
      <FilterBarButton
        label={styleList.at(-1)?.styleName?.trim() ?? '筛选'}
        isActive={styleList.length + priceRangeList.length > 0}
        picture={isOpenModel ? MallImages.icon_up : MallImages.icon_down}
        onPress={toggleDrawer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: FILTER_BAR_HEIGHT,
    flexDirection: 'row',
    borderTopWidth: PreDimens.PIXEL,
    borderColor: looks.hairline.borderColor,
  },
});
