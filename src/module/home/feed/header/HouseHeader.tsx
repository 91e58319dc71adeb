/*
 * Draws the bar at the top of the home: the current house at the left, which toggles the house
 * list, and the customer service at the right. What it shows comes from the home store, and
 * presses go back to it. The bar also stores its measured height, which HouseListPopup needs in
 * order to hang its list in the right place.
 */
import { bottomInset, statusBarHeight } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { PlatformUtils, PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { ServiceChatBadge } from '@/services/chat';
import { EventFunc } from '@/services/tracking';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import { home, useHome } from '../useHome';

/** Milliseconds to hold the chat icon to toggle the demonstration mode. */
const demoHold = 4000;

/** The fixed top of the home: which house it is about, and the way to the customer service. */
export function HouseHeader() {
  const { houseList, houseInfo, houseDialogVisible, orderId, customerHouseId } = useHome(
    'houseList',
    'houseInfo',
    'houseDialogVisible',
    'orderId',
    'customerHouseId',
  );
  // Without houses there is nothing to switch, so the left part shows a fixed text, loses its
  // arrow and its spoken label, and is disabled.
  const hasHouses = houseList.length > 0;
  // An empty building name counts as missing too, and the room address takes its place.
  const label = hasHouses ? houseInfo.buildingName || houseInfo.roomAddress : 'Kelvra生活';

  // A toggle, so a second press closes the list. HouseListPopup shares the same flag and can also
  // close it.
  const switchHouse = () => {
    EventFunc({ name: '切换房产', id: 'action_home_change_house' })();
    home.showOrHiddenHouseDialog(!houseDialogVisible);
  };
  // Runs when the chat icon is held for demoHold; a short press opens the message page instead.
  // The token is asked for first, and without one nothing is queried. The ids are those of the
  // render in which the hold took place.
  const switchDemo = () =>
    FunNativeUtils.fetchTokenEvents((token) => {
      if (token) home.queryDemoQuickButton({ orderId, customerHouseId, showToast: true });
    });

  // The padding lets the colour of the header run behind the status bar while its content starts
  // below. The height reported by onLayout includes that padding, and HouseListPopup counts on it.
  return (
    <View
      style={[styles.header, { paddingTop: statusBarHeight() + spaceBelowStatusBar() }]}
      onLayout={({ nativeEvent }) => home.setHouseInfoAndMessageHeight(nativeEvent.layout.height)}
    >
      <PreTouchView
        time={400}
        disabled={hasHouses ? undefined : true}
        aria-label={hasHouses ? `切换房产，${label}` : undefined}
        onPress={switchHouse}
        style={styles.house}
      >
        <Image source={assets.house_icon} style={styles.houseIcon} />
        <Text numberOfLines={1} style={styles.name}>
          {label}
        </Text>
        {hasHouses ? <Image source={assets.arrow_bottom} style={styles.arrow} /> : null}
      </PreTouchView>
      <PreTouchView
        aria-label="联系客服"
        onPress={home.goMessagePage}
        onLongPress={switchDemo}
        delayLongPress={demoHold}
        style={styles.service}
      >
        <ServiceChatBadge tintColor="white" />
      </PreTouchView>
    </View>
  );
}

/**
 * Android gets a fixed gap. Elsewhere the gap depends on the bottom inset: with an inset of 34 it
 * is Dimens.p20, with 0 there is none.
 */
function spaceBelowStatusBar(): number {
  if (PlatformUtils.isAndroid()) return Dimens.p16;
  return bottomInset() ? Dimens.p20 : 0;
}

/**
 * The house takes 0.8 of the width less Dimens.p80 and starts at Dimens.p30, and the service takes
 * the remaining 0.2. That leaves Dimens.p50 between them, which the auto margin of service
 * absorbs. The name shrinks first, so a long one cannot push the arrow out.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: Dimens.p12,
    backgroundColor: feedColors.orange,
  },
  house: {
    flexDirection: 'row',
    alignItems: 'center',
    width: Dimens.fill_width * 0.8 - Dimens.p80,
    height: Dimens.p80,
    marginLeft: Dimens.p30,
  },
  houseIcon: { width: Dimens.p40, height: Dimens.p40 },
  name: {
    flexShrink: 1,
    marginHorizontal: Dimens.p12,
    fontSize: Dimens.p34,
    fontWeight: 'bold',
    color: 'white',
  },
  arrow: { width: Dimens.p24, height: Dimens.p24 },
  service: {
    width: Dimens.fill_width * 0.2,
    marginLeft: 'auto',
    alignItems: 'flex-end',
    paddingRight: Dimens.p40,
  },
});
