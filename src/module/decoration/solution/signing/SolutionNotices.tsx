import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { SolutionType } from '../../decorate/DecorateConst';
import { DecorateImages } from '../../res/DecorateImages';
import type { SolutionPage } from '../detail/useSolutionPage';
import { useSolution } from '../solutionStore';
import { type DraftNotice, draftNotice } from './draftNotice';

/** `solutionTypeFlag` when the other solution is the one that the order holds. */
const ORDERED = 1;

const Strip = ({ icon, children }: { icon: number; children: ReactNode }) => (
  <View style={styles.strip}>
    <Image source={icon} style={styles.icon} />
    {children}
  </View>
);

const DraftNoticeBar = ({ lead, marked, tail, hasLink, onLink }: DraftNotice & { onLink(): void }) => (
  <Strip icon={DecorateImages.decorate_notice}>
    <Text style={styles.text}>
      {lead}
      <Text style={styles.marked}>{marked}</Text>
      {tail}
      {hasLink && (
        <Text role="button" onPress={onLink} style={styles.marked}>
          {' 保价优惠 >'}
        </Text>
      )}
    </Text>
  </Strip>
);

/** The strip over the bottom bar: what is wrong with the draft, or that the house has another solution. */
export function SolutionNotices({
  page,
  showDetailCallback,
}: {
  page: SolutionPage;
  showDetailCallback(): void;
}) {
  const { draft, code, dataType, versionNum, other } = useSolution((state) => ({
    draft: state.draftData?.draftContent,
    code: state.draftErrorCode,
    dataType: state.dataType,
    versionNum: state.solutionData?.secondVersionNum,
    other: state.solutionDataInfo,
  }));
  if (!draft || dataType !== SolutionType.solution) return null;
  if (code > 0)
    return <DraftNoticeBar {...draftNotice(code, draft, versionNum)} onLink={showDetailCallback} />;
  if (!other?.solutionTypeFlag) return null;

  const isOrdered = other.solutionTypeFlag === ORDERED;
  const openOther = () =>
    page.openOther({
      dataType: isOrdered ? SolutionType.order : SolutionType.solution,
      orderId: page.params.orderId,
      programId: other.solutionId,
      solutionVersionId: other.solutionVersionId,
    });
  return (
    <Strip icon={DecorateImages.icon_notice_solution}>
      <Text style={styles.text}>{isOrdered ? '您已有一套签约方案' : '该方案已有更新的版本'}</Text>
      <DebouncedTouchable onPress={openOther} hitSlop={PreDimens.p16}>
        <Text style={styles.marked}>{'点击查看 >'}</Text>
      </DebouncedTouchable>
    </Strip>
  );
}

const small = { fontSize: PreDimens.p24, lineHeight: PreDimens.p36 };

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p12,
    paddingHorizontal: PreDimens.p24,
    paddingVertical: PreDimens.p16,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  icon: { width: PreDimens.p32, height: PreDimens.p32 },
  text: { ...small, flex: 1, color: PreColors.white },
  marked: { ...small, fontWeight: 'bold', color: PreColors.Orange.orange_2 },
});
