import { setting } from '@kelvra/platform';
import AES from 'crypto-js/aes';
import Utf8 from 'crypto-js/enc-utf8';
import ECB from 'crypto-js/mode-ecb';
import TripleDES from 'crypto-js/tripledes';
import { warn } from 'pre_box';
import { bundleTraits } from '../../bundleTraits';

const isForLinks = () => bundleTraits().encryptsForLinks;

/** Undefined when there is nothing to do: an empty text stays empty in a link. */
function chooseCipher(text: string) {
  if (isForLinks() && !text) return undefined;
  const key = setting('cipherKey');
  if (!key) {
    warn('The setting "cipherKey" is missing: texts are neither enciphered nor deciphered.');
    return undefined;
  }
  // Links have an older cipher. With a key of eight bytes, triple DES is plain DES.
  return isForLinks()
    ? { method: TripleDES, key: Utf8.parse(key.slice(0, 8)) }
    : { method: AES, key: Utf8.parse(key) };
}

/** Base64 text, encoded for a URL where it goes into links. Empty without the build's key. */
export function encrypt(text = ''): string {
  const cipher = chooseCipher(text);
  if (!cipher) return '';
  const base64 = cipher.method.encrypt(text, cipher.key, { mode: ECB }).toString();
  return isForLinks() ? encodeURIComponent(base64) : base64;
}

/** Takes plain Base64, which the value of a link becomes when it is decoded. */
export function decrypt(base64 = ''): string {
  const cipher = chooseCipher(base64);
  return cipher ? cipher.method.decrypt(base64, cipher.key, { mode: ECB }).toString(Utf8) : '';
}
