/** A phone in a person's hand, for tests. */
import { setTimeout as sleep } from 'node:timers/promises';
import { isInput, isParagraph } from './Layout.mjs';
import { startPhone } from './startPhone.mjs';

const PATIENCE = 30_000;

class OpenPhone {
  constructor({ phone, host, props, pages, faults }) {
    /** @type {import('@sandbox/host/Host').Host} */
    this.host = host;
    /** The made-up phone, for what is not here. */
    this.phone = phone;
    /** The host's own pages, and other bundles, that this one has opened. @type {{ kind: string }[]} */
    this.pages = pages;
    /** What a real phone would refuse. @type {string[]} */
    this.faults = faults;
    phone.open(11, props);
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
    const { phone } = this;
    const texts = [];
    phone.walk(({ node, x, y, width, height, opacity, clip }) => {
      const isIn = x < clip.right && x + width > clip.left && y < clip.bottom && y + height > clip.top;
      if (isParagraph(node.view) && isIn && opacity > 0.01) texts.push(phone.textOf(node));
    });
    return texts;
  }

  async until(find, what) {
    const end = performance.now() + PATIENCE;
    for (;;) {
      const found = find();
      if (found) return found;
      if (performance.now() > end) throw new Error(`${what}. There is: ${this.texts().join(' | ')}`);
      await sleep(30);
    }
  }

  see(text) {
    return this.until(() => this.texts().some(isNamed(text)), `${text} does not appear`);
  }

  seeNo(text) {
    return this.until(() => !this.texts().some(isNamed(text)), `${text} does not go`);
  }

  /** Waits until a finger reaches what has this name, and scrolls there if need be. */
  async reach(name, isWanted = () => true) {
    const { phone } = this;
    const isIt = isNamed(name);
    const isTarget = (node) => isWanted(node) && isIt(phone.nameOf(node));
    const find = () => {
      const target = [...phone.reachable(isTarget)].at(-1);
      const hidden = !target && phone.find(isTarget);
      if (hidden) phone.reveal(hidden);
      return target;
    };
    return this.until(find, `no finger reaches ${name}`);
  }

  /** Touches the button or text of this name, once a finger reaches it. */
  async press(name) {
    const { x, y } = await this.reach(name);
    await this.touch(x, y);
  }

  /** Touches a place of the screen, whatever is there. */
  async touch(x, y) {
    await this.phone.finger.tap(x, y);
    await this.phone.rest();
  }

  /** Writes into the field with this label or placeholder. */
  async type(name, text) {
    const { node, x, y } = await this.reach(name, ({ view }) => isInput(view));
    await this.phone.finger.tap(x, y);
    this.phone.type(node, text);
    await this.phone.rest();
  }

  /** Drags from one place of the screen to another: `{ x, y }`, in parts of its size. */
  async swipe(from, to) {
    const { width, height } = this.phone.window;
    const pointOf = ({ x, y }) => ({ x: x * width, y: y * height });
    await this.phone.finger.drag(pointOf(from), pointOf(to));
    await this.phone.rest();
  }

  /** With Android's back key, or a swipe from the edge of an iPhone. */
  async leavePage() {
    await this.phone.leave();
    await this.phone.rest();
  }

  async setOnline(online) {
    await this.host.set({ online });
    this.phone.setOnline(online);
  }

  /** The application goes to the background. */
  goAway() {
    this.phone.goAway();
  }

  comeBack() {
    this.phone.comeBack();
  }

  close() {
    this.phone.close();
  }
}

const isNamed = (name) => (text) => (name instanceof RegExp ? name.test(text) : text === name);

export async function openPhone(options) {
  const faults = [];
  const report = (text, place = '') => faults.push([text, place].filter(Boolean).join(' in '));
  return new OpenPhone({ ...(await startPhone({ ...options, report })), faults });
}
