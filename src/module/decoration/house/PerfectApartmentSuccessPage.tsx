/*
 * Confirms that a house was saved or changed and sends the owner on, either back or to the payment
 * page. The params, read once on mount, choose the wording, whether payment is offered and which
 * earlier page has to refresh. That refresh happens on both ways out, but only when the page
 * follows on a saved house and started from a page in the `refreshes` table; otherwise going back
 * is a plain pop.
 */
import { events } from '@kelvra/platform';
import { Button } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { DecorationModuleImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { Page } from '@/services/tracking';
import type { Id } from './HouseInfo';

export interface PerfectApartmentSuccessParams {
  /**
   * Not read here by name; it reaches the payment page with the other params.
   */
  orderId?: Id;
  /** "PerfectApartmentPage" when the page follows on a saved house. */
  fromLocal?: string;
  /** Where the owner started from. */
  localFrom?: string;
  /** A house that was known before has been changed. */
  changeHouseInfoMode?: boolean;
}

/** The pages that show houses, and what refreshes them. */
const refreshes: Record<string, () => void> = {
  HomePage: refreshHome,
  OrderHomeListPage: () => events.emit(TypeCode.EMIT_REFRESH_LIST),
  HousePropertyPage: () => events.emit(TypeCode.EMIT_REFRESH_HOUSE),
};

/** Lets the page below refresh before it becomes visible. */
const refreshTime = 300;

/**
 * The text of `saved` invites the owner to pay, which fits the pay button shown with it; `changed`
 * appears without that button.
 */
const texts = {
  saved: {
    title: '您的房产维护成功！\n 后续装修交付将以此地址为准',
    text: '您可直接在线支付定金，完成Tavora预定服务',
  },
  changed: {
    title: '房产信息已成功修改',
    text: '由于您刚修改了房产信息，之前已提交的设计任务可能会被取消，请稍后检查下设计需求的状态，确认是否需要重新提交。',
  },
};

function PerfectApartmentSuccessPage(props: ScreenProps<PerfectApartmentSuccessParams>) {
  const { navigation } = props;
  // Read on mount, before the page adds its back handler to the params: the cashier must not get that.
  const [params] = useState(() => paramsOf<PerfectApartmentSuccessParams>(props));
  const { localFrom = '', fromLocal, changeHouseInfoMode } = params;
  // Both conditions must hold. `fromLocal` 'PerfectApartmentPage' with `localFrom` 'HomePage'
  // gives `refreshHome`; a missing `localFrom` becomes '', finds no entry and leaves `refresh`
  // undefined.
  const refresh = fromLocal === 'PerfectApartmentPage' ? refreshes[localFrom] : undefined;
  const { title, text } = texts[changeHouseInfoMode ? 'changed' : 'saved'];

  // Serves the title's arrow, the second button and the back action alike. Without a refresh it
  // pops one page; with one it goes to the top of the stack, skipping the form that was just
  // saved.
  const back = () => {
    if (!refresh) {
      leavePage(navigation, { to: 'pop' });
      return;
    }
    // The home page needs its tab bar shown again; the other two origins leave it untouched.
    if (localFrom === 'HomePage') FunNativeUtils.hideTabBar(false);
    refresh();
    // The refresh has already started at this point, and the page leaves 300 ms later.
    setTimeout(() => AppUtils.popToTop(navigation), refreshTime);
  };
  // This way out doesn't pass through `back`, so it triggers the refresh itself and needn't wait,
  // as the payment page opens next. The params are spread first so that the two fixed keys win: a
  // `localFrom` of 'HomePage' arrives as 'OrderList'.
  const pay = () => {
    refresh?.();
    AppUtils.redirectPage(navigation, 'OptPayOrderPage', {
      ...params,
      fromLocal: 'PerfectApartmentSuccessPage',
      localFrom: 'OrderList',
    });
  };
  useBackAction(navigation, back);
  // The empty dependency list sends the tracker once per mount, not on each render.
  useEffect(() => FunNativeUtils.sendTracker('/完善房产成功'), []);

  return (
    <View style={styles.page}>
      <Title title="完善房产成功" onLeftClick={back} />
      <Image source={DecorationModuleImages.icon_perfect_success} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.buttons}>
        {changeHouseInfoMode ? null : (
          <Button onPress={pay} style={styles.button}>
            支付定金
          </Button>
        )}
        <Button type="second" onPress={back} style={styles.button}>
          返回上级页面
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: PreColors.white },
  picture: { width: PreDimens.p300, height: PreDimens.p300, marginTop: PreDimens.p100 },
  title: {
    marginTop: PreDimens.p40,
    fontSize: PreDimens.p34,
    lineHeight: PreDimens.p50,
    fontWeight: '600',
    textAlign: 'center',
    color: PreColors.tvBlack4,
  },
  text: {
    marginTop: PreDimens.p24,
    marginHorizontal: PreDimens.p60,
    fontSize: PreDimens.p26,
    lineHeight: PreDimens.p40,
    textAlign: 'center',
    color: PreColors.warmGrey,
  },
  buttons: { flexDirection: 'row', gap: PreDimens.p30, marginTop: PreDimens.p80 },
  button: { width: PreDimens.p300, height: PreDimens.p88, borderRadius: PreDimens.p44 },
});

export default Page({ name: '完善房产成功' })(PerfectApartmentSuccessPage);
