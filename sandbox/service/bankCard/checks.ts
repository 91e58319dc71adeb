/*
 * Decides whether a bank card may be bound and to whom: the number must belong to a supported
 * debit card, and the holder's name and ID number must match what the world knows of the user. The
 * expected name comes from the user's houses, the expected ID number from the table in banks. A
 * failed check throws a Refusal whose text is meant for the user, so callers need not look at a
 * result.
 */
import type { User } from '../account/people';
import { type Call, Refusal, text } from '../endpoint';
import { housesOf, NO_NAME } from '../house/houses';
import type { World } from '../World';
import { type Bank, banks, idNumbers } from './banks';

const CREDIT_CARD = /^(4|5|6225)/;

export function bankOf(cardNumber: unknown): Bank {
  const number = text(cardNumber);
  if (!/^\d{16,19}$/.test(number)) throw new Refusal('银行卡号有误，请核对后重新输入');
  if (CREDIT_CARD.test(number)) throw new Refusal('暂不支持信用卡，请使用借记卡');
  // The first bank in the list whose prefix fits is taken, so if two prefixes overlap their order
  // decides.
  const bank = banks.find(({ prefix }) => number.startsWith(prefix));
  if (!bank) throw new Refusal('暂不支持该银行的银行卡');
  return bank;
}

/** The name that a card must bear: that of the contract. Empty without a house. */
export function holderName(call: Call): string {
  const houses = housesOf(call);
  const named = houses.find(({ customerName }) => customerName !== NO_NAME);
  return named?.customerName ?? (houses.length ? call.user.nickName : '');
}

export function idNumberOf(world: World, user: User): string | undefined {
  // idNumbers is keyed like world.people, so the user's id is first turned back into that key.
  const [person = ''] = Object.entries(world.people).find(([, { id }]) => id === user.id) ?? [];
  return idNumbers[person];
}

export function checkName(call: Call, name: unknown): void {
  if (!text(name) || text(name).trim() !== holderName(call)) {
    throw new Refusal('持卡人姓名与Tavora订单客户姓名不一致');
  }
}

export function checkIdNumber({ world, user }: Call, idNumber: unknown): void {
  const given = text(idNumber).toUpperCase();
  // Where idNumbers has no entry for the user, the given number is compared with itself and the
  // format alone decides: 15 digits, or 17 and a digit or X. A lower-case x was raised above.
  if (!/^(\d{15}|\d{17}[\dX])$/.test(given) || given !== (idNumberOf(world, user) ?? given)) {
    throw new Refusal('身份证号与银行预留信息不一致');
  }
}
