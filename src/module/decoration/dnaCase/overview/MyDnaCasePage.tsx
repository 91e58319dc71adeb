/*
 * Shows an ordered solution as a list of its rooms, with the order summary as the list's footer
 * and a floating card on top. The order record arrives as a navigation parameter; on mount
 * constructShowData turns it into the summary, while two loads fetch the scheme's details and the
 * hard-standard list for the same page state. The list's scroll reports drive the card through
 * useFloatingCard. A tap on a card entry sets openWindow, which takes the card away and shows the
 * matching window until closeWindow clears it.
 */
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { useRefreshed } from '@/component/load';
import { Title } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import { useMount } from '@/component/useMount';
import { Page } from '@/services/tracking';
import { type HardStandardState, SOFT_ONLY } from '../actions/schemeDetails';
import {
  getMyProgramDetailById,
  type OrderedSchemeState,
  queryHardStandardDetail,
} from '../actions/schemeLoads';
import { PageState } from '../components/PageState';
import { useFloatingCard } from '../components/useFloatingCard';
import { DnaFurnitureListModal } from '../furniture/DnaFurnitureListModal';
import { DnaHardCompareModal } from '../hard/DnaHardCompareModal';
import { useWizardPage } from '../steps/WizardPage';
import { DNACardList } from './DNACardList';
import { DNAFloorPlanWindow } from './DNAFloorPlanWindow';
import { DNATipsCard, type WindowKind } from './DNATipsCard';
import { OrderSummaryView } from './OrderSummaryView';
import { constructShowData, type OrderedCase, type OrderSummary } from './orderedCase';

interface OverviewState extends OrderedSchemeState, HardStandardState {
  showLoading: boolean;
  summary?: OrderSummary;
  /**
   * One value rather than a flag per window, so two windows can't be open together.
   */
  openWindow?: WindowKind;
  showDesign?: boolean;
}

/**
 * Asked before a window opens: an empty or unloaded list has a length of 0 or undefined, so the
 * tap does nothing. floorPlan is simply true because its entry is hidden when there is no drawing
 * URL.
 */
const hasContent = ({ hardStandardList, mCaseDetailModel }: OverviewState, kind: WindowKind) =>
  ({ floorPlan: true, stuff: hardStandardList?.length, furniture: mCaseDetailModel?.spaceList?.length })[
    kind
  ];

function MyDnaCasePage(props: ScreenProps<{ caseModel?: OrderedCase }>) {
  const { navigation, screenProps } = props;
  const record = navigation.state.params?.caseModel;
  const solution = record?.solutionOrderInfo;
  const page = useWizardPage<OverviewState>(props, { showLoading: true });
  // The empty object lets the card and the windows read detail fields before the load, or after a
  // failed one, and get undefined.
  const { mCaseDetailModel: detail = {}, summary, openWindow } = page.state;
  // Far enough down that the invisible card takes no taps, also with its panel open.
  const card = useFloatingCard(-PreDimens.fill_height);

  // constructShowData also writes to the wizard, so it must run as an effect and not during
  // render.
  useMount(() => record && page.setState({ summary: constructShowData(page.run, record) }));
  // Without a solution there is no id to ask for, so the result is true and no request goes out.
  useRefreshed(async () => !solution || queryHardStandardDetail(page, solution.solutionId, record?.orderId));
  const retry = useRefreshed(async () => {
    const { orderId = '', orderType } = record ?? {};
    const isLoaded =
      !solution || (await getMyProgramDetailById(page, orderId, orderType, solution.solutionId));
    // The summary is there without the rooms.
    page.setState({ showLoading: false });
    // showLoading is already off for false as well as true, so the page appears either way; the
    // result still tells useRefreshed how the load went.
    return isLoaded;
  });

  const closeWindow = () => page.setState({ openWindow: undefined });
  const leave = () => page.scope.leave(() => leavePage(navigation, {}, screenProps));
  // Chosen anew at each render: with a window open the back action closes it, and the next one
  // leaves. The title's button goes straight to leave.
  useBackAction(navigation, openWindow ? closeWindow : leave);
  // Keeps the same element until record or summary changes, so opening a window or the design
  // panel hands the list no new footer.
  const footer = useMemo(
    () => record && summary && <OrderSummaryView record={record} summary={summary} />,
    [record, summary],
  );

  // showDesign lives in the page state, so an open panel is open again when the card returns after
  // a window closes. The furniture window is mounted only while open, whereas the other two stay
  // mounted and follow showWindow.
  return (
    <View style={styles.page}>
      <Title title="我的方案" onLeftClick={leave} />
      {page.state.showLoading ? (
        <PageState page={page} onRetry={retry} />
      ) : (
        <>
          <DNACardList
            useType="myCaseDetail"
            spaceList={page.state.solutionOrderInfo?.roomAllUrlsAndNames ?? []}
            handleScroll={card.setShown}
            footer={footer}
          />
          {record && !openWindow ? (
            <DNATipsCard
              useType="myCaseDetail"
              tipsCardProps={{
                name: solution?.solutionName,
                styleName: solution?.styleNameList?.[0],
                seriesName: solution?.seriesName,
                price: record.totalPrice,
                advantage: detail.advantage,
                tagList: detail.tagList,
                solutionDesignIdea: detail.solutionDesignIdea,
              }}
              tipsCardOpacity={card.opacity}
              tipsCardBottom={card.bottom}
              isHideHard={!solution?.category || solution.category === SOFT_ONLY}
              isHideFloorPlan={!detail.solutionGraphicDesignUrl}
              hasDesign={Boolean(detail.tagList?.length || detail.solutionDesignIdea || detail.advantage)}
              openDesign={page.state.showDesign}
              showDesign={(isOpen) => page.setState({ showDesign: !isOpen })}
              handleShowDialog={(kind) => hasContent(page.state, kind) && page.setState({ openWindow: kind })}
            />
          ) : null}
        </>
      )}
      <DNAFloorPlanWindow
        showWindow={openWindow === 'floorPlan'}
        spaceImageUrl={detail.solutionGraphicDesignUrl}
        housedesc={detail.housePattern}
        areadesc={[detail.houseTypeName, detail.houseArea].filter(Boolean).join(' · ')}
        replaceDesc={detail.replaceRoomPraise}
        onClickClose={closeWindow}
      />
      <DnaHardCompareModal
        showWindow={openWindow === 'stuff'}
        seriesName={detail.seriesName}
        hardStandardList={page.state.hardStandardList}
        fromMyDnaCasePage
        updateList={page.state.updateList}
        onClickClose={closeWindow}
      />
      {openWindow === 'furniture' ? (
        <DnaFurnitureListModal
          navigation={navigation}
          spaceList={detail.spaceList}
          replaceFurniture={detail.replaceFruniturePraise}
          onClickClose={closeWindow}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: PreColors.gray_five },
});

export default Page({ name: '我的方案' })(MyDnaCasePage);
