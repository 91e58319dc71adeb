import { isScroll } from './Layout.mjs';
import { placeIn } from './transforms.mjs';

export const clips = ({ view, props }) => isScroll(view) || ['hidden', 'scroll'].includes(props.overflow);

export function slopOf({ hitSlop }) {
  const slop = (side) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0));
  return { left: slop('left'), top: slop('top'), right: slop('right'), bottom: slop('bottom') };
}

const none = { left: 0, top: 0, right: 0, bottom: 0 };

/**
 * How far the content of a view stands out of it. Only what React has committed counts, not where an animation has
 * moved a view (getContentBounds in YogaLayoutableShadowNode.cpp).
 */
export class Spills {
  known = new Map();

  constructor(layout) {
    this.layout = layout;
  }

  of(node) {
    if (!this.known.has(node.tag)) this.known.set(node.tag, clips(node) ? none : this.ofContent(node));
    return this.known.get(node.tag);
  }

  /** Also what the view itself cuts off. */
  ofContent(node) {
    const spill = { ...none };
    const own = this.layout.frame(node.tag);
    for (const child of node.children) {
      const frame = this.layout.frame(child.tag);
      if (!frame || child.props.display === 'none') continue;
      const [inner, slop] = [this.of(child), slopOf(child.props)];
      const out = (side) => Math.max(inner[side], slop[side]);
      for (const { x, y, scaleX, scaleY } of [placeIn(frame), placeIn(frame, child.props.transform)]) {
        const across = [x - out('left') * scaleX, x + (frame.width + out('right')) * scaleX];
        const along = [y - out('top') * scaleY, y + (frame.height + out('bottom')) * scaleY];
        spill.left = Math.max(spill.left, -Math.min(...across));
        spill.top = Math.max(spill.top, -Math.min(...along));
        spill.right = Math.max(spill.right, Math.max(...across) - own.width);
        spill.bottom = Math.max(spill.bottom, Math.max(...along) - own.height);
      }
    }
    return spill;
  }
}
