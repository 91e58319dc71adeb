/** What the native modules of React Native and of the libraries answer. An operation that is not here answers nothing. */
import { callFaults } from './callFaults.mjs';
import { network } from './network.mjs';
import { ignoring } from './Runtime.mjs';
import { dom } from './renderer.mjs';

const photo = {
  uri: 'file:///album/IMG_1.jpg',
  filename: 'IMG_1.jpg',
  extension: 'jpg',
  width: 1080,
  height: 1440,
  fileSize: 3e5,
};

function answers(engine) {
  const { isAndroid, window, insets, report } = engine;
  const { storage } = engine.phone;
  const reactNativeVersion = { major: 0, minor: 86, patch: 3 };
  const appState = () => (engine.isPaused ? 'background' : 'active');
  const links = { canOpenURL: async () => true, openURL: async () => true };
  const imageSize = async (uri) => {
    if (!engine.phone.isOnline) throw new Error('no network');
    const { width, height } = await engine.phone.imageSize(uri);
    return isAndroid ? { width, height } : [width, height];
  };
  const photos = {
    edges: [
      { node: { id: '1', type: 'image', group_name: [], timestamp: 1.7e9, image: photo, location: null } },
    ],
    page_info: { has_next_page: false },
  };
  return {
    ...network(engine),
    AppState: {
      getConstants: () => ({ initialAppState: appState() }),
      getCurrentAppState: (done) => void engine.later(() => done({ app_state: appState() })),
    },
    Appearance: { getColorScheme: () => 'light' },
    DeviceInfo: { getConstants: () => ({ Dimensions: engine.dimensions, isEdgeToEdge: true }) },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => engine.phone.leaveTop() },
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
    },
    ExceptionsManager: {
      reportException({ message, stack }) {
        report(
          message.split('\n\n')[0],
          '',
          stack.map(({ file, lineNumber, column }) => `${file}:${lineNumber}:${column}`).join('\n'),
        );
      },
    },
    I18nManager: {
      getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'zh_CN' }),
    },
    ImageLoader: {
      getSize: imageSize,
      getSizeWithHeaders: engine.phone.imageSize,
      prefetchImage: async () => true,
    },
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: engine.animated.module,
    NativeAnimatedTurboModule: engine.animated.module,
    NitroModules: {
      install: () => {
        engine.context.NitroModulesProxy = ignoring({ createHybridObject: () => ignoring({}) });
      },
    },
    PermissionsAndroid: {
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
      requestMultiplePermissions: async (names) => Object.fromEntries(names.map((name) => [name, 'granted'])),
    },
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion,
        ...(isAndroid ? { Version: 36 } : { osVersion: '26.0', interfaceIdiom: 'phone' }),
      }),
    },
    RNAsyncStorage: {
      legacy_multiGet: async (keys) => keys.map((key) => [key, storage.get(key) ?? null]),
      legacy_multiSet: async (pairs) => {
        for (const [key, value] of pairs) storage.set(key, value);
      },
      legacy_multiRemove: async (keys) => {
        for (const key of keys) storage.delete(key);
      },
      legacy_getAllKeys: async () => [...storage.keys()],
    },
    RNCCameraRoll: { getPhotos: async () => photos, saveToCameraRoll: async () => photos.edges[0] },
    RNCNetInfo: {
      getCurrentState: async () => engine.phone.netInfo,
      addListener: () => engine.emit('netInfo.networkStatusDidChange', engine.phone.netInfo),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...window } } }),
    },
    RNSentry: {
      initNativeSdk: async () => true,
      captureEnvelope: async (bytes) => {
        const text = Buffer.from(bytes, 'base64').toString();
        const [, event] = /"exception":.*?"value":"(.*?)"/.exec(text) ?? [];
        if (event) report(`crash report: ${event}`);
        engine.crashReports.push(text);
        return true;
      },
    },
    RNViewShot: { captureRef: async () => 'file:///cache/shot.jpg' },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///a.bundle' }) },
    StatusBarManager: {
      setStyle: (style) => engine.phone.setClock(style, engine.bundleName),
      getConstants: () => ({ HEIGHT: insets.top }),
      getHeight: (done) => void engine.later(() => done({ height: insets.top })),
    },
  };
}

/** Modules that work with the engine itself, or without a declaration. */
const engineModules = (engine) => ({
  NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
    [
      'enableBridgelessArchitecture',
      'enableFabricRenderer',
      'useNativeViewConfigsInBridgelessMode',
      'useTurboModules',
    ].map((flag) => [flag, () => true]),
  ),
  NativeMicrotasksCxx: { queueMicrotask: (run) => queueMicrotask(() => engine.fromNative(run)) },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (run) => engine.later(() => run({ didTimeout: false, timeRemaining: () => 40 })),
    cancelIdleCallback: clearTimeout,
  },
  NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => performance.timeOrigin },
  NativeDOMCxx: dom(engine),
  // It declares nothing.
  VideoManager: ignoring({}),
});

const ignored = () => {};

/** What a native module calls back belongs to the bundle: an error there is a crash of the page. */
const guarded = (engine, args) =>
  args.map((value) =>
    typeof value === 'function' ? (...values) => engine.fromNative(() => value(...values)) : value,
  );

/** Gives a bundle its native modules by name, and checks what it calls them with. */
export function nativeModules(engine) {
  const own = answers(engine);
  const modules = engineModules(engine);
  const make = (name) => {
    const declared = engine.phone.calls[name];
    if (!declared) return null;
    const operations = Object.entries(declared).map(([operation, call]) => [
      operation,
      (...args) => {
        for (const fault of callFaults(call, args, engine.isAndroid))
          engine.report(`${name}.${operation}: ${fault}`, '', new Error().stack);
        const answer = own[name]?.[operation]?.(...guarded(engine, args));
        if (call.returns === 'Promise') return engine.promise(answer);
        if (call.returns === 'Void') return undefined;
        return engine.copy(answer ?? (operation === 'getConstants' ? {} : null));
      },
    ]);
    return Object.fromEntries(operations);
  };
  return new Proxy(
    {},
    {
      get(_, name) {
        if (typeof name !== 'string' || name === '__esModule') return undefined;
        modules[name] ??= hostModule(engine, name) ?? make(name);
        return modules[name];
      },
    },
  );
}

function hostModule(engine, name) {
  const module = engine.adapter.modules[name];
  if (!module) return undefined;
  const operations = Object.entries(module).map(([operation, run]) => [
    operation,
    (...args) => {
      if (/^Log\w+\.error$/.test(`${name}.${operation}`))
        engine.report(`logs ${args[1]}`, '', new Error().stack);
      return run(...guarded(engine, args));
    },
  ]);
  return { addListener: ignored, removeListeners: ignored, ...Object.fromEntries(operations) };
}
