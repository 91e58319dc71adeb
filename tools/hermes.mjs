import { execFile } from 'node:child_process';
import { rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';

// Bytecode runs only on the engine version that it was compiled for, so this is react-native's own compiler.
const fromReactNative = createRequire(createRequire(import.meta.url).resolve('react-native/package.json'));
const binaries = { darwin: 'osx-bin/hermesc', linux: 'linux64-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const folder = dirname(fromReactNative.resolve('hermes-compiler/package.json'));

/** Writes NAME.hbc beside NAME.bundle; returns the compiler's errors. To see those alone is faster without optimizing. */
export async function compileBytecode(bundle, { isKept }) {
  const compiler = join(folder, 'hermesc', binaries[process.platform]);
  const output = bundle.replace(/\.bundle$/, '.hbc');
  const options = ['-emit-binary', '-w', '-max-diagnostic-width=120', isKept ? '-O' : '-O0'];
  try {
    await promisify(execFile)(compiler, [...options, '-out', output, bundle]);
    return [];
  } catch (error) {
    return [`Hermes: ${(error.stderr || error.message).slice(0, 2000)}`];
  } finally {
    if (!isKept) rmSync(output, { force: true });
  }
}
