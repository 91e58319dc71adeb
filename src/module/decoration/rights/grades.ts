/*
 * Maps the number of a grade to its look and colours, and words the conditions for reaching it.
 * The two tables differ for an unknown grade: `gradeLook` falls back to the plain look, while
 * `gradeColors` gives an empty object. `timeCompare` compares dates as text, which works as long
 * as both put the year first and pad with zeros; on the day of the deadline itself it is still
 * false. The tables are built on load and so keep remote pictures as functions, to be called on
 * rendering.
 */
import { RightsGrade } from './RightsConst';
import * as RightsImages from './RightsImages';

interface GradeLook {
  /**
   * Absent from the plain look and from `NEW_RIGHTS`, so a caller that needs a name brings its own
   * fallback.
   */
  name?: string;
  icon?: number;
  card: number;
  /** Returns the URL of the picture that spells the grade's name. */
  nameText(): string;
  /**
   * Set for gold, platinum and diamonds.
   */
  badge?: number;
  descColor: string;
}

const plain: GradeLook = {
  card: RightsImages.no_grade_card,
  nameText: RightsImages.putong_rights_text,
  descColor: '#8D8B8A',
};

/**
 * A `Map` looks keys up without converting them, so the string "1" misses gold and gets the plain
 * look; an index into an object would have found it.
 */
const GRADES = new Map<unknown, GradeLook>([
  [RightsGrade.NEW_RIGHTS, { ...plain, icon: RightsImages.ic_home_order_grade_vip }],
  [RightsGrade.NORMAL, { ...plain, name: '普通', icon: RightsImages.ic_home_order_grade_normal }],
  [RightsGrade.SILVER, { ...plain, name: '白银', icon: RightsImages.ic_home_order_grade_silver }],
  [RightsGrade.BRONZE, { ...plain, name: '青铜', icon: RightsImages.ic_home_order_grade_bronze }],
  [
    RightsGrade.GOLD,
    {
      name: '黄金',
      icon: RightsImages.ic_home_order_grade_gold,
      card: RightsImages.gold_grade_card,
      nameText: RightsImages.huangjin_rights_text,
      badge: RightsImages.huangjin_rights_icon,
      descColor: '#765035',
    },
  ],
  [
    RightsGrade.PLATINUM,
    {
      name: '铂金',
      icon: RightsImages.ic_home_order_grade_platinum,
      card: RightsImages.platinum_grade_card,
      nameText: RightsImages.bojin_rights_text,
      badge: RightsImages.bojin_rights_icon,
      descColor: '#937249',
    },
  ],
  [
    RightsGrade.DIAMONDS,
    {
      name: '钻石',
      icon: RightsImages.ic_home_order_grade_diamonds,
      card: RightsImages.diamond_grade_card,
      nameText: RightsImages.zuanshi_rights_text,
      badge: RightsImages.zuanshi_rights_icon,
      descColor: '#8D8B8A',
    },
  ],
]);

/** Only numbers name a grade. */
export const gradeLook = (grade: unknown): GradeLook => GRADES.get(grade) ?? plain;

/** Deadlines are days, the present may hold a time too. */
export const timeCompare = (now?: string, deadline?: string): boolean =>
  !!now && !!deadline && now.slice(0, deadline.length) > deadline;

/** What the page views call a grade. */
export const trackedGradeName = (grade: unknown): string => gradeLook(grade).name ?? '青铜';

interface GradeColors {
  cardText: string;
  tableText: string;
  dialogTitle: string;
  dialogHeader: number;
  upgradeCard: string;
}

/**
 * Four of the five arguments are strings, so the compiler can't notice two colours in the wrong
 * order.
 */
const colors = (
  cardText: string,
  tableText: string,
  dialogTitle: string,
  upgradeCard: string,
  dialogHeader: number,
) => ({ cardText, tableText, dialogTitle, upgradeCard, dialogHeader });

const GRADE_COLORS: Record<number, GradeColors> = {
  [RightsGrade.NORMAL]: colors('#423F3D', '#423F3D', '#423F3D', '#FBE3CC', RightsImages.rights_normal),
  [RightsGrade.GOLD]: colors('#765035', '#815B40', '#5C2F0E', '#FBEEE8', RightsImages.rights_gold),
  [RightsGrade.PLATINUM]: colors('#937249', '#937249', '#7A5432', '#FFEDC2', RightsImages.rights_bojin),
  [RightsGrade.DIAMONDS]: colors('#447BE9', '#447BE9', '#5D9CF1', '#F0F2F2', RightsImages.rights_diamond),
  [RightsGrade.SILVER]: colors('#FFFFFF', '#8D8B8A', '#FFFFFF', '#F5F5F5', RightsImages.rights_silver),
  [RightsGrade.BRONZE]: colors('#2A726F', '#2A726F', '#2A726F', '#E9F2F3', RightsImages.rights_bronze),
};

/**
 * Null and undefined count as `NORMAL`. `NEW_RIGHTS` has no entry, so callers have to cope with
 * missing colours.
 */
export const gradeColors = (grade?: number | null): Partial<GradeColors> => GRADE_COLORS[grade ?? 0] ?? {};

export interface GradeCondition {
  gradeId?: number;
  /** The full payment that is needed, in yuan. */
  gradeAmount: number;
  /** Days after the first deposit. */
  gradeTimeLimit: number;
}

const SINCE = '自2018年9月10日起，在交完首笔定金';
/**
 * Counts a month as 30 days and rounds: 90 and 100 days both give 3.
 */
const months = ({ gradeTimeLimit }: GradeCondition) => Math.round(gradeTimeLimit / 30);
/**
 * Rounds to units of ten thousand yuan: 150,000 gives 15, and so does 154,000.
 */
const tenThousands = ({ gradeAmount }: GradeCondition) => Math.round(gradeAmount / 10_000);

const oneCondition = (condition: GradeCondition, name = '') =>
  `${SINCE} ${months(condition)}个月内，交全款且全款金额大于等于${tenThousands(condition)}万，即可获得${name}VIP权益。`;

/**
 * The order of the arguments matters, as the higher amount closes the range that the lower one
 * opens. Amounts of 100,000 and 200,000 give a range from 10万 to below 20万, and a second one from
 * 20万.
 */
const twoConditions = (lower: GradeCondition, higher: GradeCondition) =>
  `${SINCE}${months(lower)}个月内交全款且全款金额大于等于${tenThousands(lower)}万小于${tenThousands(higher)}万，` +
  `或${months(higher)}个月内交全款且全款金额大于等于${tenThousands(higher)}万即可获得黄金VIP权益。`;

const isTopGrade = (grade: unknown) => grade === RightsGrade.DIAMONDS || grade === RightsGrade.PLATINUM;

/** What must be paid, and by when, to reach a grade. */
export function conditionText(grade: unknown, conditions?: readonly GradeCondition[] | null): string {
  // The number of conditions shapes the text: none gives an empty string, and for gold one gives a
  // single sentence and two give a range. Platinum and diamonds use the first alone and take the
  // name from its `gradeId`, not from the grade asked for. Other grades, and gold with three
  // conditions, get the general sentence.
  const [first, second, third] = conditions ?? [];
  if (!first) return '';
  if (isTopGrade(grade))
    return oneCondition(first, isTopGrade(first.gradeId) ? gradeLook(first.gradeId).name : '');
  if (grade !== RightsGrade.GOLD || third) return '购买Kelvra生活Tavora服务。';
  if (!second) return oneCondition(first, '黄金');
  // Sorts the pair by amount, so the caller may pass the two in either order.
  return second.gradeAmount < first.gradeAmount ? twoConditions(second, first) : twoConditions(first, second);
}
