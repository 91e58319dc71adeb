/** Which view gets a touch. Not every view exists on a phone, and an Android phone and an iPhone search differently. */
import { isModal, isParagraph, isScroll } from './Layout.mjs';

const isSet = (value) => value !== undefined && value !== null && value !== false && value !== '';
const isSeen = (color) => typeof color === 'number' && color >>> 24 > 0;
const listens = /^on(Pointer|Click|(Move|Start)Should|Responder|ShouldBlock|Touch)/;
const holding = [
  ...['accessible', 'accessibilityElementsHidden', 'accessibilityViewIsModal', 'elevation', 'filter'],
  ...['isolation', 'mixBlendMode', 'nativeID', 'removeClippedSubviews'],
];
const drawing = ['boxShadow', 'experimental_backgroundImage', 'focusable', 'testID'];
const clips = ({ view, props }) => isScroll(view) || ['hidden', 'scroll'].includes(props.overflow);

/** Whether a view holds its children; those of others belong to the next view around (ViewShadowNode.cpp). */
function isHolder(node) {
  const { view, props } = node;
  if (!/^(RCT)?View$/.test(view)) return true;
  return (
    clips(node) ||
    props.collapsable === false ||
    /^(none|box-only)$/.test(props.pointerEvents) ||
    (props.opacity ?? 1) !== 1 ||
    Boolean(props.transform?.length) ||
    typeof props.zIndex === 'number' ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    isSeen(props.shadowColor) ||
    holding.some((name) => isSet(props[name])) ||
    Object.keys(props).some((name) => listens.test(name) && isSet(props[name]))
  );
}

/** One that neither holds nor draws anything is left out. */
const isDrawn = ({ props }) =>
  isSeen(props.backgroundColor) ||
  drawing.some((name) => isSet(props[name])) ||
  Object.keys(props).some((name) => /^border\w*Width$/.test(name));

function slopOf({ hitSlop }) {
  const slop = (side) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0));
  return { left: slop('left'), top: slop('top'), right: slop('right'), bottom: slop('bottom') };
}

const isWithin = (x, y, { width, height }, { left, top, right, bottom }) =>
  x >= -left && x < width + right && y >= -top && y < height + bottom;

const lengthOf = (value, whole) => Number.parseFloat(value) * (/%$/.test(value) ? whole / 100 : 1);

/** A point within a view, from one beside it; none when the view has shrunk to nothing. */
function pointWithin(frame, transform, x, y) {
  const { width, height } = frame;
  const point = { x: x - frame.x - width / 2, y: y - frame.y - height / 2 };
  for (const { translateX = 0, translateY = 0, scale = 1, scaleX = scale, scaleY = scale } of transform) {
    if (!scaleX || !scaleY) return undefined;
    point.x = (point.x - lengthOf(translateX, width)) / scaleX;
    point.y = (point.y - lengthOf(translateY, height)) / scaleY;
  }
  return { x: point.x + width / 2, y: point.y + height / 2 };
}

const listOf = (transform) => (Array.isArray(transform) ? transform : []);

/** Android's view of a disabled button isn't enabled, so it takes no touch itself (TouchTargetHelper.kt). */
const passing = ({ pointerEvents }) =>
  pointerEvents === 'box-only' ? 'none' : pointerEvents === 'none' ? 'none' : 'box-none';

class Search {
  /** By tag: how far the content of a view stands out of it. */
  spills = new Map();

  constructor(phone, findsInvisible) {
    this.phone = phone;
    this.findsInvisible = findsInvisible;
  }

  frame({ tag }) {
    return this.phone.layout.frame(tag);
  }

  /** Only what React has committed counts, not where an animation has moved a view (YogaLayoutableShadowNode.cpp). */
  spillOf(node) {
    if (!this.spills.has(node.tag)) this.spills.set(node.tag, this.measureSpill(node));
    return this.spills.get(node.tag);
  }

  measureSpill(node) {
    const spill = { left: 0, top: 0, right: 0, bottom: 0 };
    if (clips(node)) return spill;
    const own = this.frame(node);
    for (const child of node.children) {
      const frame = this.frame(child);
      if (!frame || isModal(child.view) || child.props.display === 'none') continue;
      const [inner, slop] = [this.spillOf(child), slopOf(child.props)];
      const moves = listOf(child.props.transform);
      const shift = (name, whole) =>
        moves.reduce((sum, move) => sum + (name in move ? lengthOf(move[name], whole) : 0), 0);
      for (const [dx, dy] of [
        [0, 0],
        [shift('translateX', frame.width), shift('translateY', frame.height)],
      ]) {
        const out = (side) => Math.max(inner[side], slop[side]);
        spill.left = Math.max(spill.left, out('left') - frame.x - dx);
        spill.top = Math.max(spill.top, out('top') - frame.y - dy);
        spill.right = Math.max(spill.right, frame.x + dx + frame.width + out('right') - own.width);
        spill.bottom = Math.max(spill.bottom, frame.y + dy + frame.height + out('bottom') - own.height);
      }
    }
    return spill;
  }

  /** The views that a phone puts into one, lowest first, each with where its parent in React stands. */
  within(nodes, x = 0, y = 0) {
    const views = nodes.flatMap((node) => {
      const frame = this.frame(node);
      if (!frame || isModal(node.view) || node.props.display === 'none') return [];
      if (isHolder(node)) return [{ node, x, y }];
      const inner = this.within(node.children, x + frame.x, y + frame.y);
      return isDrawn(node) ? [{ node, x, y, isEmpty: true }, ...inner] : inner;
    });
    return views.sort((a, b) => (a.node.props.zIndex ?? 0) - (b.node.props.zIndex ?? 0));
  }

  /** TouchTargetHelper.kt, and `hitTest` in RCTViewComponentView.mm. */
  target({ node, isEmpty }, x, y) {
    const { isAndroid, animated, scrolls } = this.phone;
    const { transform, opacity = 1, ...props } = { ...node.props, ...animated.styleOf(node.tag) };
    const pointerEvents =
      isAndroid && props.accessibilityState?.disabled ? passing(props) : props.pointerEvents;
    const frame = this.frame(node);
    const point = pointWithin(frame, listOf(transform), x, y);
    if (pointerEvents === 'none' || !point) return undefined;
    const isInside = isWithin(point.x, point.y, frame, slopOf(node.props));
    if (pointerEvents === 'box-only') return isInside ? node : undefined;
    if (!this.findsInvisible && opacity < 0.01) return undefined;
    if (!isEmpty && (isInside || this.reachesOut(node, frame, point))) {
      const { x: left = 0, y: top = 0 } = scrolls.get(node.tag) ?? {};
      const found = this.highest(node.children, point.x + left, point.y + top);
      if (found) return found;
    }
    if (!isInside || pointerEvents === 'box-none') return undefined;
    return isParagraph(node.view) ? this.textAt(node, point) : node;
  }

  /**
   * The `Text` within a sentence whose letter is next to a point. Android looks no further than the line goes, an iPhone
   * no further than the sentence (ReactTextView.java, RCTTextLayoutManager.mm).
   */
  textAt(paragraph, { x, y }) {
    const places = this.phone.layout.textPlaces(paragraph);
    if (places.every(({ node }) => node === paragraph)) return paragraph;
    const { y: lineTop } = places.findLast((place) => place.y <= y) ?? places[0];
    const line = places.filter((place) => place.y === lineTop);
    const isBefore = x < line[0].x;
    const isBehind = x > line.at(-1).x + line.at(-1).width;
    const isOut = this.phone.isAndroid
      ? isBefore || isBehind
      : (isBefore && line[0] === places[0]) || (isBehind && line.at(-1) === places.at(-1));
    if (isOut) return paragraph;
    return (line.find((place) => x <= place.x + place.width) ?? line.at(-1)).node;
  }

  reachesOut(node, frame, { x, y }) {
    const spill = this.spillOf(node);
    return this.phone.isAndroid ? isWithin(x, y, frame, spill) : Object.values(spill).some((far) => far > 0);
  }

  highest(nodes, x, y) {
    for (const view of this.within(nodes).reverse()) {
      const found = this.target(view, x - view.x, y - view.y);
      if (found) return found;
    }
    return undefined;
  }
}

/** An Android phone finds invisible views too. */
export function touchTarget(phone, x, y, findsInvisible = phone.isAndroid) {
  phone.arrange();
  // A modal is a window of its own, above all that is there.
  const modal = phone.openModals().at(-1);
  return new Search(phone, findsInvisible).highest(modal ? modal.children : phone.front, x, y) ?? modal;
}
