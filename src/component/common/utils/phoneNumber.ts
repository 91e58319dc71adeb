import { FormatUtils } from 'pre_box';

/** 138****5678; a shorter number hides less, one of up to 5 characters nothing. */
export function maskPhone(phone: string): string {
  if (phone.length > 9) return FormatUtils.formatPhone(phone);
  return phone.length > 5 ? `${phone.slice(0, 3)}**${phone.slice(5)}` : phone;
}

/** The user's own number as they see it; what is no mobile number stays as it is. */
export const getPhoneNumber = (phone: string): string =>
  /^\d{11}$/.test(phone) ? FormatUtils.formatPhone(phone) : phone;
