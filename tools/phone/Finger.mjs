import { setTimeout as sleep } from 'node:timers/promises';
import { isInput, isScroll } from './Layout.mjs';

/** Points that a finger moves before a list follows it. */
const SLOP = 10;
/** Points that a finger pulls a list on from its top until that reloads. */
const PULL = 150;
const FRAME = 16;

export class Finger {
  constructor(phone) {
    this.phone = phone;
  }

  /** The view at a point; a page that covers this bundle takes the touch. */
  touched({ x, y }) {
    const { phone } = this;
    return phone.phone.isShowing(phone.bundleName) ? phone.hit(x, y) : undefined;
  }

  send(type, target, { x, y }) {
    const [left, top] = this.phone.rectOf(target);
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
    this.phone.dispatch(target, `topTouch${type}`, event, 1);
  }

  async tap(x, y, time = 2 * FRAME) {
    const { phone } = this;
    const target = this.touched({ x, y });
    if (!target) return;
    this.send('Start', target, { x, y });
    await sleep(time);
    // The field itself opens the keyboard, before React Native hears of the touch.
    if (isInput(target.view) && target.props.editable !== false) phone.focus(target);
    this.send('End', target, { x, y });
    await sleep(2 * FRAME);
  }

  /** Moves from one point to another, and takes a list along that can scroll this way. */
  async drag(from, to, steps = 8) {
    const { phone } = this;
    const target = this.touched(from);
    if (!target) return;
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const isSideways = Math.abs(dx) > Math.abs(dy);
    const isPull = !isSideways && dy > 0;
    let list;
    /** Whether a refresh control has taken the finger from the list. */
    let isTaken = false;
    let start;
    this.send('Start', target, from);
    for (let step = 1; step <= steps; step += 1) {
      await sleep(FRAME);
      const point = { x: from.x + (dx * step) / steps, y: from.y + (dy * step) / steps };
      const hasJavaScript = !list || !phone.isAndroid;
      if (hasJavaScript) this.send('Move', target, point);
      const way = Math.hypot(point.x - from.x, point.y - from.y);
      if (!list && way > SLOP) {
        list = this.listBelow(target, isSideways, isSideways ? dx : dy);
        if (!list) continue;
        const { scaleX, scaleY } = phone.placeAt(list);
        start = { x: 0, y: 0, scaleX, scaleY, ...phone.scrolls.get(list.tag) };
        // NativeGestureUtil.kt; an iPhone goes on telling of the finger.
        if (phone.isAndroid) this.send('Cancel', target, point);
        isTaken = isPull && this.isTaken(list);
        if (!isTaken) phone.scrollEvent(list, 'ScrollBeginDrag');
      }
      if (!list || isTaken) continue;
      const [x, y] = [(from.x - point.x) / start.scaleX, (from.y - point.y) / start.scaleY];
      phone.scrollTo(list, start.x + x, start.y + y);
      isTaken = isPull && this.isTaken(list);
    }
    if (!list || !phone.isAndroid) this.send('End', target, to);
    // Only the end of the touch itself would end the list's drag (ReactScrollView.java).
    if (list && !isTaken) phone.letGo(list, start, { x: -dx / start.scaleX, y: -dy / start.scaleY });
    const refresher = list && isPull && dy - start.y > PULL && phone.refresherOf(list);
    if (refresher) phone.dispatch(refresher, 'topRefresh', {});
    await sleep(FRAME);
  }

  /** Android's control asks nobody, unless the list tells it how it scrolls (ReactSwipeRefreshLayout.kt). */
  isTaken(list) {
    const { isAndroid } = this.phone;
    return isAndroid && !list.props.nestedScrollEnabled && Boolean(this.phone.refresherOf(list));
  }

  listBelow(target, isSideways, distance) {
    const around = this.phone.around(target);
    const canFollow = (list) => {
      const { scaleX, scaleY } = this.phone.placeAt(list);
      const isPulled = !isSideways && distance > 0 && Boolean(this.phone.refresherOf(list));
      return isPulled || this.phone.canScroll(list, -distance / (isSideways ? scaleX : scaleY));
    };
    return around.find(
      (node, index) =>
        isScroll(node.view) &&
        node.props.scrollEnabled !== false &&
        this.phone.isSideways(node) === isSideways &&
        canFollow(node) &&
        !this.phone.isOverruled(node) &&
        !this.isHeld(around.slice(0, index), around.slice(index + 1)),
    );
  }

  /**
   * Whether JavaScript keeps the finger from a list: a responder around it does, and on Android one within it that says
   * so (_shouldDisableScrollInteraction in RCTScrollViewComponentView.mm, JSResponderHandler.kt).
   */
  isHeld(inside, outside) {
    const { isAndroid, responder } = this.phone;
    const isResponder = ({ tag }) => tag === responder?.tag;
    return outside.some(isResponder) || (isAndroid && responder?.blocksLists && inside.some(isResponder));
  }
}
