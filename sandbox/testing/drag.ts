const steps = 6;
const nextFrame = () => new Promise(requestAnimationFrame);

/** Drags the mouse from the middle of an element, or from that far right, so many points across and down. */
export async function drag(element: Element, across: number, down: number, from?: number): Promise<void> {
  const box = element.getBoundingClientRect();
  const start = from ?? box.x + box.width / 2;
  const send = (type: string, part: number) =>
    element.dispatchEvent(
      new MouseEvent(type, {
        bubbles: true,
        cancelable: true,
        buttons: type === 'mouseup' ? 0 : 1,
        clientX: start + across * part,
        clientY: box.y + box.height / 2 + down * part,
      }),
    );
  send('mousedown', 0);
  for (let step = 1; step <= steps; step++) {
    await nextFrame();
    send('mousemove', step / steps);
  }
  // Pausing before the release avoids momentum.
  await new Promise((resolve) => setTimeout(resolve, 60));
  send('mouseup', 1);
  send('click', 1);
  await nextFrame();
}
