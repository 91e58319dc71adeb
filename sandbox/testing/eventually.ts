import { expect, vi } from 'vitest';

/** Waits until the check holds, however busy the machine is: only a check that never holds takes the whole time. */
export const eventually = <T>(check: () => T | Promise<T>): Promise<T> => vi.waitFor(check, 30_000);

const pageText = () => document.body.textContent;

/** Waits until the page shows the text. */
export const shows = (text: string) => eventually(() => expect(pageText()).toContain(text));
export const hides = (text: string) => eventually(() => expect(pageText()).not.toContain(text));
