/*
 * Shows a bottom sheet listing `houseList`, open while `openWindow` is `'houses'`. Pressing a row
 * closes the sheet and, unless that house is already the current one, passes it to
 * `NewHomeService.selectHouse`. The component keeps no state of its own: the list, the current
 * house and the open flag all come from `home.state`.
 */
import { BottomSheet, Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { HouseInfo } from '../../house/HouseInfo';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import type { FrameHomeState, HomeView } from '../HomeView';
import { NewHomeService } from '../NewHomeService';

/** The owner's houses, to see how far each one is. */
export function HouseSwitch({ home }: { home: HomeView<FrameHomeState> }) {
  const { houseList, houseInfo, openWindow } = home.state;
  const close = () => home.update({ openWindow: undefined });
  const choose = (house: HouseInfo) => {
    close();
    // Compares the objects themselves, so pressing the very entry held in `houseInfo` just closes
    // the sheet. An entry with the same id but another object still goes to `selectHouse`.
    if (house !== houseInfo) NewHomeService.selectHouse(home, house);
  };
  return (
    <BottomSheet visible={openWindow === 'houses'} onClose={close} style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        切换房产
      </Text>
      <ScrollView style={styles.list}>
        {houseList.map((house) => {
          // The mark goes by id, so it also holds when `houseInfo` is not the same object as the
          // list entry.
          const isSelected = house.customerHouseId === houseInfo?.customerHouseId;
          // Empty facts are dropped together with their separator: room `3-1201`, no house type,
          // pattern `三室` and area `98` read `3-1201 · 三室 · 98`.
          const { houseImage, buildingName, roomAddress, houseType, pattern, area } = house;
          return (
            <Press
              key={house.customerHouseId}
              aria-selected={isSelected}
              onPress={() => choose(house)}
              style={[styles.house, isSelected && styles.selected]}
            >
              <Picture
                source={houseImage ? { uri: houseImage } : null}
                placeholder={DecorationHomeImages.default_image}
                style={styles.picture}
              />
              <View style={styles.facts}>
                <Text numberOfLines={1} style={styles.name}>
                  {buildingName || '未填写小区'}
                </Text>
                <Text numberOfLines={1} style={styles.fact}>
                  {[roomAddress, houseType, pattern, area].filter(Boolean).join(' · ')}
                </Text>
              </View>
              {isSelected ? <Image source={DecorationHomeImages.icon_checked} style={styles.mark} /> : null}
            </Press>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The list is as tall as its rows up to 60 percent of `fill_height`, then scrolls. Unselected rows
 * carry a border of the same width in another colour, so selecting one does not shift the layout.
 */
const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: PreDimens.p40,
    borderTopRightRadius: PreDimens.p40,
    paddingHorizontal: PreDimens.p30,
    paddingBottom: PreDimens.p60,
  },
  title: {
    marginVertical: PreDimens.p36,
    fontSize: PreDimens.p34,
    fontWeight: 'bold',
    textAlign: 'center',
    color: PreColors.Brown.brown_9,
  },
  list: { flexGrow: 0, maxHeight: PreDimens.fill_height * 0.6 },
  house: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: PreDimens.p20,
    borderWidth: PreDimens.p2,
    borderColor: PreColors.Orange.orange_1,
    borderRadius: PreDimens.p20,
    padding: PreDimens.p16,
  },
  selected: { borderColor: PreColors.Orange.orange_2, backgroundColor: PreColors.Orange.orange_12 },
  picture: { width: PreDimens.p120, height: PreDimens.p96, borderRadius: PreDimens.p12 },
  facts: { flex: 1, marginHorizontal: PreDimens.p20 },
  name: { fontSize: PreDimens.p30, fontWeight: 'bold', color: PreColors.Brown.brown_9 },
  fact: { marginTop: PreDimens.p8, fontSize: PreDimens.p24, color: PreColors.Brown.brown_3 },
  mark: { width: PreDimens.p40, height: PreDimens.p40 },
});
