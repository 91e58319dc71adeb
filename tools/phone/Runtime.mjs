/** The JavaScript runtime of one bundle: its global objects, its timers, and all calls into it. */
import { existsSync, readFileSync } from 'node:fs';
import vm from 'node:vm';

/** Longer timers belong to a page at rest, such as the next picture of a banner. */
const SHORT = 900;

const ignored = () => {};
/** An object whose other operations do nothing. */
export const ignoring = (members) =>
  new Proxy(members, { get: (_, name) => members[name] ?? (name === 'then' ? undefined : ignored) });

const textOf = (value) =>
  value?.message ?? (typeof value === 'object' ? JSON.stringify(value) : String(value));

export class Runtime {
  onClose = [];
  callable = {};
  /** Short timers under way. */
  pending = 0;
  isPaused = false;
  /** By timer: what it would have done while the engine was paused. */
  overdue = new Map();
  isClosed = false;

  constructor(phone, bundleName, adapter) {
    Object.assign(this, { phone, bundleName, adapter, report: phone.report });
    this.context = vm.createContext(this.globals());
    this.context.global = this.context;
    this.realm = vm.runInContext('({ JSON, Promise, Error })', this.context);
    adapter.receive = (name, payload) => this.emit(name, payload ?? null);
  }

  emit = (name, ...values) =>
    this.fromNative(() =>
      this.callable.RCTDeviceEventEmitter().emit(name, ...values.map((value) => this.copy(value))),
    );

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

  timers() {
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
    return {
      setTimeout: setTimer,
      setInterval: timer(setInterval, false),
      clearTimeout: end,
      clearInterval: end,
      requestAnimationFrame: (draw) => setTimer(() => draw(performance.now()), 16),
      cancelAnimationFrame: end,
    };
  }

  globals() {
    return {
      kelvraSettings: this.adapter.settings,
      console: ignoring({
        error: (...values) =>
          this.report(`console.error: ${values.map(textOf).join(' ')}`, '', new Error().stack),
      }),
      ...this.timers(),
      HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
      nativeLoggingHook() {},
      RN$Bridgeless: true,
      RN$registerCallableModule: (name, load) => {
        this.callable[name] = load;
      },
    };
  }

  /** Timers stand still until it resumes (JavaTimerManager.kt; an iPhone halts the whole application). */
  pause() {
    if (this.isPaused) return;
    for (const app_state of this.phone.isAndroid ? ['background'] : ['inactive', 'background'])
      this.emit('appStateDidChange', { app_state });
    this.isPaused = true;
  }

  resume() {
    if (!this.isPaused) return;
    this.isPaused = false;
    this.emit('appStateDidChange', { app_state: 'active' });
    for (const id of this.overdue.keys()) this.later(() => this.catchUp(id));
  }

  /** What the bundle has ended since doesn't run any more (callTimer in TimerManager.cpp). */
  catchUp(id) {
    if (this.isPaused) return;
    const run = this.overdue.get(id);
    this.overdue.delete(id);
    run?.();
  }

  run(text, filename, cachedData) {
    return this.fromNative(() => new vm.Script(text, { filename, cachedData }).runInContext(this.context));
  }

  runFile(file) {
    // Made beside the script, so that no phone compiles it again.
    const compiled = `${file}.compiled`;
    this.run(readFileSync(file, 'latin1'), file, existsSync(compiled) ? readFileSync(compiled) : undefined);
  }

  close() {
    this.isClosed = true;
    for (const run of this.onClose) run();
  }
}
