/**
 * Masks by position without checking for digits; seven characters or fewer end in the asterisks.
 */
export class FormatUtils {
  /** 13800001111 becomes 138****1111. */
  static formatPhone(phone: string): string {
    return `${phone.slice(0, 3)}****${phone.slice(7, 18)}`;
  }
}
