/*
 * Shows a log array that it shares with the host, newest call on top. `drawn` is the index up to
 * which the log has been handled, so a refresh formats only what was appended since. A changed
 * filter empties the list and goes through the end of the log again.
 */
import type { HostCall } from '../bridge';
import { h } from '../page/h';

const SHOWN = 300;

/**
 * `"token":"abcdefgh12"` becomes `"token":"…"`; up to six signs between the two also cover escaped
 * quotes in nested JSON. Values under eight characters stay.
 */
const withoutSecrets = (text: string) => text.replace(/(token\W{1,6})\w{8,}/gi, '$1…');

/** The newest calls of the bundles to the host, readable, with a word to filter them by. */
export class LogPanel {
  readonly element: HTMLElement;
  private readonly list = h('ol');
  private readonly filter = h('input', { type: 'search', placeholder: 'Filter, e.g. popTracker' });
  private drawn = 0;

  constructor(private readonly log: HostCall[]) {
    this.filter.oninput = () => {
      this.list.replaceChildren();
      // With 1000 calls it starts again at 700, so older matches do not come back.
      this.drawn = Math.max(0, log.length - SHOWN);
      this.refresh();
    };
    this.element = h(
      'section',
      { className: 'log' },
      h('h2', {}, 'Calls to the host'),
      this.filter,
      this.list,
    );
  }

  refresh() {
    const word = this.filter.value.trim().toLowerCase();
    const added = this.log
      .slice(this.drawn)
      .map((call) => ({
        ...call,
        text: withoutSecrets(call.args.map((value) => JSON.stringify(value)).join(', ')),
      }))
      .filter(({ module, operation, text }) => `${module}.${operation}(${text})`.toLowerCase().includes(word))
      .map(({ module, operation, text }) =>
        h('li', { title: text }, h('small', {}, module), h('b', {}, operation), text),
      );
    this.drawn = this.log.length;
    this.list.prepend(...added.reverse());
    while (this.list.childElementCount > SHOWN) this.list.lastChild?.remove();
  }
}
