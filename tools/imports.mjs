/** Checks the rules of ARCHITECTURE.md on who may import what. Prints each breach and fails if there is one. */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve, sep } from 'node:path';
import { findBreaches, findUnused, readFiles } from './importRules.mjs';

const root = resolve(import.meta.dirname, '..');

const files = readFiles(
  new Map(
    ['packages', 'src', 'sandbox']
      .flatMap((folder) =>
        readdirSync(join(root, folder), { recursive: true }).map((path) => join(folder, path)),
      )
      .filter((path) => /\.tsx?$/.test(path) && !path.includes('node_modules'))
      .map((path) => [path.replaceAll(sep, '/'), readFileSync(join(root, path), 'utf8')]),
  ),
);

const breaches = [...findBreaches(files), ...findUnused(files)];
for (const breach of breaches) console.error(breach);
process.exitCode = breaches.length ? 1 : 0;
