/*
 * Shows the dates and duration of one node in a panel, with its description below. All wording of
 * the dates and days comes from `describeNode`; the component only lays it out. If the furniture
 * is to be shown and the node's status is not 0, a button leads to `SoftProgressPage` and takes
 * along the same two counts that its label shows.
 */
import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import type { Id } from '@/services';
import type { HardDetail } from '../DeliveryService';
import { type ConstructionNode, describeNode } from './ConstructionNode';

interface NodeDetailViewProps {
  /**
   * Only `navigate` is required, so a caller or a test can pass a small stand-alone object.
   */
  navigation: Pick<Navigation, 'navigate'>;
  orderId?: Id;
  node: ConstructionNode;
  /** The node leads on to the furniture once it has started. */
  isShowSoft: boolean;
  /**
   * May be missing, or lack either count; both then read as 0.
   */
  solfSimpleInfo?: HardDetail['solfSimpleInfo'];
}

export function NodeDetailView({
  navigation,
  orderId,
  node,
  isShowSoft,
  solfSimpleInfo,
}: NodeDetailViewProps) {
  // Some nodes have no wording. The empty panel still has its minimum height, so the space below
  // the node is kept.
  const lines = describeNode(node);
  if (!lines) return <View style={styles.panel} />;
  // The defaults keep the label and the route parameters numeric. A sum of 12 with 5 finished
  // reads "已进场5件，共12件"; no info at all reads 0 and 0.
  const softTotal = solfSimpleInfo?.sum ?? 0;
  const softFinishNum = solfSimpleInfo?.finished ?? 0;
  return (
    <View style={styles.panel}>
      <Text style={[styles.dates, node.status === 2 && styles.longDates]}>{lines.dates}</Text>
      <Text style={styles.duration}>
        {lines.lead}
        <Text style={styles.days}> {lines.days} </Text>
        {lines.unit}
      </Text>
      {isShowSoft && node.status !== 0 && (
        <Press
          guard={1500}
          onPress={() => navigation.navigate('SoftProgressPage', { orderId, softTotal, softFinishNum })}
          style={styles.soft}
        >
          <Image source={AfterSalesImages.icon_soft} style={styles.icon} />
          <Text style={styles.softTitle}>查看软装进度</Text>
          <Text style={styles.softCount}>{`已进场${softFinishNum}件，共${softTotal}件`}</Text>
          <Image source={AfterSalesImages.icon_arrow_right_white} style={styles.arrow} />
        </Press>
      )}
      <Text style={styles.description}>{node.nodeDetailData?.nodeDesc}</Text>
    </View>
  );
}

/**
 * `longDates` follows `dates` in the style array and overrides its font size: a node of status 2
 * names both a start and an end date in one line, which needs smaller type.
 */
const styles = StyleSheet.create({
  panel: {
    gap: PreDimens.p20,
    minHeight: PreDimens.p240,
    marginHorizontal: PreDimens.p30,
    padding: PreDimens.p30,
    borderRadius: PreDimens.p16,
    backgroundColor: PreColors.Grey.grey_20,
  },
  dates: { fontWeight: 'bold', fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  longDates: { fontSize: PreDimens.p24 },
  duration: { fontSize: PreDimens.p26, color: PreColors.tvBlack4 },
  days: { fontWeight: 'bold', fontSize: PreDimens.p52 },
  soft: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p10,
    height: PreDimens.p88,
    paddingHorizontal: PreDimens.p28,
    borderRadius: PreDimens.p44,
    backgroundColor: PreColors.Orange.orange_4,
  },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
  softTitle: { flex: 1, fontWeight: 'bold', fontSize: PreDimens.p28, color: PreColors.white },
  softCount: { fontSize: PreDimens.p24, color: PreColors.white },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
  description: { lineHeight: PreDimens.p42, fontSize: PreDimens.p26, color: PreColors.warmGrey },
});
