/**
 * How native lists keep their place while rows come above it: `maintainVisibleContentPosition`, as in
 * MaintainVisibleScrollPositionHelper.kt and RCTScrollViewComponentView.mm.
 */
import { contentOf, isScroll } from './Layout.mjs';

/** Milliseconds in which a list glides back to its start. */
const GLIDE = 250;

export class KeptPlaces {
  /** By list: how it keeps its place, and the row that must not move. */
  lists = new Map();

  constructor(engine) {
    this.engine = engine;
  }

  /** Before a change: finds the first row in sight, or the last one. */
  note() {
    const { layout, scrolls } = this.engine;
    for (const [tag, kept] of this.lists) {
      if (!kept.config) continue;
      const offset = scrolls.get(tag)?.y ?? 0;
      const rows = kept.rows.slice(kept.config.minIndexForVisible).map((row) => ({
        tag: row.tag,
        ...layout.frame(row.tag),
      }));
      kept.row = rows.find(({ y, height }) => y + height > offset) ?? rows.at(-1) ?? kept.row;
    }
  }

  /** After it: moves each list by as much as its row has moved. */
  follow() {
    const { engine } = this;
    const seen = new Set();
    const visit = (node) => {
      node.children.forEach(visit);
      if (!isScroll(node.view) || engine.isSideways(node)) return;
      const config = node.props.maintainVisibleContentPosition;
      // Android forgets the row of a list that need not keep its place, an iPhone compares with it later.
      if (!config && (engine.isAndroid || !this.lists.has(node.tag))) return;
      seen.add(node.tag);
      const kept = this.lists.get(node.tag) ?? {};
      this.lists.set(node.tag, kept);
      Object.assign(kept, { config, rows: contentOf(node)?.children ?? [] });
      if (config) this.keep(node, kept);
    };
    engine.all().forEach(visit);
    for (const [tag, { glide }] of this.lists) {
      if (seen.has(tag)) continue;
      clearTimeout(glide);
      this.lists.delete(tag);
    }
  }

  keep(list, kept) {
    const { engine } = this;
    const frame = kept.row && engine.layout.frame(kept.row.tag);
    const distance = frame ? frame.y - kept.row.y : 0;
    if (Math.abs(distance) <= 0.5) return;
    kept.row = { ...kept.row, ...frame };
    const { x = 0, y = 0 } = engine.scrolls.get(list.tag) ?? {};
    clearTimeout(kept.glide);
    if (engine.isAndroid) engine.scrollTo(list, x, y + distance);
    else {
      // An iPhone doesn't stop at the ends, and always tells.
      engine.scrolls.set(list.tag, { x, y: y + distance });
      engine.scrollTimes.delete(list.tag);
      engine.scrollEvent(list, 'Scroll');
    }
    // Android counts in pixels.
    if (y * (engine.isAndroid ? engine.window.scale : 1) <= kept.config.autoscrollToTopThreshold)
      kept.glide = setTimeout(() => engine.jump(list, x, 0, true), GLIDE);
  }
}
