/*
 * Renders the customer's grade as a card with the sum paid, and below it four grade icons over a
 * bar of three segments. Icons and segments are placed with the same `FIRST` and `STEP`, so
 * neither can be moved alone. `GradeProgress` keeps no state: a tap reports the icon's index
 * through `onSelect`, and the parent hands it back as `nowClickGrade`. That index is also used as
 * the grade's number and as the position in `nodeDtoList`, so icons, grades and nodes have to
 * share one order.
 */
import { Picture, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { layout, rightsColors, text } from '../components/look';
import { gradeLook, timeCompare } from '../grades';
import type { MineRightsInfo } from '../Rights';
import { RightsGrade } from '../RightsConst';
import * as RightsImages from '../RightsImages';
import { paidAmount, progressFills } from './mineRules';

const { fill_width, p40, p88 } = PreDimens;
const GAP = (fill_width - PreDimens.p298) / 4;
/**
 * One icon and one gap, which is the distance between neighbouring icons after the first segment
 * and the width of the second and third segments.
 */
const STEP = GAP + p88;
/**
 * What remains for the first segment, so that the bar ends half a gap short of the right edge.
 * With a `fill_width` of 750 and unscaled units, `GAP` is 113, `STEP` 201 and `FIRST` 251.5; the
 * bar is 653.5 long, starts at 40 and ends at 693.5, which is 750 less 56.5.
 */
const FIRST = fill_width - 2 * STEP - GAP / 2 - p40;
/** Where the bar starts, so that its segments end under the icons of the grades. */
const INSET = p40;

/**
 * A missing payment and one of 0 are both worded as not yet paid.
 */
export function GradeCard({ rights: { gradeId, confirmReapAmount } }: { rights: MineRightsInfo }) {
  const { card, nameText, badge, descColor } = gradeLook(gradeId);
  // Silver inherits the grey of the plain look, so its white has to be set here. For diamonds just
  // the amount turns white, further down.
  const color = gradeId === RightsGrade.SILVER ? 'white' : descColor;
  return (
    <View style={styles.top}>
      <View style={styles.band} />
      <View style={styles.card}>
        <Image source={card} resizeMode="stretch" style={layout.backdrop} />
        <Picture fallback={null} source={{ uri: nameText() }} resizeMode="contain" style={styles.name} />
        {badge && <Image source={badge} resizeMode="contain" style={styles.badge} />}
        <Text style={[styles.paid, { color }]}>
          {confirmReapAmount ? (
            <>
              {'您已付款 '}
              <Text style={[styles.amount, gradeId === RightsGrade.DIAMONDS && text.white]}>
                {amount(confirmReapAmount, { grouped: true })}
              </Text>
              {' 元'}
            </>
          ) : (
            '您尚未付款'
          )}
        </Text>
      </View>
    </View>
  );
}

/**
 * `x` is the centre of an icon, measured from the start of the bar; half an icon is taken off so
 * that its right edge meets the end of the segment. `past` replaces `open` after the grade's
 * deadline. The first icon has the same picture for both and so doesn't change.
 */
const icons = [
  { x: p88 / 2, open: RightsImages.rights_icon_putong, past: RightsImages.rights_icon_putong },
  { x: FIRST - p88 / 2, open: RightsImages.rights_icon_huangjin, past: RightsImages.rights_icon_huangjin_no },
  {
    x: FIRST + STEP - p88 / 2,
    open: RightsImages.rights_icon_bojin,
    past: RightsImages.rights_icon_bojin_no,
  },
  {
    x: FIRST + 2 * STEP - p88 / 2,
    open: RightsImages.rights_icon_zuanshi,
    past: RightsImages.rights_icon_zuanshi_no,
  },
];

interface GradeProgressProps {
  rights: MineRightsInfo;
  /**
   * Position of the selected icon from 0 to 3; without it the first one is selected.
   */
  nowClickGrade?: number;
  onSelect(grade: number): void;
}

/** The grades as icons over a bar of what is paid, and the terms of the selected one. */
export function GradeProgress({ rights, nowClickGrade = 0, onSelect }: GradeProgressProps) {
  // If the current time or a deadline is missing, `timeCompare` is false and the icon keeps its
  // open picture.
  const { nodeDtoList, currentTime } = rights;
  const paid = paidAmount(rights);
  // Undefined if there is no such node; the terms to the right of the paid sum are then left out.
  const selected = nodeDtoList?.[nowClickGrade];
  // A fill is a share of its own segment, not of the whole bar: 0.5 in the first segment covers
  // half of `FIRST`.
  return (
    <View style={styles.progress}>
      <View style={styles.icons}>
        {icons.map(({ x, open, past }, grade) => (
          <Press
            key={x}
            aria-label={`${gradeLook(grade).name}等级`}
            style={[styles.grade, { left: x - p88 / 2 }]}
            onPress={() => onSelect(grade)}
          >
            {grade === nowClickGrade && <Image source={RightsImages.rights_tip_arrow} style={styles.tip} />}
            <Image
              source={timeCompare(currentTime, nodeDtoList?.[grade]?.getCurrentNodeTimeStr) ? past : open}
              style={styles.icon}
            />
          </Press>
        ))}
      </View>
      <View style={styles.bar}>
        {progressFills(rights).map((fill, segment) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the three segments are fixed
          <View key={segment} style={{ width: segment ? STEP : FIRST }}>
            <View style={[styles.fill, { width: `${fill * 100}%` }]} />
          </View>
        ))}
      </View>
      <View style={layout.spread}>
        <Text style={text.note}>{paid ? `已交款 ${amount(paid, { grouped: true })} 元` : '暂未交款'}</Text>
        {!!selected?.gradeAmount && (
          <Text
            style={text.note}
          >{`${selected.getCurrentNodeTimeStr ?? ''}前交满${selected.gradeAmount}元`}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * The icons stand at the bottom of a row of `p112`. Above the `p88` of an icon this leaves room
 * for the arrow of `p16` and a gap of `p6`, so selecting a grade doesn't shift its icon.
 * `alignSelf` keeps the bar as wide as its segments instead of stretching it, and `overflow` clips
 * the fills to the rounded corners.
 */
const styles = StyleSheet.create({
  top: { paddingTop: PreDimens.p20 },
  band: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: PreDimens.p180,
    backgroundColor: rightsColors.ink,
  },
  card: { height: PreDimens.p320, marginHorizontal: p40, justifyContent: 'space-between' },
  name: { width: PreDimens.p280, height: PreDimens.p64, marginTop: PreDimens.p48, marginLeft: PreDimens.p8 },
  badge: { position: 'absolute', top: PreDimens.p32, right: PreDimens.p32, width: p88, height: p88 },
  paid: { margin: p40, fontSize: PreDimens.p28 },
  amount: { fontSize: PreDimens.p48, fontWeight: 'bold' },
  progress: { marginHorizontal: INSET, marginTop: PreDimens.p12, gap: PreDimens.p14 },
  icons: { height: PreDimens.p112 },
  grade: { position: 'absolute', bottom: 0, alignItems: 'center', gap: PreDimens.p6 },
  tip: { width: PreDimens.p24, height: PreDimens.p16 },
  icon: { width: p88, height: p88 },
  bar: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    borderRadius: PreDimens.p6,
    overflow: 'hidden',
    backgroundColor: rightsColors.line,
  },
  fill: { height: PreDimens.p12, backgroundColor: rightsColors.orange },
});
