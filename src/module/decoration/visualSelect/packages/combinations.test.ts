/*
 * Checks the rules for choosing packages and the prices of their combinations. The rules are
 * tested on plain objects. The price test starts the host, asks for the solution behind each entry
 * of the solution table and compares its total with the prices in the catalogue, so a change to
 * either side alone makes it fail.
 */
import { plans } from '@sandbox/service/house/plans';
import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { sum } from '@/component/common/money/sum';
import { ask } from '@/services';
import { solutionCalls } from '../../decorate/api/solutionCalls';
import { chooseScheme } from './combinations';
import { PackageCatalogue } from './PackageCatalogue';
import { packageSolutionTable } from './packageSolutionTable';

/**
 * All four slots are filled, so a case also shows which slots it must leave alone.
 */
const chosen = { hardBase: 100, hardUpgrade: 201, softBase: 300, softUpgrade: 400 };

// A case lists just the slots that differ from the chosen ids. An undefined slot counts as equal
// to a missing one in toEqual.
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

// A refusal is undefined, unlike the unchanged ids that an unknown type returns.
test('a soft upgrade needs a soft package', () => {
  expect(chooseScheme({ hardBase: 100 }, { setType: 1, setLevel: 1, setId: 400 })).toBeUndefined();
});

test('every package adds its offered price to each home that it is part of', async () => {
  await startHost();
  const offers = Object.values(PackageCatalogue).flat();
  // Reads the digits before the unit, so '935元/m²' gives 935. An id that isn't in the catalogue
  // gives NaN, which no real price matches.
  const offered = (id: string) =>
    Number.parseInt(offers.find(({ setId }) => String(setId) === id)?.price ?? '', 10);
  const homes = await Promise.all(
    [...packageSolutionTable].map(async ([packages, ids]) => {
      const home = await ask(solutionCalls.querySolutionDetail, ids);
      return [packages, home.solutionTotalSalePrice ?? 0] as const;
    }),
  );
  // Lets the loop find the price of a base package on its own, which has to be subtracted from its
  // combinations.
  const prices = new Map(homes);

  // For '100+201' the base is 100: its own total divided by the area must round to 935, and the
  // rest of the combined total must be 3139, the price of 201. For '100' alone the rest is 0.
  for (const [packages, price] of homes) {
    const [base, ...others] = packages.split('+');
    const basePrice = prices.get(base) ?? 0;
    // A base package is offered by the square metre.
    const shown = [Math.round(basePrice / plans.classic.area), price - basePrice];
    // The ids stand on both sides so that a failure names the combination.
    expect([packages, ...shown]).toEqual([packages, offered(base), sum(others.map(offered))]);
  }
});
