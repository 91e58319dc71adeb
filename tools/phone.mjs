/**
 * Starts a built bundle as a phone would, with stand-ins for everything native, and tells what went wrong.
 * The client is mostly tested in a browser; this finds what leans on one.
 */
import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';
import { parentPort, workerData } from 'node:worker_threads';

const { file, bundleName, modules } = workerData;
const errors = [];

const screen = { width: 375, height: 812, scale: 3, fontScale: 1, densityDpi: 480 };
const constants = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 34,
    osVersion: '17.0',
  },
  DeviceInfo: {
    Dimensions: { window: screen, screen, windowPhysicalPixels: screen, screenPhysicalPixels: screen },
  },
  SourceCode: { scriptURL: `file://${file}` },
};
const madeUpCrash = 'a made-up crash';
const crashReports = [];
const operations = {
  NativeMicrotasksCxx: { queueMicrotask },
  // Without a clock React yields before each piece of a deferred render, and never ends one.
  NativePerformanceCxx: { now: () => performance.now() },
  ExceptionsManager: {
    reportException({ message }) {
      if (!message.includes(madeUpCrash)) errors.push(message);
    },
  },
  RNSentry: { captureEnvelope: (bytes) => crashReports.push(Buffer.from(bytes, 'base64').toString()) },
  // This phone has no network, so a picture's size never arrives.
  ImageLoader: { getSize: () => new Promise(() => {}) },
};

/** A stub with the given members; any other call does nothing. */
const ignoring = (members) =>
  new Proxy(members, {
    get: (_, name) => members[name] ?? (name === 'then' ? undefined : () => {}),
  });
const nativeModule = (name) => ignoring({ getConstants: () => constants[name] ?? {}, ...operations[name] });

/** What the phone would show. */
let views = [];
const withProps = (node, props, children) => ({ ...node, props: { ...node.props, ...props }, children });
const renderer = ignoring({
  createNode: (_tag, view, _root, props) => ({ view, props, children: [] }),
  cloneNode: (node) => withProps(node, {}, [...node.children]),
  cloneNodeWithNewChildren: (node) => withProps(node, {}, []),
  cloneNodeWithNewProps: (node, props) => withProps(node, props, [...node.children]),
  cloneNodeWithNewChildrenAndProps: (node, props) => withProps(node, props, []),
  createChildSet: () => [],
  appendChild(parent, child) {
    // A browser shows such a text; a phone does not.
    if (child.view === 'RCTRawText' && !/Text|Paragraph/.test(parent.view)) {
      errors.push(`"${child.props.text}" stands outside a Text`);
    }
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set, child) => set.push(child),
  completeRoot(_root, set) {
    views = set;
  },
});
const hasContent = ({ view, children }) => /Text|Paragraph|Image/.test(view) || children.some(hasContent);

const callable = {};
const phone = vm.createContext({
  kelvraSettings: { crashDsn: 'https://0123456789abcdef@crash.invalid/3' },
  console,
  performance,
  queueMicrotask,
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  setImmediate,
  clearImmediate,
  requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  nativeFabricUIManager: renderer,
  nativeLoggingHook() {},
  nativeModuleProxy: new Proxy({}, { get: (_, name) => nativeModule(name) }),
  __turboModuleProxy: nativeModule,
  __nativeComponentRegistry__hasComponent: () => true,
  // The video library asks for its view in the old way.
  RN$LegacyInterop_UIManager_getConstants: () => ({ RCTVideo: { NativeProps: {} } }),
  RN$Bridgeless: true,
  RN$registerCallableModule(name, load) {
    callable[name] = load;
  },
});
phone.global = phone;

/** What the bundle merely logs, and modules that only other bundles hold. */
const isHarmless = /^console.error|unknown module/;

/** Runs a step, and puts its name and the component before what went wrong in it. */
async function attempt(name, step) {
  const before = errors.length;
  await step();
  for (const error of new Set(errors.splice(before))) {
    const [message, stack] = error.split('\n\n');
    const component = /\.([A-Z]\w+) /.exec(stack)?.[1];
    if (!isHarmless.test(message)) errors.push(`${name}: ${message}${component ? ` in ${component}` : ''}`);
  }
}

let lastRoot = 1;
/** Shows a page of the bundle until it has rendered something, at most so many milliseconds. */
async function open(initialProps, patience) {
  const rootTag = lastRoot + 10;
  lastRoot = rootTag;
  views = [];
  const AppRegistry = callable.AppRegistry();
  const [before, end] = [errors.length, Date.now() + patience];
  AppRegistry.runApplication(bundleName, { rootTag, initialProps, fabric: true });
  while (!views.some(hasContent) && errors.length === before && Date.now() < end) await sleep(20);
  const isShown = views.some(hasContent);
  AppRegistry.unmountApplicationComponentAtRootTag(rootTag);
  return isShown;
}

vm.runInContext(readFileSync(file, 'utf8'), phone, { filename: file });
await attempt('first page', async () => {
  if (!(await open({}, 30_000))) errors.push('shows nothing');
});

await attempt('crash report', async () => {
  const script = `console.debug('a private line'); ErrorUtils.reportError(new Error('${madeUpCrash}'))`;
  const isSent = () => crashReports.some((report) => report.includes(madeUpCrash));
  const end = Date.now() + 30_000;
  vm.runInContext(script, phone);
  while (!isSent() && Date.now() < end) await sleep(20);
  if (!isSent()) errors.push('is not sent');
  if (crashReports.join().includes('a private line')) errors.push('carries what the console said');
});

// The pages come before the other modules, which would load what a page itself forgets to.
const routes = modules
  .filter(([, path]) => path.endsWith(`${bundleName}/routes.ts`))
  .flatMap(([id]) => Object.keys(phone.__r(id).routes ?? {}));
for (const route of routes) {
  const launch = { extra_int_rn: 100, pageIndex: 100, app_router: `rn://${bundleName}/${route}` };
  await attempt(route, () => open(launch, 1000));
}
// A bundle loads most of its modules on first use; here each shows that it can.
for (const [id, path] of modules) await attempt(path, () => phone.__r(id));
parentPort.postMessage(errors);
process.exit();
