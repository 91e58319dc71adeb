/*
 * Loads a user's orders and lets the user choose a solution, either to see its opinions or to add
 * one. Each order becomes an OpinionOrderCard, whose callbacks return only the solution; here the
 * order is joined to it again. The params handed to the parent also carry this list's refresh, so
 * that a later page can bring the counts up to date.
 */
import { ScrollView, Text, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import type { StaffContext } from '../../api/Demand';
import type { OpinionOrder, SolutionSummary } from '../Opinion';
import { subjectOf } from '../opinionRules';
import { ProgramOpinionAction } from '../ProgramOpinionAction';
import type { RequestListParams } from './OpinionList';
import { OpinionOrderCard } from './OpinionOrderCard';
import { opinionStyles as styles } from './opinionStyles';

interface SolutionChoiceProps {
  context: StaffContext;
  onList(params: RequestListParams): void;
  /**
   * The form gets no look of the solution, only the subject and the callback.
   */
  onEdit(params: Omit<RequestListParams, 'solutionData'>): void;
}

export function SolutionChoice({ context, onList, onEdit }: SolutionChoiceProps) {
  const choice = useLoad(() => ProgramOpinionAction.queryUserOrderProgramList(context.userId));
  // The order number and solution id are spread after the context, so they replace any it already
  // has. The callback is added outside subjectOf, to the finished subject.
  const paramsOf = ({ orderNum }: OpinionOrder, { solutionId }: SolutionSummary) => ({
    ...subjectOf({ ...context, orderNum, solutionId }),
    returnCallback: choice.refresh,
  });
  // Missing counts show as 0, and a missing order list leaves just the introduction.
  return (
    <LoadView {...choice}>
      {(data) => (
        <ScrollView contentContainerStyle={{ paddingBottom: 120 }}>
          <View style={styles.intro}>
            <Text style={styles.heading}>选择方案</Text>
            <Text style={styles.grey}>
              该用户有<Text style={styles.bold}>{data.houseCount ?? 0}个</Text>房产订单，共包含
              <Text style={styles.bold}>{data.solutionCount ?? 0}套</Text>
              方案，您想针对哪套方案来提交或查看修改意见呢？请先选择一下吧
            </Text>
          </View>
          {data.orderList?.map((order) => (
            <OpinionOrderCard
              key={order.orderNum}
              dataSource={order}
              checkOpinionCallback={(solution) =>
                onList({ ...paramsOf(order, solution), solutionData: solution })
              }
              requestOpinionCallback={(solution) => onEdit(paramsOf(order, solution))}
            />
          ))}
        </ScrollView>
      )}
    </LoadView>
  );
}
