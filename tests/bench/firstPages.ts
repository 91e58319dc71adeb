import type { BundleName } from '@kelvra/platform';
import type { Page } from '@playwright/test';
import { launchProps } from '../../sandbox/host/links';

export interface FirstPage {
  route?: string;
  /** A text that is on the page only once its data has come. */
  content: string;
  /** Milliseconds that the page pauses on purpose before it asks for its data. They don't count. */
  pause?: number;
}

/** What each bundle usually starts with. The benchmark times it, and a journey limits its script. */
export const firstPages: Record<BundleName, FirstPage> = {
  decoration: { route: 'HomePage', content: '方案已选定' },
  home: { content: '方案已确认，待签约' },
  im: { route: 'ChatRoom?token={token}', content: '合同在哪里签', pause: 200 },
  life: { route: 'NewHomeSun', content: '住满一年来交作业' },
  mall: { route: 'Home', content: '装饰画' },
  screen: { route: 'ArtGalleryPage', content: '山水之间' },
  user: { route: 'UserHomePage', content: '沈知远' },
};

const emptyPage: FirstPage = { content: 'Kelvra' };

/** Starts the host with no bundle running, not even the home. */
export async function startIdleHost(page: Page, world: string): Promise<void> {
  await page.goto(`/?${new URLSearchParams({ world, idle: '' })}`);
  await page.waitForFunction(() => window.host);
  // The sandbox's service creates a person's data with the first request for it; a real one has it already.
  await page.evaluate(() => window.host.service.houses(window.host.token));
}

/** Opens a bundle's first page, or the empty page, in a new frame; measures until its content is rendered. */
export function openFirstPage(page: Page, name: BundleName | 'empty') {
  const { route, content, pause = 0 } = name === 'empty' ? emptyPage : firstPages[name];
  const props = route ? launchProps('android', 100, { app_router: `rn://${name}/${route}` }) : {};
  return page.evaluate(
    async ({ name, props, content, pause }) => {
      const start = performance.now();
      if (name === 'empty') {
        const empty = Object.assign(document.createElement('iframe'), { name, src: './bench.html#empty' });
        empty.className = 'bundle';
        document.querySelector('.screen')!.append(empty);
      } else
        window.host.screen.openBundle?.(
          name,
          JSON.parse(JSON.stringify(props).replace('{token}', window.host.token)),
        );

      const frame = document.querySelector<HTMLIFrameElement>(`iframe[name=${name}]`)!;
      const isLoaded = () => frame.contentDocument?.URL.includes('.html');
      while (!isLoaded()) await new Promise(requestAnimationFrame);
      const loaded = frame.contentDocument!;
      // Not in an animation frame: Chromium sometimes lays the page out before it calls them.
      const ms = await new Promise<number>((resolve, reject) => {
        const watch = new MutationObserver(() => {
          if (!loaded.querySelector('.root')?.textContent.includes(content)) return;
          watch.disconnect();
          resolve(performance.now() - start);
        });
        watch.observe(loaded, { subtree: true, childList: true, characterData: true });
        setTimeout(() => reject(new Error(`${name} never showed "${content}"`)), 60_000);
      });
      const files = frame.contentWindow!.performance.getEntriesByType(
        'resource',
      ) as PerformanceResourceTiming[];
      const scripts = files.filter((file) => file.name.endsWith('.js'));
      return { ms: ms - pause, bytes: scripts.reduce((sum, script) => sum + script.decodedBodySize, 0) };
    },
    { name, props, content, pause },
  );
}
