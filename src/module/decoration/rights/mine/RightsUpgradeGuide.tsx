/*
 * Lists the ways to a higher grade as cards at the end of the rights page. An order with nothing
 * paid gets a single deposit card, others get one card for each grade in upgradableList. A tap on
 * a card calls judgeIsHousePerfection, without telling which card it was.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { recordsOf } from '@/services';
import { layout, rightsColors, text } from '../components/look';
import { gradeColors } from '../grades';
import type { MineRightsInfo } from '../Rights';
import { RightsGrade } from '../RightsConst';
import { upgrade_payMoney } from '../RightsImages';

/**
 * Has the same shape as the mapped grades below, so both go through one rendering; its gradeId
 * gives the key and the card colour.
 */
const depositCard = {
  gradeId: RightsGrade.NORMAL,
  picture: upgrade_payMoney,
  name: '想要获得更高等级VIP?',
  terms: '交定金后即可享受更多升级机会',
  button: '交定金',
};

export function RightsUpgradeGuide({
  data,
  judgeIsHousePerfection,
}: {
  data: MineRightsInfo;
  judgeIsHousePerfection(): void;
}) {
  // Just an amount of exactly 0 leads to the deposit card; a missing amount goes on to the list. A
  // grade with '5月1日' and 50000 reads '5月1日前交满50000元', and missing parts are left blank instead of
  // printing 'undefined'.
  const cards =
    data.confirmReapAmount === 0
      ? [depositCard]
      : recordsOf(data.upgradableList).map((grade) => ({
          gradeId: grade.gradeId,
          picture: grade.gradeLevelIcoUrl ? { uri: grade.gradeLevelIcoUrl } : undefined,
          name: grade.gradeName,
          terms: `${grade.getCurrentNodeTimeStr ?? ''}前交满${grade.gradeAmount ?? ''}元`,
          button: '去升级',
        }));
  // Without cards the heading would stand alone, so the whole guide is dropped.
  if (!cards.length) return null;
  return (
    <View style={styles.guide}>
      <Text style={[text.heading, text.centred]}>升级攻略</Text>
      {cards.map(({ gradeId, picture, name, terms, button }) => (
        <Press
          key={gradeId}
          style={[styles.card, { backgroundColor: gradeColors(gradeId).upgradeCard }]}
          onPress={judgeIsHousePerfection}
        >
          <Image source={picture} style={styles.picture} />
          <View style={layout.fill}>
            <Text style={text.bold}>{name}</Text>
            <Text style={text.note}>{terms}</Text>
          </View>
          <OrangeLabel label={button} />
        </Press>
      ))}
    </View>
  );
}

/**
 * Looks like a button but handles no press itself; the surrounding Press does.
 */
export const OrangeLabel = ({ label }: { label: string }) => (
  <View style={styles.button}>
    <Text style={[text.note, text.white]}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  guide: { marginTop: PreDimens.p64, marginHorizontal: PreDimens.p40, gap: PreDimens.p24 },
  card: {
    height: PreDimens.p140,
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p20,
    paddingHorizontal: PreDimens.p24,
    borderRadius: PreDimens.p12,
  },
  picture: { width: PreDimens.p80, height: PreDimens.p80 },
  button: {
    paddingHorizontal: PreDimens.p24,
    paddingVertical: PreDimens.p10,
    borderRadius: PreDimens.p30,
    backgroundColor: rightsColors.orange,
  },
});
