import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/component/load';
import { CommitRequestImages } from '../CommitRequestImages';
import type { OpinionIds, OpinionSubject, SolutionLook } from '../Opinion';
import { getStatus, subTitleOf } from '../opinionRules';
import { ProgramOpinionAction } from '../ProgramOpinionAction';
import { OpinionBlankCard } from './OpinionBlankCard';
import { opinionStyles } from './opinionStyles';
import { SolutionOpinionHeader } from './SolutionOpinionHeader';

export interface RequestListParams extends OpinionSubject {
  solutionData?: SolutionLook;
  /** Reloads the counts of the solution choice. */
  returnCallback?: () => void;
}

export type OpinionRoute = 'WebEditRequestPage' | 'WebRequestDetailPage';

interface OpinionListProps {
  subject: OpinionSubject;
  solution: SolutionLook;
  onFirst(): void;
  onAdd(): void;
  onOpen(route: OpinionRoute, ids: OpinionIds): void;
}

export function OpinionList({ subject, solution, onFirst, onAdd, onOpen }: OpinionListProps) {
  const { data } = useLoad(() => ProgramOpinionAction.queryProgramOpinionList(subject));
  if (!data) return null;
  const records = data.records ?? [];
  if (!records.length) return <OpinionBlankCard submitCallback={onFirst} />;
  return (
    <>
      <SolutionOpinionHeader
        count={data.totalRecordCount}
        title={solution.solutionName}
        subTitle={subTitleOf(solution)}
        imageURL={solution.solutionImage}
        goToCommit={onAdd}
      />
      <View style={opinionStyles.separator} />
      {records.map(({ status, time, programOpinionId, reviseOpinionId }, index) => {
        const { text, isWaiting, isEditable } = getStatus(status);
        const route = isEditable ? 'WebEditRequestPage' : 'WebRequestDetailPage';
        return (
          <View key={`${programOpinionId}/${reviseOpinionId}`} style={PreStyles.row}>
            <View style={styles.timeline}>
              <View style={[styles.line, index > 0 && styles.shownLine]} />
              <View style={styles.dot} />
              <View style={[styles.line, index < records.length - 1 && styles.shownLine]} />
            </View>
            <Press
              onPress={() => onOpen(route, { programOpinionId, reviseOpinionId })}
              style={[PreStyles.rowCenter, styles.row]}
            >
              <Text style={[opinionStyles.grey, styles.time]}>{time}</Text>
              <Text style={[styles.status, isWaiting && opinionStyles.orange]}>{text}</Text>
              <Image source={CommitRequestImages.commit_request_arrow_right} style={styles.arrow} />
            </Press>
          </View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  timeline: { width: Dimens.p60, height: Dimens.p120, alignItems: 'center' },
  line: { flex: 1, width: Dimens.p2 },
  shownLine: { backgroundColor: Colors.Thin },
  dot: { width: Dimens.p20, height: Dimens.p20, borderRadius: Dimens.p10, backgroundColor: Colors.Gold },
  row: { flex: 1, marginHorizontal: Dimens.p20, gap: Dimens.p16 },
  time: { flex: 1 },
  status: { fontSize: Dimens.p28, color: PreColors.bgBlackDark },
  arrow: { width: Dimens.p14, height: Dimens.p28 },
});
