import { BottomSheet } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { Highlight } from '../components/BottomBar';
import { CloseMark } from '../components/CardWindow';
import { CheckMark, furnitureBadge, SchemeGoodsRow } from '../components/SchemeGoodsRow';
import { specText } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import { ActionLogic } from '../steps/ActionLogic';
import type { FurnitureGroup } from '../types';
import { isDefaultPiece, optionsOf, shownOption, updateFurnitureSelectedStatus } from './softGroups';

interface ModalPatchProps {
  /** The group itself: a choice is written into its options. */
  originData: FurnitureGroup;
  onItemSelect(): void;
  onCloseClick(): void;
}

export function ModalPatchComponent({ originData, onItemSelect, onCloseClick }: ModalPatchProps) {
  const options = optionsOf(originData);
  const shown = shownOption(originData);
  const choose = (index: number) => {
    updateFurnitureSelectedStatus(index, options);
    onItemSelect();
  };
  return (
    <BottomSheet visible swipeToClose={false} onClose={onCloseClick} style={styles.sheet}>
      <Text style={styles.tip}>
        请选择{originData.spaceName}的{originData.category}
      </Text>
      <ScrollView contentContainerStyle={styles.list}>
        {withKeys(options).map(({ item: option, index, key }) => (
          <SchemeGoodsRow
            key={key}
            picture={option.imgUrl}
            title={option.furnitureName}
            mark={isDefaultPiece(option) ? DnaModuleImages.default_tag : furnitureBadge(option.furnitureType)}
            lines={[
              specText(option),
              option.price_diff ? (
                <Highlight key="price">{ActionLogic.showPrice(option.price_diff)}</Highlight>
              ) : (
                option.brand
              ),
            ]}
            right={<CheckMark isChecked={option === shown} />}
            isChecked={option === shown}
            onPress={() => choose(index)}
          />
        ))}
      </ScrollView>
      <CloseMark onPress={onCloseClick} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: PreDimens.p750 },
  tip: {
    ...PreStyles.tvGray28,
    paddingHorizontal: PreDimens.p30,
    lineHeight: PreDimens.p100,
    backgroundColor: PreColors.gray_five,
  },
  list: { paddingHorizontal: PreDimens.p30 },
});
