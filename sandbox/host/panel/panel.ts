/*
 * Collects the section files, mounts each as a fieldset and sorts them into two columns beside the
 * phone. A section's data comes from `read` at each refresh and from `load` at each poll; both
 * meet in the inner `refresh`, which renders only when their JSON differs from the last one.
 * Sections without `load` are polled too, so a change in what they read shows within about a
 * second even if nobody calls the outer `refresh`.
 */
import type { Host } from '../Host';
import { h } from '../page/h';
import { LogPanel } from './LogPanel';
import type { PanelSection } from './section';

const POLL_INTERVAL = 1000;

const sections = Object.values(
  import.meta.glob<PanelSection>('./sections/*.ts', { eager: true, import: 'default' }),
).sort((one, other) => one.order - other.order);

function mountSection(host: Host, section: PanelSection) {
  const element = h('fieldset', { hidden: true });
  let loaded: unknown;
  let loads = 0;
  let rendered: string | undefined;

  function refresh() {
    if (section.load && loaded === undefined) return;
    const state = section.read?.(host);
    // Re-rendering the controls loses their focus, so do it only on a change.
    const snapshot = JSON.stringify([state, loaded]);
    if (snapshot === rendered) return;
    rendered = snapshot;
    const rows = section.render({ host, state, loaded, reload });
    element.hidden = rows.length === 0;
    element.replaceChildren(h('legend', {}, section.title), ...rows);
  }

  async function reload() {
    // Only the newest load counts: if a button starts load 5 while load 4 is under way, the result
    // of 4 is dropped even if it arrives last.
    const load = ++loads;
    // While the service is unreachable, the section keeps its content.
    const result = await section.load?.(host).catch(() => undefined);
    if (load === loads) loaded = result ?? loaded;
    refresh();
  }

  async function poll() {
    // Timed from the end of the previous poll, so a slow service does not pile up polls.
    await reload();
    setTimeout(poll, POLL_INTERVAL);
  }

  void poll();
  return { column: section.column, element, refresh };
}

/** The two columns beside the phone. */
export function createPanel(host: Host) {
  const mounted = sections.map((section) => mountSection(host, section));
  const log = new LogPanel(host.log);
  const elements = (side: PanelSection['column']) =>
    mounted.filter(({ column }) => column === side).map(({ element }) => element);
  return {
    left: h('aside', { className: 'panel', lang: 'en' }, h('h1', {}, 'Kelvra'), ...elements('left')),
    right: h('aside', { className: 'panel', lang: 'en' }, ...elements('right'), log.element),
    refresh() {
      for (const part of [...mounted, log]) part.refresh();
    },
  };
}
