import type { ChangingPage } from '@/component/page';
import { CaseWizardCache, readEntry } from '../CaseWizardCache';
import { updateWizard } from '../CaseWizardState';
import type { AddBag, CaseEntry, OrderBody, UpgradePackage } from '../types';

/** The `type` of every upgrade in an order, whatever its kind. */
const STANDARD_UPGRADE = 3;

export interface CachedChoices {
  selectedCaseDataSource?: CaseEntry;
  addBagDataSource?: AddBag[];
  upgradesList?: UpgradePackage[];
}

export const chosenAddBags = (bags?: AddBag[]) => bags?.filter(({ selected }) => selected);

export const chosenUpgrades = (packages: UpgradePackage[] = []) =>
  packages.filter(({ selectedUpgradeItems }) => selectedUpgradeItems?.selectSpuName);

export const wrapReqAddBagList = (bags?: AddBag[] | null): OrderBody['addBagList'] =>
  bags?.map(({ skuId, skuCount }) => ({ skuId, skuCount }));

// Each read resolves with its entry. Without one the page stays as it is.

export async function getLocalSelectCase(page: ChangingPage<Pick<CachedChoices, 'selectedCaseDataSource'>>) {
  const selectedCaseDataSource = await readEntry<CaseEntry>(CaseWizardCache.getSelectedCase);
  if (selectedCaseDataSource) page.setState({ selectedCaseDataSource });
  return selectedCaseDataSource;
}

export async function getLocalAddBagInfo(page: ChangingPage<Pick<CachedChoices, 'addBagDataSource'>>) {
  const addBagDataSource = await readEntry<AddBag[]>(CaseWizardCache.getAddBagInfo);
  if (addBagDataSource) page.setState({ addBagDataSource });
  return addBagDataSource;
}

export async function getLocalUpdatePatchInfo(page: ChangingPage<Pick<CachedChoices, 'upgradesList'>>) {
  const entry = await readEntry<Pick<CachedChoices, 'upgradesList'>>(CaseWizardCache.getUpdatePatchInfo);
  const upgradesList = entry?.upgradesList;
  if (!upgradesList) return undefined;
  updateWizard({
    standardDtos: chosenUpgrades(upgradesList).map(({ selectedUpgradeItems }) => ({
      skuId: selectedUpgradeItems?.skuId,
      type: STANDARD_UPGRADE,
    })),
  });
  page.setState({ upgradesList });
  return upgradesList;
}

/** All three reads; resolves when each is back, also with nothing. */
export async function readChoices(page: ChangingPage<CachedChoices>): Promise<CachedChoices> {
  const [selectedCaseDataSource, addBagDataSource, upgradesList] = await Promise.all([
    getLocalSelectCase(page),
    getLocalAddBagInfo(page),
    getLocalUpdatePatchInfo(page),
  ]);
  return { selectedCaseDataSource, addBagDataSource, upgradesList };
}
