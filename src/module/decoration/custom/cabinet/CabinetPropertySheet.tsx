/*
 * Lets the user change the options of one cabinet type on a working copy and hands that copy back
 * on save. A pick goes through the helper's onSelect into the copy, from which the tiles and the
 * state of the save button are then derived. Closing has two stages: isOpen hides the sheet, and
 * onClosed lets the page unmount it. Closing without saving discards the copy.
 */
import { Icon } from 'dovra-design';
import { BottomSheet, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, Text, View } from 'react-native';
import { TabPager } from '@/component/tabs/TabPager';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { FootButton, sheetStyles } from '../../sku/components/sheetParts';
import { skuStyles } from '../../sku/components/skuStyles';
import { Tile, TileGrid } from '../../sku/components/TileGrid';
import type { CabinetOption, CabinetProperty, CabinetTypeData } from '../types';
import { CabinetSelectionHelper as Helper } from './CabinetSelectionHelper';

function CabinetOptionList({
  property,
  onSelect,
}: {
  property: CabinetProperty;
  onSelect(option: CabinetOption): void;
}) {
  // Called twice, to split the options into the chosen and the other ones. A chosen tile gets no
  // onPress, so it cannot be picked again.
  const tiles = (isChosen: boolean) =>
    (property.optionList ?? [])
      .filter((option) => Helper.isChosen(property, option) === isChosen)
      .map((option) => (
        <Tile
          key={option.propertyValueCode}
          picture={option.propertyUrl}
          name={option.propertyValue}
          isChosen={isChosen}
          isStandard={Helper.isStandard(option)}
          onPress={isChosen ? undefined : () => onSelect(option)}
        />
      ));
  const others = tiles(false);
  return (
    <ScrollView contentContainerStyle={styles.options}>
      <SectionHeading title="已选" look="short" />
      <TileGrid>{tiles(true)}</TileGrid>
      {others.length ? <SectionHeading title="更多选择" look="short" /> : null}
      <TileGrid>{others}</TileGrid>
    </ScrollView>
  );
}

interface CabinetPropertySheetProps {
  data: CabinetTypeData[];
  onPressItem: CabinetTypeData;
  /**
   * The tab to open first, counted as in Helper.propertiesOf.
   */
  onPressIndex: number;
  selectSubmit(data: CabinetTypeData[]): void;
  onClosed(): void;
}

/** Mounted for each opening, so that its working copy starts from the page's data. */
export function CabinetPropertySheet({
  data,
  onPressItem,
  onPressIndex,
  selectSubmit,
  onClosed,
}: CabinetPropertySheetProps) {
  const [isOpen, setIsOpen] = useState(true);
  // Copy and type change in one update, so the save button compares the list that the latest pick
  // went into. Before a pick, the copy and data are the same array, so type 1 finds no difference
  // and the button starts disabled.
  const [{ dataTemporary, type }, setWorking] = useState({ dataTemporary: data, type: 1 });
  // Looked up afresh in the working copy, as onPressItem still holds the selection from before the
  // sheet opened. If several cabinets share the name, the last one counts, in line with
  // findLastIndex in the helper.
  const cabinet = dataTemporary.findLast(
    ({ cabinetTypeName }) => cabinetTypeName === onPressItem.cabinetTypeName,
  );
  const properties = Helper.propertiesOf(cabinet);
  const close = () => setIsOpen(false);

  function select(option: CabinetOption) {
    // Has to come before the state update, because it animates the next layout change.
    LayoutAnimation.easeInEaseOut();
    setWorking({
      dataTemporary: Helper.onSelect(dataTemporary, option, onPressItem),
      type: option.type ?? 1,
    });
  }
  function submit() {
    // The page adopts the copy as its data, so the two compare as equal and the button is disabled
    // while the sheet closes.
    selectSubmit(dataTemporary);
    close();
  }

  return (
    <BottomSheet
      visible={isOpen}
      swipeToClose={false}
      onClose={close}
      onClosed={onClosed}
      style={[sheetStyles.sheet, styles.sheet]}
    >
      <View style={sheetStyles.header}>
        <Text style={skuStyles.heading}>{cabinet?.cabinetTypeName}</Text>
        <Press aria-label="关闭" hitSlop={PreDimens.p20} onPress={close}>
          <Icon name="top_close" size={PreDimens.p36} color={PreColors.warmGrey} />
        </Press>
      </View>
      <TabPager
        labels={properties.map(({ propertyName }) => propertyName ?? '-')}
        initialPage={onPressIndex}
        isLocked
        renderPage={(index) => <CabinetOptionList property={properties[index]} onSelect={select} />}
      />
      <FootButton
        disabled={Helper.selectModalActionIsDisabled(dataTemporary, data, onPressItem, type)}
        onPress={submit}
      >
        定制好了，保存
      </FootButton>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: PreDimens.fill_height - PreDimens.p190 },
  options: { paddingBottom: PreDimens.p130 },
});
