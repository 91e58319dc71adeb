import type { PhoneOS } from '@kelvra/platform';
import { test as base, expect } from '@playwright/test';
import { bundleFile } from '../../tools/phone/buildPhones.mjs';
import { declaredCalls } from '../../tools/phone/declaredCalls.mjs';
import type { openPhone } from '../../tools/phone/openPhone.mjs';

interface PhoneOptions {
  user?: string;
  online?: boolean;
  size?: 'small';
  /** Of letters, in parts of the usual. */
  textSize?: number;
  /** Instead of a link: a bundle, and what it starts with. */
  bundle?: string;
  props?: object;
}

export interface OnPhone {
  os: PhoneOS;
  /** Opens a link, or else the home, on a phone of its own; `user` is a person of the service's seeds. */
  openPhone(link?: string, options?: PhoneOptions): ReturnType<typeof openPhone>;
}

export type Phone = Awaited<ReturnType<OnPhone['openPhone']>>;

/** A worker has one kind of phone. */
let calls: ReturnType<typeof declaredCalls> | undefined;

/** Each test runs on an Android phone and on an iPhone, and fails on what a real one would refuse. */
export const test = base.extend<OnPhone>({
  os: ['android', { option: true }],
  openPhone: async ({ os }, use, { testId }) => {
    const phones: Phone[] = [];
    calls ??= declaredCalls(os);
    const module: { openPhone: typeof openPhone } = await import(process.env.KELVRA_PHONE!);
    await use(async (link, options) => {
      const phone = await module.openPhone({
        ...options,
        os,
        link,
        world: `${testId}-${phones.length}`,
        service: process.env.KELVRA_SERVICE,
        calls,
        fileOf: (bundle: string) => bundleFile(os, bundle),
      });
      phones.push(phone);
      return phone;
    });
    for (const phone of phones) phone.close();
    expect(phones.flatMap(({ faults }) => faults)).toEqual([]);
  },
});

export { expect };
