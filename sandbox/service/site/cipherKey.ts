/** The sandbox's host gives it to the client, and the site reads shared links with it. */
export const CIPHER_KEY = 'sandbox-cipher-0';
