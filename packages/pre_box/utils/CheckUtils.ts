/**
 * Judges the form alone: a 1 and ten more digits, with null and undefined read as empty text.
 */
export class CheckUtils {
  static isPhone = (text: unknown): boolean => /^1\d{10}$/.test(String(text ?? ''));
}
