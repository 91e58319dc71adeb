import { Picture, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { recordsOf } from '@/services';
import { layout, Remote, rightsColors, text } from '../components/look';
import { gradeColors } from '../grades';
import type { GradeCard, LevelRow } from '../Rights';
import { RightsGrade } from '../RightsConst';
import { dangqian_right, table_li_bg } from '../RightsImages';

export function GradeCardView({
  card,
  isCurrent,
  onPress,
}: {
  card: GradeCard;
  isCurrent: boolean;
  onPress(): void;
}) {
  const tint = [styles.line, { color: gradeColors(card.gradeId).cardText }];
  const classifications = recordsOf(card.classifyDtoList);
  const width = classifications.length === 4 ? '25%' : '33.33%';
  return (
    <Press guard={1500} style={styles.card} onPress={onPress}>
      <View style={styles.header}>
        <Remote uri={card.gradeBackGround} style={layout.backdrop} />
        <View style={styles.headerText}>
          <Remote uri={card.gradeNameUrl} resizeMode="contain" style={styles.name} />
          {!!card.gradeClassifyCountDesc && <Text style={tint}>{card.gradeClassifyCountDesc}</Text>}
          {card.gradeId === RightsGrade.BRONZE && !!card.gradeClassifyDeac && (
            <Text style={tint}>{card.gradeClassifyDeac}</Text>
          )}
        </View>
        <Text style={[tint, styles.more]}>{'查看更多 >'}</Text>
        {isCurrent && (
          <Picture
            fallback={null}
            aria-label="当前等级"
            source={{ uri: dangqian_right() }}
            style={styles.badge}
          />
        )}
      </View>
      <View style={layout.grid}>
        {classifications.map(
          ({ classifyPicUrl, classifyNameCopywriting, rightConfirmedLimitCopywriting }) => (
            <View key={classifyNameCopywriting} style={[styles.classification, { width }]}>
              <Remote uri={classifyPicUrl} style={styles.picture} />
              <Text numberOfLines={1} style={text.note}>
                {classifyNameCopywriting}
              </Text>
              <Text numberOfLines={1} style={[text.bold, styles.line]}>
                {rightConfirmedLimitCopywriting}
              </Text>
            </View>
          ),
        )}
      </View>
    </Press>
  );
}

function LevelTableRow({ row, isHead }: { row: LevelRow; isHead?: boolean }) {
  const grade = isHead ? RightsGrade.NORMAL : row.gradeId;
  const height = grade === RightsGrade.NORMAL ? PreDimens.p140 : PreDimens.p240;
  const bold = [text.bold, { color: gradeColors(grade).tableText }];
  const cell = (content: string | undefined, isBold?: boolean) => (
    <View style={[styles.cell, { minHeight: height }]}>
      <Picture fallback={null} source={{ uri: table_li_bg() }} resizeMode="stretch" style={layout.backdrop} />
      <Text style={[styles.cellText, isBold && bold]}>{content}</Text>
    </View>
  );
  return (
    <View style={styles.tableRow}>
      {cell(row.gradeLevel, true)}
      <View>
        {recordsOf(row.gradeLevelLimit).map(({ gradeLevelAmount, gradeLevelTimeLimit }) => (
          <View key={`${gradeLevelAmount}${gradeLevelTimeLimit}`} style={styles.tableRow}>
            {cell(gradeLevelAmount, isHead)}
            {cell(gradeLevelTimeLimit, isHead)}
          </View>
        ))}
      </View>
    </View>
  );
}

export const LevelTable = ({ head, rows }: { head: LevelRow; rows: LevelRow[] }) => (
  <View style={styles.table}>
    <LevelTableRow row={head} isHead />
    {recordsOf(rows).map((row) => (
      <LevelTableRow key={row.gradeId} row={row} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: PreDimens.p40,
    marginBottom: PreDimens.p32,
    borderRadius: PreDimens.p16,
    overflow: 'hidden',
    backgroundColor: rightsColors.pale,
  },
  header: { height: PreDimens.p180, flexDirection: 'row', alignItems: 'center' },
  headerText: { flex: 1, marginLeft: PreDimens.p32, gap: PreDimens.p6 },
  name: { width: PreDimens.p200, height: PreDimens.p56 },
  line: { fontSize: PreDimens.p24 },
  more: { marginRight: PreDimens.p32, marginTop: PreDimens.p60 },
  badge: { position: 'absolute', top: 0, right: 0, width: PreDimens.p140, height: PreDimens.p48 },
  classification: { alignItems: 'center', gap: PreDimens.p4, paddingVertical: PreDimens.p28 },
  picture: { width: PreDimens.p80, height: PreDimens.p80 },
  table: { margin: PreDimens.p40 },
  tableRow: { flexDirection: 'row' },
  cell: { width: (PreDimens.fill_width - PreDimens.p80) / 3, justifyContent: 'center' },
  cellText: {
    paddingHorizontal: PreDimens.p16,
    textAlign: 'center',
    fontSize: PreDimens.p24,
    lineHeight: 18,
    color: rightsColors.ink,
  },
});
