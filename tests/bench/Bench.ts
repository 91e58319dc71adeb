import type { Locator, Page } from '@playwright/test';

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1];

/** `count` items made from the given ones in turn; `change` gives each what must differ, such as its id. */
export const repeat = <Item>(items: Item[], count: number, change: (index: number) => Partial<Item>) =>
  Array.from({ length: count }, (_, index) => ({ ...items[index % items.length], ...change(index) }));

/** Measurements for scenes. Each prints its figures and returns them. */
export class Bench {
  constructor(private readonly page: Page) {}

  report<Figures extends object>(title: string, figures: Figures): Figures {
    console.table({ [title]: figures });
    return figures;
  }

  /** From now on, replaces the payload (`obj`) of the service's responses to a path, and fields `beside` it. */
  async rewrite<Payload>(
    path: string,
    change: (payload: Payload, body: Record<string, unknown>) => Payload,
    beside: object = {},
  ) {
    await this.page.route(
      (url) => url.pathname.endsWith(`/api${path}`),
      async (route) => {
        const envelope = await (await route.fetch()).json();
        const obj = change(envelope.obj, route.request().postDataJSON() ?? {});
        await route.fulfill({ json: { ...envelope, ...beside, obj } });
      },
    );
  }

  /**
   * Scrolls the vertical list around `inside` by `step` pixels a frame, until it has stopped growing at its end.
   * `cells` is a CSS selector; without it, all elements in the list count.
   */
  async scrollToEnd(inside: Locator, { cells = '*', step = 100 } = {}) {
    await inside.first().waitFor();
    // A person looks before scrolling, and in that pause the bundles load their deferred libraries.
    await this.page.waitForTimeout(3000);
    const frames = await inside.first().evaluate(
      async (start, { cells, step }) => {
        const scrolls = (element: Element) =>
          /auto|scroll/.test(getComputedStyle(element).overflowY) &&
          element.scrollHeight > element.clientHeight;
        let list: Element | null = start;
        while (list && !scrolls(list)) list = list.parentElement;
        if (!list) throw new Error('Nothing around this element scrolls');

        const frames: { ms: number; mounted: number; top: number }[] = [];
        let last = await new Promise(requestAnimationFrame);
        // At the end of a paged list, its next page may still be on the way.
        for (let lastMove = last; last - lastMove < 2000; ) {
          const before: number = list.scrollTop;
          list.scrollTop += step;
          const now = await new Promise(requestAnimationFrame);
          if (list.scrollTop > before) lastMove = now;
          frames.push({ ms: now - last, mounted: list.querySelectorAll(cells).length, top: list.scrollTop });
          last = now;
        }
        return frames;
      },
      { cells, step },
    );
    const pixels = Math.round(frames.at(-1)!.top);
    const mostMounted = (part: typeof frames) => Math.max(0, ...part.map(({ mounted }) => mounted));
    return this.report('scroll', {
      pixels,
      frames: frames.length,
      over50ms: frames.filter(({ ms }) => ms > 50).length,
      longestMs: Math.round(Math.max(...frames.map(({ ms }) => ms))),
      mountedInFirstHalf: mostMounted(frames.filter(({ top }) => top <= pixels / 2)),
      mountedInSecondHalf: mostMounted(frames.filter(({ top }) => top > pixels / 2)),
    });
  }

  /** Milliseconds from the release of a tap to the frame in which `text` has appeared in the same bundle. */
  async tapToText(target: Locator, text: string): Promise<number> {
    const watch = await target.evaluateHandle((_target, text) => {
      const isShown = () => document.body.textContent?.includes(text);
      if (isShown()) throw new Error(`"${text}" is there before the tap`);
      const measure = async () => {
        const tap = await new Promise<Event>((resolve) =>
          window.addEventListener('pointerup', resolve, { capture: true, once: true }),
        );
        do await new Promise(requestAnimationFrame);
        while (!isShown() && performance.now() - tap.timeStamp < 60_000);
        if (!isShown()) throw new Error(`"${text}" never appeared`);
        return performance.now() - tap.timeStamp;
      };
      return { ms: measure() };
    }, text);
    await target.click();
    return this.report(`tap to "${text}"`, { ms: Math.round(await watch.evaluate(({ ms }) => ms)) }).ms;
  }

  /** Component renders and DOM mutations during `action`, inside the region's elements and elsewhere in their bundle. */
  async countRenders(region: Locator, action: () => Promise<unknown>) {
    const elements = await region.elementHandles();
    const watch = await region.first().evaluateHandle((_first, elements) => {
      const counts = { rendersInside: 0, rendersOutside: 0, mutationsInside: 0, mutationsOutside: 0 };
      const side = (node: Node) =>
        elements.some((element) => element.contains(node)) ? 'Inside' : 'Outside';
      const observer = new MutationObserver((records) => {
        for (const { target } of records) counts[`mutations${side(target)}`] += 1;
      });
      observer.observe(document.body, {
        subtree: true,
        childList: true,
        attributes: true,
        characterData: true,
      });
      window.probe.onRender = (element) => {
        counts[`renders${side(element)}`] += 1;
      };
      return () => {
        observer.disconnect();
        window.probe.onRender = undefined;
        return counts;
      };
    }, elements);
    await action();
    return this.report('renders', await watch.evaluate((stop) => stop()));
  }

  /** What stays behind after so many rounds, compared with the state after a few that load and compile the code. */
  async leftAfter(rounds: number, round: (index: number) => Promise<unknown>) {
    const warmUp = Math.ceil(rounds / 5);
    const runUntil = async (end: number, begin = 0) => {
      for (let index = begin; index < end; index += 1) {
        await round(index);
        // Buttons ignore a second press that follows too soon.
        await this.page.waitForTimeout(1000);
      }
    };
    await runUntil(warmUp);
    const before = await this.held();
    await runUntil(warmUp + rounds, warmUp);
    const after = await this.held();
    return this.report(`after ${rounds} rounds`, {
      heapRatio: Number((after.heap / before.heap).toFixed(2)),
      timers: after.timers - before.timers,
      domListeners: after.listeners - before.listeners,
    });
  }

  private async held() {
    // Transitions and toasts end first.
    await this.page.waitForTimeout(3000);
    const session = await this.page.context().newCDPSession(this.page);
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    const { jsEventListeners } = await session.send('Memory.getDOMCounters');
    await session.detach();
    const bundles = this.page.mainFrame().childFrames();
    const timers = await Promise.all(bundles.map((frame) => frame.evaluate(() => window.probe.timers.size)));
    return {
      heap: usedSize,
      listeners: jsEventListeners,
      timers: timers.reduce((sum, count) => sum + count, 0),
    };
  }
}
