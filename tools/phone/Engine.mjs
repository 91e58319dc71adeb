/** The JavaScript engine of one bundle: React Native's own JavaScript over stand-ins for everything native. */
import { existsSync, readFileSync } from 'node:fs';
import vm from 'node:vm';
import { Animated } from './Animated.mjs';
import { Fields } from './Fields.mjs';
import { Finger } from './Finger.mjs';
import { Modals } from './Modals.mjs';
import { nativeModules } from './nativeModules.mjs';
import { renderer } from './renderer.mjs';
import { ignoring } from './Views.mjs';

/** Longer timers belong to a page at rest, such as the next picture of a banner. */
const SHORT = 900;

export class Engine extends Fields {
  onClose = [];
  onOffline = [];
  callable = {};
  crashReports = [];
  lastCommit = 0;
  /** Short timers under way. */
  pending = 0;
  finger = new Finger(this);
  /** The view whose JavaScript has the finger. */
  responder = undefined;
  isPaused = false;
  /** By timer: what it would have done while the engine was paused. */
  overdue = new Map();
  isClosed = false;

  constructor(phone, bundleName, adapter) {
    const { model, isAndroid, insets, textSize, report } = phone;
    super({ width: model.width, height: model.height, scale: 3, fontScale: textSize });
    Object.assign(this, { phone, bundleName, adapter, model, isAndroid, insets, report });
    this.emit = (name, ...values) =>
      this.fromNative(() =>
        this.callable.RCTDeviceEventEmitter().emit(name, ...values.map((value) => this.copy(value))),
      );
    this.animated = new Animated(this.emit, report);
    if (!isAndroid) this.modals = new Modals(this);
    this.context = vm.createContext(this.globals());
    this.context.global = this.context;
    this.realm = vm.runInContext('({ JSON, Promise, Error })', this.context);
    adapter.receive = (name, payload) => this.emit(name, payload ?? null);
    this.context.nativeModuleProxy = nativeModules(this);
  }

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
    if (this.isClosed) return undefined;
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
      this.overdue.delete(id);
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
          if (this.isPaused) this.overdue.set(id, () => run(...args));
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
      nativeFabricUIManager: renderer(this),
      onFocusCall: (isIgnored) => this.checkFocusCall(isIgnored),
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
    else if (name === 'setTextAndSelection') this.setTextAndSelection(node, ...args);
    else if (name === 'scrollTo') this.jump(node, ...args);
    else if (name === 'scrollToEnd') this.jump(node, this.isSideways(node) ? 1e9 : 0, 1e9, args[0]);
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

  /** Timers and animations stand still until it resumes (JavaTimerManager.kt; an iPhone halts the whole application). */
  pause() {
    if (this.isPaused) return;
    for (const app_state of this.isAndroid ? ['background'] : ['inactive', 'background'])
      this.emit('appStateDidChange', { app_state });
    this.isPaused = true;
    this.animated.pause();
  }

  resume() {
    if (!this.isPaused) return;
    this.isPaused = false;
    this.emit('appStateDidChange', { app_state: 'active' });
    this.animated.resume();
    for (const id of this.overdue.keys()) this.later(() => this.catchUp(id));
  }

  /** What the bundle has ended since doesn't run any more (callTimer in TimerManager.cpp). */
  catchUp(id) {
    if (this.isPaused) return;
    const run = this.overdue.get(id);
    this.overdue.delete(id);
    run?.();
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
    const next = isSideways ? { width: height, height: width } : { width, height };
    if (next.width === this.window.width) return;
    Object.assign(this.window, next);
    this.layout.turn();
    this.isStale = true;
    this.emit('didUpdateDimensions', this.dimensions);
    this.arrange();
  }

  run(text, filename, cachedData) {
    return this.fromNative(() => new vm.Script(text, { filename, cachedData }).runInContext(this.context));
  }

  runFile(file) {
    // Made beside the script, so that no phone compiles it again.
    const compiled = `${file}.compiled`;
    this.run(readFileSync(file, 'latin1'), file, existsSync(compiled) ? readFileSync(compiled) : undefined);
  }

  open(rootTag, initialProps) {
    this.surfaces.set(rootTag, []);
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
    this.isClosed = true;
    for (const run of this.onClose) run();
  }

  get isBusy() {
    return (
      !this.isClosed &&
      (this.pending > 0 ||
        this.isStale ||
        this.animated.isBusy ||
        this.modals?.isBusy ||
        performance.now() - this.lastCommit < 50)
    );
  }

  rest(most) {
    return this.phone.rest(most);
  }
}
