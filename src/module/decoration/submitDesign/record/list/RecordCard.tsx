import { Dimens } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PlatformUtils, PreColors } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { listOf } from '@/services';
import { looks } from '../../components/demandLooks';
import { RecordImages } from '../RecordImages';
import { isCancelled, statusColor, submitterLine } from '../recordRules';
import type { StyleRecord } from '../StyleRecord';

export const isOlder = ({ version }: StyleRecord) => version === 2 || version === null;

interface RecordCardProps {
  record: StyleRecord;
  onPress(): void;
  onPicture(pictures: string[], index: number): void;
}

export const ArrowText = ({ text }: { text: string }) => (
  <View style={looks.row}>
    <Text style={looks.note}>{text}</Text>
    <Image source={RecordImages.arrow} style={styles.arrow} />
  </View>
);

export function RecordCard({ record, onPress, onPicture }: RecordCardProps) {
  const { taskStatus, storeName, storeMobile } = record;
  const pictures = listOf(record.listImageGroupList);
  const shown = isOlder(record) ? pictures.slice(0, 1) : pictures;
  return (
    // No button itself: in a browser it could not hold the buttons inside it.
    <DebouncedTouchable
      role="link"
      onPress={onPress}
      style={[styles.card, isCancelled(taskStatus) && styles.faded]}
    >
      <View style={looks.row}>
        <Text style={[looks.heading, looks.fill, { color: statusColor(taskStatus) }]}>
          {record.taskStatusStr || '已取消'}
        </Text>
        <ArrowText text="查看详情" />
      </View>
      <Text style={looks.note}>{submitterLine(record.confirmUserFamilyName, record.createTime)}</Text>
      {storeName ? (
        <View style={looks.row}>
          <Text style={[looks.text, looks.fill]}>已选门店：{storeName}</Text>
          <Press aria-label="致电门店" hitSlop={12} onPress={() => PlatformUtils.callTel(storeMobile ?? '')}>
            <Image source={RecordImages.dianhua_small} style={styles.phone} />
          </Press>
        </View>
      ) : null}
      <View style={[looks.wrap, styles.pictures]}>
        {shown.map((uri, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two rooms can show one picture
          <Press key={index} aria-label="效果图" onPress={() => onPicture(pictures, index)}>
            <Picture source={{ uri }} style={shown.length === 1 ? styles.wide : styles.square} />
          </Press>
        ))}
      </View>
    </DebouncedTouchable>
  );
}

const width = Dimens.fill_width - Dimens.p120;
const side = Math.floor((width - Dimens.p20) / 3);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: Dimens.p30,
    marginTop: Dimens.p24,
    padding: Dimens.p30,
    gap: Dimens.p14,
    borderRadius: Dimens.p16,
    backgroundColor: PreColors.white,
  },
  faded: { opacity: 0.6 },
  arrow: { width: Dimens.p12, height: Dimens.p24, marginLeft: Dimens.p10 },
  phone: { width: Dimens.p52, height: Dimens.p52 },
  pictures: { gap: Dimens.p10 },
  wide: { width, height: Dimens.p340, borderRadius: Dimens.p8 },
  square: { width: side, height: side, borderRadius: Dimens.p8 },
});
