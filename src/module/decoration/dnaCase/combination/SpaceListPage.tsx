/*
 * Lets the user put together a home by choosing a design for each space. The spaces are loaded on
 * mounting and kept as choices in page state; a row opens SpaceMatchListPage, whose callback
 * writes the chosen design back through chooseDesign. Counts, totals and completeness are not
 * stored but worked out from choices on each render. When every space is filled, the house ids go
 * into the wizard run and finishCombination takes over. Leaving asks for confirmation once there
 * are choices to lose.
 */
import { Toast } from 'dovra-design';
import { DURATION, PreColors, PreDimens, PreStyles, PreTouchLayout, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { leavePage } from '@/component/leavePage';
import { withKeys } from '@/component/list/withKeys';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { useBackSwiped } from '@/component/useBackSwiped';
import { useMount } from '@/component/useMount';
import { FetchData, type Id, sameId } from '@/services';
import { Page } from '@/services/tracking';
import type { HardStandardState } from '../actions/schemeDetails';
import { BottomBar, Highlight } from '../components/BottomBar';
import { PageState } from '../components/PageState';
import { useWizardPage } from '../steps/WizardPage';
import type { SpaceDesign } from '../types';
import { chooseDesign, finishCombination, getSpaceListCase, type SpaceChoice } from './combination';
import { DesignCard } from './DesignCard';

/**
 * The ids of the house; the odd spelling of houseProJectId is part of the navigation contract, so
 * callers must use it as it is.
 */
export interface SpaceListParams {
  houseProJectId?: Id;
  customerHouseId?: Id;
}

interface SpaceListState extends HardStandardState {
  /**
   * Undefined until a list with at least one space has arrived. The page relies on this to decide
   * between the rows and the loading or error view.
   */
  choices?: SpaceChoice[];
  /**
   * Text that came with the spaces, shown as a banner above the rows.
   */
  bindDesc?: string;
  /** The design last chosen for the living room; the other spaces recommend its scheme. */
  livingRoom?: SpaceDesign;
}

/**
 * One space with its chosen design. The header opens the choice of a design and the card opens the
 * details of the current one, so they are separate touch areas.
 */
function SpaceRow({
  choice,
  onChoose,
  onDetail,
}: {
  choice: SpaceChoice;
  onChoose(): void;
  onDetail(design: SpaceDesign): void;
}) {
  // Without a design the row shows 未选择 in place of the card, and there is nothing to open details
  // for.
  const { spaceName, spaceProgram: design } = choice;
  return (
    <>
      <PreTouchLayout onPress={onChoose} style={styles.header}>
        <View style={styles.headerRow}>
          <Text style={PreStyles.tvBlack32Bold}>{spaceName}</Text>
          <Image source={ResImages.icon_right} resizeMode="contain" style={styles.arrow} />
        </View>
      </PreTouchLayout>
      {design ? (
        <PreTouchLayout onPress={() => onDetail(design)}>
          <DesignCard
            design={design}
            title={`选用${design.style ?? ''}-${design.name ?? ''} ${spaceName ?? ''}`}
            unit="元"
          />
        </PreTouchLayout>
      ) : (
        <Text style={styles.none}>未选择</Text>
      )}
    </>
  );
}

function SpaceListPage(props: ScreenProps<SpaceListParams>) {
  const { navigation } = props;
  // The parameters are read once, in the initializer, so the ids stay the same for as long as the
  // page is mounted.
  const [{ houseProJectId, customerHouseId }] = useState(() => paramsOf<SpaceListParams>(props));
  const page = useWizardPage<SpaceListState>(props, {});
  const { choices, bindDesc, livingRoom, showPopUpWindow, showPreLoading } = page.state;
  // Before loading this runs on an empty list. The banner that names a single scheme reads
  // designs[0], which is why it is shown only when the combination is complete and not mixed.
  const { designs, isComplete, isMixed, shownTotal } = getSpaceListCase(choices ?? []);

  // Used for the first load and again as the retry of PageState. The parameter's odd spelling is
  // mapped to the houseProjectId of the request here.
  const fetchData = () =>
    FetchData.fetchSpaceCaseList({ houseProjectId: houseProJectId, customerHouseId }, (code, envelope) => {
      const offers = envelope?.obj;
      // There are three outcomes: an error code goes to the loading view, a non-empty list becomes
      // the choices, and a success without spaces is shown as no content.
      if (code !== Code.RSP_OK) page.refs.loading?.processWrongCode(code);
      else if (offers?.spaceList?.length)
        page.setState({ choices: offers.spaceList, bindDesc: offers.bindDesc });
      else page.refs.loading?.processContentCode(Code.ERROR_NOCONTENT);
    });
  useMount(fetchData);

  // Opens or closes the confirmation window; true means that the user is asked.
  const backTips = (showPopUpWindow: boolean) => page.setState({ showPopUpWindow });
  useBackPressed(navigation, () => backTips(true));
  // Closes the window before leaving, so it does not stay open over the page that follows.
  const leave = () => {
    backTips(false);
    leavePage(navigation);
  };
  // Used by the title's arrow and the swipe. Until the spaces have loaded there is nothing to
  // lose, so the page is left without a question.
  const back = () => (choices ? backTips(true) : leave());
  useBackSwiped(back);

  // The matching page gets the offers of this space along with the living room's series and
  // program, so its recommendation can follow the living room.
  const choose = ({ spaceId, spaceName, spaceProgramList }: SpaceChoice) =>
    navigation.navigate('SpaceMatchListPage', {
      spaceId,
      spaceName,
      spaceProgramList,
      isLivingRoomSelected: livingRoom !== undefined,
      livingRoomSeriesId: livingRoom?.spaceSeriesId,
      livingRoomProgramId: livingRoom?.programId,
      // Runs later, when a design is picked on the other page. It therefore reads
      // page.state.choices at that moment instead of using the choices of the render in which the
      // row was pressed.
      onCaseSelected(_seriesId, _name, id, design) {
        // The living room's design is also kept on its own, as the later visits to the matching
        // page pass it on.
        if (sameId(id, Code.LIVINGROOM)) page.setState({ livingRoom: design });
        // chooseDesign may fill bound spaces as well, so the whole list is replaced and not just
        // the entry with this id.
        page.setState({ choices: chooseDesign(page.state.choices ?? [], id, design) });
      },
    });
  // Opens the details by the ids of the design itself, not by the id of the space it was chosen
  // for.
  const showDetail = ({ programId, roomId }: SpaceDesign) =>
    navigation.navigate('OptSpaceCaseDetailPage', { programId, roomId });
  // Removes the chosen designs but keeps the spaces and their offers, so the rows return to 未选择
  // without a new request.
  const clear = () =>
    page.setState({ choices: choices?.map((choice) => ({ ...choice, spaceProgram: undefined })) });
  const finish = () => {
    // An incomplete combination gets a hint and stops here, so finishCombination receives choices
    // that are complete.
    if (!choices || !isComplete) return void Toast.info('还有空间没选择方案哦', DURATION.LENGTH_SHORT);
    // The house is stored before finishCombination starts with the same page and run. Missing ids
    // are written as null, which also replaces the ids of an earlier house.
    page.run.update({ buildingId: houseProJectId ?? null, customerHouseId: customerHouseId ?? null });
    finishCombination(page, choices);
  };

  return (
    <View style={PreStyles.container}>
      <Title
        title="空间方案搭配"
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="清空"
        onRightClick={clear}
      />
      {choices ? (
        <>
          <ScrollView>
            <Text style={styles.banner}>{bindDesc}</Text>
            {withKeys(choices).map(({ item, key }) => (
              <SpaceRow key={key} choice={item} onChoose={() => choose(item)} onDetail={showDetail} />
            ))}
            {isComplete && !isMixed ? (
              <Text style={styles.banner}>
                您的搭配均来自{designs[0].style}
                {designs[0].name}方案
              </Text>
            ) : null}
          </ScrollView>
          <BottomBar text="完成搭配" onPress={finish}>
            {isComplete ? (
              <Text>
                已选满，方案造价<Highlight>￥{shownTotal}元</Highlight>
              </Text>
            ) : (
              <Text>
                已选择<Highlight>{designs.length}个空间</Highlight>
              </Text>
            )}
          </BottomBar>
        </>
      ) : (
        <PageState page={page} onRetry={fetchData} />
      )}
      <PopUpWindow
        showWindow={showPopUpWindow}
        title="确认离开吗？"
        viceTtitle="您的空间搭配将不会保留"
        leftText="我再想想"
        rightText="去意已决"
        leftClick={() => backTips(false)}
        rightClick={leave}
      />
      <BusyOverlay isBusy={showPreLoading} />
    </View>
  );
}

/**
 * The banner style is shared by the text above the rows and the single-scheme note below them.
 */
const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p20,
    fontSize: PreDimens.p24,
    color: PreColors.tvOrange3,
    backgroundColor: PreColors.bgOrange3,
  },
  header: { backgroundColor: PreColors.bgGray1 },
  headerRow: {
    ...PreStyles.space_between,
    alignItems: 'center',
    height: PreDimens.p88,
    paddingHorizontal: PreDimens.p30,
  },
  arrow: { width: PreDimens.p28, height: PreDimens.p28 },
  none: { ...PreStyles.tvNormalGrayLight, padding: PreDimens.p30 },
});

export default Page({ name: '空间方案搭配' })(SpaceListPage);
