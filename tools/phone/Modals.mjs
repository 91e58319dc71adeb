import { isModal } from './Layout.mjs';

/** Milliseconds until a modal has gone. */
export const FADE = 500;
export const isFading = ({ props }) => (props.animationType ?? 'none') !== 'none';

/** The windows that an iPhone opens above a page. */
export class Modals {
  shown = new Map();
  closing = [];

  constructor(engine) {
    this.engine = engine;
  }

  /**
   * A view controller presents one modal at a time. It refuses a second one, also while the first one fades out, and
   * React Native never tries again (ensurePresentedOnlyIfNeeded in RCTModalHostViewComponentView.mm).
   */
  check() {
    const now = performance.now();
    const open = new Map();
    const visit = (nodes, presenter) => {
      for (const node of nodes) {
        const isOpen = isModal(node.view) && node.props.visible !== false;
        if (isOpen)
          open.set(node.tag, { presenter, place: this.engine.placeOf(node), fades: isFading(node) });
        visit(node.children, isOpen ? node.tag : presenter);
      }
    };
    for (const [root, nodes] of this.engine.surfaces) visit(nodes, `root ${root}`);
    for (const [tag, modal] of this.shown) {
      if (!open.has(tag) && modal.fades) this.closing.push({ ...modal, end: now + FADE });
    }
    this.closing = this.closing.filter(({ end }) => end > now);
    for (const [tag, { presenter, place }] of open) {
      if (this.shown.has(tag)) continue;
      const shown = [...open].filter(([key]) => this.shown.has(key) || key < tag).map(([, modal]) => modal);
      const other = [...shown, ...this.closing].find((modal) => modal.presenter === presenter);
      const state = other?.end ? 'closing' : 'open';
      if (other)
        this.engine.report(`a modal does not open, as another one is ${state}, ${other.place},`, place);
    }
    this.shown = open;
  }

  get isBusy() {
    return this.closing.some(({ end }) => end > performance.now());
  }
}
