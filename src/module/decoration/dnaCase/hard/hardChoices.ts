import { sum } from '@/component/common/money/sum';
import type { ChangingPage } from '@/component/page';
import { type CachedChoices, chosenAddBags, chosenUpgrades } from '../actions/cachedChoices';
import { CaseWizardCache } from '../CaseWizardCache';
import { updateWizard } from '../CaseWizardState';
import type { AddBag, UpgradeChoice } from '../types';

type HardPage = ChangingPage<CachedChoices>;

function setUpgrade(
  page: HardPage,
  type: number | undefined,
  selectedUpgradeItems: UpgradeChoice | null,
): void {
  const upgradesList = (page.state.upgradesList ?? []).map((kind) =>
    kind.type === type ? { ...kind, selectedUpgradeItems } : kind,
  );
  const fees = chosenUpgrades(upgradesList).map((kind) => kind.selectedUpgradeItems?.upgradeFee);
  updateWizard({ selectUpgradesList: upgradesList, price_update_patch: sum(fees) });
  CaseWizardCache.saveUpdatePatchInfo(JSON.stringify({ upgradesList, selectedUpgradeNum: fees.length }));
  page.setState({ upgradesList });
}

export const onUpdateCallBack = (
  page: HardPage,
  { type, ...choice }: UpgradeChoice & { type?: number },
): void => setUpgrade(page, type, choice);

export function onCloseClick(page: HardPage, { type }: { type?: number }, reset: boolean): void {
  if (reset) setUpgrade(page, type, null);
}

export function onAddBagItemSelected(page: HardPage, { skuId }: AddBag): void {
  const addBagDataSource = (page.state.addBagDataSource ?? []).map((bag) =>
    bag.skuId === skuId ? { ...bag, selected: !bag.selected } : bag,
  );
  const prices = chosenAddBags(addBagDataSource)?.map(({ skuTotalPrice }) => skuTotalPrice);
  updateWizard({ selectAddBag: addBagDataSource, price_add_bag: sum(prices ?? []) });
  CaseWizardCache.saveAddBagInfo(JSON.stringify(addBagDataSource));
  page.setState({ addBagDataSource });
}
