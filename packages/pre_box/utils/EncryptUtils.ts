/*
 * Wraps crypto-js, which reads text and key as UTF-8; `toString` without an encoder gives the
 * hexadecimal form.
 */
import HmacSHA256 from 'crypto-js/hmac-sha256';
import SHA256 from 'crypto-js/sha256';

/** Digests as lower-case hexadecimal text. */
export class EncryptUtils {
  static sha256 = (text: string): string => SHA256(text).toString();
  static sign = (text: string, key: string): string => HmacSHA256(text, key).toString();
}
