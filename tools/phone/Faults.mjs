import { existsSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { relative, resolve } from 'node:path';

const root = resolve(import.meta.dirname, '../..');
const maps = new Map();

function mapOf(file) {
  const map = `${file}.map`;
  if (!maps.has(file))
    maps.set(file, existsSync(map) ? new SourceMap(JSON.parse(readFileSync(map, 'utf8'))) : undefined);
  return maps.get(file);
}

/** The project's own lines in a stack of the bundles, innermost first. */
function sourcesOf(stack) {
  const all = [...stack.matchAll(/([^\s(]+\.bundle):(\d+):(\d+)/g)].flatMap(([, file, line, column]) => {
    const { originalSource, originalLine } = mapOf(file)?.findEntry(line - 1, column - 1) ?? {};
    return originalSource ? [`${relative(root, originalSource)}:${originalLine + 1}`] : [];
  });
  const own = ['src/', 'packages/', '']
    .map((start) => all.filter((place) => place.startsWith(start)))
    .find(({ length }) => length);
  const fileOf = (place) => place.replace(/:\d+$/, '');
  const isNewFile = (place, index) => own.findIndex((other) => fileOf(other) === fileOf(place)) === index;
  return own?.filter(isNewFile).slice(0, 3).join(' < ');
}

/** What the visits of all pages have found: each fault once, with the phones and pages that show it. */
export class Faults {
  faults = new Map();

  add({ os, size, link }, { text: message, place, stack = '' }) {
    const text = [message.slice(0, 400), place || sourcesOf(stack)].filter(Boolean).join(' in ');
    const fault = this.faults.get(text) ?? { systems: new Set(), pages: new Set() };
    this.faults.set(text, fault);
    fault.systems.add(size ? `${size} ${os}` : os);
    fault.pages.add(link.replace(/^rn:\/\/|\?.*/g, ''));
  }

  /** One line for each. */
  lines() {
    return [...this.faults].map(
      ([
        text,
        {
          systems,
          pages: [first, ...others],
        },
      ]) => {
        const pages = others.length ? `${first} and ${others.length} more` : first;
        return `${[...systems].sort()} ${pages}: ${text.replace(/\s*\n\s*/g, ' ')}`;
      },
    );
  }
}
