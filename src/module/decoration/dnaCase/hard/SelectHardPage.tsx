/*
 * Draws the wizard step for optional hard fittings: upgrade packages, which open a modal, and
 * add-on packages, which toggle in place. The lists shown are in the page's state. A change goes
 * through hardChoices, which rewrites the list and updates the matching price in the run state,
 * and the price bar here adds up the parts.
 */
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { sum } from '@/component/common/money/sum';
import { withKeys } from '@/component/list/withKeys';
import { useMount } from '@/component/useMount';
import { Page } from '@/services/tracking';
import { type CachedChoices, readChoices } from '../actions/cachedChoices';
import { CaseWizardState } from '../CaseWizardState';
import { SchemeHeader, useHeaderCollapse } from '../components/SchemeHeader';
import { ActionDNACaseRouter } from '../steps/ActionDNACaseRouter';
import { PriceBarComponent } from '../steps/PriceBarComponent';
import { StepPage } from '../steps/StepPage';
import { useWizardPage } from '../steps/WizardPage';
import type { UpgradePackage } from '../types';
import { DnaHardCompareModal } from './DnaHardCompareModal';
import { onAddBagItemSelected, onCloseClick, onUpdateCallBack } from './hardChoices';
import { ModalUpdatePatchComponent } from './ModalUpdatePatchComponent';
import { ItemOptionBagComponent, ItemUpdatePatchComponent } from './rows';

interface HardState extends CachedChoices {
  /** The package whose modal is open. */
  selectUpdatePatch?: UpgradePackage;
  /**
   * Opens the default hard-fitting list, independently of the upgrade modal.
   */
  showWindow?: boolean;
}

function SelectHardPage(props: ScreenProps<object>) {
  const page = useWizardPage<HardState>(props, {});
  const header = useHeaderCollapse(300, { countsScrollEvents: true });
  // Until the lists are in the page's state, the page renders with its header and introduction but
  // no option rows.
  useMount(() => readChoices(page));

  const { selectedCaseDataSource, upgradesList, addBagDataSource, selectUpdatePatch, showWindow } =
    page.state;
  // The rest object holds the remaining run state, from which the price bar takes three parts. A
  // scheme of 100000 with upgrades of 3000 and add-ons of 500 shows 103500. The parts stay
  // separate, so changing an upgrade leaves the other two alone.
  const { caseDetailModel, hardStandardList, ...prices } = page.run.state;
  const { page_select_hard } = CaseWizardState;
  // Called with a package it opens the modal, and without an argument it clears selectUpdatePatch.
  // That unmounts the modal, so its local choice starts afresh at the next opening.
  const showModal = (selectUpdatePatch?: UpgradePackage) => page.setState({ selectUpdatePatch });

  // DnaHardCompareModal gets no updateList here, so it shows the default standard without a
  // section of ordered options.
  return (
    <StepPage page={page} step={page_select_hard} title="高级选配">
      <SchemeHeader entry={selectedCaseDataSource} height={header.height} />
      <ScrollView {...header.scrollProps} contentContainerStyle={styles.content}>
        <View style={styles.intro}>
          <Text role="link" onPress={() => page.setState({ showWindow: true })} style={PreStyles.tvOrange28}>
            查看默认硬装清单
          </Text>
          <Text style={PreStyles.tvSmallNormalGray}>
            除了方案内默认的硬装交付内容之外，我们也提供了一些硬装选配项目。若您有额外的施工需求，可在此做出选择。
          </Text>
        </View>
        <View style={PreStyles.line} />
        {withKeys(upgradesList).map(({ item, key }) => (
          <ItemUpdatePatchComponent key={key} rowData={item} onItemClick={showModal} />
        ))}
        {withKeys(addBagDataSource).map(({ item, key }) => (
          <ItemOptionBagComponent
            key={key}
            rowData={item}
            onSelected={(bag) => onAddBagItemSelected(page, bag)}
          />
        ))}
      </ScrollView>
      <PriceBarComponent
        page={page}
        fromName="SelectHardPage"
        totalPrice={sum([prices.price_discount_case, prices.price_update_patch, prices.price_add_bag])}
        onNextToStepPress={() => ActionDNACaseRouter.stepToNext(page, page_select_hard)}
      />
      {selectUpdatePatch ? (
        <ModalUpdatePatchComponent
          rowData={selectUpdatePatch}
          onUpdateCallBack={(choice) => {
            onUpdateCallBack(page, choice);
            // Needed because the modal leaves closing to its parent.
            showModal();
          }}
          onCloseClick={(kind, reset) => {
            // Changes the stored upgrade if a reset is reported; a plain close leaves list and
            // price as they were.
            onCloseClick(page, kind, reset);
            showModal();
          }}
        />
      ) : null}
      {caseDetailModel && hardStandardList?.length ? (
        <DnaHardCompareModal
          showWindow={showWindow}
          seriesName={caseDetailModel.seriesName}
          hardStandardList={hardStandardList}
          onClickClose={() => page.setState({ showWindow: false })}
        />
      ) : null}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: PreDimens.p30, paddingBottom: PreDimens.p40 },
  intro: { alignItems: 'flex-start', gap: PreDimens.p12, paddingVertical: PreDimens.p30 },
});

export default Page({ name: '高级选配' })(SelectHardPage);
