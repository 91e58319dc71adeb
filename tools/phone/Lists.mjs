import { KeptPlaces } from './KeptPlaces.mjs';
import { contentOf, isScroll } from './Layout.mjs';
import { Views } from './Views.mjs';

/** Native lists, and what scrolls them. */
export class Lists extends Views {
  places = new KeptPlaces(this);
  /** By list: when it last told how far it has scrolled. */
  scrollTimes = new Map();

  layOut() {
    this.places.note();
    const moved = super.layOut();
    this.comeIntoRange(new Set(moved));
    this.places.follow();
    return moved;
  }

  /**
   * A list whose end has come nearer (onLayout and onLayoutChange in ReactScrollView.java). What Android scrolls sideways
   * stays where it is when only its content gets shorter (ReactHorizontalScrollView.java).
   */
  comeIntoRange(moved) {
    const visit = (node) => {
      node.children.forEach(visit);
      const place = isScroll(node.view) && this.scrolls.get(node.tag);
      if (!place) return;
      const heedsContent = !this.isAndroid || !this.isSideways(node);
      if (moved.has(node) || (heedsContent && moved.has(contentOf(node))))
        this.scrollTo(node, place.x, place.y);
    };
    this.all().forEach(visit);
  }

  /** How far a list can scroll. */
  scrollRange(list) {
    const frame = this.layout.frame(list.tag);
    const content = this.layout.frame(contentOf(list)?.tag) ?? frame;
    return {
      frame,
      content,
      x: Math.max(0, content.width - frame.width),
      y: Math.max(0, content.height - frame.height),
    };
  }

  canScroll(list, distance) {
    const axis = this.isSideways(list) ? 'x' : 'y';
    const now = this.scrolls.get(list.tag)?.[axis] ?? 0;
    return distance > 0 ? now < this.scrollRange(list)[axis] - 1 : now > 1;
  }

  isScrollable(list) {
    const isFree = isScroll(list.view) && list.props.scrollEnabled !== false;
    return isFree && [1, -1].some((way) => this.canScroll(list, way));
  }

  /**
   * Whether a list around this one takes its drags: on Android, if both go the same way and this one doesn't ask for them
   * (`nestedScrollEnabled` in ScrollView.js, ReactHorizontalScrollView.java).
   */
  isOverruled(list) {
    if (!this.isAndroid || list.props.nestedScrollEnabled) return false;
    const [, ...outer] = this.around(list);
    return outer.some((node) => this.isScrollable(node) && this.isSideways(node) === this.isSideways(list));
  }

  /** emitScrollEvent in ReactScrollViewHelper.kt, and scrollViewDidScroll in RCTScrollViewComponentView.mm. */
  isThrottled({ tag, props }, type) {
    const now = performance.now();
    const last = this.scrollTimes.get(tag) ?? 0;
    const isTooSoon = props.scrollEventThrottle > 16 && now - last < props.scrollEventThrottle;
    if (type === 'Scroll' && isTooSoon) return true;
    if (type === 'Scroll') this.scrollTimes.set(tag, now);
    // An iPhone tells of the first movement after each beginning and end.
    if (type !== 'Scroll' && !this.isAndroid) this.scrollTimes.delete(tag);
    return false;
  }

  scrollEvent(list, type) {
    if (this.isThrottled(list, type)) return;
    const { frame, content } = this.scrollRange(list);
    const event = {
      contentOffset: this.scrolls.get(list.tag) ?? { x: 0, y: 0 },
      contentSize: content,
      layoutMeasurement: frame,
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      zoomScale: 1,
    };
    this.dispatch(list, `top${type}`, event, type === 'Scroll' ? 2 : 1);
  }

  scrollTo(list, x, y) {
    const range = this.scrollRange(list);
    const within = (axis, value) => Math.max(0, Math.min(value, range[axis]));
    const old = this.scrolls.get(list.tag) ?? { x: 0, y: 0 };
    const place = { x: within('x', x), y: within('y', y) };
    if (place.x === old.x && place.y === old.y) return false;
    this.scrolls.set(list.tag, place);
    this.scrollEvent(list, 'Scroll');
    return true;
  }

  /**
   * What JavaScript moves has no drag. An iPhone always tells its end, Android that of an animation (scrollToOffset in
   * RCTScrollViewComponentView.mm, startFlingAnimator in ReactScrollView.java).
   */
  jump(list, x, y, isAnimated) {
    if (!this.isAndroid) this.scrollTimes.delete(list.tag);
    if (!this.layout.frame(list.tag) || !isScroll(list.view) || !this.scrollTo(list, x, y)) return;
    if (isAnimated || !this.isAndroid) this.scrollEvent(list, 'MomentumScrollEnd');
  }

  /**
   * The list comes to rest after a finger has left it; one with pages, at a page. An iPhone's stands still at once after
   * a slow drag (scrollViewDidEndDragging in RCTScrollViewComponentView.mm).
   */
  letGo(list, from, distance, isFast) {
    const { frame } = this.scrollRange(list);
    const { pagingEnabled, snapToInterval } = list.props;
    const horizontal = this.isSideways(list);
    const [axis, size] = horizontal ? ['x', frame.width] : ['y', frame.height];
    const page = snapToInterval || (pagingEnabled && size);
    this.scrollEvent(list, 'ScrollEndDrag');
    if (!this.isAndroid && !isFast && !page) return;
    this.scrollEvent(list, 'MomentumScrollBegin');
    if (page) {
      const next = (Math.round(from[axis] / page) + Math.sign(distance[axis])) * page;
      this.scrollTo(list, horizontal ? next : 0, horizontal ? 0 : next);
    }
    this.scrollEvent(list, 'MomentumScrollEnd');
  }

  /** A slow drag to a place. */
  scroll(node, x, y) {
    if (!this.layout.frame(node.tag) || !isScroll(node.view)) return;
    this.scrollEvent(node, 'ScrollBeginDrag');
    this.scrollTo(node, x, y);
    this.letGo(node, { x, y }, { x: 0, y: 0 });
  }

  /** Scrolls the lists around a view until it stands in their middle. */
  reveal(node) {
    for (const list of this.around(node).filter(({ view }) => isScroll(view))) {
      const [[x, y, width, height], place] = [this.rectOf(node), this.placeAt(list)];
      const now = this.scrolls.get(list.tag) ?? { x: 0, y: 0 };
      const across = x + width / 2 - place.x - place.width / 2;
      const along = y + height / 2 - place.y - place.height / 2;
      this.scroll(list, now.x + across / place.scaleX, now.y + along / place.scaleY);
    }
  }

  /** What reloads a list that stands at its top, when that is pulled on: around it on Android, in it on an iPhone. */
  refresherOf(list) {
    const control = this.isAndroid ? this.around(list)[1] : list.children[0];
    const { enabled, refreshing } = control?.props ?? {};
    const isFree = enabled !== false && !refreshing && !(this.scrolls.get(list.tag)?.y > 0);
    return /Refresh/.test(control?.view) && isFree ? control : undefined;
  }
}
