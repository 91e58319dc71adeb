/*
 * Checks what reaches the log: `redact` must remove secrets from objects, addresses, nested JSON
 * and errors, yet leave harmless values readable, and `writeLine` must neither throw nor do
 * needless work.
 */
import { expect, test, vi } from 'vitest';
import { Logger } from './Logger';
import { silenceConsole, writeLine } from './log';
import { redact } from './redact';

const secrets = /SECRET|13800001111/;

// Each value also carries 0571, which must survive; otherwise a `redact` that wiped everything
// would pass. The error is read as text, since as JSON it would be just "{}".
test.each([
  [{ accessToken: 'SECRET', user: { password: 'SECRET', sessionId: 'SECRET' }, cityCode: '0571' }],
  [{ mobileNum: '13800001111', cityCode: '0571' }],
  ['rn://im/chat?token=SECRET%2BSECRET&cityCode=0571'],
  ['https://m.example/luckDraw/luckDrawIndex?userKey=SECRET&cityCode=0571'],
  ['rn://im/chat?jsonObj=%7B%22accessToken%22%3A%22SECRET%22%7D&cityCode=0571'],
  [JSON.stringify({ accessToken: 'SECRET,SECRET', phone: 13800001111, cityCode: '0571' })],
  [{ data: JSON.stringify({ token: 'SECRET', tel: '+8613800001111' }), cityCode: '0571' }],
  [{ cardNo: 'SECRET', idNo: 'SECRET', cardNumber: 'SECRET', applyerIdNum: 'SECRET', cityCode: '0571' }],
  [JSON.stringify({ bankList: [{ completeBankCard: 'SECRET', idCard: 'SECRET' }], cityCode: '0571' })],
  [new Error('Authorization: SECRET for cityCode 0571')],
])('%j is logged without its secrets', (value) => {
  const text = redact(value);
  expect(text).not.toMatch(secrets);
  expect(text).toContain('0571');
});

test('what only looks like a secret stays', () => {
  // The 13 and 14 digits are too long for a phone number, which may have no digit after its last
  // four. In "tokens" the "s" stands between the secret name and the colon, so the pair doesn't
  // match.
  const text = '{"startTime":1735200000000,"orderId":13800001111222,"tokens":3}';
  expect(redact(text)).toBe(text);
});

test('a line that cannot be built is dropped', () => {
  const write = vi.spyOn(console, 'log').mockImplementation(() => {});
  Logger.log('NetUtil:', 'ok');
  // An object without a prototype has no `toString`, so building the line throws inside
  // `writeLine`, which swallows the error.
  Logger.log('NetUtil:', Object.create(null));
  expect(write.mock.calls).toEqual([['NetUtil:===>ok']]);
});

test('a line for a silenced level is not even built', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const line = vi.fn(() => '');
  writeLine('warn', line);
  // Replaces the mock with the function that `writeLine` recognises, so the second call returns
  // before it builds the line.
  silenceConsole(['warn']);
  writeLine('warn', line);
  expect(line).toHaveBeenCalledOnce();
});
