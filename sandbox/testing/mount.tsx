import { DialogLayer } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { onTestFinished, vi } from 'vitest';
import { page } from 'vitest/browser';

/** Mounts a view over the whole test page until the test ends. `store` is the bundle's, for a view that reads it. */
export function mount(view: ReactNode, store?: object) {
  const place = document.body.appendChild(document.createElement('div'));
  place.style.cssText = 'display: flex; position: fixed; inset: 0';
  const root = createRoot(place);
  const draw = (next: ReactNode) =>
    flushSync(() => {
      const view = <DialogLayer style={{ flexDirection: 'row' }}>{next}</DialogLayer>;
      root.render(store ? <Provider store={store as never}>{view}</Provider> : view);
    });
  draw(view);
  onTestFinished(() => {
    root.unmount();
    place.remove();
  });
  return { draw };
}

const spareRoot = createRoot(document.createElement('div'));
let spareRenders = 0;

/** React runs the pending effects of all roots before it renders any of them. */
function flushEffects(): void {
  spareRenders += 1;
  flushSync(() => spareRoot.render(spareRenders));
}

/** Presses the element named `name`; the result is rendered when this returns. */
export function press(name: string, role: 'button' | 'checkbox' = 'button'): void {
  const target = page.getByRole(role, { name, exact: true }).element() as HTMLElement;
  // A button takes its newest handler in an effect, which may still be pending when its text has changed.
  flushEffects();
  flushSync(() => target.click());
}

/** Advances the fake clock and flushes the resulting renders. */
export function wait(ms: number): void {
  flushSync(() => {
    vi.advanceTimersByTime(ms);
  });
}

/** Presses, and lets the button's guard against a second press run out at once. */
export function pressUnguarded(name: string): void {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  press(name);
  wait(2000);
  vi.useRealTimers();
}
