import { isScroll } from './Layout.mjs';
import { isHolder, touchTarget } from './touchTarget.mjs';

const scrollsItself = ({ view }) => isScroll(view) || /WebView|Pdf/.test(view);
const overlap = (one, other) => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
const area = ({ left, top, right, bottom }) => Math.max(0, right - left) * Math.max(0, bottom - top);

/**
 * What a person sees but can't scroll on Android: a finger reaches a native view only within the bounds of every view
 * around it, also of those that let their children stand out, and an outer list takes the drags of an inner one.
 */
export function unreachableLists(engine) {
  const bounds = new Map();
  const shown = new Map();
  engine.walk(({ node, x, y, width, height, clip }) => {
    const frame = { left: x, top: y, right: x + width, bottom: y + height };
    bounds.set(node.tag, frame);
    shown.set(node.tag, overlap(frame, clip));
  });
  const found = [];
  const search = (node, reach) => {
    const own = isHolder(node) ? bounds.get(node.tag) : undefined;
    const reached = own && reach ? overlap(reach, own) : (own ?? reach);
    const visible = shown.get(node.tag);
    const isSeen = visible && area(visible) > 100;
    const isOut = () => area(overlap(visible, reached)) < area(visible) / 2;
    const isOverruled = () => engine.isScrollable(node) && engine.isOverruled(node);
    if (isSeen && scrollsItself(node) && (isOut() || isOverruled())) found.push(node);
    for (const child of node.children) search(child, reached);
  };
  for (const top of engine.front) search(top, undefined);
  return found;
}

/** Half of what a finger covers. */
const HALF_FINGER = 22;

/** Buttons behind Android's three keys that no scrolling brings out from there; a keyboard covers them anyway. */
export function buttonsBelowKeys(engine) {
  if (engine.hasKeyboard) return [];
  const low = [];
  engine.walk(({ node, x, y, width, height, clip, opacity }) => {
    const [left, right] = [Math.max(x, clip.left), Math.min(x + width, clip.right)];
    const [top, bottom] = [Math.max(y, clip.top), Math.min(y + height, clip.bottom)];
    const isSeen = opacity > 0.01 && right - left > 3 && bottom - top > 3;
    // A bar at the foot fills the space behind the keys with its colour, below its text.
    const middle = top + Math.min((bottom - top) / 2, HALF_FINGER);
    if (isSeen && engine.isPressable(node) && engine.isOnKeys((left + right) / 2, middle)) low.push(node);
  });
  const canMove = (list) => isScroll(list.view) && engine.canScroll(list, 1);
  return low.filter((node) => !engine.around(node).some(canMove));
}

/** What a person sees and presses in vain, as an invisible twin is to take the touch: an iPhone gives it none. */
export function deafButtons(engine) {
  const [seen, invisible] = [[], new Set()];
  engine.walk(({ node, x, y, width, height, opacity }) => {
    if (!width || !engine.isPressable(node)) return;
    if (opacity < 0.01) invisible.add(engine.nameOf(node));
    else seen.push({ node, x: x + width / 2, y: y + height / 2 });
  });
  const isHeard = (target) =>
    Boolean(target) && engine.around(target).some((view) => engine.isPressable(view));
  const isDeaf = ({ node, x, y }) =>
    invisible.has(engine.nameOf(node)) &&
    !isHeard(touchTarget(engine, x, y)) &&
    isHeard(touchTarget(engine, x, y, true));
  return seen.filter(isDeaf).map(({ node }) => node);
}
