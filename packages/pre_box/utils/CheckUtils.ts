export class CheckUtils {
  /** Whether the text is a mobile phone number. */
  static isPhone = (text: unknown): boolean => /^1\d{10}$/.test(String(text ?? ''));
}
