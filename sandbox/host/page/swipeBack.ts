/** Pixels from the left edge in which the movement must start. */
const EDGE = 50;

/** On an iPhone, a movement from the left edge closes a page of the host, as the bundles do it with theirs. */
export function swipeBack(page: HTMLElement, close: () => void): void {
  let start: PointerEvent | undefined;
  page.addEventListener('pointerdown', (event) => {
    start = event.clientX - page.getBoundingClientRect().left < EDGE ? event : undefined;
  });
  page.addEventListener('pointerup', (event) => {
    if (!start) return;
    const [across, along] = [event.clientX - start.clientX, event.clientY - start.clientY];
    start = undefined;
    if (across > page.getBoundingClientRect().width / 3 && across > 1.5 * Math.abs(along)) close();
  });
}
