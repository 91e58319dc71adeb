import { setTimeout as sleep } from 'node:timers/promises';
import { isInput, isScroll } from './Layout.mjs';

/** Points that a finger moves before a list follows it. */
const SLOP = 10;
/** Points that a finger pulls a list on from its top until that reloads. */
const PULL = 150;
const FRAME = 16;
/** Points a millisecond with which a finger leaves a list of an iPhone that then coasts. */
const COASTING = 0.25;

export class Finger {
  constructor(engine) {
    this.engine = engine;
  }

  /** The view at a point; a page that covers this bundle takes the touch. */
  touched({ x, y }) {
    const { engine } = this;
    return engine.phone.isShowing(engine.bundleName) ? engine.hit(x, y) : undefined;
  }

  send(type, target, { x, y }) {
    const [left, top] = this.engine.rectOf(target);
    const timestamp = performance.now();
    const touch = {
      identifier: 0,
      target: target.tag,
      pageX: x,
      pageY: y,
      locationX: x - left,
      locationY: y - top,
      force: 1,
      timestamp,
    };
    const touches = type === 'Start' || type === 'Move' ? [touch] : [];
    const event = { ...touch, touches, targetTouches: touches, changedTouches: [touch] };
    this.engine.dispatch(target, `topTouch${type}`, event, 1);
  }

  async tap(x, y, time = 2 * FRAME) {
    const { engine } = this;
    const target = this.touched({ x, y });
    if (!target) return;
    this.send('Start', target, { x, y });
    await sleep(time);
    // The field itself opens the keyboard, before React Native hears of the touch.
    if (isInput(target.view) && target.props.editable !== false) engine.focus(target);
    this.send('End', target, { x, y });
    await sleep(2 * FRAME);
  }

  /** Moves from one point to another, and takes a list along that can scroll this way. */
  async drag(from, to, steps = 8) {
    const { engine } = this;
    const target = this.touched(from);
    if (!target) return;
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const isSideways = Math.abs(dx) > Math.abs(dy);
    const isPull = !isSideways && dy > 0;
    let list;
    /** Whether a refresh control has taken the finger from the list. */
    let isTaken = false;
    let start;
    const findList = (point) => {
      const isDrag = Math.hypot(point.x - from.x, point.y - from.y) > SLOP;
      list ??= isDrag ? this.listBelow(target, isSideways, isSideways ? dx : dy) : undefined;
    };
    const begin = (point) => {
      const { scaleX, scaleY } = engine.placeAt(list);
      start = { x: 0, y: 0, scaleX, scaleY, ...engine.scrolls.get(list.tag) };
      // NativeGestureUtil.kt; an iPhone goes on telling of the finger.
      if (engine.isAndroid) this.send('Cancel', target, point);
      isTaken = isPull && this.isTaken(list);
      if (!isTaken) engine.scrollEvent(list, 'ScrollBeginDrag');
    };
    this.send('Start', target, from);
    for (let step = 1; step <= steps; step += 1) {
      await sleep(FRAME);
      const point = { x: from.x + (dx * step) / steps, y: from.y + (dy * step) / steps };
      // Android's list has decided when JavaScript hears of the movement (onInterceptTouchEvent in ReactRootView.java).
      if (engine.isAndroid) findList(point);
      if (!start || !engine.isAndroid) this.send('Move', target, point);
      if (!engine.isAndroid) findList(point);
      if (list && !start) begin(point);
      if (!list || isTaken) continue;
      const [x, y] = [(from.x - point.x) / start.scaleX, (from.y - point.y) / start.scaleY];
      engine.scrollTo(list, start.x + x, start.y + y);
      isTaken = isPull && this.isTaken(list);
    }
    if (!list || !engine.isAndroid) this.send('End', target, to);
    // Only the end of the touch itself would end the list's drag (ReactScrollView.java).
    const isFast = Math.hypot(dx, dy) / (steps * FRAME) > COASTING;
    if (list && !isTaken) engine.letGo(list, start, { x: -dx / start.scaleX, y: -dy / start.scaleY }, isFast);
    const refresher = list && isPull && dy - start.y > PULL && engine.refresherOf(list);
    if (refresher) engine.dispatch(refresher, 'topRefresh', {});
    await sleep(FRAME);
  }

  /** Android's control asks nobody, unless the list tells it how it scrolls (ReactSwipeRefreshLayout.kt). */
  isTaken(list) {
    const { isAndroid } = this.engine;
    return isAndroid && !list.props.nestedScrollEnabled && Boolean(this.engine.refresherOf(list));
  }

  listBelow(target, isSideways, distance) {
    const { engine } = this;
    const around = engine.around(target);
    const lists = around.filter(
      (node, index) =>
        isScroll(node.view) &&
        node.props.scrollEnabled !== false &&
        engine.isSideways(node) === isSideways &&
        !engine.isOverruled(node) &&
        !this.isHeld(around.slice(0, index), around.slice(index + 1)),
    );
    const canFollow = (list) => {
      const { scaleX, scaleY } = engine.placeAt(list);
      const isPulled = !isSideways && distance > 0 && Boolean(engine.refresherOf(list));
      return isPulled || engine.canScroll(list, -distance / (isSideways ? scaleX : scaleY));
    };
    // Android's takes each drag unless it can't scroll at all (onInterceptTouchEvent in ReactScrollView.java).
    const takes = (list) => engine.isAndroid && engine.isScrollable(list);
    return lists.find(canFollow) ?? lists.find(takes);
  }

  /**
   * Whether JavaScript keeps the finger from a list: a responder around it does, and on Android one within it that says
   * so (_shouldDisableScrollInteraction in RCTScrollViewComponentView.mm, JSResponderHandler.kt).
   */
  isHeld(inside, outside) {
    const { isAndroid, responder } = this.engine;
    const isResponder = ({ tag }) => tag === responder?.tag;
    return outside.some(isResponder) || (isAndroid && responder?.blocksLists && inside.some(isResponder));
  }
}
