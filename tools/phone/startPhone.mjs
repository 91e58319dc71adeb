/** Starts a phone whose host and service are the sandbox's. */
import { readFileSync } from 'node:fs';
import './browser.mjs';
import { Host } from '@sandbox/host/Host';
import { openLink } from '@sandbox/host/links';
import { keepHome } from '@sandbox/host/modules/homeData';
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

/** `fileOf` names the file of a bundle; `report` hears of each fault. */
export async function startPhone({ os, link, user, app, service, world, calls, settings, fileOf, report }) {
  let phone;
  let launch;
  const host = await Host.start(
    { model: os, app: app ?? 'kelvra', world, service, phone: { user: user ?? 'owner' }, settings },
    {
      openBundle: (name, props) => {
        launch ??= { name, props };
      },
      openPage: ({ kind, settle }) => {
        if (kind === 'pay') setTimeout(() => settle(true), 50);
      },
      turn: (orientation) => void setTimeout(() => phone.turn(orientation === 'landscape'), 10),
      pickPictures: async () => [],
      isShowing: () => true,
    },
  );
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
  phone.run(readFileSync(file, 'latin1'), file);
  return { phone, host, props };
}
