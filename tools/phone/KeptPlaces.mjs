/**
 * How native lists keep their place while rows come above it: `maintainVisibleContentPosition`, as in
 * MaintainVisibleScrollPositionHelper.kt and RCTScrollViewComponentView.mm.
 */
import { isScroll } from './Layout.mjs';

/** Milliseconds in which a list glides back to its start. */
const GLIDE = 250;

export class KeptPlaces {
  /** By list: how it keeps its place, and the row that must not move. */
  lists = new Map();

  constructor(phone) {
    this.phone = phone;
  }

  /** Before a change: finds the first row in sight, or the last one. */
  note() {
    const { layout, scrolls } = this.phone;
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
    const { phone } = this;
    const seen = new Set();
    const visit = (node) => {
      node.children.forEach(visit);
      if (!isScroll(node.view) || phone.isSideways(node)) return;
      const config = node.props.maintainVisibleContentPosition;
      // Android forgets the row of a list that need not keep its place, an iPhone compares with it later.
      if (!config && (phone.isAndroid || !this.lists.has(node.tag))) return;
      seen.add(node.tag);
      const kept = this.lists.get(node.tag) ?? {};
      this.lists.set(node.tag, kept);
      const content = node.children.find(({ view }) => !/Refresh/.test(view));
      Object.assign(kept, { config, rows: content?.children ?? [] });
      if (config) this.keep(node, kept);
    };
    phone.all().forEach(visit);
    for (const [tag, { glide }] of this.lists) {
      if (seen.has(tag)) continue;
      clearTimeout(glide);
      this.lists.delete(tag);
    }
  }

  keep(list, kept) {
    const { phone } = this;
    const frame = kept.row && phone.layout.frame(kept.row.tag);
    const distance = frame ? frame.y - kept.row.y : 0;
    if (Math.abs(distance) <= 0.5) return;
    kept.row = { ...kept.row, ...frame };
    const { x = 0, y = 0 } = phone.scrolls.get(list.tag) ?? {};
    clearTimeout(kept.glide);
    if (phone.isAndroid) phone.scrollTo(list, x, y + distance);
    else {
      // An iPhone doesn't stop at the ends, and always tells.
      phone.scrolls.set(list.tag, { x, y: y + distance });
      phone.scrollTimes.delete(list.tag);
      phone.scrollEvent(list, 'Scroll');
    }
    // Android counts in pixels.
    if (y * (phone.isAndroid ? phone.window.scale : 1) <= kept.config.autoscrollToTopThreshold)
      kept.glide = setTimeout(() => phone.jump(list, x, 0, true), GLIDE);
  }
}
