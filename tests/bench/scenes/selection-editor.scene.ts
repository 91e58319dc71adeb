/*
 * Compares how long a tap on a checkbox takes to show its new total in the full solution and in a
 * cut-down one. Both runs go through the same function, which starts the page anew and so picks up
 * the solution that is served at that time.
 */
import { expect, median, scene } from '../scene';

const DETAIL = '/solutionVersion/querySolutionVersionDetail';
const open = 'rn://decoration/DecorateSelectionPage?programId=3401';

interface Space {
  spaceUsageId: number;
  hardItemList: object[];
  optionalSoftResponseList: object[];
}

/** The whole house and three rooms of ten items. */
const smallSolution = (solution: { spaceDesignList: Space[] }) => ({
  ...solution,
  spaceDesignList: solution.spaceDesignList.slice(0, 4).map((space) => ({
    ...space,
    optionalSoftResponseList: space.optionalSoftResponseList.slice(0, 10 - space.hardItemList.length),
  })),
});

scene('from a tap to the new total takes no longer in a large solution', async ({ phone, bench }) => {
  async function tapToTotal(): Promise<number> {
    await phone.start({ open });
    const app = phone.bundle('decoration');
    const box = app.getByRole('checkbox', { name: '吊顶' });
    const bar = app.getByRole('button', { name: /元 选配明细$/ });
    const totalAfterTap = async () => {
      // Must be read before the click, since the wait below ends when the text differs from it.
      const before = await bar.innerText();
      await box.click();
      await expect(bar).not.toHaveText(before, { useInnerText: true });
      return (await bar.innerText()).split('\n')[0];
    };
    // Two taps bring the box back to where it was, so the totals alternate: even taps lead to the
    // first, odd ones to the second.
    const totals = [await totalAfterTap(), await totalAfterTap()];
    const times = [];
    for (let tap = 0; tap < 10; tap++) times.push(await bench.tapToText(box, totals[tap % 2]));
    return median(times);
  }

  const large = await tapToTotal();
  // The large run has to come before this, as later starts get the small solution. With a small
  // median of 10 ms, the limit below is 1.5 frames, or 25 ms.
  await bench.rewrite(DETAIL, smallSolution);
  // Times below one frame differ only by where in the frame the tap fell.
  expect(large).toBeLessThanOrEqual(1.5 * Math.max(await tapToTotal(), 1000 / 60));
});
