/*
 * Offers house types as a grid of floor plans and reports one once it is confirmed. A press on a
 * cell only sets `opened`, which lays FloorPlan over the grid; confirming there calls `onPick` and
 * then `onClose`, while its back button returns to the grid. Whether an open plan survives closing
 * the sheet is settled by `isKept` at the next opening. Two more ways out lead to the choice by
 * building and to the customer service.
 */
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { sameId } from '@/services';
import * as HouseImages from '../HouseImages';
import type { HouseType, Id } from '../HouseInfo';
import { FloorPlan, isOtherType } from './FloorPlan';
import { PickerSheet, type PickerSheetProps } from './PickerSheet';
import { ServiceRow } from './ServiceRow';
import { useOpening } from './useOpening';

interface HouseTypeSheetProps extends Pick<PickerSheetProps, 'visible' | 'isShowTip'> {
  /**
   * Entries that `isOtherType` recognizes have no plan to show and are left out of the grid.
   * Without data only the links remain.
   */
  data?: readonly HouseType[] | null;
  picked?: { houseTypeId?: Id } | null;
  /** A floor plan left by the back button shows again when the sheet does. */
  keepsPlan?: boolean;
  /**
   * Called on confirmation, not on the press of a cell.
   */
  onPick: (houseType: HouseType) => void;
  onClose: () => void;
  /** The owner prefers to pick building and room. */
  useBuildingUnit: () => void;
  /** The owner's house type is missing. */
  connectService: () => void;
}

/** Picks a house type by its floor plan. */
export function HouseTypeSheet(props: HouseTypeSheetProps) {
  const { visible = false, data, picked, keepsPlan, onPick, onClose } = props;
  // The type whose plan covers the grid, or undefined for the grid alone. It is separate from
  // `picked`, which only places the check mark.
  const [opened, setOpened] = useState<HouseType>();
  // Set when the sheet is left by back, and used up at the next opening.
  const [isKept, setIsKept] = useState(false);
  // With `keepsPlan`, leaving by back sets the flag, so the next opening keeps `opened` and clears
  // the flag. If the sheet is then closed in another way, the opening after that starts with the
  // grid again.
  useOpening(visible, () => {
    if (!isKept) setOpened(undefined);
    setIsKept(false);
  });

  // Goes to the sheet as `onBack`. The back button inside FloorPlan does not come here; it only
  // clears `opened`.
  const leaveByBack = () => {
    setIsKept(Boolean(keepsPlan));
    onClose();
  };
  // The parent has the choice before it is asked to close.
  const confirm = (houseType: HouseType) => {
    onPick(houseType);
    onClose();
  };

  // The plan is the last child and fills the sheet, so it covers the grid and the bottom link
  // while both stay mounted, and the grid keeps its scroll position.
  return (
    <PickerSheet visible={visible} isShowTip={props.isShowTip} onClose={onClose} onBack={leaveByBack}>
      <ScrollView style={styles.scroll}>
        <View style={styles.grid}>
          {data
            ?.filter((houseType) => !isOtherType(houseType))
            .map((houseType) => (
              <Press
                key={houseType.houseTypeId}
                onPress={() => setOpened(houseType)}
                pressedStyle={styles.pressed}
                style={styles.cell}
              >
                <Picture
                  source={{ uri: houseType.imgUrl }}
                  placeholder={HouseImages.default_img}
                  resizeMode="cover"
                  style={styles.plan}
                />
                {sameId(houseType.houseTypeId, picked?.houseTypeId) ? (
                  <Image aria-label="已选" source={HouseImages.icon_apartment_select} style={styles.check} />
                ) : null}
                <Text numberOfLines={1} style={styles.name}>
                  {nameAndSize(houseType)}
                </Text>
                <Text numberOfLines={1} style={styles.layout}>
                  {houseType.layout}
                </Text>
              </Press>
            ))}
        </View>
        <ServiceRow text="没有我家的户型？" onPress={props.connectService} />
      </ScrollView>
      <View style={PreStyles.line} />
      <Press onPress={props.useBuildingUnit} style={styles.bottom}>
        <Text style={styles.bottomText}>通过楼栋房号确定户型</Text>
      </Press>
      {opened ? (
        <FloorPlan
          title={nameAndSize(opened)}
          subTitle={opened.layout}
          imgUrl={opened.imgUrl}
          onBack={() => setOpened(undefined)}
          onConfirm={() => confirm(opened)}
        />
      ) : null}
    </PickerSheet>
  );
}

/**
 * Name `A1` and size `89㎡` give `A1·89㎡`, on the cell and as the title of its plan alike.
 */
const nameAndSize = ({ houseTypeName, size }: HouseType) => `${houseTypeName}·${size}`;

/**
 * Cells have a fixed width and wrap, so the width of the sheet decides how many stand in a row.
 * The check mark is placed absolutely and does not push the texts down.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: PreDimens.p30,
    padding: PreDimens.p30,
  },
  cell: { width: PreDimens.p330 },
  pressed: { opacity: 0.7 },
  plan: {
    height: PreDimens.p240,
    borderWidth: PreDimens.p2,
    borderColor: PreColors.Grey.grey_17,
    borderRadius: PreDimens.p12,
  },
  check: {
    position: 'absolute',
    top: PreDimens.p12,
    right: PreDimens.p12,
    width: PreDimens.p40,
    height: PreDimens.p40,
  },
  name: { marginTop: PreDimens.p16, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  layout: { marginTop: PreDimens.p6, fontSize: PreDimens.p24, color: PreColors.warmGrey },
  bottom: { height: PreDimens.p100, alignItems: 'center', justifyContent: 'center' },
  bottomText: { fontSize: PreDimens.p30, color: PreColors.Orange.orange_4 },
});
