import { phoneOS } from '@kelvra/platform';
import { NavigationBar, PageContainer, PageIndicatorStatus, type PageStatus, Toast } from 'dovra-design';
import { PreColors, PreDimens, PreListView, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { realName } from '@/component/common/house/HouseInfo';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { newestOnly } from '@/component/load/newestOnly';
import { DecorationModuleImages } from '@/component/res';
import { HousePropertyComponent } from '@/component/row/HousePropertyComponent';
import { DURATION } from '@/component/toast/ToastView';
import { useBackPressed } from '@/component/useBackPressed';
import { FetchData, FunNativeUtils } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { Page } from '@/services/tracking';
import { AddHouseButton } from './components/AddHouseButton';
import type { HouseInfo, Id } from './HouseInfo';
import { HouseInfoService } from './HouseInfoService';

export interface HousePropertyParams {
  /** "UserHomePage" when the home bundle's mine page opened the list. */
  localFrom?: string;
}

const states: Record<number, PageStatus> = { 2: PageIndicatorStatus.BUSINESS_ERROR };

/** The owner's houses, kept up to date while the page is open. */
function useHouses() {
  const [houses, setHouses] = useState<HouseInfo[]>([]);
  const [status, setStatus] = useState<PageStatus>(PageIndicatorStatus.LOADING);
  const [requests] = useState(newestOnly);

  const load = useCallback(() => {
    const isNewest = requests.begin();
    FetchData.queryUserHouseList((code, envelope) => {
      // An answer from before a house was saved must not hide that house again.
      if (!isNewest()) return;
      if (code !== 1) setStatus(states[code] ?? PageIndicatorStatus.NETWORK_ERROR);
      else if (envelope?.obj?.houseList) {
        setHouses(envelope.obj.houseList);
        setStatus(PageIndicatorStatus.SUCCESS);
      }
    });
  }, [requests]);

  useEffect(() => {
    load();
  }, [load]);
  useMessage('action_save_house_property', () => load());
  return { houses, status, load };
}

/** Opens the editor if the service still allows a change of the house, else says why not. */
function editHouse(customerHouseId: Id, open: () => void): void {
  Toast.loading();
  HouseInfoService.queryHouseAddEditCount(
    null,
    { customerHouseId },
    () => {
      Toast.stop();
      open();
    },
    ({ ext }) => {
      Toast.stop();
      Toast.info(ext?.msg, DURATION.LENGTH_SHORT);
    },
  );
}

/** The owner's houses, to be added to and edited. */
function HousePropertyPage(props: ScreenProps<HousePropertyParams>) {
  const { navigation } = props;
  const [{ localFrom }] = useState(() => AppUtils.getParams<HousePropertyParams>({ props }));
  const { houses, status, load } = useHouses();

  const back = () => {
    if (phoneOS() === 'ios' && localFrom === 'UserHomePage') FunNativeUtils.hideTabBar(false);
    BackController.backNative();
  };
  useBackPressed(navigation, back);

  const openEditor = (params: object) => AppUtils.redirectPage(navigation, 'PerfectApartmentPage', params);
  const add = (owner?: { customerName?: string }) =>
    openEditor({ localFrom: 'HousePropertyPage', finishAction: TypeCode.GO_TO_NEXT_PAGE, ...owner });
  const edit = (customerHouseId: Id) =>
    editHouse(customerHouseId, () =>
      openEditor({ customerHouseId, houseId: customerHouseId, localFrom: 'houseProperty' }),
    );

  return (
    <View style={styles.page}>
      <NavigationBar title="我的房产" onLeftClick={back} style={styles.bar} />
      <PageContainer indicator={status} onIndicatorPress={load}>
        {houses.length ? (
          <PreListView
            data={houses}
            keyProps="customerHouseId"
            onRefresh={load}
            renderRow={(house) => (
              <HousePropertyComponent rowData={house} updateClick={(id) => id && edit(id)} />
            )}
            ListFooterComponent={
              <AddHouseButton onPress={() => add({ customerName: realName(houses.at(-1)?.customerName) })} />
            }
          />
        ) : (
          <View style={styles.empty}>
            <Image source={DecorationModuleImages.icon_empty_house} style={styles.picture} />
            <Text style={styles.title}>您名下尚无相关房产</Text>
            <Text style={styles.hint}>可点击下方按钮创建房产</Text>
            <AddHouseButton onPress={() => add()} />
          </View>
        )}
      </PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  bar: { backgroundColor: PreColors.Grey.grey_16 },
  empty: { flex: 1, alignItems: 'center', paddingTop: PreDimens.p200 },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
  title: { marginTop: PreDimens.p40, fontSize: PreDimens.p32, color: PreColors.tvBlack4 },
  hint: { marginTop: PreDimens.p16, fontSize: PreDimens.p26, color: PreColors.warmGrey },
});

export default Page({ name: '我的房产列表' })(HousePropertyPage);
