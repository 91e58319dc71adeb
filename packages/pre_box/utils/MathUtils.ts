type Amount = number | string | null | undefined;

const decimals = (value: Amount): number =>
  /^-?\d*\.(\d+)$/.exec(String(value ?? '').trim())?.[1]?.length ?? 0;

/** Arithmetic of prices, which arrive as numbers and as texts. */
export class MathUtils {
  /** The exact sum: 0.1 and 0.2 give 0.3. */
  static add(a: Amount, b: Amount): number {
    const scale = 10 ** Math.max(decimals(a), decimals(b));
    const [x, y] = [Number(a ?? 0) * scale, Number(b ?? 0) * scale];
    // Whole numbers are left alone: among them are those in exponent form.
    return scale === 1 ? x + y : (Math.round(x) + Math.round(y)) / scale;
  }

  static minus = (a: Amount, b: Amount): number => MathUtils.add(a, -Number(b ?? 0));
  // biome-ignore lint/correctness/useParseIntRadix: texts with 0x are hexadecimal
  static parseInt = (value: unknown): number => Number.parseInt(String(value));
  static parseFloat = (value: unknown): number => Number.parseFloat(String(value));
  static parseStrToNumber = MathUtils.parseFloat;

  /** A number with at most two decimals. */
  static roundNumber(value: Amount): number {
    const number = Number(value) || 0;
    // Shifting the point in the text keeps halves exact: 10.075 is 10.08, not 10.07.
    const shifted = Number(`${Math.abs(number)}e2`) || Math.abs(number) * 100;
    return (Math.sign(number) * Math.round(shifted)) / 100;
  }

  /** Whether a "+" stands before this price difference. */
  static checkRate = (value: Amount): boolean => Number(value) > 0;

  /** The price difference as text; its sign is written by the caller. */
  static getFloatStr = (value: Amount): string => String(Math.abs(MathUtils.roundNumber(value)));
}
