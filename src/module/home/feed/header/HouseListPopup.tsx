/*
 * Shows the houses of the owner in a dialog that hangs from the header, with a row below them for
 * adding another. HouseListPopup handles visibility and position, HouseList finds the selected
 * house, and HouseRow passes a choice on to the home store. Whether the dialog is open is kept in
 * that store, so the header can toggle it from outside. The rows do not touch that flag
 * themselves.
 */
import { statusBarHeight } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { DialogWindow } from 'dovra-design/core';
import { PlatformUtils, PreTouchView } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { HouseInfo } from '@/component/common/house/HouseInfo';
import { EventFunc } from '@/services/tracking';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import { getHouseInfo } from '../model/homeAdaptors';
import { home, useHome } from '../useHome';

/**
 * The event is recorded before the page is left.
 */
function addHouse() {
  EventFunc({ name: '首页-房产列表-完善房产', id: 'action_home_perfect_house' })();
  home.goAddHousePage();
}

function HouseList() {
  const { houseList, customerHouseId } = useHome('houseList', 'customerHouseId');
  // The rows below are compared with this by identity. It therefore has to be an element of
  // houseList itself; an equal copy would leave every row unmarked.
  const selected = getHouseInfo(houseList, customerHouseId);
  // The customerHouseId serves as the key, so it must be unique within the list. With an empty
  // list just the row for adding a house remains.
  return (
    <View style={styles.panel}>
      <ScrollView style={styles.list}>
        {houseList.map((house, index) => (
          <HouseRow
            key={house.customerHouseId}
            house={house}
            isSelected={house === selected}
            isLast={index === houseList.length - 1}
          />
        ))}
      </ScrollView>
      <PreTouchView time={400} onPress={addHouse} style={styles.add}>
        <Image source={assets.add_plus} style={styles.mark} />
        <Text style={styles.addText}>添加房产</Text>
      </PreTouchView>
    </View>
  );
}

/** The owner's houses, dropped down from the header. */
export function HouseListPopup() {
  // The height is written by HouseHeader when it is laid out, so the list follows the header if
  // that changes its size.
  const { houseDialogVisible, houseInfoAndMessageHeight } = useHome(
    'houseDialogVisible',
    'houseInfoAndMessageHeight',
  );
  // Sets the flag to false outright instead of toggling it, so being called twice, by the shade
  // and the back button, cannot open the list again.
  const close = () => home.showOrHiddenHouseDialog(false);
  // On Android the list hangs a little way into the header, measured from under the status bar.
  const top = PlatformUtils.isAndroid()
    ? statusBarHeight() + houseInfoAndMessageHeight * 0.6
    : houseInfoAndMessageHeight;

  // The window padding and the shade share one top, so the dimming begins where the list does and
  // the header above stays bright. With a status bar of 24 and a header of 100, that top is 24 +
  // 60 = 84 on Android and 100 elsewhere. The shade lets touches through, so a press on it still
  // reaches the window behind, which closes the list.
  return (
    <DialogWindow
      visible={houseDialogVisible}
      animation="fade"
      label="我的房产"
      onShadePress={close}
      onBack={close}
      style={[styles.window, { paddingTop: top }]}
    >
      <View style={[styles.shade, { top }]} />
      <HouseList />
    </DialogWindow>
  );
}

interface HouseRowProps {
  house: HouseInfo;
  isSelected: boolean;
  /**
   * The last row goes without a line beneath it.
   */
  isLast: boolean;
}

function HouseRow({ house, isSelected, isLast }: HouseRowProps) {
  const { orderId, customerHouseId, buildingName, roomAddress, houseType } = house;
  // False for the other rows, which a style array ignores.
  const colour = isSelected && styles.selected;
  // The address and the house type are joined by a space, and an empty one is left out, so an
  // address of 3-201 without a type gives 3-201 with nothing trailing. The selected row can be
  // pressed like the rest. Both ids go to the store together, since a house is chosen along with
  // its order.
  return (
    <PreTouchView
      time={400}
      aria-selected={isSelected}
      onPress={() => home.onSelectHouse({ orderId, customerHouseId })}
      style={[styles.row, !isLast && styles.rowLine]}
    >
      <Text numberOfLines={1} style={[styles.text, styles.building, colour]}>
        {buildingName}
      </Text>
      <View style={[styles.divider, isSelected && styles.selectedDivider]} />
      <Text numberOfLines={1} style={[styles.text, styles.room, colour]}>
        {[roomAddress, houseType].filter(Boolean).join(' ')}
      </Text>
      {isSelected ? <Image source={assets.house_check} style={[styles.mark, styles.check]} /> : null}
    </PreTouchView>
  );
}

/**
 * Without flexGrow 0 the ScrollView would stretch; this way it is as high as its rows, up to 0.59
 * of Dimens.fill_height, and scrolls beyond that. The add row lies outside it and so stays in
 * view. The limits on building and room cut long texts to leave space for the check mark, which
 * its auto margin moves to the right end.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'stretch', justifyContent: 'flex-start' },
  shade: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(0,0,0,0.6)',
    pointerEvents: 'none',
  },
  panel: {
    overflow: 'hidden',
    borderBottomLeftRadius: Dimens.p24,
    borderBottomRightRadius: Dimens.p24,
    backgroundColor: 'white',
  },
  list: { flexGrow: 0, maxHeight: Dimens.fill_height * 0.59 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Dimens.p104,
    marginHorizontal: Dimens.p40,
  },
  rowLine: { borderBottomWidth: Dimens.PIXEL, borderColor: feedColors.line },
  text: { fontSize: Dimens.p28, color: feedColors.dark },
  selected: { fontWeight: 'bold', color: feedColors.selected },
  building: { maxWidth: Dimens.p240 },
  room: { maxWidth: Dimens.p230 },
  divider: {
    width: Dimens.PIXEL,
    height: Dimens.p24,
    marginHorizontal: Dimens.p16,
    backgroundColor: feedColors.faint,
  },
  selectedDivider: { backgroundColor: feedColors.selected },
  mark: { width: Dimens.p36, height: Dimens.p36 },
  check: { marginLeft: 'auto' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: Dimens.p108,
    backgroundColor: '#FFFBF5',
  },
  addText: { marginLeft: Dimens.p12, fontSize: Dimens.p28, color: feedColors.selected },
});
