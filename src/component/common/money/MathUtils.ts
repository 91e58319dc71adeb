import { MathUtils as FrameMathUtils } from 'pre_box';

/** Arithmetic of prices, and their texts. */
export class MathUtils extends FrameMathUtils {
  static isInteger = (value: unknown): boolean => Number.isInteger(value);

  /** The second factor is read as a whole number. */
  static multi = (a: unknown, b: unknown): number => MathUtils.parseFloat(a) * MathUtils.parseInt(b);

  /** The divisor is read as a whole number; nothing when that is 0. */
  static division(a: unknown, b: unknown): number | undefined {
    const divisor = MathUtils.parseInt(b);
    return divisor === 0 ? undefined : MathUtils.parseFloat(a) / divisor;
  }

  static trimAll = (text: unknown): string | undefined =>
    typeof text === 'string' ? text.replace(/\s/g, '') : undefined;

  /** Whether the value's text is a plain decimal, such as 12.50 or -1. */
  static isNumber(value: unknown): boolean {
    const text = String(value);
    return /^-?\d+(\.\d+)?$/.test(text) && !/^-[0.]+$/.test(text);
  }

  static format2decimal = (value: unknown): string => MathUtils.formatDecimal(value, 2);

  static formatDecimal = (value: unknown, digits?: number): string =>
    MathUtils.formatDecimalSkipInteger(value, digits, false);

  /** A fixed number of decimals, which whole numbers do without unless `skipInteger` is false. */
  static formatDecimalSkipInteger(value: unknown, digits?: number, skipInteger = true): string {
    if (!MathUtils.isNumber(value)) return '0';
    if (skipInteger && MathUtils.isInteger(value)) return String(value);
    const decimals = digits || 1;
    // Shifting the point in the text keeps halves exact: 1.005 becomes 1.01.
    return (Math.round(Number(`${value}e${decimals}`)) / 10 ** decimals).toFixed(decimals);
  }
}
