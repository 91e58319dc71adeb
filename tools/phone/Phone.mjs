/** A phone without glass: React Native's own JavaScript over stand-ins for everything native. */
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';
import { Animated } from './Animated.mjs';
import { traffic } from './browser.mjs';
import { Finger } from './Finger.mjs';
import { isInput, isModal, isParagraph, isScroll, Layout, linesOf } from './Layout.mjs';
import { nativeModules } from './nativeModules.mjs';
import { propFault } from './styles.mjs';
import { ignoring, Views } from './Views.mjs';

const KEYBOARD = 300;
/** Milliseconds until a modal has gone. */
const FADE = 500;
const isFading = ({ props }) => (props.animationType ?? 'none') !== 'none';
/** Longer timers belong to a page at rest, such as the next picture of a banner. */
const SHORT = 900;

export class Phone extends Views {
  onClose = [];
  onOffline = [];
  callable = {};
  crashReports = [];
  /** Operations of the host. */
  lastCalls = [];
  modals = new Map();
  closingModals = [];
  lastCommit = 0;
  /** Short timers under way. */
  pending = 0;
  typed = 0;
  finger = new Finger(this);
  /** The view whose JavaScript has the finger. */
  responder = undefined;
  /** By list: when it last told how far it has scrolled. */
  scrollTimes = new Map();
  /** By timer: what it would do, while the application is in the background. */
  waiting = undefined;

  constructor({ host, bundleName, adapter, calls, imageSize, report }) {
    const { model, isAndroid } = host;
    super({ width: model.width, height: model.height, scale: 3, fontScale: 1 });
    Object.assign(this, { model, isAndroid, bundleName, adapter, calls, imageSize, report });
    this.isOnline = host.phone.online;
    this.insets = {
      top: model.statusBar,
      right: 0,
      bottom: this.isAndroid ? 48 : model.homeIndicator,
      left: 0,
    };
    this.emit = (name, ...values) =>
      this.fromNative(() =>
        this.callable.RCTDeviceEventEmitter().emit(name, ...values.map((value) => this.copy(value))),
      );
    this.animated = new Animated(this.emit, report);
    this.context = vm.createContext(this.globals());
    this.context.global = this.context;
    this.realm = vm.runInContext('({ JSON, Promise, Error })', this.context);
    adapter.receive = (name, payload) => this.emit(name, payload ?? null);
    this.context.nativeModuleProxy = nativeModules(this);
  }

  // The engine

  /** Objects of the bundle's own realm, as `instanceof` needs them. */
  copy(value) {
    return value === undefined ? undefined : this.realm.JSON.parse(JSON.stringify(value));
  }

  promise(answer) {
    return new this.realm.Promise((resolve, reject) => {
      Promise.resolve(answer).then(
        (value) => resolve(this.copy(value)),
        ({ message }) => reject(new this.realm.Error(message)),
      );
    });
  }

  /** What throws here would end the application. */
  fromNative(run) {
    try {
      return run();
    } catch (error) {
      return this.report(`crash: ${error?.message ?? error}`, '', error?.stack);
    }
  }

  later(run, time = 1) {
    this.pending += 1;
    return setTimeout(() => {
      this.pending -= 1;
      this.fromNative(run);
    }, time);
  }

  globals() {
    const timers = new Map();
    let lastTimer = 0;
    const end = (id) => {
      const timer = timers.get(id);
      if (!timer) return;
      timers.delete(id);
      clearInterval(timer.native);
      this.pending -= timer.isShort;
    };
    const timer =
      (start, isOnce) =>
      (run, time = 0, ...args) => {
        const id = ++lastTimer;
        const isShort = Number(isOnce && time < SHORT);
        this.pending += isShort;
        const fire = () => {
          if (isOnce) end(id);
          if (this.waiting) this.waiting.set(id, () => run(...args));
          else this.fromNative(() => run(...args));
        };
        timers.set(id, { isShort, native: start(fire, time) });
        return id;
      };
    this.onClose.push(() => {
      for (const id of timers.keys()) end(id);
    });
    const setTimer = timer(setTimeout, true);
    const textOf = (value) =>
      value?.message ?? (typeof value === 'object' ? JSON.stringify(value) : String(value));
    const video = {
      NativeProps: { src: 'Map' },
      directEventTypes: { topVideoLoad: { registrationName: 'onVideoLoad' } },
    };
    return {
      kelvraSettings: this.adapter.settings,
      console: ignoring({
        error: (...values) =>
          this.report(`console.error: ${values.map(textOf).join(' ')}`, '', new Error().stack),
      }),
      setTimeout: setTimer,
      setInterval: timer(setInterval, false),
      clearTimeout: end,
      clearInterval: end,
      requestAnimationFrame: (draw) => setTimer(() => draw(performance.now()), 16),
      cancelAnimationFrame: end,
      HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
      nativeLoggingHook() {},
      nativeFabricUIManager: this.renderer(),
      onFocusCall: (field) => this.checkFocusCall(field),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({ RCTVideo: video }),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: (name) => (name === 'RCTVideo' ? video : null),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      RN$Bridgeless: true,
      RN$registerCallableModule: (name, load) => {
        this.callable[name] = load;
      },
    };
  }

  // The renderer

  renderer() {
    const merged = (node, props) => {
      const all = { ...node.props };
      for (const [name, value] of Object.entries(props ?? {})) {
        if (value === null || value === undefined) delete all[name];
        else all[name] = value;
        const fault = propFault(name, value);
        if (fault) this.report(`${node.view} refuses ${fault}`, this.placeOf(node));
      }
      return all;
    };
    const clone = (node, props, children) => ({
      ...node,
      props: props ? merged(node, props) : node.props,
      children,
    });
    return ignoring({
      unstable_DefaultEventPriority: 0,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => this.priority ?? 0,
      registerEventHandler: (handler) => {
        this.handler = handler;
      },
      createNode(tag, view, _root, props, handle) {
        const node = { tag, view, props: {}, children: [], handle };
        return Object.assign(node, { props: merged(node, props) });
      },
      cloneNode: (node) => clone(node, undefined, [...node.children]),
      cloneNodeWithNewChildren: (node, children = []) => clone(node, undefined, children),
      cloneNodeWithNewProps: (node, props) => clone(node, props, [...node.children]),
      cloneNodeWithNewChildrenAndProps: (node, ...rest) =>
        clone(node, rest.at(-1), rest.length > 1 ? rest[0] : []),
      createChildSet: () => [],
      appendChild: (parent, child) => {
        if (child.view === 'RCTRawText' && !/Text$/.test(parent.view)) {
          this.report(`"${child.props.text}" stands outside a Text`, this.placeOf(parent));
        }
        parent.children.push(child);
        return parent;
      },
      appendChildToSet: (set, child) => {
        set.push(child);
      },
      completeRoot: (root, set) => {
        this.surfaces.set(root, set);
        this.lastCommit = performance.now();
        if (!this.isAndroid) this.checkModals();
        this.arrangeSoon();
      },
      ...this.dom,
      dispatchCommand: (node, name, args) => void this.later(() => this.command(node, name, args)),
      configureNextLayoutAnimation: (_config, done) => setTimeout(() => this.fromNative(() => done?.()), 300),
      setIsJSResponder: ({ tag }, isResponder, blocksLists) => {
        if (isResponder) this.responder = { tag, blocksLists };
        else if (this.responder?.tag === tag) this.responder = undefined;
      },
      findNodeAtPoint: (_node, x, y, done) => done(this.hit(x, y)?.handle ?? null),
    });
  }

  /**
   * A view controller presents one modal at a time. It refuses a second one, also while the first one fades out, and
   * React Native never tries again (ensurePresentedOnlyIfNeeded in RCTModalHostViewComponentView.mm).
   */
  checkModals() {
    const now = performance.now();
    const open = new Map();
    const visit = (nodes, presenter) => {
      for (const node of nodes) {
        const isOpen = isModal(node.view) && node.props.visible !== false;
        if (isOpen) open.set(node.tag, { presenter, place: this.placeOf(node), fades: isFading(node) });
        visit(node.children, isOpen ? node.tag : presenter);
      }
    };
    visit(this.all(), 0);
    for (const [tag, modal] of this.modals) {
      if (!open.has(tag) && modal.fades) this.closingModals.push({ ...modal, end: now + FADE });
    }
    this.closingModals = this.closingModals.filter(({ end }) => end > now);
    for (const [tag, { presenter, place }] of open) {
      if (this.modals.has(tag)) continue;
      const shown = [...open].filter(([key]) => this.modals.has(key) || key < tag).map(([, modal]) => modal);
      const other = [...shown, ...this.closingModals].find((modal) => modal.presenter === presenter);
      const state = other?.end ? 'closing' : 'open';
      if (other) this.report(`a modal does not open, as another one is ${state}, ${other.place},`, place);
    }
    this.modals = open;
  }

  // What native views tell by themselves

  arrangeSoon() {
    if (!this.isStale) setTimeout(() => this.arrange(), 4);
    this.isStale = true;
  }

  arrange() {
    if (!this.isStale) return;
    this.isStale = false;
    for (const node of this.layout.run(this.all())) {
      const frame = this.layout.frame(node.tag);
      if (node.props.onLayout) this.later(() => this.dispatch(node, 'topLayout', { layout: frame }));
      if (isParagraph(node.view) && this.propsOf(node).onTextLayout) {
        this.later(() =>
          this.dispatch(node, 'topTextLayout', {
            lines: linesOf(node, frame.width).map(({ width, height }) => ({
              x: 0,
              y: 0,
              text: '',
              width,
              height,
            })),
          }),
        );
      }
    }
    const visit = (node) => {
      this.welcome(node);
      node.children.forEach(visit);
    };
    this.all().forEach(visit);
  }

  welcomed = new Map();
  welcome(node) {
    const { tag, view, props } = node;
    const uri = view === 'RCTImageView' ? [props.source ?? props.src].flat()[0]?.uri : undefined;
    const state = uri ?? String(props.visible);
    if (this.welcomed.get(tag) === state) return;
    const isNew = !this.welcomed.has(tag);
    this.welcomed.set(tag, state);
    if (uri) void this.loadImage(node, uri);
    // React Native drops a modal's content only when the iPhone reports that it has gone.
    if (isModal(view)) {
      const isClosing = props.visible === false;
      const time = isClosing && isFading(node) ? FADE : 1;
      this.later(() => this.dispatch(node, isClosing ? 'topDismiss' : 'topShow', {}), time);
    }
    if (!isNew) return;
    if (view === 'RNCWebView')
      this.later(() =>
        this.dispatch(node, 'topLoadingFinish', {
          url: '',
          loading: false,
          title: '',
          canGoBack: false,
          canGoForward: false,
        }),
      );
    if (view === 'RCTVideo')
      this.later(() =>
        this.dispatch(node, 'topVideoLoad', {
          currentTime: 0,
          duration: 30,
          naturalSize: { width: 1280, height: 720, orientation: 'landscape' },
        }),
      );
    if (view === 'RNCSafeAreaProvider')
      this.later(() =>
        this.dispatch(node, 'topInsetsChange', {
          insets: this.insets,
          frame: { x: 0, y: 0, ...this.window },
        }),
      );
    if (isInput(view) && this.propsOf(node).autoFocus) this.later(() => this.focus(node));
  }

  async loadImage(node, uri) {
    const { onLoad, onLoadEnd = onLoad, onError = onLoadEnd } = this.propsOf(node);
    if (!onError) return;
    this.dispatch(node, 'topLoadStart', {});
    try {
      if (!this.isOnline) throw new Error('no network');
      this.dispatch(node, 'topLoad', { source: { uri, ...(await this.imageSize(uri)) } });
    } catch (error) {
      this.dispatch(node, 'topError', { error: error.message });
    }
    this.dispatch(node, 'topLoadEnd', {});
  }

  dispatch(node, type, payload, priority = 0) {
    if (!this.isMounted(node) && node.view !== 'RCTVirtualText') return;
    this.animated.take(node.tag, type, payload);
    this.priority = priority;
    const event = Object.assign(this.copy(payload), { target: node.tag, timeStamp: performance.now() });
    this.fromNative(() => this.handler(node.handle, type, event));
    this.priority = 0;
  }

  command(node, name, args) {
    if (name === 'focus') this.focus(node);
    else if (name === 'blur') this.blur(node);
    else if (name === 'scrollTo') this.jump(node, ...args);
    else if (name === 'scrollToEnd') this.jump(node, this.isSideways(node) ? 1e9 : 0, 1e9, args[0]);
  }

  // What a person does

  get keyboardTop() {
    return this.window.height - KEYBOARD;
  }

  showKeyboard(isShown) {
    this.hasKeyboard = isShown;
    const { width, height } = this.window;
    const open = {
      screenX: 0,
      screenY: this.keyboardTop,
      width,
      height: KEYBOARD - (this.isAndroid ? this.insets.bottom : 0),
    };
    const closed = { screenX: 0, screenY: height, width, height: 0 };
    const event = {
      duration: this.isAndroid ? 0 : 250,
      easing: 'keyboard',
      // Android does not tell where the keyboard was (createKeyboardEventPayload in ReactRootView.java).
      ...(!this.isAndroid && { startCoordinates: isShown ? closed : open }),
      endCoordinates: isShown ? open : closed,
    };
    const name = isShown ? 'Show' : 'Hide';
    if (!this.isAndroid) this.emit(`keyboardWill${name}`, event);
    this.emit(`keyboardDid${name}`, event);
  }

  focus(node) {
    if (!this.isMounted(node)) return;
    if (this.focused && this.focused.tag !== node.tag) this.blur(this.focused);
    if (!this.focused) this.dispatch(node, 'topFocus', { text: node.props.text ?? '' }, 1);
    this.focused = node;
    if (!this.hasKeyboard) this.showKeyboard(true);
    if (!this.isAndroid) this.revealField(node);
  }

  blur(node) {
    if (this.focused?.tag !== node.tag) return;
    this.focused = undefined;
    this.dispatch(node, 'topEndEditing', { text: node.props.text ?? '' }, 1);
    this.dispatch(node, 'topBlur', { text: node.props.text ?? '' }, 1);
    if (this.hasKeyboard) this.showKeyboard(false);
  }

  /** What `automaticallyAdjustKeyboardInsets` does (_keyboardWillChangeFrame in RCTScrollViewComponentView.mm). */
  revealField(node) {
    const scroll = this.find(
      ({ view, props, children }) =>
        isScroll(view) && props.automaticallyAdjustKeyboardInsets && this.holds({ children }, node),
    );
    const [, top, , height] = this.rectOf(node);
    const hidden = top + height - this.keyboardTop;
    if (!scroll || hidden <= 0) return;
    const { x = 0, y = 0 } = this.scrolls.get(scroll.tag) ?? {};
    this.scroll(scroll, x, y + hidden, KEYBOARD);
  }

  /** Types letter by letter at once; the field takes no more than `maxLength`, pinyin included. */
  type(node, text) {
    this.typed += 1;
    const typed = text.slice(0, node.props.maxLength);
    this.dispatch(node, 'topChange', { text: typed, eventCount: this.typed }, 1);
  }

  /** How far a list can scroll. */
  scrollRange(list, inset = 0) {
    const frame = this.layout.frame(list.tag);
    const content = this.layout.frame(list.children.find(({ view }) => !/Refresh/.test(view))?.tag) ?? frame;
    return {
      frame,
      content,
      x: Math.max(0, content.width - frame.width),
      y: Math.max(0, content.height - frame.height + inset),
    };
  }

  canScroll(list, distance) {
    const axis = this.isSideways(list) ? 'x' : 'y';
    const now = this.scrolls.get(list.tag)?.[axis] ?? 0;
    return distance > 0 ? now < this.scrollRange(list)[axis] - 1 : now > 1;
  }

  /** emitScrollEvent in ReactScrollViewHelper.kt, and scrollViewDidScroll in RCTScrollViewComponentView.mm. */
  isThrottled({ tag, props }, type) {
    const now = performance.now();
    const last = this.scrollTimes.get(tag) ?? 0;
    const isTooSoon = props.scrollEventThrottle > 16 && now - last < props.scrollEventThrottle;
    if (type === 'Scroll' && isTooSoon) return true;
    if (type === 'Scroll') this.scrollTimes.set(tag, now);
    // An iPhone tells of the first movement of each finger.
    if (type === 'ScrollBeginDrag' && !this.isAndroid) this.scrollTimes.delete(tag);
    return false;
  }

  scrollEvent(list, type, inset = 0) {
    if (this.isThrottled(list, type)) return;
    const { frame, content } = this.scrollRange(list);
    const event = {
      contentOffset: this.scrolls.get(list.tag) ?? { x: 0, y: 0 },
      contentSize: content,
      layoutMeasurement: frame,
      contentInset: { top: 0, left: 0, right: 0, bottom: inset },
      zoomScale: 1,
    };
    this.dispatch(list, `top${type}`, event, type === 'Scroll' ? 2 : 1);
  }

  scrollTo(list, x, y, inset = 0) {
    const range = this.scrollRange(list, inset);
    const within = (axis, value) => Math.max(0, Math.min(value, range[axis]));
    const old = this.scrolls.get(list.tag) ?? { x: 0, y: 0 };
    const place = { x: within('x', x), y: within('y', y) };
    if (place.x === old.x && place.y === old.y) return false;
    this.scrolls.set(list.tag, place);
    this.scrollEvent(list, 'Scroll', inset);
    return true;
  }

  /**
   * What JavaScript moves has no drag. An iPhone always tells its end, Android that of an animation (scrollToOffset in
   * RCTScrollViewComponentView.mm, startFlingAnimator in ReactScrollView.java).
   */
  jump(list, x, y, isAnimated) {
    if (!this.layout.frame(list.tag) || !isScroll(list.view) || !this.scrollTo(list, x, y)) return;
    if (isAnimated || !this.isAndroid) this.scrollEvent(list, 'MomentumScrollEnd');
  }

  /** The list comes to rest after a finger has left it; one with pages, at a page. */
  letGo(list, from, distance) {
    const { frame } = this.scrollRange(list);
    const { pagingEnabled, snapToInterval } = list.props;
    const horizontal = this.isSideways(list);
    this.scrollEvent(list, 'ScrollEndDrag');
    this.scrollEvent(list, 'MomentumScrollBegin');
    const [axis, size] = horizontal ? ['x', frame.width] : ['y', frame.height];
    const page = snapToInterval || (pagingEnabled && size);
    if (page) {
      const next = (Math.round(from[axis] / page) + Math.sign(distance[axis])) * page;
      this.scrollTo(list, horizontal ? next : 0, horizontal ? 0 : next);
    }
    this.scrollEvent(list, 'MomentumScrollEnd');
  }

  scroll(node, x, y, inset = 0) {
    if (!this.layout.frame(node.tag) || !isScroll(node.view)) return;
    this.scrollEvent(node, 'ScrollBeginDrag', inset);
    this.scrollTo(node, x, y, inset);
    for (const type of ['ScrollEndDrag', 'MomentumScrollBegin', 'MomentumScrollEnd'])
      this.scrollEvent(node, type, inset);
  }

  /** Scrolls the lists around a view until it stands in their middle. */
  reveal(node) {
    for (const list of this.around(node).filter(({ view }) => isScroll(view))) {
      const [[x, y, width, height], [left, top, ...size]] = [this.rectOf(node), this.rectOf(list)];
      const now = this.scrolls.get(list.tag) ?? { x: 0, y: 0 };
      const way = [x + width / 2 - left - size[0] / 2, y + height / 2 - top - size[1] / 2];
      this.scroll(list, now.x + way[0], now.y + way[1]);
    }
  }

  /** Android's back key first hides the keyboard, and the field keeps the focus. */
  back() {
    if (this.hasKeyboard) this.showKeyboard(false);
    else this.emit('hardwareBackPress', null);
  }

  /** How a person leaves a page: with Android's back key, and with a swipe from the edge of an iPhone. */
  async leave() {
    const { width, height } = this.window;
    if (this.isAndroid) this.back();
    else await this.finger.drag({ x: 5, y: height / 2 }, { x: width * 0.9, y: height / 2 });
  }

  setOnline(isOnline) {
    this.isOnline = isOnline;
    if (!isOnline) for (const lose of this.onOffline) lose();
    this.emit('netInfo.networkStatusDidChange', this.netInfo);
  }

  get netInfo() {
    const { isOnline } = this;
    return {
      type: isOnline ? 'wifi' : 'none',
      isConnected: isOnline,
      isInternetReachable: isOnline,
      details: isOnline ? { isConnectionExpensive: false } : null,
    };
  }

  /** Timers stand still until the person returns (JavaTimerManager.kt; an iPhone halts the whole application). */
  goAway() {
    for (const app_state of this.isAndroid ? ['background'] : ['inactive', 'background'])
      this.emit('appStateDidChange', { app_state });
    this.waiting = new Map();
  }

  comeBack() {
    const waiting = [...(this.waiting?.values() ?? [])];
    this.waiting = undefined;
    this.emit('appStateDidChange', { app_state: 'active' });
    for (const run of waiting) this.fromNative(run);
  }

  /** React Native does nothing for a field that has the focus, and the keyboard stays away (TextInputState.js). */
  checkFocusCall(field) {
    const isFocused = this.focused && field === this.focused.handle?.stateNode?.canonical?.publicInstance;
    if (isFocused && !this.hasKeyboard)
      this.report('focus() does not bring the keyboard back', this.placeOf(this.focused));
  }

  get dimensions() {
    const { width, height, ...scales } = this.window;
    const physical = { width: width * 3, height: height * 3, densityDpi: 480, ...scales };
    return this.isAndroid
      ? { windowPhysicalPixels: physical, screenPhysicalPixels: physical }
      : { window: this.window, screen: this.window };
  }

  turn(isSideways) {
    const { width, height } = this.model;
    Object.assign(this.window, isSideways ? { width: height, height: width } : { width, height });
    this.layout = new Layout(this.window);
    this.isStale = true;
    this.emit('didUpdateDimensions', this.dimensions);
    this.arrange();
  }

  // Its life

  run(text, filename, cachedData) {
    return this.fromNative(() => new vm.Script(text, { filename, cachedData }).runInContext(this.context));
  }

  open(rootTag, initialProps) {
    this.fromNative(() =>
      this.callable
        .AppRegistry()
        .runApplication(this.bundleName, this.copy({ rootTag, initialProps, fabric: true })),
    );
  }

  end(rootTag) {
    if (!this.surfaces.has(rootTag)) return;
    this.fromNative(() => this.context.RN$stopSurface(rootTag));
    this.surfaces.delete(rootTag);
    this.arrangeSoon();
  }

  close() {
    for (const run of this.onClose) run();
  }

  get isBusy() {
    return (
      this.pending > 0 ||
      traffic.requests > 0 ||
      this.isStale ||
      this.animated.isBusy ||
      this.closingModals.some(({ end }) => end > performance.now()) ||
      performance.now() - this.lastCommit < 50
    );
  }

  /** Waits until nothing happens any more, at most so many milliseconds. */
  async rest(most = 3000) {
    const end = performance.now() + most;
    for (let calm = 0; calm < 3 && performance.now() < end; calm = this.isBusy ? 0 : calm + 1)
      await sleep(15);
  }
}
