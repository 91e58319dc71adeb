/** A phone in a person's hand, for tests. */
import { setTimeout as sleep } from 'node:timers/promises';
import { isInput, isParagraph } from './Layout.mjs';
import { lookAtPage } from './lookAtPage.mjs';
import { Phone } from './Phone.mjs';

const PATIENCE = 30_000;

const isNamed = (name) => (text) => (name instanceof RegExp ? name.test(text) : text === name);

class OpenPhone {
  constructor(app, faults) {
    /** The application, for what is not here. @type {Phone} */
    this.app = app;
    /** @type {import('@sandbox/host/Host').Host} */
    this.host = app.host;
    /** What a real phone would refuse. @type {string[]} */
    this.faults = faults;
  }

  /** The engine of the uppermost bundle, for what is not here. */
  get engine() {
    return this.app.front;
  }

  /** What lies above the first page: the host's own pages, and those of bundles. @type {{ kind: string }[]} */
  get pages() {
    return this.app.pages.all
      .slice(1)
      .map(({ kind, page, bundle, props }) => page ?? { kind, name: bundle, props });
  }

  /** The address of this phone's own copy of the service's data. */
  get service() {
    return this.host.service.url;
  }

  /** Forces the service's next answer: `path`, and what it shall be. */
  force(answer) {
    const headers = { 'content-type': 'application/json' };
    return fetch(`${this.service}/answers`, { method: 'POST', headers, body: JSON.stringify(answer) });
  }

  /** The texts in sight, also those behind a dialog. */
  texts() {
    const { engine } = this;
    const texts = [];
    if (!this.app.pages.top?.bundle) return texts;
    engine.walk(({ node, x, y, width, height, opacity, clip }) => {
      const isIn = x < clip.right && x + width > clip.left && y < clip.bottom && y + height > clip.top;
      if (isParagraph(node.view) && isIn && opacity > 0.01) texts.push(engine.textOf(node));
    });
    return texts;
  }

  async until(find, what) {
    const end = performance.now() + PATIENCE;
    for (;;) {
      const found = find();
      if (found) return found;
      if (performance.now() > end) {
        const { kind, bundle = kind } = this.app.pages.top ?? { kind: 'no page' };
        throw new Error(`${what}. There is: ${bundle}: ${this.texts().join(' | ')}`);
      }
      await sleep(30);
    }
  }

  see(text) {
    return this.until(() => this.texts().some(isNamed(text)), `${text} does not appear`);
  }

  seeNo(text) {
    const isGone = () => this.app.pages.top?.bundle && !this.texts().some(isNamed(text));
    return this.until(isGone, `${text} does not go`);
  }

  /** Waits until a finger reaches what has this name, and scrolls there if need be. */
  async reach(name, isWanted = () => true) {
    const isIt = isNamed(name);
    const find = () => {
      if (!this.app.pages.top?.bundle) return undefined;
      const { engine } = this;
      const isTarget = (node) => isWanted(node) && isIt(engine.nameOf(node));
      const target = [...engine.reachable(isTarget)].at(-1);
      const hidden = !target && engine.find(isTarget);
      if (hidden) engine.reveal(hidden);
      return target;
    };
    return this.until(find, `no finger reaches ${name}`);
  }

  /** Touches the button or text of this name, or only one with this role, once a finger reaches it. */
  async press(name, role) {
    const isWanted = (node) => !role || this.engine.propsOf(node).role === role;
    const { x, y } = await this.reach(name, isWanted);
    await this.touch(x, y);
  }

  /** Touches a place of the screen, whatever is there. */
  async touch(x, y) {
    await this.engine.finger.tap(x, y);
    // A toast stays for two seconds, and a busy page must not hide it from whoever looks next.
    await this.app.rest(1000);
  }

  /** Writes into the field with this label or placeholder, instead of what is there. */
  async type(name, text) {
    const { engine } = this;
    engine.type(await this.enterField(name), text);
    await this.app.rest();
  }

  /** Writes Chinese as keyboards do: pinyin letter by letter, then a choice takes its place. `caret` is where. */
  async compose(name, pinyin, chosen, caret) {
    const { engine } = this;
    const field = await this.enterField(name);
    const written = engine.written(field);
    written.moveCaret(caret ?? written.text.length);
    await engine.compose(field, pinyin, chosen);
  }

  /** What the field with this label or placeholder holds. */
  async written(name) {
    const { node } = await this.reachField(name);
    return this.engine.written(node).text;
  }

  reachField(name) {
    return this.reach(name, ({ view }) => isInput(view));
  }

  async enterField(name) {
    const { node, x, y } = await this.reachField(name);
    await this.engine.finger.tap(x, y);
    return node;
  }

  /** Drags from one place of the screen to another: `{ x, y }`. */
  async swipe(from, to) {
    await this.engine.finger.drag(from, to);
    await this.app.rest();
  }

  /** With Android's back key, or a swipe from the edge of an iPhone. */
  async leavePage() {
    // A page that still comes in takes no swipe.
    await this.app.rest();
    await this.app.leavePage();
    await this.app.rest();
  }

  /** Opens a link as a tapped notification does: above whatever is there. */
  async openLink(link) {
    this.app.openLink(link);
    await this.app.rest();
  }

  /** Waits until this page of the host is in front: "login", "pay", "album", "web" ... */
  async hostPage(kind) {
    const isThere = () => this.app.pages.top?.kind === kind && this.app.pages.top;
    return this.until(isThere, `the host's page "${kind}" does not open`);
  }

  /** On the host's log-in page. `user` is a person of the service's seeds. */
  async logIn(user = 'owner') {
    await this.hostPage('login');
    await this.host.logIn(user);
    await this.app.rest();
  }

  /** On the host's payment page. */
  async pay() {
    await this.answer('pay', true);
  }

  /** In the host's album. */
  async pickPictures(count = 1) {
    const pictures = Array.from({ length: count }, (_, index) => {
      const filename = `IMG_${index + 1}.jpg`;
      return { uri: `file:///album/${filename}`, width: 1080, height: 1440, filename };
    });
    await this.answer('album', pictures);
  }

  async answer(kind, answer) {
    const page = await this.hostPage(kind);
    page.answer = answer;
    await this.leavePage();
  }

  /** Adds to the faults what is wrong with the page as it stands. */
  lookAtPage() {
    lookAtPage(this.engine);
  }

  setOnline(online) {
    return this.app.setOnline(online);
  }

  /** The application goes to the background. */
  goAway() {
    this.app.goAway();
  }

  comeBack() {
    this.app.comeBack();
  }

  close() {
    this.app.end();
  }
}

/** Opens a link as the first page, or a bundle with its props, or else the home. */
export async function openPhone(options) {
  const { link, bundle, props } = options;
  const faults = [];
  const report = (text, place = '') => faults.push([text, place].filter(Boolean).join(' in '));
  const app = await Phone.start({ ...options, report });
  if (link) app.openLink(link);
  else if (bundle) app.openBundle(bundle, props);
  else app.startHome();
  return new OpenPhone(app, faults);
}
