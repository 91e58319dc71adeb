import { BottomSheet } from 'dovra-design/core';
import { Text, View } from 'react-native';
import type { ChangingPage } from '@/component/page';
import { sameId } from '@/services';
import { FootButton, sheetStyles } from '../components/sheetParts';
import { skuStyles } from '../components/skuStyles';
import { Tile, TileGrid } from '../components/TileGrid';
import { HardSelectionItemAction as Action, type HardChoiceState } from './HardSelectionItemAction';
import { craftDifference, isAsDesigned } from './hardChoice';

export function CraftPanel({
  page,
  itemName = '',
}: {
  page: ChangingPage<HardChoiceState>;
  itemName?: string;
}) {
  const { tempHardSelectionItem: sku, hardItemDefault, isProcessModelShown } = page.state;
  if (!sku) return null;
  return (
    <BottomSheet
      visible={isProcessModelShown}
      onClose={() => page.setState({ isProcessModelShown: false })}
      style={sheetStyles.sheet}
    >
      <View style={sheetStyles.header}>
        <Text style={skuStyles.heading}>{`请选择${itemName}工艺`}</Text>
        {isAsDesigned(sku) ? null : (
          <Text style={skuStyles.note}>
            工艺差价 <Text style={skuStyles.price}>{craftDifference(sku, hardItemDefault, page.state)}</Text>
          </Text>
        )}
      </View>
      <TileGrid>
        {sku.hardProcessList?.map((craft) => (
          <Tile
            key={craft.processId}
            picture={craft.smallImage}
            name={craft.processName}
            isChosen={sameId(craft.processId, sku.processSelected?.processId)}
            onPress={() => Action.onHardSelectionItemProcessChangeAction(page, craft)}
          />
        ))}
      </TileGrid>
      <View style={skuStyles.end} />
      <FootButton onPress={() => Action.onHardSelectionItemSelectedAction(page, sku)}>确定</FootButton>
    </BottomSheet>
  );
}
