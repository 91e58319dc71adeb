/*
 * Applies a changed upgrade or add-on choice in three places: the run state with its price, the
 * wizard cache, and the page's state that the rows are drawn from. Lists and entries are copied,
 * not mutated.
 */
import { sum } from '@/component/common/money/sum';
import { type CachedChoices, chosenAddBags, chosenUpgrades } from '../actions/cachedChoices';
import type { RunPage } from '../actions/LoadingPage';
import { CaseWizardCache } from '../CaseWizardCache';
import type { AddBag, UpgradeChoice } from '../types';

type HardPage = RunPage<CachedChoices>;

function setUpgrade(
  page: HardPage,
  type: number | undefined,
  selectedUpgradeItems: UpgradeChoice | null,
): void {
  // A null choice removes the package's upgrade. Other types keep their entry.
  const upgradesList = (page.state.upgradesList ?? []).map((kind) =>
    kind.type === type ? { ...kind, selectedUpgradeItems } : kind,
  );
  // Recomputed from the whole list, so no old fee has to be subtracted: fees of 3000 and 500 give
  // a price of 3500 and a selectedUpgradeNum of 2.
  const fees = chosenUpgrades(upgradesList).map((kind) => kind.selectedUpgradeItems?.upgradeFee);
  page.run.update({ selectUpgradesList: upgradesList, price_update_patch: sum(fees) });
  CaseWizardCache.saveUpdatePatchInfo(
    page.run,
    JSON.stringify({ upgradesList, selectedUpgradeNum: fees.length }),
  );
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
  // Flips the tapped package, so a second tap takes it out again.
  const addBagDataSource = (page.state.addBagDataSource ?? []).map((bag) =>
    bag.skuId === skuId ? { ...bag, selected: !bag.selected } : bag,
  );
  const prices = chosenAddBags(addBagDataSource)?.map(({ skuTotalPrice }) => skuTotalPrice);
  page.run.update({ selectAddBag: addBagDataSource, price_add_bag: sum(prices ?? []) });
  CaseWizardCache.saveAddBagInfo(page.run, JSON.stringify(addBagDataSource));
  page.setState({ addBagDataSource });
}
