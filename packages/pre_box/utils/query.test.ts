/*
 * Fixes how addresses are read and extended as plain text, with nothing decoded or encoded on the
 * way.
 */
import { expect, test } from 'vitest';
import { addQuery, rawParam, readQuery } from './query';

// "flag" has no "=" and is dropped, "=c=1" loses its leading "=", and "?a=1" gives nothing because
// no address stands before the "?".
test.each([
  ['rn://decoration/OrderList?solutionId=12&orderId=34', { solutionId: '12', orderId: '34' }],
  ['rn://life/A?flag&a=x=y&b=&=c=1', { a: 'x=y', b: '', c: '1' }],
  ['rn://life/A?x=1&x=a%2Fb', { x: 'a%2Fb' }],
  ['rn://life/A?next=rn://life/B?c=1&d=2', { next: 'rn://life/B', c: '1', d: '2' }],
  ['rn://life/A?', {}],
  ['?a=1', {}],
  ['rn://life/A', {}],
])('reads the query of %s', (url, params) => {
  expect(readQuery(url, { splitAtQuestion: true })).toEqual(params);
});

test('a further "?" belongs to the value unless it is to split', () => {
  expect(readQuery('rn://mall/Home?a=1?b=2')).toEqual({ a: '1?b=2' });
});

// Unlike `readQuery`, `rawParam` cuts a value at its second "=" and looks no further than the
// second "?".
test.each([
  ['a?x=1=2', '1'],
  ['a?b=1&x=%20', '%20'],
  ['a?x', undefined],
  ['a?b=1?x=2', undefined],
  ['x=1', undefined],
])('x of %s is %s', (text, value) => {
  expect(rawParam(text, 'x')).toBe(value);
});

test('values are joined to what an address has already', () => {
  // Undefined is left out, but empty text still writes "orderId=".
  const values = { token: 'a=b', none: undefined, orderId: '', isThird: true };
  expect(addQuery('rn://user/Page', values)).toBe('rn://user/Page?token=a=b&orderId=&isThird=true');
  expect(addQuery('rn://user/Page?a=1', { b: 2 })).toBe('rn://user/Page?a=1&b=2');
});
