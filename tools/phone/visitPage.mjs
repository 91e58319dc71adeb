/** Opens one link on a phone of its own, in a thread; uses the page as asked, and tells its faults. */
import { parentPort, workerData } from 'node:worker_threads';
import { isInput, isParagraph, isScroll } from './Layout.mjs';
import { lookAtPage } from './lookAtPage.mjs';
import { Phone } from './Phone.mjs';

const { touches, folder, ...sample } = workerData;

Error.stackTraceLimit = 40;
const faults = new Map();
function report(text, place = '', stack = '') {
  const key = `${text} ${place} ${stack.split('\n')[1]}`;
  if (!faults.has(key)) faults.set(key, { text, place, stack });
}
process.on('unhandledRejection', (reason) =>
  report(`unhandled rejection: ${reason?.message ?? JSON.stringify(reason)}`, '', reason?.stack),
);

const app = await Phone.start({
  ...sample,
  fileOf: (bundleName) => `${folder}/${bundleName}.bundle`,
  report,
});
// The page stands alone: there is none below it to begin.
app.hasHome = true;
let engine;
let page;

async function open() {
  app.pages.clear();
  app.openLink(sample.link);
  engine = app.front;
  page = app.pages.top;
  const hasContent = ({ view }) => isParagraph(view) || isInput(view) || view === 'RCTImageView';
  const end = performance.now() + 10_000;
  while (!engine.find(hasContent) && performance.now() < end) await app.rest(500);
  if (!engine.find(hasContent)) report('shows nothing');
  await app.rest();
  lookAtPage(engine);
}

/** Whatever the page has opened above itself is left, a payment after it was made. */
function uncover() {
  const { top } = app.pages;
  if (top?.kind === 'pay') top.answer = true;
  app.pages.closeAbove(page);
}

async function tryFields() {
  const tried = new Set();
  const isNew = (node) => isInput(node.view) && node.props.editable !== false && !tried.has(node.tag);
  while (tried.size < 12) {
    let [place] = engine.reachable(isNew);
    const node = place?.node ?? engine.find(isNew);
    if (!node) return;
    tried.add(node.tag);
    if (!place) {
      engine.reveal(node);
      await engine.rest();
      [place] = engine.reachable(({ tag }) => tag === node.tag);
    }
    if (place) await tryField(place);
  }
}

async function tryField({ node, x, y }) {
  await engine.finger.tap(x, y);
  await engine.rest();
  lookAtPage(engine);
  if ((node.props.keyboardType ?? 'default') === 'default') await engine.compose(node, 'ni', '你');
  if (touches) {
    engine.type(node, '13');
    await engine.rest();
  }
  engine.blur(node);
  await engine.rest();
}

async function tryScrolls() {
  const scrolls = [];
  engine.walk(({ node }) => {
    if (isScroll(node.view)) scrolls.push(node);
  });
  for (const node of scrolls.slice(0, 4)) {
    for (const far of [300, 1e6, 0]) {
      engine.scroll(node, engine.isSideways(node) ? far : 0, engine.isSideways(node) ? 0 : far);
      await engine.rest(1000);
    }
  }
}

/** Drags what follows a finger, and leaves the page as the phone has it. */
async function trySwipes() {
  const follows = (node) => !isScroll(node.view) && engine.propsOf(node).onMoveShouldSetResponder;
  for (const { x, y } of [...engine.reachable(follows)].slice(0, 3)) {
    for (const way of [-150, 150]) {
      await engine.finger.drag({ x, y }, { x: x + way, y });
      await engine.rest();
      lookAtPage(engine);
    }
  }
  await engine.leave();
  await engine.rest();
  await open();
}

/** Android's back key hides the keyboard, and the field keeps the focus. */
async function leaveField() {
  const [field] = engine.focused ? [] : engine.reachable(({ view }) => isInput(view));
  if (field) await engine.finger.tap(field.x, field.y);
  if (!engine.hasKeyboard) return;
  engine.back();
  await engine.rest();
}

/** Presses one thing after another, wherever that leads; when nothing new is there, the page opens again. */
async function press() {
  const tried = new Set();
  const labelOf = (node) => `${engine.nameOf(node)} ${engine.placeOf(node)}`;
  const isNew = (node) => engine.isPressable(node) && !tried.has(labelOf(node));
  let isFresh = true;
  for (let left = touches; left > 0; left -= 1) {
    if (engine.isAndroid) await leaveField();
    const [target] = engine.reachable(isNew);
    if (!target && isFresh) return;
    if (target) {
      tried.add(labelOf(target.node));
      await engine.finger.tap(target.x, target.y);
      await engine.rest();
      lookAtPage(engine);
      uncover();
    }
    isFresh = !target || !app.pages.all.includes(page);
    if (isFresh) await open();
  }
}

await open();
await tryFields();
if (touches) {
  await tryScrolls();
  await trySwipes();
  await press();
}
app.end();
parentPort.postMessage([...faults.values()]);
process.exit();
