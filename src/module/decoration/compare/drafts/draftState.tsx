/*
 * Turns a draft's sign status into its label, icon and icon width, draws that icon as a badge, and
 * formats totals in 元. The badge gets all three from the same mapping, so its picture and spoken
 * label always agree.
 */
import { PreDimens } from 'pre_box';
import { Image } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { DraftContrastImages } from '../DraftContrastImages';
import { SignStatus } from './types';

const { p32, p80, p120, p160 } = PreDimens;

export function draftStateOf(status?: number) {
  if (status === SignStatus.signed)
    return { label: '合同签约方案', icon: DraftContrastImages.sign_icon, width: p160 };
  if (status === SignStatus.history)
    return { label: '历史签约', icon: DraftContrastImages.history_icon, width: p120 };
  // Also reached when the status is undefined or some other number.
  return { label: '草稿', icon: DraftContrastImages.draft_icon, width: p80 };
}

export function DraftStateBadge({ status }: { status?: number }) {
  const { label, icon, width } = draftStateOf(status);
  return <Image aria-label={label} source={icon} style={{ width, height: p32 }} />;
}

export const totalText = (totalPrice?: number) => amount(totalPrice, { grouped: true, unit: '元' });
