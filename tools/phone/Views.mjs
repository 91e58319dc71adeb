import { Animated } from './Animated.mjs';
import { isParagraph, isScroll, Layout } from './Layout.mjs';
import { Runtime } from './Runtime.mjs';
import { touchTarget } from './touchTarget.mjs';
import { placeIn } from './transforms.mjs';

const toolkitNames =
  /^(View|Text|Pressable|(Base)?Image|ScrollView|Animated|Virtualized|CellRenderer|FlatList|StaticRenderer|(Internal)?TextInput|Provider|Context|Wrapper|KeyboardAvoiding|.*_withRef)/;

const ROOT = 'RootView';
const filling = { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 };

/** What a native view tells once it is there. */
const firstEvents = {
  RNCWebView: () => [
    'topLoadingFinish',
    { url: '', loading: false, title: '', canGoBack: false, canGoForward: false },
  ],
  RCTVideo: () => [
    'topVideoLoad',
    {
      currentTime: 0,
      duration: 30,
      naturalSize: { width: 1280, height: 720, orientation: 'landscape' },
    },
  ],
  RNCSafeAreaProvider: ({ insets, window }) => [
    'topInsetsChange',
    { insets, frame: { x: 0, y: 0, ...window } },
  ],
};

const inDrawingOrder = (nodes) => [...nodes].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));

/** The views that React has committed: where they stand, what they tell, and which one a finger touches. */
export class Views extends Runtime {
  /** By root tag, the newest last: the outermost views. */
  surfaces = new Map();
  /** By list: how far it has scrolled. */
  scrolls = new Map();
  animated = new Animated(this.emit, this.report);
  /** What React has registered to hear of events, and the priority of the one under way. */
  handler = undefined;
  priority = 0;
  /** Whether React has committed something since the last layout. */
  isStale = false;
  /** Views that have told that they are there, and the picture of each. */
  welcomed = new Map();

  constructor(phone, bundleName, adapter) {
    super(phone, bundleName, adapter);
    const { model, isAndroid, insets, textSize } = phone;
    const { width, height } = model;
    Object.assign(this, { model, isAndroid, insets });
    this.window = { width, height, scale: 3, fontScale: textSize };
    this.layout = new Layout(this.window, isAndroid);
  }

  /** Animations stand still with the timers. */
  pause() {
    super.pause();
    this.animated.pause();
  }

  resume() {
    super.resume();
    this.animated.resume();
  }

  /** Tells React what has happened to a view. */
  dispatch(node, type, payload, priority = 0) {
    if (!this.isMounted(node) && node.view !== 'RCTVirtualText') return;
    this.animated.take(node.tag, type, payload);
    this.priority = priority;
    const event = Object.assign(this.copy(payload), { target: node.tag, timeStamp: performance.now() });
    this.fromNative(() => this.handler(node.handle, type, event));
    this.priority = 0;
  }

  arrangeSoon() {
    if (!this.isStale) setTimeout(() => this.arrange(), 4);
    this.isStale = true;
  }

  arrange() {
    if (!this.isStale) return;
    this.isStale = false;
    for (const node of this.layOut()) this.tellFrame(node);
    const visit = (node) => {
      this.welcome(node);
      node.children.forEach(visit);
    };
    this.all().forEach(visit);
  }

  /** Returns the views whose frame has changed. The roots stand side by side, each as large as the window. */
  layOut() {
    const roots = [...this.surfaces].map(([tag, children]) => ({
      tag,
      view: ROOT,
      props: filling,
      children,
    }));
    return this.layout.run(roots).filter(({ view }) => view !== ROOT);
  }

  tellFrame(node) {
    const frame = this.layout.frame(node.tag);
    if (node.props.onLayout) this.later(() => this.dispatch(node, 'topLayout', { layout: frame }));
    if (!isParagraph(node.view) || !this.propsOf(node).onTextLayout) return;
    const lines = this.layout.linesOf(node, frame.width).map(({ width, height }) => ({
      x: 0,
      y: 0,
      text: '',
      width,
      height,
    }));
    this.later(() => this.dispatch(node, 'topTextLayout', { lines }));
  }

  /** Called for each view after each commit. Returns whether it is new. */
  welcome(node) {
    const { tag, view, props } = node;
    const uri = view === 'RCTImageView' ? [props.source ?? props.src].flat()[0]?.uri : undefined;
    const isNew = !this.welcomed.has(tag);
    if (uri && this.welcomed.get(tag) !== uri) void this.loadImage(node, uri);
    this.welcomed.set(tag, uri);
    const first = isNew && firstEvents[view];
    if (first) this.later(() => this.dispatch(node, ...first(this)));
    return isNew;
  }

  async loadImage(node, uri) {
    const { onLoad, onLoadEnd = onLoad, onError = onLoadEnd } = this.propsOf(node);
    if (!onError) return;
    this.dispatch(node, 'topLoadStart', {});
    try {
      if (!this.phone.isOnline) throw new Error('no network');
      this.dispatch(node, 'topLoad', { source: { uri, ...(await this.phone.imageSize(uri)) } });
    } catch (error) {
      this.dispatch(node, 'topError', { error: error.message });
    }
    this.dispatch(node, 'topLoadEnd', {});
  }

  /** The components around a view, innermost first. */
  placeOf(node) {
    const names = [];
    for (let fiber = node.handle; fiber && names.length < 4; fiber = fiber.return) {
      const { type } = fiber;
      const { displayName, name = displayName } =
        typeof type === 'function' ? type : (type?.render ?? type?.type ?? {});
      // What is around a page is the same for all.
      if (name === 'PageGuard') break;
      if (name?.length > 1 && !toolkitNames.test(name)) names.push(name);
    }
    return names.join(' < ');
  }

  propsOf(node) {
    return node.handle?.stateNode?.canonical?.currentProps ?? node.handle?.memoizedProps ?? {};
  }

  /** An iPhone's native list isn't told which way it goes: its content decides. */
  isSideways(list) {
    return Boolean(this.propsOf(list).horizontal);
  }

  textOf(node) {
    if (node.view === 'RCTRawText') return String(node.props.text ?? '');
    return node.children.map((child) => this.textOf(child)).join('');
  }

  /** What a person would call a button or field. */
  nameOf(node) {
    return this.propsOf(node).accessibilityLabel || this.textOf(node).trim() || node.props.placeholder || '';
  }

  isPressable(node) {
    const { onClick, onStartShouldSetResponder } = this.propsOf(node);
    return (
      !isScroll(node.view) && [onClick, onStartShouldSetResponder].every((hear) => typeof hear === 'function')
    );
  }

  all() {
    return [...this.surfaces.values()].flat();
  }

  /** A finger and an eye reach the newest root alone. */
  get front() {
    return [...this.surfaces.values()].at(-1) ?? [];
  }

  find(isWanted, nodes = this.front) {
    for (const node of nodes) {
      const found = isWanted(node) ? node : this.find(isWanted, node.children);
      if (found) return found;
    }
    return undefined;
  }

  holds(outer, { tag }) {
    return outer.tag === tag || Boolean(this.find((node) => node.tag === tag, outer.children));
  }

  /** A view and all around it, innermost first. */
  around({ tag }, nodes = this.all()) {
    for (const node of nodes) {
      if (node.tag === tag) return [node];
      const inner = this.around({ tag }, node.children);
      if (inner.length) return [...inner, node];
    }
    return [];
  }

  isMounted(node) {
    return Boolean(this.layout.frame(node.tag));
  }

  /** Calls back for each view with its place in the window, in drawing order; false leaves out what is inside it. */
  walk(call, nodes = this.front) {
    this.arrange();
    const screen = { left: 0, top: 0, right: this.window.width, bottom: this.window.height };
    const visit = (node, outer) => {
      const frame = this.layout.frame(node.tag);
      if (!frame || node.props.display === 'none') return;
      const { transform, opacity = 1 } = { ...node.props, ...this.animated.styleOf(node.tag) };
      const own = placeIn(frame, transform);
      const [scaleX, scaleY] = [outer.scaleX * own.scaleX, outer.scaleY * own.scaleY];
      const [left, top] = [outer.x + outer.scaleX * own.x, outer.y + outer.scaleY * own.y];
      const [width, height] = [frame.width * scaleX, frame.height * scaleY];
      const place = {
        node,
        x: Math.min(left, left + width),
        y: Math.min(top, top + height),
        width: Math.abs(width),
        height: Math.abs(height),
        scaleX,
        scaleY,
        opacity: outer.opacity * opacity,
        clip: outer.clip,
      };
      if (call(place) === false) return;
      let { clip } = place;
      if (node.props.overflow === 'hidden' || isScroll(node.view)) {
        clip = {
          left: Math.max(place.x, clip.left),
          top: Math.max(place.y, clip.top),
          right: Math.min(place.x + place.width, clip.right),
          bottom: Math.min(place.y + place.height, clip.bottom),
        };
      }
      const { x = 0, y = 0 } = this.scrolls.get(node.tag) ?? {};
      const inner = { ...place, x: left - x * scaleX, y: top - y * scaleY, clip };
      for (const child of inDrawingOrder(node.children)) visit(child, inner);
    };
    const whole = { x: 0, y: 0, scaleX: 1, scaleY: 1, opacity: 1, clip: screen };
    for (const node of inDrawingOrder(nodes)) visit(node, whole);
  }

  /** Where a view stands in the window. */
  placeAt({ tag }) {
    let found = { x: 0, y: 0, width: 0, height: 0, scaleX: 1, scaleY: 1 };
    this.walk((place) => {
      if (place.node.tag === tag) found = place;
    }, this.all());
    return found;
  }

  rectOf(node) {
    const { x, y, width, height } = this.placeAt(node);
    return [x, y, width, height];
  }

  /** Android's three keys lie above the page, and take the touches there; they stay where the phone has its bottom. */
  isOnKeys(x, y) {
    const { width, height } = this.window;
    const room = width > height ? width - x : height - y;
    return this.isAndroid && room <= this.insets.bottom;
  }

  /** The view that a finger at a point touches. */
  hit(x, y) {
    return this.isOnKeys(x, y) ? undefined : touchTarget(this, x, y);
  }

  /** The views that a finger reaches, each with a point to touch it. */
  *reachable(isWanted) {
    const all = [];
    const add = ({ node, x, y, width, height, clip }) => {
      if (!isWanted(node)) return;
      const [left, right] = [Math.max(x, clip.left), Math.min(x + width, clip.right)];
      const [top, bottom] = [Math.max(y, clip.top), Math.min(y + height, clip.bottom)];
      if (right - left > 3 && bottom - top > 3)
        all.push({ node, x: (left + right) / 2, y: (top + bottom) / 2 });
    };
    this.walk((place) => {
      add(place);
      if (!isParagraph(place.node.view)) return;
      for (const text of this.layout.textPlaces(place.node)) {
        const { node, x, y, width, height } = text;
        if (node !== place.node)
          add({ node, x: place.x + x, y: place.y + y, width, height, clip: place.clip });
      }
    });
    for (const place of all) {
      const hit = this.hit(place.x, place.y);
      if (hit && this.holds(place.node, hit)) yield place;
    }
  }
}
