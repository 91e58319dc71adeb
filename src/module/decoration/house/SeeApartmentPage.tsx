/*
 * Shows a floor plan on a black page with the facts of the house laid over it, either for the demo
 * house or for one of the owner's. One `useLoad` result feeds both layers: `LoadView` shows the
 * picture, and the overlay takes its texts from the same data. The overlay covers the picture, so
 * a press on it hides it, and a press on the bare picture brings it back. From the overlay an
 * owner can go on to edit the house, which the demo doesn't offer.
 */
import { bottomInset } from '@kelvra/platform';
import { PictureViewer, Press } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import backIcon from '@/component/browse/images/back.png';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { LightStatusBar } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { TwoLineTitle } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import { findHouse } from './findHouse';
import { getVirtualHouseInfo } from './getVirtualHouseInfo';
import type { Id } from './HouseInfo';

export interface SeeApartmentParams {
  /** The kind of the solution: 1 belongs to the demo, which has a house of its own. */
  type?: number;
  /** Of the house; without it the first one shows. */
  orderId?: Id | null;
  localFrom?: string;
}

const virtual = 1;

/** The floor plan of the owner's house, with its facts over it. */
function SeeApartmentPage(props: ScreenProps<SeeApartmentParams>) {
  const { navigation } = props;
  // Read once on mount, so later changes of the params don't alter which house is shown.
  const [{ type, orderId, localFrom }] = useState(() => paramsOf<SeeApartmentParams>(props));
  // `Number` lets a route's '1' count as well as 1. A missing type becomes NaN, which equals
  // nothing, so the owner's house is shown.
  const isVirtual = Number(type) === virtual;
  // The async wrapper gives both branches the same shape, a promise, and turns a synchronous throw
  // into a rejection. `orderId` plays no part for the demo.
  const house = useLoad(async () => (isVirtual ? getVirtualHouseInfo() : findHouse(orderId)));
  const [isShowContentText, setIsShowContentText] = useState(true);

  // Used by the title's arrow and by the system's back, which is the way out while the overlay
  // with its title is hidden. The tab bar returns only for an owner who came from the home page.
  const back = () => {
    leavePage(navigation);
    if (localFrom === HomeFrameConst.homepage) FunNativeUtils.hideTabBar(false);
  };
  useBackPressed(navigation, back);

  // `data` is undefined until the house has loaded, and the title bar is already visible then, so
  // it shows empty lines. The defaults replace undefined, not null.
  const { buildingName = '', roomAddress = '', pattern = '', houseType = '', area = '' } = house.data ?? {};
  // `customerHouseId` has no default, so that `edit` can tell a house without an id.
  const { customerHouseId, customerName = '' } = house.data ?? {};
  const edit = () => {
    // Without an id there is nothing to edit, and the press does nothing.
    if (!customerHouseId) return;
    AppUtils.redirectPage(navigation, 'EditApartmentPage', {
      customerHouseId,
      localFrom: 'SeeApartmentPage',
    });
  };

  // The overlay comes after the picture and fills the page, so it receives the presses first.
  // Until there is data it lets them through, except on its own children such as the back arrow.
  // The demo has no line for editing and gets a bottom margin on its last fact instead.
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <LoadView {...house}>
        {({ houseImage = '' }) => (
          <PictureViewer
            pictures={[houseImage]}
            pictureProps={() => ({ style: styles.plan })}
            onPress={() => setIsShowContentText(true)}
          />
        )}
      </LoadView>
      {isShowContentText ? (
        <Press
          aria-label="收起"
          onPress={() => setIsShowContentText(false)}
          style={[StyleSheet.absoluteFill, !house.data && styles.unblocking]}
        >
          <TwoLineTitle
            title={buildingName}
            titleTwo={roomAddress}
            leftIcon={backIcon}
            leftIconStyle={styles.back}
            onLeftClick={back}
            noLine
            style={styles.bar}
          />
          {house.data && (
            <GradientView color={['transparent', '#000000']} style={styles.facts}>
              <Text style={styles.fact}>
                {pattern} · {houseType} {area}
              </Text>
              <Text style={[styles.fact, isVirtual && styles.last]}>户主： {customerName}</Text>
              {isVirtual ? null : (
                <View style={styles.mend}>
                  <Text style={styles.fact}>如信息不准确，您可以</Text>
                  <Press onPress={edit}>
                    <Text style={styles.link}>修改信息</Text>
                  </Press>
                </View>
              )}
            </GradientView>
          )}
        </Press>
      ) : null}
    </View>
  );
}

const { fill_width } = PreDimens;
/**
 * Gives the plan a ratio of 5 to 4: a width of 375 makes a height of 300. The facts use the same
 * height, so their gradient spans as much as the picture does.
 */
const height = fill_width / 1.25;

/**
 * These styles are built once, when the module loads, so `bottomInset()` and the platform check
 * aren't evaluated again on later renders.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  plan: { width: fill_width, height, marginVertical: 'auto', backgroundColor: PreColors.white },
  // Lets presses through to the button that loads the floor plan again.
  unblocking: { pointerEvents: 'box-none' },
  bar: { backgroundColor: 'black' },
  back: { width: PreDimens.p60, height: PreDimens.p60, marginLeft: PreDimens.p20 },
  facts: {
    position: 'absolute',
    bottom: PlatformUtils.isIOS() ? 0 : PreDimens.p30,
    width: fill_width,
    height,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: PreDimens.p40 + bottomInset(),
  },
  fact: { fontSize: PreDimens.p28, lineHeight: PreDimens.p50, color: PreColors.white },
  last: { marginBottom: PreDimens.p40 },
  mend: { flexDirection: 'row' },
  link: { fontSize: PreDimens.p28, lineHeight: PreDimens.p50, color: PreColors.Orange.orange_2 },
});

export default Page({ name: '查看户型图' })(SeeApartmentPage);
