/*
 * Turns the service's data on a privilege into what the pages show: a `StateBlock` for the dialog
 * and a bare `Mark` for the badge. `brandedState` picks a renderer by the privilege's name and
 * runs it if there is a record and the item's status is high enough. The item and its record carry
 * separate statuses: the item's opens the way to a renderer, and several renderers then judge by
 * the record's. Nothing here keeps state, and undefined means that there is nothing to show.
 */
import { MathUtils } from '@/component/common/money/MathUtils';
import { ConsumeStatus, type Consumption, type RightsItem } from '../Rights';

const { APPLIED, HANDLING, USED } = ConsumeStatus;

export type Mark = 'used' | 'working' | 'waiting';

/** The state of a privilege as the dialog shows it. */
export interface StateBlock {
  mark: Mark;
  /** Text, an amount in gold, and more text. */
  sentence: [string, string?, string?];
  /**
   * `false` stands for a row left out, so a renderer can write `condition && [...]`.
   */
  rows?: (false | [label: string, value: string | undefined, isEmphasised?: true])[];
}

type Renderer = (info: Consumption, versionFlag?: number) => StateBlock | undefined;

const KelXianZhu: Renderer = ({ kelXianzhuRewardDetailVo: dates }) =>
  dates && {
    mark: 'used',
    sentence: ['特权已使用，Kel管家已为您优先安排施工进场'],
    rows: [
      ['交房日期', dates.deliverTimeStr],
      ['开工日期', dates.beginDateStr, true],
    ],
  };

export const KelJiujiu: Renderer = ({ kelJiuJiuRewardDetailVo: warranty, itemRewardQuota }) => {
  if (!warranty) return undefined;
  // `expiryDate` counts years and the extension counts months: 2 and "6" give 24月, 6月 and a total
  // of 30月. Text that isn't a number counts as 0, which keeps NaN off the screen.
  const standard = 12 * (Number(warranty.expiryDate) || 0);
  const extension = Number(itemRewardQuota) || 0;
  return {
    mark: 'used',
    sentence: ['特权已使用，质保已延期', `${extension}月`],
    rows: [
      ['标准质保时长', `${standard}月`],
      ['质保延期', `${extension}月`],
      ['总质保时长', `${standard + extension}月`, true],
      ['质保开始时间', warranty.expiryStartDateStr],
      ['质保到期时间', warranty.expiryEndDateStr],
    ],
  };
};

export const KelWuYou: Renderer = ({ consumerRecordVos, consumeStatus, itemRewardQuota }) => {
  // Without a policy the purchase is shown as under way whatever the status, so the rows below can
  // rely on there being one.
  const policy = consumerRecordVos?.[0];
  if (!policy || consumeStatus === APPLIED || consumeStatus === HANDLING) {
    return { mark: 'working', sentence: ['特权办理中，正在为您购买家庭财产保险'] };
  }
  if (consumeStatus !== USED) return undefined;
  // The quota is in yuan and shown in units of ten thousand: "500000" gives 50万元.
  const payout = `${itemRewardQuota ? Number.parseInt(itemRewardQuota, 10) / 10_000 : ''}万元`;
  return {
    mark: 'used',
    sentence: ['特权已使用，已为您投保，最高赔付', payout],
    rows: [
      ['投保公司', policy.consumerCompany],
      ['保险单号', policy.consumerNo],
      ['最高赔付金额', payout, true],
    ],
  };
};

const KelHuXi: Renderer = ({ consumerRecordVos, consumeStatus, itemRewardQuota = '' }, versionFlag) => {
  const rental = consumerRecordVos?.[0];
  if (!rental || consumeStatus === HANDLING) {
    return { mark: 'working', sentence: ['特权办理中，近期将有客服与您沟通上门服务的时间'] };
  }
  if (consumeStatus !== USED) return undefined;
  // With version 2 the free term and its end are left out, and the date of arrival is the one row
  // that remains.
  const hasTerm = versionFlag !== 2;
  return {
    mark: 'used',
    sentence: ['特权已使用'],
    rows: [
      hasTerm && ['免租金使用净氧绿植', `${itemRewardQuota ?? ''}天`, true],
      ['绿植到户时间', rental.consumerTimeStr],
      hasTerm && ['到期时间', rental.expireTimeStr],
    ],
  };
};

export const KelJieShi: Renderer = ({ consumerRecordVos, consumeStatus, itemRewardQuota }) => {
  const visits = consumerRecordVos ?? [];
  const quota = itemRewardQuota ?? '';
  // `used` is passed in because it can be lower than the number of visits. `reverse` works on the
  // new array from `map`, so the record keeps its order.
  const block = (mark: Mark, sentence: string, used: number): StateBlock => ({
    mark,
    sentence: [sentence],
    rows: [
      ['免费保洁服务', `${quota}次`, true],
      ['目前已使用', `${used}/${quota}`],
      used > 0 && [
        '使用日期',
        visits
          .map((visit) => visit?.consumerTimeStr)
          .reverse()
          .join('\n'),
      ],
    ],
  });
  // Comes before the checks of the status: a record without visits is waiting, whatever its status
  // says.
  if (!visits.length) return block('waiting', '特权待使用', 0);
  if (consumeStatus === USED) return block('used', '特权已使用', visits.length);
  if (consumeStatus !== HANDLING) return undefined;
  // The first visit decides for the whole list. With status 2 it counts as used; otherwise it is
  // subtracted. With a quota of 4 and three visits, the row reads 3/4 for status 2, but 2/4 for
  // status 1 or a cancelled visit.
  const status = visits[0]?.status;
  if (status === 2) return block('waiting', '特权待使用', visits.length);
  return status === 1
    ? block(
        'working',
        '特权办理中，客服与您约定上门时间后，Kelvra工作人员将准时上门服务。',
        visits.length - 1,
      )
    : block('waiting', '您的保洁服务申请已取消，请联系客服再次预约服务上门时间', visits.length - 1);
};

export const KelvraDai: Renderer = ({ loanRewardDetailVo: subsidy }) => {
  const [refunded, refunding] = [subsidy?.refundedAmount ?? 0, subsidy?.refundingAmount ?? 0];
  const total = MathUtils.add(refunded, refunding);
  // Written as a negation so that NaN ends here too, since comparisons with NaN are false.
  if (!(total > 0)) return undefined;
  // The sentence names the sum of both parts: 1000 refunded and 500 on the way give 1500.00元 as
  // `working`, with a row for the 1000元 already received.
  const amount = `${total.toFixed(2)}元`;
  if (refunding <= 0) return { mark: 'used', sentence: ['特权已使用,', amount, '补贴已到账'] };
  return {
    mark: 'working',
    sentence: ['特权受理中，预计补贴', amount],
    rows: [refunded !== 0 && ['已到账', `${refunded}元`]],
  };
};

/** The branded privileges by name, each with the least `consumeStatus` at which it has a state to show. */
const branded = new Map<string | undefined, [Renderer, number]>([
  ['Kel先住', [KelXianZhu, USED]],
  ['Kel久久', [KelJiujiu, USED]],
  ['Kel无忧', [KelWuYou, APPLIED]],
  ['Kel呼吸', [KelHuXi, HANDLING]],
  ['Kel洁士', [KelJieShi, ConsumeStatus.CHOSEN]],
]);

/**
 * A name outside the table has no renderer, and the optional call then gives undefined. The
 * comparison with `least` relies on the numbers of `ConsumeStatus` rising as a privilege
 * progresses.
 */
export function brandedState(
  item: RightsItem,
  info?: Consumption,
  versionFlag?: number,
): StateBlock | undefined {
  const [render, least = 0] = branded.get(item.itemName) ?? [];
  return info && (item.consumeStatus ?? 0) >= least ? render?.(info, versionFlag) : undefined;
}

export function upgradeDeduction({
  itemName,
  consumeStatus,
  rightConsumeDesc,
}: RightsItem): StateBlock | undefined {
  if (itemName !== 'Kel升级' || consumeStatus !== USED) return undefined;
  if (!rightConsumeDesc) return { mark: 'used', sentence: ['特权已使用'] };
  // Joins the numbers found in the text, which also removes thousands separators: "1,234.5元" gives
  // "1", "234.5" and so "1234.5".
  const amount = rightConsumeDesc.match(/\d+(\.\d+)?/g)?.join('') ?? '';
  return { mark: 'used', sentence: ['特权已使用,已抵扣', ` ${amount} `, '元'] };
}

/**
 * If several records carry the same item id, the last one wins. Empty entries in the list are
 * skipped.
 */
export const recordOf = (used: readonly Consumption[] | undefined, { itemId }: RightsItem) =>
  used?.findLast((record) => record?.itemId === itemId);

/**
 * For privileges whose application already counts as work under way.
 */
const working = (status?: number) => (status === APPLIED || status === HANDLING ? 'working' : undefined);

/** The badge on a privilege's picture. */
export function badgeOf(item: RightsItem, used?: readonly Consumption[]): Mark | undefined {
  const { itemId, consumeStatus } = item;
  const record = recordOf(used, item);
  // These items are judged by their own status and need no record, so this has to stay ahead of
  // the check for one. The next two groups go by the record's status instead.
  if ([8, 9, 40, 41, 10, 11, 16, 42, 43].includes(itemId))
    return consumeStatus === USED ? 'used' : working(consumeStatus);
  if (!record) return undefined;
  if ([13, 44].includes(itemId))
    return record.consumeStatus === USED ? 'used' : working(record.consumeStatus);
  // Unlike the groups above, these show no badge for `APPLIED`.
  if ([14, 45].includes(itemId)) {
    if (record.consumeStatus === USED) return 'used';
    return record.consumeStatus === HANDLING ? 'working' : undefined;
  }
  if (![15, 46].includes(itemId)) return undefined;
  if (!record.consumerRecordVos?.length) return 'waiting';
  // The record supplies the visits, but the status is the item's. While it is `HANDLING`, a first
  // visit with status 1 gives `working`, and other values lead back to `waiting`.
  if (consumeStatus === HANDLING) return record.consumerRecordVos[0]?.status === 1 ? 'working' : 'waiting';
  return consumeStatus === USED ? 'used' : undefined;
}
