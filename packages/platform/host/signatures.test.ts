/*
 * Reduces the guide's calls and the declared signatures to the same text, such as `share
 * number,string,callback`, and reports declared ones that the guide lacks.
 */
import { expect, test } from 'vitest';
import guide from '../../../docs/host.md?raw';
import { signatures } from './signatures';

const unneeded = guide.split('### Not needed')[1];
const kindOf = (argument: string) => (argument === 'cb' ? 'callback' : argument.split(': ')[1]);
const shown = new Set(
  [...guide.matchAll(/(\w+)\(([^)]*)\)/g)].map(
    ([, name, list]) => `${name} ${list ? list.split(', ').map(kindOf) : ''}`,
  ),
);

test('the guide for the host shows what each native method takes', () => {
  // An entry split by phone yields one text per phone, so the guide must show both `deleteMessage
  // string` and `deleteMessage string,string?`.
  const declared = Object.values(signatures)
    .flatMap((module) => Object.entries<readonly string[] | object>(module))
    .filter(([name]) => !unneeded.split('## ')[0].includes(`\`${name}\``))
    .flatMap(([name, kinds]) =>
      (Array.isArray(kinds) ? [kinds] : Object.values(kinds)).map((list) => `${name} ${list}`),
    );
  expect(declared.filter((signature) => !shown.has(signature))).toEqual([]);
});
