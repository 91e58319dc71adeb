/** `node tools/run.mjs NAME` runs tools/NAME.mjs, on a fresh clone too. */
import { installBrowser, installPackages } from './install.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Node 20.19 or newer is needed; this one is ${process.versions.node}.`);
  process.exit(1);
}

const [name] = process.argv.splice(2, 1);
installPackages();
if (['bench', 'outages', 'pictures', 'test'].includes(name)) installBrowser();
await import(`./${name}.mjs`);
