/*
 * Turns upgrade and add-on packages into rows of the shared SchemeGoodsRow. The rows hold no
 * state: a tap passes the package itself back to the parent, and the new look comes from the
 * changed data.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { DNACaseAction } from '../actions/DNACaseAction';
import { CaseWizardState } from '../CaseWizardState';
import { CheckMark, OptionCount, SchemeGoodsRow } from '../components/SchemeGoodsRow';
import { cutText } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import type { AddBag, UpgradePackage } from '../types';

/**
 * Descriptions by package type, used when there is neither a chosen name nor a first item's name.
 * A type without an entry yields undefined.
 */
const withoutItems: Partial<Record<number, string>> = {
  [CaseWizardState.bathRoomUpgrades]: '对基础方案中的卫浴品牌型号再次提升品质。',
  [CaseWizardState.kitchenUpgrades]: '对基础方案中的橱柜品牌材质再次提升品质。',
  [CaseWizardState.wallpaperUpgrades]: '对全屋墙面进行材质升级',
};

/**
 * A chosen fee of 500 reads "+500元" in the highlight colour, an unchosen one "500元".
 */
const Fee = ({ value, isChosen }: { value?: number; isChosen?: boolean }) => (
  <Text style={[styles.fee, isChosen && styles.chosen]}>
    <Text style={styles.bold}>
      {isChosen ? '+' : ''}
      {value}
    </Text>
    元
  </Text>
);

export function ItemUpdatePatchComponent({
  rowData,
  onItemClick,
}: {
  rowData: UpgradePackage;
  onItemClick(kind: UpgradePackage): void;
}) {
  // Null or undefined means nothing is chosen, so the row has no mark and no fee. Its line then
  // falls back to the first item's name and after that to the description for the type.
  const choice = rowData.selectedUpgradeItems;
  const items = rowData.upgradeItems ?? [];
  return (
    <SchemeGoodsRow
      title={rowData.upgradeTitle}
      mark={choice && DnaModuleImages.selected_icon}
      lines={[choice?.selectSpuName ?? items[0]?.name ?? withoutItems[rowData.type ?? 0]]}
      right={
        <>
          <OptionCount count={items.length} />
          {choice ? <Fee value={choice.upgradeFee} isChosen /> : null}
        </>
      }
      onPress={() => onItemClick(rowData)}
    />
  );
}

/**
 * Exported apart from the component so that the same picture, title and line can be used in a row
 * without selection. The category is the title, and the SKU name goes through cutText with 12.
 */
export const addBagRow = ({ skuImgUrl, skuDesc, categoryName, skuName }: AddBag) => ({
  picture: skuImgUrl,
  title: categoryName,
  lines: [cutText(skuName, 12)],
  // Tapping the picture browses a list holding just this image, without toggling the package.
  onPicture: () => DNACaseAction.browseSoftFurniturePicture(0, [{ imgUrl: skuImgUrl }], skuDesc),
});

export const ItemOptionBagComponent = ({
  rowData,
  onSelected,
}: {
  rowData: AddBag;
  /**
   * Receives the package as it was before the tap; the parent does the toggling.
   */
  onSelected(bag: AddBag): void;
}) => (
  <SchemeGoodsRow
    {...addBagRow(rowData)}
    isTitleBold={rowData.selected}
    isChecked={Boolean(rowData.selected)}
    right={
      <View style={PreStyles.rowCenter}>
        <Fee value={rowData.skuTotalPrice} isChosen={rowData.selected} />
        <CheckMark isChecked={rowData.selected} />
      </View>
    }
    onPress={() => onSelected(rowData)}
  />
);

const styles = StyleSheet.create({
  fee: { fontSize: PreDimens.p28, color: PreColors.greyishBrown },
  chosen: { color: PreColors.tvOrange },
  bold: { fontWeight: 'bold' },
});
