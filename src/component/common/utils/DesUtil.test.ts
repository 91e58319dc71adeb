/*
 * Checks encrypt and decrypt against fixed cipher texts for two bundles, then encrypt without a
 * key. The decoration texts are URL-encoded, so each row is decoded before it goes to decrypt; the
 * home rows hold no percent sign and pass through unchanged.
 */
import { type BundleName, setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { decrypt, encrypt } from './DesUtil';

afterEach(() => setBundleName('decoration'));

// The cipher texts were made with another library, under the key of the sandbox.
test.for<[BundleName, string, string]>([
  ['home', '13800001111', 'W5hFze8e9zeFd1olFq+rDg=='],
  ['home', '', 'gxUo1mPJuV7Xwnty1IVHVQ=='],
  ['decoration', '方案 7001', 't6GtjRyPpkFA0Qg%2FAgNz%2BA%3D%3D'],
  ['decoration', 'solution-123456', 'p%2FRupml6nJ7A%2B%2F6ev2%2B6mQ%3D%3D'],
  ['decoration', '', ''],
])('the %s bundle writes "%s" as %s', async ([bundle, text, cipherText]) => {
  await startHost({ bundle });
  expect(encrypt(text)).toBe(cipherText);
  expect(decrypt(decodeURIComponent(cipherText))).toBe(text);
});

test('without a key nothing leaves in the clear, and the log tells why', () => {
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The text must not be empty: where links are written, an empty one returns before the key is
  // looked up and would log nothing.
  expect(encrypt('13800001111')).toBe('');
  expect(warned).toHaveBeenCalledOnce();
  expect(warned.mock.calls[0][0]).toContain('cipherKey');
  warned.mockRestore();
});
