import { MathUtils } from './MathUtils';

export interface AmountFormat {
  /** A fixed number of decimals. Without it the amount keeps its own, two at most. */
  decimals?: 1 | 2;
  /** Whole amounts get the decimals too: "99.00". */
  padsWhole?: boolean;
  /** Commas between the thousands. */
  grouped?: boolean;
  /** By default only "-" is written. "nonZero" adds "+" above 0, "always" also at 0. */
  sign?: 'nonZero' | 'always' | 'never';
  /** Between the sign and the digits, such as "¥". */
  prefix?: string;
  unit?: string;
  /** The whole text for 0. */
  zero?: string;
  /** The whole text for what is no number; empty unless given, so a missing price never reads as free. */
  missing?: string;
}

function signOf(value: number, sign: AmountFormat['sign']): string {
  if (sign === 'never') return '';
  if (value < 0) return '-';
  return sign === 'always' || (sign === 'nonZero' && value > 0) ? '+' : '';
}

/** The text of a price or a price difference: `amount(1200, { sign: 'always', grouped: true, unit: '元' })`. */
export function amount(value: number | string | null | undefined, format: AmountFormat = {}): string {
  const { decimals, padsWhole, grouped, sign, prefix = '', unit = '', zero, missing = '' } = format;
  const number = String(value ?? '').trim() ? Number(value) : Number.NaN;
  if (!Number.isFinite(number)) return missing;
  // Sums of prices carry noise behind the cents.
  const exact = Number(number.toFixed(6));
  const rounded = MathUtils.formatDecimalSkipInteger(exact, decimals ?? 2, !padsWhole);
  // What rounds to 0 counts as 0: there is no "-0.0".
  const shown = Number(rounded);
  const digits = (decimals ? rounded : String(shown)).replace('-', '');
  if (shown === 0 && zero !== undefined) return zero;
  return `${signOf(shown, sign)}${prefix}${grouped ? groupThousands(digits) : digits}${unit}`;
}

export const groupThousands = (digits: string): string =>
  digits.replace(/^-?\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));
