/** Runs one bundle in this frame: the one that the address names behind "#". */
import { loading, name } from './loadBundle';
import { rootsOf } from './roots';

const roots = loading.then(() => rootsOf(name));
if (window.kelvraHost) window.kelvraHost.showRoots?.(roots);
else void roots.then(({ open }) => open(Object.fromEntries(new URLSearchParams(location.search))));
