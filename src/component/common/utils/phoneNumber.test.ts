/*
 * Compares two phone formats on the same inputs: eleven digits give one result, while 1234567
 * becomes 123**67 for strangers and stays whole for its owner.
 */
import { expect, test } from 'vitest';
import { getPhoneNumber, maskPhone } from './phoneNumber';

test.each([
  ['13812345678', '138****5678', '138****5678'],
  ['138123456789', '138****56789', '138123456789'],
  ['1381234567', '138****567', '1381234567'],
  ['138-1234-56', '138****4-56', '138-1234-56'],
  ['1234567', '123**67', '1234567'],
  ['12345', '12345', '12345'],
  ['', '', ''],
])('%s is %s for strangers and %s for its owner', (phone, masked, shown) => {
  expect([maskPhone(phone), getPhoneNumber(phone)]).toEqual([masked, shown]);
});
