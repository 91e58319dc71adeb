/*
 * Shows one space of a scheme in tabs for its effect pictures, hard-fitting standards and
 * furniture. The space is loaded by roomId and the standards by programId and orderId, in separate
 * requests that share this page's state. The space decides what is drawn: until it is there,
 * PageState takes the place of the tabs and offers a retry. The tab bar only reports an id, and
 * the page picks the view for it.
 */
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { useRefreshed } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title';
import { useMount } from '@/component/useMount';
import { FunNativeUtils, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { DNACaseAction } from '../actions/DNACaseAction';
import type { HardStandardState } from '../actions/schemeDetails';
import { queryHardStandardDetail, type SpaceDetailState } from '../actions/schemeLoads';
import { PageState } from '../components/PageState';
import { useWizardPage } from '../steps/WizardPage';
import type { Designer } from '../types';
import { DNAFurnitureComponent } from './DNAFurnitureComponent';
import { HardStandardTable } from './HardStandardTable';
import { SpaceEffectView } from './SpaceEffectView';

/**
 * roomId finds the space itself; programId and orderId serve only the request for the hard
 * standards.
 */
export interface OptSpaceCaseDetailParams {
  roomId?: Id;
  programId?: Id;
  orderId?: Id;
}

/**
 * The ids are what the tab state holds and what the page compares when it picks a view, so they
 * must match the numbers there. They are not positions: with tab 2 hidden, the furniture list is
 * still 3.
 */
const tabs = [
  { id: 1, title: '方案效果', icon: ResImages.tab_case_detail },
  { id: 2, title: '硬装标准', icon: ResImages.tab_hard_normal },
  { id: 3, title: '家具清单', icon: ResImages.tab_furniture_list },
];

interface TabBarProps {
  selected: number;
  isHideHard?: boolean;
  onTabSelected(id: number): void;
}

/**
 * An undefined isHideHard leaves the hard-standard tab visible, so it goes only once the state
 * holds a true value. The tabs left over share the width, as each has flex 1.
 */
const SpaceDetailTabBar = ({ selected, isHideHard, onTabSelected }: TabBarProps) => (
  <View role="tablist" style={PreStyles.row}>
    {tabs
      .filter(({ id }) => id !== 2 || !isHideHard)
      .map(({ id, title, icon }) => (
        <Pressable
          key={id}
          role="tab"
          aria-selected={id === selected}
          style={[styles.tab, id === selected && styles.selectedTab]}
          onPress={() => {
            // The event is sent on every press, also when the tab is already selected.
            FunNativeUtils.sendEventTracker(TypeCode.GA_TAB_SWITCH, title, '方案详情');
            onTabSelected(id);
          }}
        >
          <Image source={icon} resizeMode="contain" style={styles.icon} />
          <Text style={[PreStyles.tvGray24, id === selected && styles.selectedTitle]}>{title}</Text>
        </Pressable>
      ))}
  </View>
);

function OptSpaceCaseDetailPage(props: ScreenProps<OptSpaceCaseDetailParams>) {
  const { navigation } = props;
  const { roomId, programId, orderId } = paramsOf<OptSpaceCaseDetailParams>(props);
  const page = useWizardPage<SpaceDetailState & HardStandardState>(props, {});
  // Tab 1 is the safest start because the filter in the tab bar can't remove it.
  const [tab, setTab] = useState(1);
  // Shared by the first load and the retry button, so both ask for the same room.
  const loadSpace = () => DNACaseAction.fetchSpaceModel(page, roomId);
  useMount(loadSpace);
  useRefreshed(() => queryHardStandardDetail(page, programId, orderId));

  // The standards may be missing while the space is already shown; the table then gets undefined,
  // which its props allow.
  const { mSpaceDetailModel: space, isHideHard, hardStandardList } = page.state;
  const openDesigner = ({ designerId = '' }: Designer) =>
    AppUtils.redirectPage(navigation, 'DesignMainPage', { designerId, from: 'programInfo' });
  return (
    <View style={PreStyles.container}>
      <Title title={space?.programName ?? ''} navigation={navigation} />
      {space ? (
        <>
          <SpaceDetailTabBar selected={tab} isHideHard={isHideHard} onTabSelected={setTab} />
          {tab === 1 && <SpaceEffectView space={space} onDesigner={openDesigner} />}
          {tab === 2 && <HardStandardTable spaces={hardStandardList} />}
          {tab === 3 && <DNAFurnitureComponent space={space} />}
        </>
      ) : (
        <PageState page={page} onRetry={loadSpace} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: {
    ...PreStyles.center,
    flex: 1,
    height: PreDimens.p120,
    gap: PreDimens.p8,
    backgroundColor: PreColors.bgGray1,
  },
  selectedTab: { backgroundColor: PreColors.zepBlack },
  icon: { width: PreDimens.p44, height: PreDimens.p44 },
  selectedTitle: { color: PreColors.white },
});

export default Page({ name: '自由组合搭配-空间详情' })(OptSpaceCaseDetailPage);
