/*
 * Describes the grades from the privilege catalogue, once as rules that compare them all and once
 * as the detail of a single grade. Both take their lists and counts from `privilegesOf`, so a row
 * added to the catalogue shows up in both. The rules are built once at load, the detail on each
 * call. The class of free choice stands apart: its number is the grade's limit, not the length of
 * its list.
 */
import type { GradeRights, RightsRuleInfo } from '@/module/decoration/rights/Rights';
import { gradeTerms } from '../order/grades';
import { Classify, choiceLimits, classifyNames, gradeNames, privilegesOf } from './privileges';

const signs: Record<number, string> = { 1: '基', 2: '减', 3: '福', 4: '情' };

/**
 * Grade 1 may take 5 of the 16 privileges of the choice, so the count is 5 there, while the other
 * classes count what is granted.
 */
const countOf = (classifyId: number, gradeId: number) =>
  classifyId === Classify.CHOICE ? choiceLimits[gradeId] : privilegesOf(classifyId, gradeId).length;

function gradeCard(gradeId: number) {
  // A count of 0 drops the class from the card. Grade 0 keeps just the basic class, as its choice
  // limit is 0 and the other two start at higher grades.
  const granted = Object.values(Classify).filter((classifyId) => countOf(classifyId, gradeId));
  // For grade 2 this adds 8 basic, 1 reduction, 3 gifts and 8 of choice, so the card says 4
  // classes and 20 privileges.
  const total = granted.reduce((sum, classifyId) => sum + countOf(classifyId, gradeId), 0);
  return {
    gradeId,
    gradeBackGround: `picture://rights/card/${gradeId}`,
    gradeNameUrl: `picture://rights/name/${gradeId}`,
    gradeClassifyCountDesc: `尊享${granted.length}类${total}项权益`,
    classifyDtoList: granted.map((classifyId) => ({
      classifyPicUrl: `picture://rights/medal/${signs[classifyId]}`,
      classifyNameCopywriting: classifyNames[classifyId].replace('Tavora', ''),
      rightConfirmedLimitCopywriting: `${classifyId === Classify.CHOICE ? '任选' : '共'}${countOf(classifyId, gradeId)}项`,
    })),
  };
}

/**
 * Grade 0 has no condition to meet and is cut off, so the index lags the grade by one and 1 is
 * added back.
 */
export const gradeConditions = gradeTerms.slice(1).map(({ amount, days }, index) => ({
  gradeId: index + 1,
  gradeLevel: `${gradeNames[index + 1]}权益`,
  gradeLevelLimit: [{ gradeLevelAmount: `累计满${amount}元`, gradeLevelTimeLimit: `交定金后${days}天内` }],
}));

/**
 * `satisfies` checks the keys against the app's type, so odd spellings such as `radeShareUrl` must
 * stay as they are.
 */
export const rightsRules = {
  gradeOverViewPicUrl: 'picture://rights/overview',
  gradeShareInfo: {
    gradeShareIconUrl: 'picture://rights/emblem/1',
    gradeShareTitle: 'Tavora订单权益',
    gradeShareDesc: '早交款，享更高等级权益',
    radeShareUrl: 'activity://#/WebRightsRule?from=app',
  },
  gradeList: [3, 2, 1, 0].map(gradeCard),
  gradeUpgradeStandard: {
    gradeUpgradeStandardTitle: '如何获得更高等级',
    gradeUpgradeStandardDesc:
      '在期限内累计交款达到下列金额，订单即自动升级。等级只升不降，每个订单单独计算。',
    gradeUpgradeStandardInfo: {
      gradeUpgradeStandardInfoTitle: {
        gradeLevel: '等级',
        gradeLevelLimit: [{ gradeLevelAmount: '交款金额', gradeLevelTimeLimit: '交款期限' }],
      },
      gradeUpgradeStandardInfoList: gradeConditions,
    },
  },
} satisfies RightsRuleInfo;

export function sectionOf(
  classifyId: number,
  gradeId: number,
  cassificationName = classifyNames[classifyId],
) {
  const classifyDetailList = privilegesOf(classifyId, gradeId);
  // An empty class yields undefined instead of a section with no entries, as reductions do for
  // grades 0 and 1.
  if (!classifyDetailList.length) return undefined;
  const total =
    classifyId === Classify.CHOICE ? `任选${choiceLimits[gradeId]}项` : `${classifyDetailList.length}项`;
  return { cassificationName, total, classifyDetailList };
}

/**
 * The gifts go out under two keys with different titles. For grade 0 `gradeLevelPicUrl` falls back
 * to the title picture, the same one as in `gradelLevelUrl`.
 */
export const gradeRights = (gradeId: number) =>
  ({
    gradeLevelTitle: `${gradeNames[gradeId]}权益`,
    gradelLevelName: `${gradeNames[gradeId]}权益`,
    gradeLevelBackPicUrl: `picture://rights/stage/${gradeId}`,
    gradeLevelPicUrl: `picture://rights/${gradeId ? 'podium' : 'title'}/${gradeId}`,
    gradelLevelUrl: `picture://rights/title/${gradeId}`,
    liJianTeQuan: sectionOf(Classify.REDUCTION, gradeId, 'Tavora立减特权'),
    exclusiveRights: sectionOf(Classify.GIFTS, gradeId, '专属权益'),
    tianJiangXiFu: sectionOf(Classify.GIFTS, gradeId),
    qingYiWuJia: sectionOf(Classify.CHOICE, gradeId),
    jiBenQuanYi: sectionOf(Classify.BASIC, gradeId),
  }) satisfies GradeRights;
