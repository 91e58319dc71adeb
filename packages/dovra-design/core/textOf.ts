/** Server messages reach the toasts unchecked; anything but a text counts as none. */
export const textOf = (message: unknown): string => (typeof message === 'string' ? message.trim() : '');
