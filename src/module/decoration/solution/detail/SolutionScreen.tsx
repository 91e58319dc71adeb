import { Message, PageContainer, PageIndicatorStatus } from 'dovra-design';
import { BarPicture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { NavigationBar } from '@/component/title/NavigationBar';
import { EventFunc } from '@/services/tracking';
import type { SolutionDetailState } from '../../decorate/models/solutionDetailState';
import { SolutionDetailImages } from '../SolutionDetailImages';
import { useIsStaffApp, useSolution } from '../solutionStore';
import { SolutionContent } from './SolutionContent';
import { shareSolution } from './shareSolution';
import type { SolutionPage } from './useSolutionPage';

const { SUCCESS, LOADING } = PageIndicatorStatus;
const aboveTabs = { top: 12, left: 12, right: 12 };
const fadeEnd = 20;

/** The solution, unless the page is loading or has failed. */
export const shownSolution = (state: SolutionDetailState) =>
  state.indicator.status === SUCCESS ? state.solutionData : null;

const staffButtons = [
  ['发送', 'message.decoration.submit.design.send'],
  ['分享', 'message.decoration.submit.design.share'],
] as const;

const StaffButtons = () => (
  <View style={styles.staffButtons}>
    {staffButtons.map(([text, action]) => (
      <Press
        key={text}
        guard={500}
        onPress={() => Message.sendMessage(action, {})}
        style={styles.staffButton}
      >
        <Text style={styles.staffText}>{text}</Text>
      </Press>
    ))}
  </View>
);

interface SolutionScreenProps {
  page: SolutionPage;
  onBack(): void;
  /** Rendered over the content. */
  children?: ReactNode;
}

/** What both detail pages show: the floating title bar, the solution and the share sheet. */
export function SolutionScreen({ page, onBack, children }: SolutionScreenProps) {
  const solution = useSolution(shownSolution);
  const status = useSolution((state) => state.indicator.status);
  const hasStaffButtons = useIsStaffApp() && page.kind === 'full';
  const shareModal = useRef<ShareActionSheet>(null);
  const [scrollY] = useState(() => new Animated.Value(0));
  const lastFaded = useRef(0);
  const [titleSwitch, setTitleSwitch] = useState(false);

  const onOffset = (y: number) => {
    // Beyond its fade the bar would render with every frame and not change.
    const faded = Math.min(y, fadeEnd);
    if (faded !== lastFaded.current) scrollY.setValue(faded);
    lastFaded.current = faded;
    setTitleSwitch(y > 5);
  };
  // Reloaded content starts at its top again.
  useEffect(() => {
    if (solution) return;
    scrollY.setValue(0);
    lastFaded.current = 0;
    setTitleSwitch(false);
  }, [solution, scrollY]);

  const shareButton = solution ? (
    <BarPicture
      label="分享"
      // The tabs of the rooms stand directly below.
      hitSlop={aboveTabs}
      source={titleSwitch ? SolutionDetailImages.normal_ic_share : SolutionDetailImages.default_ic_share}
      style={styles.share}
      onPress={() => {
        EventFunc({ name: '方案分享', id: 'action_solution_detail_share' })();
        shareModal.current?.open();
      }}
    />
  ) : undefined;

  return (
    <View style={styles.screen}>
      <NavigationBar
        gradient
        scrollY={scrollY}
        type={titleSwitch ? 'normal' : 'simple'}
        onLeftClick={onBack}
        rightView={hasStaffButtons ? <StaffButtons /> : shareButton}
      />
      {/* The order's stage may arrive, and report success, before the solution. */}
      <PageContainer
        indicator={status === SUCCESS && !solution ? LOADING : status}
        onIndicatorPress={page.loadData}
      >
        {solution && <SolutionContent page={page} solution={solution} onOffset={onOffset} />}
      </PageContainer>
      {children}
      <ShareActionSheet
        ref={shareModal}
        actionButton={({ id }) => shareSolution(page, id, () => shareModal.current?.close())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: PreColors.white },
  share: { width: PreDimens.p72, height: PreDimens.p72, marginRight: PreDimens.p10 },
  staffButtons: { flexDirection: 'row', gap: PreDimens.p16, marginRight: PreDimens.p20 },
  staffButton: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 20, backgroundColor: '#4480f3' },
  staffText: { fontSize: 14, color: PreColors.white },
});
