/** Whether a text may be opened as a web page: a script or file address would run as part of the app. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\//i.test(address);
