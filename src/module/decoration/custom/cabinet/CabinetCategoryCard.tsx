/*
 * Draws one cabinet type as a titled grid of its properties, showing the chosen option of each and
 * whether it is the standard one. A press reports the property's place, which CustomAmbryPage
 * hands to the property sheet as its first tab, so both sides must count in the order of
 * propertiesOf.
 */
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import { Tile, TileGrid } from '../../sku/components/TileGrid';
import { EnterLabel } from '../partCards';
import type { CabinetTypeData } from '../types';
import { CabinetSelectionHelper as Helper } from './CabinetSelectionHelper';

interface CabinetCategoryCardProps {
  cabinet: CabinetTypeData;
  /**
   * The place runs through dataList and then componentDataList: with 2 entries in the first, the
   * first component is place 2.
   */
  toReplace(place: number): void;
}

export function CabinetCategoryCard({ cabinet, toReplace }: CabinetCategoryCardProps) {
  const properties = Helper.propertiesOf(cabinet);
  // Without properties there is nothing to replace, and the sheet would open without tabs.
  if (!properties.length) return null;
  return (
    <View>
      <SectionHeading title={cabinet.cabinetTypeName ?? '-'} look="short">
        <DebouncedTouchable onPress={() => toReplace(0)} hitSlop={12}>
          <EnterLabel text="去替换" />
        </DebouncedTouchable>
      </SectionHeading>
      <TileGrid>
        {properties.map((property, place) => {
          // Undefined when no option carries the selected code. The tile then has no picture, and
          // as isStandard is false for a missing option, its text takes the accent style.
          const option = property.optionList?.find((each) => Helper.isChosen(property, each));
          const isStandard = Helper.isStandard(option);
          return (
            <Tile
              key={String(property.propertyName)}
              picture={option?.propertyUrl}
              name={property.propertyName ?? '-'}
              onPress={() => toReplace(place)}
            >
              <Text numberOfLines={3} style={[skuStyles.note, styles.value, !isStandard && skuStyles.accent]}>
                {`${isStandard ? '标配' : '已选'} ${option?.propertyValue ?? ''}`}
              </Text>
            </Tile>
          );
        })}
      </TileGrid>
    </View>
  );
}

const styles = StyleSheet.create({ value: { fontSize: PreDimens.p22, textAlign: 'center' } });
