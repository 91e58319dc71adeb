/** Which view gets a touch. Not every view exists on a phone, and an Android phone and an iPhone search differently. */
import { isParagraph } from './Layout.mjs';
import { clips, Spills, slopOf } from './Spills.mjs';
import { placeIn } from './transforms.mjs';

const isSet = (value) => value !== undefined && value !== null && value !== false && value !== '';
const isSeen = (color) => typeof color === 'number' && color >>> 24 > 0;
const listens = /^on(Pointer|Click|(Move|Start)Should|Responder|ShouldBlock|Touch)/;
const holding = [
  ...['accessible', 'accessibilityElementsHidden', 'accessibilityViewIsModal', 'elevation', 'filter'],
  ...['isolation', 'mixBlendMode', 'nativeID', 'removeClippedSubviews'],
];
const drawing = ['boxShadow', 'experimental_backgroundImage', 'focusable', 'testID'];

/** Whether a view holds its children; those of others belong to the next view around (ViewShadowNode.cpp). */
export function isHolder(node) {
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

const isWithin = (x, y, { width, height }, { left, top, right, bottom }) =>
  x >= -left && x < width + right && y >= -top && y < height + bottom;

/** A point within a view, from one beside it; none when the view has shrunk to nothing. */
function pointWithin(frame, transform, x, y) {
  const place = placeIn(frame, transform);
  if (!place.scaleX || !place.scaleY) return undefined;
  return { x: (x - place.x) / place.scaleX, y: (y - place.y) / place.scaleY };
}

/** Android's view of a disabled button isn't enabled, so it takes no touch itself (TouchTargetHelper.kt). */
const passing = ({ pointerEvents }) =>
  pointerEvents === 'box-only' ? 'none' : pointerEvents === 'none' ? 'none' : 'box-none';

class Search {
  constructor(engine, findsInvisible) {
    this.engine = engine;
    this.findsInvisible = findsInvisible;
    this.spills = new Spills(engine.layout);
  }

  frame({ tag }) {
    return this.engine.layout.frame(tag);
  }

  /** The views that a phone puts into one, lowest first, each with where its parent in React stands. */
  within(nodes, x = 0, y = 0) {
    const views = nodes.flatMap((node) => {
      const frame = this.frame(node);
      if (!frame || node.props.display === 'none') return [];
      if (isHolder(node)) return [{ node, x, y }];
      const inner = this.within(node.children, x + frame.x, y + frame.y);
      return isDrawn(node) ? [{ node, x, y, isEmpty: true }, ...inner] : inner;
    });
    return views.sort((a, b) => (a.node.props.zIndex ?? 0) - (b.node.props.zIndex ?? 0));
  }

  /** TouchTargetHelper.kt, and `hitTest` in RCTViewComponentView.mm. */
  target({ node, isEmpty }, x, y) {
    const { isAndroid, animated, scrolls } = this.engine;
    const { transform, opacity = 1, ...props } = { ...node.props, ...animated.styleOf(node.tag) };
    const pointerEvents =
      isAndroid && props.accessibilityState?.disabled ? passing(props) : props.pointerEvents;
    const frame = this.frame(node);
    const point = pointWithin(frame, transform, x, y);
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
    const places = this.engine.layout.textPlaces(paragraph);
    if (places.every(({ node }) => node === paragraph)) return paragraph;
    const { y: lineTop } = places.findLast((place) => place.y <= y) ?? places[0];
    const line = places.filter((place) => place.y === lineTop);
    const isBefore = x < line[0].x;
    const isBehind = x > line.at(-1).x + line.at(-1).width;
    const isOut = this.engine.isAndroid
      ? isBefore || isBehind
      : (isBefore && line[0] === places[0]) || (isBehind && line.at(-1) === places.at(-1));
    if (isOut) return paragraph;
    return (line.find((place) => x <= place.x + place.width) ?? line.at(-1)).node;
  }

  reachesOut(node, frame, { x, y }) {
    const spill = this.spills.of(node);
    return this.engine.isAndroid ? isWithin(x, y, frame, spill) : Object.values(spill).some((far) => far > 0);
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
export function touchTarget(engine, x, y, findsInvisible = engine.isAndroid) {
  engine.arrange();
  return new Search(engine, findsInvisible).highest(engine.front, x, y);
}
