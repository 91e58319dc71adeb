const TIME = 260;

/** A page comes in from the right, or leaves there. */
export async function slide(element: HTMLElement, way: 'in' | 'out'): Promise<void> {
  const outside = { transform: 'translateX(100%)' };
  const inside = { transform: 'none' };
  const steps = way === 'in' ? [outside, inside] : [inside, outside];
  element.animate(steps, {
    duration: TIME,
    easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    fill: way === 'out' ? 'forwards' : 'none',
  });
  // A timer instead of the animation's end, which never comes in a hidden tab.
  await new Promise((resolve) => setTimeout(resolve, TIME));
}
