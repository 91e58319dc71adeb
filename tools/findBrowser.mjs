import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

// The headless shell starts in half the time of the whole browser.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

/** On Macs and on Windows it is on no PATH. Windows brings Edge along, which is a Chromium too. */
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
  'C:/Program Files (x86)/Microsoft/Edge/Application/msedge.exe',
];

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The full path of an installed Chromium, or the one that the variable BROWSER_PATH names. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  return process.env.BROWSER_PATH || [...onPath, ...places].find(isProgram);
}
