import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { staticPicture } from '../../info/staticPicture';
import type { BroadcastDay } from '../DeliveryService';

const columns = [
  ['name', '工人姓名'],
  ['workType', '工种'],
  ['startWork', '上班时间'],
  ['endWork', '下班时间'],
] as const;

export const WorkersTable = ({ workNumber, workTime, workerTodayRecordVos }: BroadcastDay) => (
  <View style={styles.block}>
    <View style={styles.facts}>
      <Text style={styles.fact}>工人: {workNumber}</Text>
      <Text style={styles.fact}>到岗时间: {workTime}</Text>
    </View>
    <Picture
      fallback={null}
      source={{ uri: staticPicture('broadcast_pointer.png') }}
      style={styles.pointer}
    />
    <View style={styles.table}>
      <View style={PreStyles.row}>
        {columns.map(([field, title]) => (
          <Text key={field} style={[styles.cell, styles.head]}>
            {title}
          </Text>
        ))}
      </View>
      {workerTodayRecordVos?.map((worker, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two workers may share name and hours
        <View key={index} style={PreStyles.row}>
          {columns.map(([field]) => (
            <Text key={field} numberOfLines={1} style={styles.cell}>
              {worker[field]}
            </Text>
          ))}
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: 15,
    paddingTop: PreDimens.p10,
    paddingBottom: PreDimens.p30,
    borderBottomWidth: PreDimens.p20,
    borderColor: PreColors.grey_10,
  },
  facts: { flexDirection: 'row', gap: PreDimens.p60 },
  fact: { fontWeight: 'bold', fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  pointer: { width: 12, height: 12, marginLeft: PreDimens.p40 },
  table: {
    paddingHorizontal: 15,
    paddingVertical: PreDimens.p12,
    borderRadius: PreDimens.p12,
    backgroundColor: PreColors.grey_10,
  },
  cell: {
    flex: 1,
    paddingVertical: PreDimens.p12,
    textAlign: 'center',
    fontSize: PreDimens.p26,
    color: PreColors.tvBlack4,
  },
  head: { color: PreColors.warmGrey },
});
