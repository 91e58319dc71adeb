import { Toast } from 'dovra-design';
import { PreColors, PreDimens, PreListView, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { realName } from '@/component/common/house/HouseInfo';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { type LoadStatus, LoadView, useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { DecorationModuleImages } from '@/component/res';
import { HousePropertyComponent } from '@/component/row/HousePropertyComponent';
import { Title } from '@/component/title/Title';
import { DURATION } from '@/component/toast/ToastView';
import { useBack } from '@/component/useBack';
import { ask, FunNativeUtils, failText, MissingPayload, orMissing, ServiceError } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { houseListCall } from '@/services/request/FetchData';
import { Page } from '@/services/tracking';
import { AddHouseButton } from './components/AddHouseButton';
import type { HouseInfo, Id } from './HouseInfo';
import { HouseInfoService } from './HouseInfoService';

export interface HousePropertyParams {
  /** "UserHomePage" when the home bundle's mine page opened the list. */
  localFrom?: string;
}

async function loadHouses(): Promise<HouseInfo[]> {
  const { houseList } = await orMissing(ask(houseListCall, null));
  if (!houseList) throw new MissingPayload();
  return houseList;
}

/** Only the code 2 is a business error here, and a success without a list changes nothing. */
function failure(error: unknown): LoadStatus | undefined {
  if (error instanceof MissingPayload) return undefined;
  const code = error instanceof ServiceError && error.envelope.code;
  return { status: code === 2 ? 'business_error' : 'network_error' };
}

/** The owner's houses, to be added to and edited. */
function HousePropertyPage(props: ScreenProps<HousePropertyParams>) {
  const { navigation } = props;
  const [{ localFrom }] = useState(() => paramsOf<HousePropertyParams>(props));
  const scope = usePageScope();
  const list = useLoad(loadHouses, [], { failure, isEmpty: (houses) => !houses.length });
  useMessage('action_save_house_property', () => list.refresh());
  useEffect(() => FunNativeUtils.sendTracker('/我的房产'), []);

  const back = useBack(
    { navigation },
    { to: 'host', tabBar: localFrom === 'UserHomePage' ? 'ios' : undefined },
  );

  const openEditor = (params: object) => AppUtils.redirectPage(navigation, 'PerfectApartmentPage', params);
  const add = (owner?: { customerName?: string }) =>
    openEditor({ localFrom: 'HousePropertyPage', finishAction: TypeCode.GO_TO_NEXT_PAGE, ...owner });
  const edit = (customerHouseId: Id) =>
    scope.run(() => ask(HouseInfoService.queryHouseAddEditCount, { customerHouseId }, { mayBeEmpty: true }), {
      onBusy: loadingToast,
      onSuccess: () =>
        scope.leave(() =>
          openEditor({ customerHouseId, houseId: customerHouseId, localFrom: 'houseProperty' }),
        ),
      onError: (error) => Toast.info(failText(error), DURATION.LENGTH_SHORT),
    });

  return (
    <View style={styles.page}>
      <Title title="我的房产" onLeftClick={back} style={styles.bar} />
      <LoadView {...list} empty={<NoHouses onAdd={() => add()} />}>
        {(houses) => (
          <PreListView
            data={houses}
            keyProps="customerHouseId"
            onRefresh={list.refresh}
            renderRow={(house) => (
              <HousePropertyComponent rowData={house} updateClick={(id) => id && edit(id)} />
            )}
            ListFooterComponent={
              <AddHouseButton onPress={() => add({ customerName: realName(houses.at(-1)?.customerName) })} />
            }
          />
        )}
      </LoadView>
    </View>
  );
}

const NoHouses = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.empty}>
    <Image source={DecorationModuleImages.icon_empty_house} style={styles.picture} />
    <Text style={styles.title}>您名下尚无相关房产</Text>
    <Text style={styles.hint}>可点击下方按钮创建房产</Text>
    <AddHouseButton onPress={onAdd} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  bar: { backgroundColor: PreColors.Grey.grey_16 },
  empty: { flex: 1, alignItems: 'center', paddingTop: PreDimens.p200 },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
  title: { marginTop: PreDimens.p40, fontSize: PreDimens.p32, color: PreColors.tvBlack4 },
  hint: { marginTop: PreDimens.p16, fontSize: PreDimens.p26, color: PreColors.warmGrey },
});

export default Page({ name: '我的房产列表' })(HousePropertyPage);
