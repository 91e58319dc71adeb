/** Starts a phone whose host and service are the sandbox's. */
import { existsSync, readFileSync } from 'node:fs';
import './browser.mjs';
import { Host } from '@sandbox/host/Host';
import { openLink } from '@sandbox/host/links';
import { keepHome } from '@sandbox/host/modules/homeData';
import { thumbnails } from '@sandbox/host/modules/pictures';
import { Phone } from './Phone.mjs';

/** The service draws its pictures as SVG. */
async function readSize(address) {
  if (!/^https?:/.test(address)) return { width: 300, height: 300 };
  const response = await fetch(address);
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const [, width = 300, height = 300] =
    /<svg[^>]*?viewBox="\S+ \S+ ([\d.]+) ([\d.]+)"/.exec(await response.text()) ?? [];
  return { width: Number(width), height: Number(height) };
}

const sizes = new Map();
function imageSize(address) {
  if (!sizes.has(address)) sizes.set(address, readSize(address));
  return sizes.get(address);
}

// Node draws no pictures and plays no videos.
thumbnails.get = async () => ({ path: 'file:///cache/still.jpg', width: 1280, height: 720 });

/** `fileOf` names the file of a bundle; `report` hears of each fault. */
export async function startPhone(options) {
  const { os, link, user = 'owner', app = 'kelvra', online = true, world, service, settings } = options;
  const { calls, fileOf, report } = options;
  let phone;
  let launch;
  /** The host's own pages, and the bundles, that this one has opened. */
  const pages = [];
  const host = await Host.start(
    { model: os, app, world, service, phone: { user, online }, settings },
    {
      openBundle: (name, props) => {
        if (launch) pages.push({ kind: 'bundle', name, props });
        else launch = { name, props };
      },
      openPage: (page) => {
        pages.push(page);
        if (page.kind === 'pay') setTimeout(() => page.settle(true), 50);
      },
      turn: (orientation) => void setTimeout(() => phone.turn(orientation === 'landscape'), 10),
      pickPictures: async () => [],
      isShowing: () => true,
    },
  );
  host.album.save = async () => {};
  host.album.read = async () => ({ items: [], hasNext: false });
  openLink(host, link.replaceAll('/worlds/links/', `/worlds/${world}/`));
  const { name: bundleName, props } = launch;
  if (bundleName === 'decoration') keepHome(host);
  const adapter = {};
  host.connect(bundleName, adapter, {
    get JSON() {
      return phone.realm.JSON;
    },
    get Promise() {
      return phone.realm.Promise;
    },
    get Error() {
      return phone.realm.Error;
    },
    queueMicrotask: (run) => void phone.later(run),
  });
  phone = new Phone({ host, bundleName, adapter, calls, imageSize, report });
  const file = fileOf(bundleName);
  // Made beside the script, so that no phone compiles it again.
  const compiled = `${file}.compiled`;
  phone.run(readFileSync(file, 'latin1'), file, existsSync(compiled) ? readFileSync(compiled) : undefined);
  return { phone, host, props, pages };
}
