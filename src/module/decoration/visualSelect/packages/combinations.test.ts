import { expect, test } from 'vitest';
import { chooseScheme } from './combinations';

const chosen = { hardBase: 100, hardUpgrade: 201, softBase: 300, softUpgrade: 400 };

test.each([
  ['the same hard package keeps its upgrade', [0, 0, 100], {}],
  ['another hard package drops it', [0, 0, 101], { hardBase: 101, hardUpgrade: undefined }],
  ['the same upgrade is taken back', [0, 1, 201], { hardUpgrade: undefined }],
  [
    'the same soft package goes with its upgrade',
    [1, 0, 300],
    { softBase: undefined, softUpgrade: undefined },
  ],
  ['an unknown type changes nothing', [7, 0, 1], {}],
])('%s', (_, [setType, setLevel, setId], changes) => {
  expect(chooseScheme(chosen, { setType, setLevel, setId })).toEqual({ ...chosen, ...changes });
});

test('a soft upgrade needs a soft package', () => {
  expect(chooseScheme({ hardBase: 100 }, { setType: 1, setLevel: 1, setId: 400 })).toBeUndefined();
});
