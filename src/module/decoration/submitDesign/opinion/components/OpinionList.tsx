/*
 * Loads the opinions on a subject and shows them as a timeline under a header for the solution, or
 * a blank card when there are none. The list knows no navigation: each page that uses it passes
 * callbacks for the first opinion, a further one and the opening of a row. A row's status decides
 * its text, its colour and the route it asks for.
 */
import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { CommitRequestImages } from '../CommitRequestImages';
import type { OpinionIds, OpinionSubject, OpinionSummary, SolutionLook } from '../Opinion';
import { getStatus, subTitleOf } from '../opinionRules';
import { ProgramOpinionAction } from '../ProgramOpinionAction';
import { OpinionBlankCard } from './OpinionBlankCard';
import { opinionStyles } from './opinionStyles';
import { SolutionOpinionHeader } from './SolutionOpinionHeader';

export interface RequestListParams extends OpinionSubject {
  /**
   * Optional: a page that gets none must supply a substitute look for the header.
   */
  solutionData?: SolutionLook;
  /** Reloads the counts of the solution choice. */
  returnCallback?: () => void;
}

/**
 * The targets that a row can ask for: the form while the opinion is still editable, the read-only
 * page afterwards.
 */
export type OpinionRoute = 'WebEditRequestPage' | 'WebRequestDetailPage';

interface OpinionListProps {
  subject: OpinionSubject;
  solution: SolutionLook;
  /**
   * Fires from the blank card, so only when the loaded list is empty.
   */
  onFirst(): void;
  /**
   * Fires from the header, which appears only above at least one opinion.
   */
  onAdd(): void;
  onOpen(route: OpinionRoute, ids: OpinionIds): void;
}

interface OpinionRowProps {
  opinion: OpinionSummary;
  isFirst: boolean;
  isLast: boolean;
  onOpen: OpinionListProps['onOpen'];
}

/**
 * Each row draws its own piece of the timeline: line, dot, line. Both lines take up their space
 * even when uncoloured, so the dot stays centred. The first row hides the upper line and the last
 * one the lower; a single row is both, and shows just the dot.
 */
function OpinionRow({ opinion, isFirst, isLast, onOpen }: OpinionRowProps) {
  const { status, time, programOpinionId, reviseOpinionId } = opinion;
  // For example, a status that reads 待确认 opens WebEditRequestPage, and one that reads 设计中 opens
  // WebRequestDetailPage.
  const { text, isWaiting, isEditable } = getStatus(status);
  const route = isEditable ? 'WebEditRequestPage' : 'WebRequestDetailPage';
  return (
    <View style={PreStyles.row}>
      <View style={styles.timeline}>
        <View style={[styles.line, !isFirst && styles.shownLine]} />
        <View style={styles.dot} />
        <View style={[styles.line, !isLast && styles.shownLine]} />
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
}

/**
 * Missing and empty records are treated alike and give the blank card. The header shows
 * totalRecordCount rather than the number of rows, since the query is paged and the two can
 * differ. A row's key joins both of its ids.
 */
export function OpinionList({ subject, solution, onFirst, onAdd, onOpen }: OpinionListProps) {
  // The query runs for the whole subject, and its state is spread into LoadView, which calls the
  // function below with the loaded data.
  const opinions = useLoad(() => ProgramOpinionAction.queryProgramOpinionList(subject));
  return (
    <LoadView {...opinions} style={styles.list}>
      {({ records, totalRecordCount }) =>
        records?.length ? (
          <>
            <SolutionOpinionHeader
              count={totalRecordCount}
              title={solution.solutionName}
              subTitle={subTitleOf(solution)}
              imageURL={solution.solutionImage}
              goToCommit={onAdd}
            />
            <View style={opinionStyles.separator} />
            {records.map((opinion, index) => (
              <OpinionRow
                key={`${opinion.programOpinionId}/${opinion.reviseOpinionId}`}
                opinion={opinion}
                isFirst={index === 0}
                isLast={index === records.length - 1}
                onOpen={onOpen}
              />
            ))}
          </>
        ) : (
          <OpinionBlankCard submitCallback={onFirst} />
        )
      }
    </LoadView>
  );
}

/**
 * The rows have no vertical gap and the timeline fills their height, so the lower line of one row
 * meets the upper line of the next. A margin between rows would break the line.
 */
const styles = StyleSheet.create({
  // As high as its rows, which scroll with what stands above them.
  list: { flexShrink: 0, flexBasis: 'auto' },
  timeline: { width: Dimens.p60, height: Dimens.p120, alignItems: 'center' },
  line: { flex: 1, width: Dimens.p2 },
  shownLine: { backgroundColor: Colors.Thin },
  dot: { width: Dimens.p20, height: Dimens.p20, borderRadius: Dimens.p10, backgroundColor: Colors.Gold },
  row: { flex: 1, marginHorizontal: Dimens.p20, gap: Dimens.p16 },
  time: { flex: 1 },
  status: { fontSize: Dimens.p28, color: PreColors.bgBlackDark },
  arrow: { width: Dimens.p14, height: Dimens.p28 },
});
