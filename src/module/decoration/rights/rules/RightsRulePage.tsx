/*
 * Introduces the privilege grades and their upgrade standard, and offers payment for a higher
 * grade. Two independent loads feed the page state: one brings the content, the other the order's
 * licence and grade, and both run again when a payResult message arrives. The pay button starts
 * payForGrade, which either goes on to payment or sets showHouseDialog, and the prompt then leads
 * to completing the house. Leaving by the title bar or the system back button goes through the
 * same function.
 */
import { bottomInset, phoneOS } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { type LeaveRule, leavePage } from '@/component/leavePage';
import { useRefreshed } from '@/component/load';
import { LightStatusBar, PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { HouseAddressPrompt } from '@/component/sheet/HouseAddressPrompt';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { Title } from '@/component/title/Title';
import { backToOpener } from '@/component/useBack';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, type Id, recordsOf } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { EventFunc, Page } from '@/services/tracking';
import { layout, Remote, rightsColors, text } from '../components/look';
import { RightsAction } from '../RightsAction';
import { RightsGrade } from '../RightsConst';
import { icon_back, icon_white_share } from '../RightsImages';
import { checkOrder, offersPayment, payForGrade, type RuleState } from './RightsRuleAction';
import { GradeCardView, LevelTable } from './RuleCards';

/**
 * Ids may arrive as numbers, strings or null, so the page converts the numeric ones with
 * wholeNumber before putting them in its state.
 */
export interface RightsRuleParams {
  orderGradeId?: Id | null;
  orderId?: Id | null;
  licenseCode?: Id;
  fromNative?: boolean;
  isAdvertise?: boolean | string;
  localFrom?: string;
}

/**
 * Milliseconds the first load waits when the page was opened from within the app.
 */
const TRANSITION = 200;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Only null and undefined take the fallback, so a real 0 is kept. For example '3' gives 3, and
 * null with a fallback of 0 gives 0.
 */
const wholeNumber = (value: Id | null | undefined, otherwise: number) =>
  value === undefined || value === null ? otherwise : Number.parseInt(String(value), 10);

/**
 * Coming from native code wins over localFrom, so a page opened that way returns to the host
 * whatever else was passed.
 */
function ruleOf({ fromNative, localFrom }: RightsRuleParams): LeaveRule {
  if (fromNative) return { to: 'host' };
  return localFrom === 'DecorateStylePage' ? { to: 'top', tabBar: 'after' } : backToOpener(localFrom);
}

function RightsRulePage(props: ScreenProps<RightsRuleParams>) {
  const { navigation } = props;
  const params = paramsOf(props);
  const page = useChangingPage<RuleState>({
    showLoading: true,
    orderId: params.orderId ?? undefined,
    userOrderGradeId: wholeNumber(params.orderGradeId, RightsGrade.NULL),
    licenseCode: wholeNumber(params.licenseCode, 0),
    showHouseDialog: false,
  });
  const { data, orderId, userOrderGradeId, showHouseDialog } = page.state;
  const sheet = useRef<ShareActionSheet>(null);

  // The promise is made once, when the page first renders. The first load waits out the 200 ms, or
  // next to nothing when opened from native, and later reloads pass straight through because it
  // has already resolved. The order check doesn't wait for it.
  const [transition] = useState(() => wait(params.fromNative ? 0 : TRANSITION));
  const load = useRefreshed(() => transition.then(() => RightsAction.loadRightsDetail(page)));
  const check = useRefreshed(() => checkOrder(page));
  // A payment can change both the grade and the licence, so the content and the order state are
  // fetched again.
  useMessage('payResult', () => {
    void load();
    void check();
  });

  // An advert opened from native on Android goes to the home view; other cases follow ruleOf.
  const back = () =>
    page.scope.leave(() => {
      if (params.fromNative && params.isAdvertise && phoneOS() === 'android') FunNativeUtils.popToHomeView();
      else leavePage(navigation, ruleOf(params), props.screenProps);
    });
  useBackPressed(navigation, back);

  // The prompt is closed before the stored house is read, so it isn't still open on return. With
  // no stored house the customerHouseId key is left out altogether instead of being sent as
  // undefined.
  function completeHouse() {
    page.setState({ showHouseDialog: false });
    EventFunc({ name: '订单权益-完善房产', id: 'action_order_rights_perfect_house' })();
    void page.scope.run(() => CacheStorage.get<HomeHouseInfo>('homeHouseInfo'), {
      onSuccess: (chosen) =>
        navigation.navigate('PerfectApartmentPage', {
          ...(chosen && { customerHouseId: chosen.customerHouseId }),
          finishAction: TypeCode.GO_PAY,
          localFrom: 'RightsRulePage',
          fromLocal: true,
        }),
    });
  }

  if (!data) {
    return (
      <View style={layout.page}>
        <Title title="订单权益" onLeftClick={back} />
        <PageLoading refreshListener={load} />
      </View>
    );
  }

  const {
    gradeShareIconUrl: url,
    gradeShareTitle: title,
    gradeShareDesc: desc,
    radeShareUrl,
  } = data.gradeShareInfo ?? {};
  // Sharing needs the picture, title, text and link together. One missing or empty value hides
  // both the title bar icon and the sheet, so the icon can't open a sheet that isn't mounted.
  const canShare = !!(url && title && desc && radeShareUrl);
  const share = (target: number) =>
    ShareUtils.share(
      target,
      `${radeShareUrl}&orderNum=${orderId ?? null}`,
      { title, desc, url },
      (isShared) => {
        // A share that doesn't succeed leaves the sheet open for another try.
        if (isShared) sheet.current?.close();
      },
    );
  // Default names in the destructuring below cover a missing standard or info block, in which case
  // head and rows are undefined and the table is left out.
  const cards = recordsOf(data.gradeList);
  const standard = data.gradeUpgradeStandard;
  const { gradeUpgradeStandardInfoTitle: head, gradeUpgradeStandardInfoList: rows } =
    standard?.gradeUpgradeStandardInfo ?? {};

  return (
    <View style={layout.page}>
      <LightStatusBar />
      <Title
        title="订单权益"
        noLine
        style={styles.bar}
        textStyle={text.white}
        leftIcon={icon_back}
        onLeftClick={back}
        isRightShow={canShare}
        rightShowType="image"
        rightImage={icon_white_share}
        onRightClick={() => sheet.current?.open()}
      />
      <ScrollView>
        <Remote uri={data.gradeOverViewPicUrl} style={styles.overview} />
        {cards.length > 0 && <Text style={[text.heading, styles.heading]}>权益等级介绍</Text>}
        {cards.map((card) => (
          <GradeCardView
            key={card.gradeId}
            card={card}
            isCurrent={card.gradeId === userOrderGradeId}
            onPress={() =>
              navigation.navigate('RightsDetailPage', { gradeId: card.gradeId, orderNum: orderId })
            }
          />
        ))}
        {standard && (
          <>
            <Text style={[text.heading, styles.heading]}>{standard.gradeUpgradeStandardTitle}</Text>
            <Text style={[text.note, styles.description]}>{standard.gradeUpgradeStandardDesc}</Text>
            {head && rows && <LevelTable head={head} rows={rows} />}
          </>
        )}
      </ScrollView>
      {offersPayment(page.state) && (
        <Press
          style={styles.pay}
          onPress={() => FunNativeUtils.fetchTokenEvents((token) => token && payForGrade(page, navigation))}
        >
          <Text style={[text.bold, text.white, styles.payText]}>付款获得更高订单权益</Text>
        </Press>
      )}
      <HouseAddressPrompt
        showWindow={showHouseDialog}
        onClickClose={() => page.setState({ showHouseDialog: false })}
        onRightClick={completeHouse}
      />
      {canShare && <ShareActionSheet ref={sheet} actionButton={({ id }) => share(id)} />}
    </View>
  );
}

export default Page({
  name: '订单权益宣传',
  // An order id in screenProps comes before the one in the route, and an empty string stands in
  // when there is neither.
  value: ({ navigation, screenProps }) => ({
    orderId: screenProps?.orderId ?? navigation.state.params?.orderId ?? '',
  }),
})(RightsRulePage);

const styles = StyleSheet.create({
  bar: { backgroundColor: rightsColors.ink },
  overview: { width: PreDimens.fill_width, height: PreDimens.fill_width / 1.79 },
  heading: { marginTop: PreDimens.p48, marginBottom: PreDimens.p32, textAlign: 'center' },
  description: { marginHorizontal: PreDimens.p40 },
  pay: {
    height: PreDimens.p100 + bottomInset(),
    paddingBottom: bottomInset(),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rightsColors.orange,
  },
  payText: { fontSize: PreDimens.p32 },
});
