/*
 * Shows the owner's rights for one order: grade, progress, privileges and ways to upgrade.
 * RightsAction gets the page object for the rights and house queries, and the view reads
 * page.state, while the master order comes separately from the store or the host. The blocks
 * report taps back through callbacks: a privilege opens the detail dialog, an upgrade card starts
 * the check of the house that leads to the cashier or to the house prompt. Coming back from
 * another page runs both queries again.
 */
import { bottomInset } from '@kelvra/platform';
import { Press, StateFace, stateFaces } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad, useRefreshed } from '@/component/load';
import { LightStatusBar, loadingToast, PageLoading, useChangingPage, useOnReturn } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { HouseAddressPrompt } from '@/component/sheet/HouseAddressPrompt';
import { TwoLineRightTitle } from '@/component/title/TwoLineTitle';
import { backToOpener, useBack } from '@/component/useBack';
import { ask, type HouseInfo, type Id, recordsOf, sameId } from '@/services';
import { ChatEntry } from '@/services/chat';
import { EventFunc, Page, type PageTrackerProps } from '@/services/tracking';
import '../../mainFrame/homeFrameModel';
import type { MasterOrderInfo } from '../../mainFrame/MainFrame';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import { PromotionCode } from '../../order/promotion/PromotionCode';
import { store } from '../../store';
import { layout, rightsColors, text } from '../components/look';
import { RightsDetailDialog, type ShownPrivilege } from '../components/RightsDetailDialog';
import { trackedGradeName } from '../grades';
import { type MineRightsState, RightsAction } from '../RightsAction';
import { icon_back } from '../RightsImages';
import { GradeCard, GradeProgress } from './GradeSummary';
import { needsBankCard } from './mineRules';
import { ClassifyBlock, ReductionPrivileges } from './Privileges';
import { OrangeLabel, RightsUpgradeGuide } from './RightsUpgradeGuide';

export interface MineRightsParams {
  orderId?: Id | null;
  localFrom?: string;
}

interface State extends MineRightsState {
  showLoading: boolean;
  localFrom?: string;
  houseInfo?: Partial<HouseInfo>;
  /**
   * Tells an owner without a house from a house that is not known yet; an undefined houseInfo
   * alone could mean either.
   */
  isNoHouse: boolean;
}

/** The decoration home knows its own order only, and only once it was open. */
async function findMasterOrder(orderId: Id): Promise<MasterOrderInfo> {
  const { mainFrameModel } = store.getState().homeFrameModel;
  const shown = mainFrameModel?.contentResponse?.masterOrderInfo;
  // The store may hold the frame of another order, so it is used just when the ids match;
  // otherwise the host is asked.
  if (shown && sameId(shown.orderId, orderId)) return shown;
  const frame = await ask(MainFrameService.queryFrame, { orderId, version: 2 });
  // An empty object still counts as a loaded order. With undefined, hasCashBack below would stay
  // false for a frame that carries no order info.
  return frame.contentResponse?.masterOrderInfo ?? {};
}

const fromHere = { localFrom: 'MineRightsPage' };

function MineRightsPage(props: ScreenProps<MineRightsParams> & PageTrackerProps) {
  const { navigation, addTrackerPageProps } = props;
  const params = paramsOf(props);
  const orderId = params.orderId ?? '';
  const page = useChangingPage<State>({
    showLoading: true,
    showEmpty: false,
    isNoHouse: false,
    userBindCardApiIsSuccess: false,
    localFrom: params.localFrom,
  });
  const { data, showLoading, houseInfo, licenseCode, bankName, cardNumber, userName } = page.state;
  // The privilege in the detail dialog; undefined closes it.
  const [shown, setShown] = useState<ShownPrivilege>();
  const [showHouseDialog, setShowHouseDialog] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const back = useBack(props, backToOpener(params.localFrom));

  const loadRights = useRefreshed(() => RightsAction.queryMineRight(page, orderId));
  const findHouse = () => RightsAction.queryUserHouseList(page, { orderId, type: 2 });
  const loadHouse = useRefreshed(findHouse);
  // Starts both queries side by side without waiting for either. The loading view also gets this
  // as its refresh listener, so a retry covers the house too.
  function load() {
    void loadRights();
    void loadHouse();
  }
  // The cashier, the house editor and the bank pages change what this page shows.
  useOnReturn(navigation, load);

  useEffect(() => {
    // The grade is known once the rights have come, so the tracker gets it from an effect and
    // again whenever a reload brings new data.
    if (data) addTrackerPageProps({ gradeName: trackedGradeName(data.gradeId) });
  }, [data, addTrackerPageProps]);

  function toCashier() {
    // Reads page.state afresh, shadowing the houseInfo of the render. After findHouse this runs as
    // onSuccess in the closure of the tap, where the outer houseInfo is still undefined.
    const { houseInfo } = page.state;
    // Both the house id and its layout are needed for the cashier. A house with an id but no
    // layoutId opens the prompt just like no house at all.
    if (!houseInfo?.customerHouseId || !houseInfo.layoutId) return setShowHouseDialog(true);
    void RightsAction.queryAllProductOrderDetailById(page, navigation, orderId);
  }
  function judgeIsHousePerfection() {
    // A known answer, house or no house, is judged at once. Otherwise the house is queried first
    // and toCashier runs on success, so nobody is told to complete a house that merely has not
    // loaded.
    if (houseInfo || page.state.isNoHouse) return toCashier();
    void page.scope.run(findHouse, { onBusy: loadingToast, onSuccess: toCashier });
  }

  function completeHouse() {
    setShowHouseDialog(false);
    EventFunc({ name: '我的订单权益-完善房产', id: 'action_user_rights_perfect_house' })();
    // Undefined for an owner without a house; the editor is opened all the same and gets the id
    // under two names.
    const houseId = houseInfo?.customerHouseId;
    navigation.navigate('PerfectApartmentPage', { orderId, houseId, customerHouseId: houseId });
  }

  // Both bank routes pass through here, so the promotion key is reset and the dialog closed before
  // navigating. Without the reset of shown, the dialog would still be open in this page's state on
  // return.
  function toBankPage(open: () => void) {
    PromotionCode.mineRightsPageKey = null;
    setShown(undefined);
    open();
  }
  const goAddBankPage = () =>
    toBankPage(() => navigation.navigate('AddBankCardPage', { ...fromHere, userName }));
  const goMyBankPage = () => toBankPage(() => navigation.navigate('MyBankPage', fromHere));

  const order = useLoad(() => findMasterOrder(orderId), [orderId]);
  // While the order is loading its data is undefined and this stays false, so the bank card strip
  // does not flash up for an order with isCustomRightVersion. Once loaded, a missing flag counts
  // as false and allows the strip.
  const hasCashBack = order.data !== undefined && !order.data.isCustomRightVersion;
  const asksForCard = !!data && hasCashBack && needsBankCard(data, page.state);
  // An owner without a house ends the loading early, before the rights have come.
  const isLoading = showLoading || !(data || page.state.showEmpty);
  // Loading view, no-data face and content exclude one another. The card strip lies over the
  // scroll view, hence the larger bottom padding while it shows; without it the last upgrade card
  // could not be scrolled clear. The upgrade link scrolls to the end because the guide is the last
  // child. The dialog gets an account once userBindCardApiIsSuccess is set, so a failed card query
  // is not taken for a missing card.
  return (
    <View style={layout.page}>
      <LightStatusBar />
      <TwoLineRightTitle
        title="我的订单权益"
        titleTwo={`订单编号 ${orderId}`}
        noLine
        style={styles.bar}
        textStyle={text.white}
        textStyleTwo={styles.secondLine}
        leftIcon={icon_back}
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="等级说明"
        rightTextStyle={text.white}
        onRightClick={() =>
          navigation.navigate('RightsRulePage', { orderGradeId: data?.gradeId, orderId, licenseCode })
        }
      />
      {isLoading && <PageLoading refreshListener={load} />}
      {!isLoading && !data && <StateFace {...stateFaces.no_data} />}
      {!isLoading && data && (
        <>
          <ScrollView
            ref={scroll}
            bounces={false}
            contentContainerStyle={{ paddingBottom: asksForCard ? PreDimens.p160 : PreDimens.p15 }}
          >
            <GradeCard rights={data} />
            {data.upgradable && (
              <Press style={styles.how} hitSlop={12} onPress={() => scroll.current?.scrollToEnd()}>
                <Text style={[text.bold, text.link]}>如何升级？</Text>
              </Press>
            )}
            <GradeProgress
              rights={data}
              nowClickGrade={page.state.nowClickGrade}
              onSelect={(nowClickGrade) => page.setState({ nowClickGrade })}
            />
            <ReductionPrivileges rights={data} onShow={setShown} />
            {recordsOf(data.classifyInfoList).map((classify) => (
              <ClassifyBlock
                key={`${classify.classifyId}${classify.classifyName}`}
                classify={classify}
                rights={data}
                onShow={setShown}
              />
            ))}
            <RightsUpgradeGuide data={data} judgeIsHousePerfection={judgeIsHousePerfection} />
          </ScrollView>
          {asksForCard && (
            <View style={[layout.spread, styles.cardEntry]}>
              <Text style={[text.plain, text.white]}>领取立减权益返现</Text>
              <Press onPress={goAddBankPage}>
                <OrangeLabel label="绑定银行卡" />
              </Press>
            </View>
          )}
          <RightsDetailDialog
            host="mine"
            shown={shown}
            gradeId={data.gradeId}
            allData={data}
            account={
              page.state.userBindCardApiIsSuccess
                ? { bankName, cardNumber, goAddBankPage, goMyBankPage }
                : undefined
            }
            close={() => setShown(undefined)}
            onContact={() => {
              // Closed first, so that the dialog is gone when the user returns from the chat.
              setShown(undefined);
              ChatEntry.push('权益详情');
            }}
          />
        </>
      )}
      <HouseAddressPrompt
        showWindow={showHouseDialog}
        title="为精确匹配您的户型方案，请先完善房产信息~"
        onClickClose={() => setShowHouseDialog(false)}
        onRightClick={completeHouse}
      />
    </View>
  );
}

export default Page({ name: '我的订单权益' })(MineRightsPage);

/**
 * Built once when the module loads, so cardEntry keeps the bottom inset read at that moment.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: rightsColors.ink },
  secondLine: { fontSize: PreDimens.p22, fontWeight: 'normal', color: 'white' },
  how: { alignSelf: 'flex-end', marginTop: PreDimens.p20, marginRight: PreDimens.p40 },
  cardEntry: {
    position: 'absolute',
    left: PreDimens.p40,
    right: PreDimens.p40,
    bottom: PreDimens.p30 + bottomInset(),
    height: PreDimens.p96,
    paddingHorizontal: PreDimens.p30,
    borderRadius: PreDimens.p48,
    backgroundColor: rightsColors.ink,
  },
});
