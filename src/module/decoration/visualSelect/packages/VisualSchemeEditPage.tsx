/*
 * Lets the user change the base packages or the upgrades, with one tab for hard and one for soft.
 * A press on a card changes the ids in the shared model at once, not on confirming. The page
 * therefore remembers the ids it was opened with and puts them back when it is left without
 * confirming. Confirming searches for a matching solution and closes the page only if one is
 * found.
 */
import { leavePage } from '@/component/leavePage';
import '../model/visualSelectModel';
import { Toast } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { useLandscape } from '@/component/page/useLandscape';
import { usePageScope } from '@/component/page/usePageScope';
import { useBackPressed } from '@/component/useBackPressed';
import { useVisitStore } from '../../store';
import { useVisual, visual } from '../model/visualSelectModel';
import { PillButton } from '../stage/PillButton';
import { PackageCardGrid } from './PackageCardGrid';
import { PackageCatalogue } from './PackageCatalogue';
import { bandButton, PackageScreen } from './PackageScreen';
import { PackageTabBar } from './PackageTabBar';

/**
 * The keys name both a list of the catalogue and a slot of the chosen ids. The const assertion
 * keeps them as literal types, without which they couldn't index either.
 */
const modes = {
  base: {
    title: '选择软硬装',
    notFound: '硬装和软装套餐暂无对应方案',
    tabList: [
      { title: '硬装套餐包', key: 'hardBase' },
      { title: '软装套餐包', key: 'softBase' },
    ],
  },
  upgrade: {
    title: '添加升级包',
    notFound: '升级包与套餐暂无对应展示方案',
    tabList: [
      { title: '硬装升级包', key: 'hardUpgrade' },
      { title: '软装升级包', key: 'softUpgrade' },
    ],
  },
} as const;

/** Changes the packages of the experience, or adds upgrades to them. */
export default function VisualSchemeEditPage({ navigation }: ScreenProps) {
  const scope = usePageScope();
  useLandscape({ hidesStatusBar: true });
  const { getState } = useVisitStore();
  // The initializer runs in the first render only, so the old ids and the mode stay fixed while
  // presses change the store. Reading them through a subscription would lose the ids to go back
  // to.
  const [{ schemeIds: oldSchemeIds, isUpdatePackage }] = useState(() => getState().visualSelectModel);
  const { title, notFound, tabList } = isUpdatePackage ? modes.upgrade : modes.base;
  const [tabIndex, setTabIndex] = useState(0);
  const { key } = tabList[tabIndex];
  // The selector depends on the tab, so switching tabs marks the choice of the other slot.
  const selectId = useVisual((state) => state.schemeIds[key]);

  const goBack = () => leavePage(navigation, { to: 'pop' });
  // Shared by the arrow and the system's back action, so both undo the presses. The ids are
  // restored before the page goes.
  const discard = () =>
    scope.leave(() => {
      visual.choosePackages(oldSchemeIds);
      goBack();
    });
  useBackPressed(navigation, discard);
  // When nothing is found, the page stays open with the new ids still chosen, so the user can
  // adjust them. Leaving after that still restores the old ones.
  const confirm = () =>
    visual.calculateSolutionId((found) => (found ? scope.leave(goBack) : Toast.info(notFound)));

  // The tab bar takes up its own room above the grid, so the grid needs no top margin.
  return (
    <PackageScreen
      title={title}
      onBack={discard}
      buttons={<PillButton label="确认选择" style={bandButton} onPress={confirm} />}
    >
      <PackageTabBar dataList={tabList} tabIndex={tabIndex} tabClick={setTabIndex} />
      <PackageCardGrid
        dataList={PackageCatalogue[key]}
        componentTop={0}
        selectId={selectId}
        click={visual.saveSchemeIdsByPackages}
      />
    </PackageScreen>
  );
}
