import { FormatUtils } from 'pre_box';

/** The first character may be an emoji, which takes two string units. */
export const maskName = (name?: string | null): string => (name ? `${[...name][0]}**` : '');

/** 138 **** 5678 */
export function maskFriendPhone(phone?: string | number | null): string {
  const digits = String(phone ?? '');
  return digits && `${digits.slice(0, 3)} **** ${digits.slice(-4)}`;
}

/** 138****5678, and nothing for a number that is too short to hide anything of. */
export const mobileNumberFormatter = (phone?: string | null): string =>
  phone && phone.length > 7 ? FormatUtils.formatPhone(phone) : '';
