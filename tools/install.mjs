/** Installs what the project needs. Runs before there are any packages, so it uses Node's own modules only. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { findBrowser } from './findBrowser.mjs';

const path = (relative) => fileURLToPath(new URL(`../${relative}`, import.meta.url));

/** In a shell: on Windows npm is a batch file. */
function run(command, output = 'inherit') {
  const stdio = ['ignore', output, 'inherit'];
  const { status } = spawnSync(command, { cwd: path('.'), shell: true, stdio });
  if (status !== 0) process.exit(status || 1);
}

function hasPackages() {
  if (!existsSync(path('node_modules/.package-lock.json'))) return false;
  const [wanted, installed] = ['package-lock.json', 'node_modules/.package-lock.json'].map(
    (file) => JSON.parse(readFileSync(path(file), 'utf8')).packages,
  );
  return Object.entries(wanted).every(
    ([folder, { version, optional }]) => !folder || optional || installed[folder]?.version === version,
  );
}

export function installPackages() {
  if (hasPackages()) return;
  console.log('Installing packages ...');
  run('npm ci --include=dev --loglevel=error');
}

const isInstalled = (name) => spawnSync('dpkg', ['-s', name]).stdout.includes('install ok installed');

/** A browser and the fonts that the client's texts need. */
export function installBrowser() {
  if (existsSync('/usr/bin/apt-get') && process.getuid() === 0) {
    const missing = ['fonts-noto-cjk', 'fonts-noto-color-emoji'].filter((name) => !isInstalled(name));
    if (!findBrowser()) missing.push('chromium-headless-shell');
    if (missing.length) {
      console.log(`Installing ${missing.join(', ')} ...`);
      process.env.DEBIAN_FRONTEND = 'noninteractive';
      run('apt-get update -qq');
      run(`apt-get install -qq --no-install-recommends ${missing.join(' ')}`, 'ignore');
    }
  }
  if (!findBrowser()) {
    console.error('Please install Chromium or Chrome, or name one in the variable BROWSER_PATH.');
    process.exit(1);
  }
}
