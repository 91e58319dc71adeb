import { Refusal, text } from '../endpoint';
import { type World, worldPart } from '../World';

const purposes = {
  invitation: '领取福利',
  survey: '验证身份',
  demand: '确认设计需求',
  bankCard: '绑定银行卡',
};
export type SmsKind = keyof typeof purposes;

/** A code is valid only for what it was sent for. */
export interface SmsTarget {
  mobile: string;
  kind: SmsKind;
  /** What else the code is bound to, such as a card number. */
  subject?: string;
}

export interface Sms extends SmsTarget {
  code: string;
  text: string;
  sentAt: number;
}

const VALID_MINUTES = 10;
const MAX_TRIES = 5;

/** Oldest first. */
export const smsInbox = worldPart((): Sms[] => []);
const openCodes = worldPart(() => new Map<string, { sms: Sms; triesLeft: number }>());
const keyOf = ({ mobile, kind, subject = '' }: SmsTarget) => JSON.stringify([mobile, kind, subject]);

/** Sends a new code, which replaces an earlier one for the same target. */
export function sendSms(world: World, target: SmsTarget): Sms {
  if (!/^1\d{10}$/.test(target.mobile)) throw new Refusal('手机号格式不正确');
  const code = String(100_000 + (crypto.getRandomValues(new Uint32Array(1))[0] % 900_000));
  const message = `【Kelvra】验证码${code}，用于${purposes[target.kind]}，${VALID_MINUTES}分钟内有效。`;
  const sms = { ...target, code, text: message, sentAt: Date.now() };
  smsInbox(world).push(sms);
  openCodes(world).set(keyOf(target), { sms, triesLeft: MAX_TRIES });
  return sms;
}

/** Uses the code up, or throws the refusal that the user is to read. */
export function verifySms(world: World, target: SmsTarget, code: unknown): void {
  const open = openCodes(world).get(keyOf(target));
  if (!open?.triesLeft || Date.now() - open.sms.sentAt > VALID_MINUTES * 60_000) {
    throw new Refusal('验证码已失效，请重新获取');
  }
  open.triesLeft -= 1;
  if (text(code).trim() !== open.sms.code) throw new Refusal('验证码错误');
  openCodes(world).delete(keyOf(target));
}
