/*
 * Holds the catalogue of order privileges as four blocks of short rows and answers which of them a
 * grade has. Each block passes through one mapper at load time, which turns its tuples into full
 * records, so a row carries just what sets it apart. Grades are the numbers 0 to 3: they serve as
 * the threshold inside a privilege and as the index into the tables of names and limits.
 */
import type { RightsItem } from '@/module/decoration/rights/Rights';

/**
 * A value added here needs a name in `classifyNames` too, because the grade cards walk these
 * values and call a string method on the name.
 */
export const Classify = { BASIC: 1, REDUCTION: 2, GIFTS: 3, CHOICE: 4 } as const;

export interface Privilege extends RightsItem {
  classifyId: number;
  /** The lowest grade that has it. */
  gradeId: number;
}

/** Id, name, the character on its medal, second line, what it gives, and optionally lowest grade and quota. */
type Row = [number, string, string, string, string, gradeId?: number, quota?: string];

/** What the privileges with a large card show. */
const scenes: Record<number, string> = {
  8: 'site/contract',
  9: 'site/paid',
  20: 'event/ceremony-1',
  21: 'painting/6103',
  22: 'art-room/6101',
  23: 'event/portrait-1',
};

const classified = (classifyId: number, consumeDesc: string, rows: Row[]): Privilege[] =>
  rows.map(([itemId, name, sign, subtitle, itemContent, gradeId = 1, itemRewardQuota]) => ({
    itemId,
    classifyId,
    gradeId,
    itemName: name,
    itemPointName: name,
    subtitle,
    itemSimpleTitle: subtitle,
    itemContent,
    consumeDesc,
    itemRewardQuota,
    url: `picture://rights/medal/${sign}`,
    urlNew: scenes[itemId] && `picture://${scenes[itemId]}`,
  }));

/**
 * Ids are unique across the four blocks, since `scenes` is looked up by id alone. The quota comes
 * after the grade in a row, so a row with a quota must write its grade even when it is 1, as id 11
 * does.
 */
export const privileges = [
  ...classified(Classify.BASIC, '下单即享，无需申请。', [
    [1, '免费设计', '设', '', '设计师按您的户型和需求出全屋方案，不满意可以重做。', 0],
    [2, '一口价', '价', '', '签约价即结算价，施工中不增项、不加价。', 0],
    [3, '专属管家', '管', '', '从签约到入住由一位管家全程跟进。', 0],
    [4, '工地直播', '播', '', '施工现场每日播报，随时可看工地摄像头。', 0],
    [5, '环保检测', '检', '', '交付前做室内空气检测，并出具报告。', 0],
    [6, '超时赔付', '赔', '', '因我方原因延期交付，按日赔付合同额的万分之五。', 0],
    [7, '五年质保', '修', '', '水电和防水质保五年，其余项目两年。', 0],
    [17, '定金可退', '退', '', '签约前随时可以全额退还定金。', 0],
  ]),
  ...classified(Classify.REDUCTION, '交齐全款后自动生效，返现汇入您绑定的银行卡。', [
    [8, 'Solvi贷', '贷', '贷款利息立减', '使用Solvi贷支付装修款，按会员等级补贴利息。', 2],
    [9, '现金付', '现', '全款立减返现', '以自有资金交齐全款，按会员等级返还部分款项。', 3],
  ]),
  ...classified(Classify.GIFTS, '达到等级后由管家联系您安排。', [
    [20, '开工礼', '开', '开工仪式', '为您的新家举办开工仪式，并拍照留念。'],
    [21, '乔迁花礼', '花', '鲜花一束', '入住当天送上应季鲜花。'],
    [22, '艺术挂画', '画', '任选一幅', '在艺术商城任选一幅装饰画。', 2],
    [23, '全家福', '福', '上门拍摄', '入住后摄影师上门拍摄一组全家福。', 3],
  ]),
  ...classified(Classify.CHOICE, '选定后联系小Kel预约，交付后一年内有效。', [
    [10, 'Kel先住', '先', '优先开工', '交房后优先安排施工进场，早一步住进新家。'],
    [11, 'Kel久久', '久', '质保延期', '在标准质保之外延长全屋质保期。', 1, '12'],
    [13, 'Kel无忧', '保', '家财保险', '为新家投保一年家庭财产保险。', 1, '300000'],
    [14, 'Kel呼吸', '绿', '净氧绿植', '免租金使用一组净氧绿植。', 1, '90'],
    [15, 'Kel洁士', '洁', '免费保洁', '入住后享受上门深度保洁。', 1, '3'],
    [16, 'Kel升级', '升', '升级抵扣', '选配升级项的差价可按比例抵扣。'],
    [24, 'Kel搬家', '搬', '同城搬家', '免费同城搬家一次。'],
    [25, 'Kel收纳', '纳', '上门整理', '收纳师上门整理衣橱一次。'],
    [26, 'Kel验房', '验', '陪同验房', '工程师陪同验收毛坯房。'],
    [27, 'Kel安眠', '眠', '床品一套', '赠送主卧四件套。'],
    [28, 'Kel净水', '水', '滤芯更换', '两年内免费更换净水器滤芯。'],
    [29, 'Kel焕新', '新', '墙面修补', '入住一年后免费修补墙面。'],
    [30, 'Kel除螨', '净', '布艺除螨', '沙发和床垫上门除螨一次。'],
    [31, 'Kel体检', '体', '水电体检', '每年上门检查水路和电路。'],
    [32, 'Kel暖房', '暖', '暖房聚餐', '为暖房聚会送上一桌家宴。'],
    [33, 'Kel仓储', '仓', '旧物寄存', '装修期间免费寄存旧家具。'],
  ]),
];

/**
 * Grades accumulate, and the order of the catalogue is kept. For the gifts, grade 0 gets none,
 * grade 1 gets ids 20 and 21, grade 2 adds 22 and grade 3 adds 23.
 */
export const privilegesOf = (classifyId: number, gradeId: number) =>
  privileges.filter((privilege) => privilege.classifyId === classifyId && privilege.gradeId <= gradeId);

export const classifyNames: Record<number, string> = {
  1: 'Tavora基本权益',
  2: 'Tavora立减',
  3: '天降喜福',
  4: '情义无价',
};
/**
 * The position is the grade, so this list and `choiceLimits` must keep the same order and length.
 */
export const gradeNames = ['普通', '黄金', '铂金', '钻石'];

/** By grade: how many privileges of the choice one may take. */
export const choiceLimits = [0, 5, 8, 16];
