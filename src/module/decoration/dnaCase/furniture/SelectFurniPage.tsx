/*
 * Draws the wizard step where furniture pieces are swapped for alternatives, and keeps the running
 * price in line with the swaps. On mount a base price is fixed; from then on
 * SelectFurniAction.calPrice rebuilds the total as that base plus the differences of the selected
 * options. Choices and prices live in the shared run state, while the page's own state holds what
 * is open at the moment. A choice can come from the modal on this page or from the separate visual
 * page, and both ways end in calPrice.
 */
import { PreColors, PreDimens, PreStyles, PreTouchLayout, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { useRefreshed } from '@/component/load';
import { useMount } from '@/component/useMount';
import { Page } from '@/services/tracking';
import { getLocalSelectCase } from '../actions/cachedChoices';
import { CaseWizardState } from '../CaseWizardState';
import { SchemeHeader, useHeaderCollapse } from '../components/SchemeHeader';
import * as DnaModuleImages from '../DnaModuleImages';
import { ActionDNACaseRouter } from '../steps/ActionDNACaseRouter';
import { PriceBarComponent } from '../steps/PriceBarComponent';
import { StepPage } from '../steps/StepPage';
import { useFocus, useWizardPage } from '../steps/WizardPage';
import { DnaFurnitureListModal } from './DnaFurnitureListModal';
import { ItemFurnitureComponent } from './ItemFurnitureComponent';
import { ModalPatchComponent } from './ModalPatchComponent';
import { type FurnitureState, SelectFurniAction } from './SelectFurniAction';
import { replaceableSpaces, softGroups } from './softGroups';

const SelectDisclaimerComponent = () => (
  <Text style={styles.disclaimer}>
    最终交付产品可能会因为选配操作导致与效果图不符，请以最终确认的Tavora清单为准，效果图仅为参考，非实际交付图
  </Text>
);

/**
 * Offers the way to the visual page. The parent draws it once the service has reported SKU
 * support.
 */
const VisualEntry = ({ onPress }: { onPress(): void }) => (
  <PreTouchLayout onPress={onPress} underlayColor={PreColors.bgLighOrangePress} style={styles.entry}>
    <View style={PreStyles.centerRow}>
      <Image source={DnaModuleImages.icon_box} style={styles.box} />
      <Text style={PreStyles.tvNormalWhite}>
        来试试<Text style={styles.bold}>可视化选配</Text>，搭配效果看得见
      </Text>
    </View>
  </PreTouchLayout>
);

function SelectFurniPage(props: ScreenProps<object>) {
  const page = useWizardPage<FurnitureState>(props, {});
  const header = useHeaderCollapse(200);
  // The base must be fixed before a total is worked out, because calPrice adds the differences to
  // bak_price_discount_case. keepBasePrice prefers the cached price to the one in the run state,
  // so differences are not counted twice. With 10000 in the cache and 10300 in the run after a
  // swap costing 300, the base stays 10000 and calPrice gives 10300 again, not 10600.
  useMount(() => {
    SelectFurniAction.keepBasePrice(page);
    getLocalSelectCase(page);
  });
  // The reply sets showSelectFurniView. Until it arrives the flag is undefined and the visual
  // entry stays hidden.
  useRefreshed(() => SelectFurniAction.isSupportSKU(page), [], { renews: false });
  // The visual page keeps its choices on exits that report nothing, such as the back key.
  useFocus(page, () => SelectFurniAction.calPrice(page));

  const { selectedCaseDataSource, showSelectFurniView, originData, showWindow } = page.state;
  const { caseDetailModel, optionalSoftSpaceList, orderType, price_discount_case } = page.run.state;
  const { page_select_furni } = CaseWizardState;
  // These are the same objects that sit in optionalSoftSpaceList, not copies. Changes made to a
  // group's options therefore reach the list that calPrice sums up. With no groups, the list and
  // the price bar with its next button are both left out.
  const groups = softGroups(optionalSoftSpaceList);
  // Names the spaces where some group has at least two options. Two such groups in one room give
  // its name once, and if no group qualifies the string is empty and the hint below is dropped.
  const spaceNames = replaceableSpaces(groups);
  // Gates both the link to the default furniture list and the modal it opens, so the two
  // conditions have to stay in step.
  const isWhole = orderType === CaseWizardState.ORDER_CASE;

  // Tapping a row first fills in the missing price differences of that group and then sets
  // originData, which opens the modal. Choosing an item runs calPrice, which also clears
  // originData and so closes the modal. The close button clears originData without touching the
  // price.
  return (
    <StepPage page={page} step={page_select_furni} title="换换家具">
      {groups.length > 0 ? (
        <>
          <SchemeHeader entry={selectedCaseDataSource} height={header.height} />
          <ScrollView {...header.scrollProps} contentContainerStyle={styles.content}>
            <Text style={styles.count}>
              本套方案共有{groups.length}种家具，
              {isWhole ? (
                <Text
                  role="link"
                  onPress={() => page.setState({ showWindow: true })}
                  style={PreStyles.tvOrange28}
                >
                  查看默认家具清单
                </Text>
              ) : null}
            </Text>
            {spaceNames ? (
              <Text style={PreStyles.tvSmallNormalGray}>
                其中<Text style={styles.bold}>{spaceNames}</Text>
                有多种家具可替换搭配，您可在此选择符合您需求的设计。
              </Text>
            ) : null}
            <View style={styles.rule} />
            {showSelectFurniView ? (
              <VisualEntry onPress={() => SelectFurniAction.redirectVisualSelectCasePage(page)} />
            ) : null}
            {withKeys(groups).map(({ item, key }) => (
              <ItemFurnitureComponent
                key={key}
                group={item}
                onPress={() => SelectFurniAction.onFuniItemSelect(page, item)}
              />
            ))}
            <SelectDisclaimerComponent />
          </ScrollView>
          <PriceBarComponent
            page={page}
            fromName="SelectFurniPage"
            totalPrice={price_discount_case}
            onNextToStepPress={() => ActionDNACaseRouter.stepToNext(page, page_select_furni)}
          />
        </>
      ) : null}
      {originData ? (
        <ModalPatchComponent
          originData={originData}
          onItemSelect={() => SelectFurniAction.calPrice(page)}
          onCloseClick={() => page.setState({ originData: undefined })}
        />
      ) : null}
      {isWhole && showWindow && caseDetailModel?.spaceList?.length ? (
        <DnaFurnitureListModal
          navigation={props.navigation}
          fromName="SelectFurniPage"
          spaceList={caseDetailModel.spaceList}
          replaceFurniture={caseDetailModel.replaceFruniturePraise}
          onClickClose={() => page.setState({ showWindow: false })}
        />
      ) : null}
    </StepPage>
  );
}

/**
 * The disclaimer's negative horizontal margin cancels the padding of content, so its grey
 * background reaches the screen edges. Change both values together.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: PreDimens.p30 },
  count: { ...PreStyles.tvBlack28, marginTop: PreDimens.p30, marginBottom: PreDimens.p12 },
  bold: { fontWeight: 'bold' },
  rule: { ...PreStyles.line, marginTop: PreDimens.p30 },
  entry: {
    ...PreStyles.center,
    height: PreDimens.p84,
    marginTop: PreDimens.p24,
    borderRadius: PreDimens.p42,
    backgroundColor: PreColors.tvOrange3,
  },
  box: { width: PreDimens.p40, height: PreDimens.p40, marginRight: PreDimens.p12 },
  disclaimer: {
    ...PreStyles.tvSmallGrayLight,
    marginHorizontal: -PreDimens.p30,
    padding: PreDimens.p30,
    backgroundColor: PreColors.gray_five,
  },
});

export default Page({ name: '换换家具' })(SelectFurniPage);
