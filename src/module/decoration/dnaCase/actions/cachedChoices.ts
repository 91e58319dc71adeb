/*
 * Reads back what earlier steps of a wizard run left in its cache and reduces it to what an order
 * needs. Each read parses the stored JSON, puts the result into the calling page and returns it.
 * The upgrades also go into the run itself, as the order's `standardDtos`.
 */
import { CaseWizardCache, readEntry } from '../CaseWizardCache';
import type { AddBag, CaseEntry, OrderBody, UpgradePackage } from '../types';
import type { RunPage } from './LoadingPage';

/** The `type` of every upgrade in an order, whatever its kind. */
const STANDARD_UPGRADE = 3;

export interface CachedChoices {
  selectedCaseDataSource?: CaseEntry;
  addBagDataSource?: AddBag[];
  upgradesList?: UpgradePackage[];
}

/**
 * Without a list the result is undefined, not an empty list.
 */
export const chosenAddBags = (bags?: AddBag[]) => bags?.filter(({ selected }) => selected);

/**
 * A package counts as chosen once its selected item has a `selectSpuName`; a `skuId` alone is not
 * enough.
 */
export const chosenUpgrades = (packages: UpgradePackage[] = []) =>
  packages.filter(({ selectedUpgradeItems }) => selectedUpgradeItems?.selectSpuName);

/**
 * Does not look at `selected`, so a caller that wants only the chosen bags has to filter them
 * first.
 */
export const wrapReqAddBagList = (bags?: AddBag[] | null): OrderBody['addBagList'] =>
  bags?.map(({ skuId, skuCount }) => ({ skuId, skuCount }));

// Each read returns its entry. Without one the page stays as it is.

export function getLocalSelectCase(page: RunPage<Pick<CachedChoices, 'selectedCaseDataSource'>>) {
  const selectedCaseDataSource = readEntry<CaseEntry>(CaseWizardCache.getSelectedCase, page.run);
  if (selectedCaseDataSource) page.setState({ selectedCaseDataSource });
  return selectedCaseDataSource;
}

export function getLocalAddBagInfo(page: RunPage<Pick<CachedChoices, 'addBagDataSource'>>) {
  const addBagDataSource = readEntry<AddBag[]>(CaseWizardCache.getAddBagInfo, page.run);
  if (addBagDataSource) page.setState({ addBagDataSource });
  return addBagDataSource;
}

export function getLocalUpdatePatchInfo(page: RunPage<Pick<CachedChoices, 'upgradesList'>>) {
  const entry = readEntry<Pick<CachedChoices, 'upgradesList'>>(CaseWizardCache.getUpdatePatchInfo, page.run);
  const upgradesList = entry?.upgradesList;
  if (!upgradesList) return undefined;
  // The order gets the chosen upgrades only, while the page gets every package. Of two packages
  // where just one has a named item with `skuId` 7, `standardDtos` becomes [{ skuId: 7, type: 3
  // }]. An empty list clears the former upgrades; a missing one returns earlier and keeps them.
  page.run.update({
    standardDtos: chosenUpgrades(upgradesList).map(({ selectedUpgradeItems }) => ({
      skuId: selectedUpgradeItems?.skuId,
      type: STANDARD_UPGRADE,
    })),
  });
  page.setState({ upgradesList });
  return upgradesList;
}

export const readChoices = (page: RunPage<CachedChoices>): CachedChoices => ({
  selectedCaseDataSource: getLocalSelectCase(page),
  addBagDataSource: getLocalAddBagInfo(page),
  upgradesList: getLocalUpdatePatchInfo(page),
});
