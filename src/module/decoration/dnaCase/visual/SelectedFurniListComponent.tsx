import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { MainButton } from '../components/BottomBar';
import { IconButton } from '../components/LandscapeScreen';
import * as DnaModuleImages from '../DnaModuleImages';
import { pricedChoices } from '../furniture/softGroups';
import { ActionLogic } from '../steps/ActionLogic';
import type { VisualSpace } from '../types';

interface SelectedListProps {
  visualSoftData: VisualSpace[];
  onConfirm(): void;
  onClose(): void;
}

export const SelectedFurniListComponent = ({ visualSoftData, onConfirm, onClose }: SelectedListProps) => (
  <View style={styles.panel}>
    <Text style={styles.title}>已选配清单</Text>
    <ScrollView contentContainerStyle={styles.list}>
      {withKeys(pricedChoices(visualSoftData)).map(({ item: { group, option }, key }) => (
        <View key={key} style={styles.row}>
          <Text style={[styles.small, styles.place]}>
            {group.spaceName} {group.category}
          </Text>
          <View style={styles.piece}>
            <Text style={PreStyles.tvNormalWhite}>{option.furnitureName}</Text>
            <Text style={styles.small}>
              {option.color} {option.itemSize}
            </Text>
          </View>
          <Text style={PreStyles.tvOrange30}>{ActionLogic.showPrice(option.price_diff)}</Text>
        </View>
      ))}
    </ScrollView>
    <MainButton text="确定选配" onPress={onConfirm} style={styles.confirm} />
    <IconButton
      label="关闭"
      icon={DnaModuleImages.close_white}
      size={PreDimens.p72}
      onPress={onClose}
      style={styles.close}
    />
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1 },
  title: {
    marginVertical: PreDimens.p30,
    textAlign: 'center',
    fontSize: PreDimens.p36,
    color: PreColors.white,
  },
  list: { paddingHorizontal: PreDimens.p240 },
  row: {
    ...PreStyles.rowCenter,
    paddingVertical: PreDimens.p16,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.modal_transparent_4,
  },
  small: { fontSize: PreDimens.p24, color: PreColors.Grey.grey_21 },
  place: { width: PreDimens.p240 },
  piece: { flex: 1, gap: PreDimens.p6 },
  confirm: {
    alignSelf: 'center',
    width: PreDimens.p320,
    minHeight: PreDimens.p76,
    marginVertical: PreDimens.p30,
    borderRadius: PreDimens.p38,
  },
  close: { position: 'absolute', left: PreDimens.p20, bottom: PreDimens.p20 },
});
