/*
 * Shows one order: a header with the house and order number, then its solutions, each with the
 * number of opinions so far and two buttons. One button is for looking at the opinions given, the
 * other for giving a new one. The card only displays its data and reports the solution that was
 * pressed; loading and navigation lie with its parent.
 */
import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CommitRequestImages } from '../CommitRequestImages';
import type { OpinionOrder, SolutionSummary } from '../Opinion';
import { subTitleOf } from '../opinionRules';
import { opinionStyles } from './opinionStyles';
import { SolutionRow } from './SolutionRow';

interface OpinionOrderCardProps {
  dataSource: OpinionOrder;
  /**
   * Both callbacks get the solution without its order, so the parent has to remember which order
   * the card was for, as SolutionChoice does by closing over it.
   */
  checkOpinionCallback(solution: SolutionSummary): void;
  requestOpinionCallback(solution: SolutionSummary): void;
}

/**
 * The opinion count goes through Number before the comparison, so a number and a numeric string
 * work alike: 2 and '2' both show 2份. A missing count becomes NaN, which is not above 0, and so
 * reads as no opinions, just like 0. An order without solutions shows its header alone.
 */
export const OpinionOrderCard = ({
  dataSource: order,
  checkOpinionCallback,
  requestOpinionCallback,
}: OpinionOrderCardProps) => (
  <View>
    <View style={opinionStyles.separator} />
    <View style={[PreStyles.rowCenter, styles.header]}>
      <Image source={CommitRequestImages.commit_request_home_icon} style={styles.icon} />
      <Text numberOfLines={2} style={[opinionStyles.name, styles.house]}>
        {order.buildingName} {order.houseLayoutName}
      </Text>
      <Text style={[PreStyles.tvSmallGrayLight, styles.number]}>订单号：{order.orderNum}</Text>
    </View>
    {order.solutionInfoList?.map((solution, index) => (
      <View key={solution.solutionId} style={[styles.solution, index > 0 && styles.following]}>
        <SolutionRow
          title={solution.solutionName}
          subTitle={subTitleOf(solution)}
          imageURL={solution.solutionImage}
        >
          {Number(solution.reviseOpinionNum) > 0 ? (
            <Text style={opinionStyles.grey}>
              已经提交<Text style={opinionStyles.orange}>{solution.reviseOpinionNum}份</Text>意见
            </Text>
          ) : (
            <Text style={opinionStyles.grey}>暂无提交意见</Text>
          )}
        </SolutionRow>
        <View style={PreStyles.line} />
        <View style={styles.buttons}>
          <Press onPress={() => checkOpinionCallback(solution)} style={styles.button}>
            <Text style={PreStyles.tvNormalBlack}>查看已提意见</Text>
          </Press>
          <Press onPress={() => requestOpinionCallback(solution)} style={[styles.button, styles.main]}>
            <Text style={PreStyles.tvNormalWhite}>提交意见</Text>
          </Press>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The header has a minimum height, not a fixed one, so a house name that wraps to its second line
 * can make it taller. The name's width is fixed and the order number takes the rest, aligned
 * right.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: Dimens.p100,
    paddingVertical: Dimens.p12,
    paddingHorizontal: Dimens.p30,
    gap: Dimens.p10,
  },
  icon: { width: Dimens.p36, height: Dimens.p36 },
  house: { width: Dimens.p400 },
  number: { flex: 1, textAlign: 'right' },
  solution: { paddingHorizontal: Dimens.p30, paddingBottom: Dimens.p24, gap: Dimens.p24 },
  following: { paddingTop: Dimens.p24, borderTopWidth: Dimens.p8, borderTopColor: PreColors.bgNormal },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Dimens.p20 },
  button: {
    height: Dimens.p68,
    justifyContent: 'center',
    paddingHorizontal: Dimens.p28,
    borderRadius: Dimens.p20,
    backgroundColor: PreColors.bgNormal,
  },
  main: { backgroundColor: Colors.Orange },
});
