import type { OrderRights, SubsidyRecord } from './SubsidyApi';

const CANCELLED = '已取消';
const RECOVERY = 2;

const getStatusText = (status?: number) =>
  ['待结算', '待发放', '已发放', '待发放'][status ?? -1] ?? CANCELLED;
const getSubsidyTypeText = (status?: number) =>
  ['待回收', '待回收', '已回收', '待回收'][status ?? -1] ?? CANCELLED;

export function recordLook({ status, subsidyType }: SubsidyRecord) {
  const isRecovery = subsidyType === RECOVERY;
  return {
    isRecovery,
    isMuted: isRecovery || status === 4,
    state: isRecovery ? getSubsidyTypeText(status) : getStatusText(status),
    stateColor: !isRecovery && (status === 0 || status === 1) ? '#9E7B5B' : '#919191',
    dateLabel: status === 0 ? '预计结算日' : '结算日期',
  };
}

/** What stands in place of the subsidy's amount; nothing when the amount is known. */
export function subsidyNote({
  showSubsidyMoney,
  achieveSubsidyStandardFlag: flag,
}: OrderRights): string | undefined {
  if (!showSubsidyMoney) return '补贴预估中';
  if (flag === 2) return undefined;
  return flag === 1 ? '未达到补贴标准' : '补贴金额核算中';
}

export function payReminder({
  allMoney,
  showSubsidyMoney,
  achieveSubsidyStandardFlag,
}: OrderRights): string | undefined {
  if (allMoney === 1 || allMoney === 2) return undefined;
  return showSubsidyMoney && achieveSubsidyStandardFlag === 1
    ? '友情提醒：当前支付金额暂未达到补贴标准'
    : '友情提醒：装修款还未交清';
}
