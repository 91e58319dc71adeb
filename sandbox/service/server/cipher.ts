/**
 * How private requests travel between the host application and the service: AES-GCM with a fresh IV before each
 * text, signed with HMAC-SHA-256, everything in base64. Runs in browsers and in Node.
 */
export interface RequestCipher {
  encrypt(text: string): Promise<string>;
  decrypt(text: string): Promise<string>;
  sign(text: string): Promise<string>;
}

/**
 * encrypt puts this many bytes in front and decrypt cuts them off again, so both must use the same
 * length.
 */
const START_BYTES = 12;

export function requestCipher(key: string): RequestCipher {
  // The three methods await this one promise, so the keys are derived once per cipher.
  const keys = makeKeys(key);
  return {
    async encrypt(text) {
      const iv = crypto.getRandomValues(new Uint8Array(START_BYTES));
      const { cipher } = await keys;
      const body = await crypto.subtle.encrypt(
        { name: 'AES-GCM', iv },
        cipher,
        new TextEncoder().encode(text),
      );
      // GCM appends a 16-byte tag: 5 bytes of text become 12 + 5 + 16 = 33 bytes, or 44 letters of
      // base64.
      return toBase64(new Uint8Array([...iv, ...new Uint8Array(body)]));
    },
    async decrypt(text) {
      const bytes = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
      const { cipher } = await keys;
      const iv = bytes.slice(0, START_BYTES);
      // Rejects when the key differs or the text was altered, because GCM verifies its tag.
      const body = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, cipher, bytes.slice(START_BYTES));
      return new TextDecoder().decode(body);
    },
    async sign(text) {
      const { signature } = await keys;
      const bytes = await crypto.subtle.sign('HMAC', signature, new TextEncoder().encode(text));
      return toBase64(new Uint8Array(bytes));
    },
  };
}

async function makeKeys(key: string) {
  // The prefix gives each use its own 32-byte key from one string, so encryption and signature
  // share none.
  const digest = async (use: string) =>
    crypto.subtle.digest('SHA-256', new TextEncoder().encode(`${use}:${key}`));
  return {
    cipher: await crypto.subtle.importKey('raw', await digest('cipher'), 'AES-GCM', false, [
      'encrypt',
      'decrypt',
    ]),
    signature: await crypto.subtle.importKey(
      'raw',
      await digest('signature'),
      { name: 'HMAC', hash: 'SHA-256' },
      false,
      ['sign'],
    ),
  };
}

function toBase64(bytes: Uint8Array) {
  let letters = '';
  // Spreading a long array into one call could exceed the engine's argument limit.
  for (const byte of bytes) letters += String.fromCharCode(byte);
  return btoa(letters);
}
