/*
 * Scrolls the bench page's own list, without the phone, and checks that the last row is reached
 * with no slow frame.
 */
import { expect, scene } from '../scene';

scene("1,000 rows scroll evenly in the kit's list", async ({ page, bench }) => {
  await page.setViewportSize({ width: 375, height: 812 });
  await page.goto('/bench.html#rows');
  const { over50ms } = await bench.scrollToEnd(page.getByText('第1行', { exact: true }));
  await expect(page.getByText('第1000行')).toBeVisible();
  expect(over50ms).toBe(0);
});
