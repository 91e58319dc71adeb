import { nativeDriver, phoneOS } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { loadingToast, usePageScope } from '@/component/page';
import { HouseAddressPrompt } from '@/component/sheet/HouseAddressPrompt';
import { BarMetrics } from '@/component/title';
import { UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import type { MenuNode } from '@/services/session/PersonalCenter';
import { EventFunc, Page } from '@/services/tracking';
import background from '@/shared/mine/images/mine_background.png';
import { MineHeader } from '@/shared/mine/MineHeader';
import { home, useHome } from '../feed/useHome';
import { store, useStore } from '../store';
import { colors } from '../tab/colors';
import { gotoWorkSit } from './gotoWorkSit';
import { MineBar } from './MineBar';
import { MineFunctionView } from './MineFunctionView';
import { checkLoginStatus, type Houses, openFunction, opensAnyway, waitsForHouses } from './openEntry';
import { usePersonalCenter } from './usePersonalCenter';
import '../feed/model/homeModel';
import './userModel';

function useIsFocused({ addListener }: ScreenProps['navigation']): boolean {
  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => {
    const listeners = [
      addListener('didFocus', () => setIsFocused(true)),
      addListener('didBlur', () => setIsFocused(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [addListener]);
  return isFocused;
}

function MineContent({ data, markData, maintainInfo }: ReturnType<typeof usePersonalCenter>) {
  const [yOffset] = useState(() => new Animated.Value(0));
  const [showHouseDialog, setShowHouseDialog] = useState(false);
  const userInfo = useStore(({ userModel }) => userModel.userInfo);
  const { customerHouseId } = useHome('houseInfo').houseInfo;
  const scope = usePageScope();
  const askForHouse = () => setShowHouseDialog(true);

  /** The houses may still be on their way. An entry that needs none of them opens all the same. */
  function openWith(node: MenuNode, open: (houses: Houses) => void): void {
    const { areHousesKnown, houseInfo, houseList } = store.getState().homeModel;
    const lacksHouse = houseInfo.needComplete === true || Object.keys(houseInfo).length === 0;
    const openNow = () =>
      open({ ...houseInfo, needComplete: areHousesKnown && lacksHouse, orderSize: houseList.length });
    if (areHousesKnown || !waitsForHouses(node)) openNow();
    else
      void scope.run(home.needHouses, {
        onBusy: loadingToast,
        onSuccess: () => openWith(node, open),
        onError: opensAnyway(node) ? openNow : undefined,
      });
  }

  const completeHouse = () => {
    EventFunc({ name: '我的-完善房产', id: 'action_home_user_perfect_house' })();
    setShowHouseDialog(false);
    UrlDispatcher.push(
      routeLink('decoration', 'PerfectApartmentPage', { customerHouseId: customerHouseId || undefined }),
    );
  };

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: yOffset } } }], {
          useNativeDriver: nativeDriver,
        })}
      >
        <Image source={background} style={styles.background} />
        <View style={styles.underBar} />
        <MineHeader
          userCenter={data.userCenter}
          markData={markData}
          userInfo={userInfo}
          onEntry={(node) => openWith(node, (houses) => checkLoginStatus(node, houses, askForHouse))}
        />
        <MineFunctionView
          functions={data.functions}
          brands={data.brands}
          markData={markData}
          maintainInfo={maintainInfo}
          onEntry={(node) => openWith(node, (houses) => openFunction(node, houses, gotoWorkSit, askForHouse))}
        />
        <View style={{ height: BarMetrics.userTitleHeight }} />
      </Animated.ScrollView>
      <MineBar yOffset={yOffset} topMenu={data.topMenu} />
      <HouseAddressPrompt
        showWindow={showHouseDialog}
        onClickClose={() => setShowHouseDialog(false)}
        onRightClick={completeHouse}
      />
    </View>
  );
}

function MinePage({ navigation }: ScreenProps) {
  const center = usePersonalCenter(navigation);
  const isFocused = useIsFocused(navigation);
  // Rendering a hidden page is expensive on iOS.
  return phoneOS() === 'ios' && !isFocused ? null : <MineContent {...center} />;
}

export default Page({ name: '首页-我的', id: 'home_life' })(MinePage);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  background: { position: 'absolute', top: 0, width: Dimens.fill_width, height: Dimens.p500 },
  underBar: { height: BarMetrics.titleBarHeight },
});
