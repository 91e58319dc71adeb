import { bundleName, host, setting } from '@kelvra/platform';
import { log, warn } from 'pre_box';

/** The servers in use: the build's settings until the host application has named its own. */
export const servers = {
  host: setting('apiHost'),
  hostweb: setting('webHost'),
  fileHost: `${setting('fileHost')}/unifyfile`,
  activityHostWeb: setting('activityHost'),
  imSocketServer: setting('chatSocketHost'),
  imUploadUrl: setting('chatUploadHost'),
  tessikApi: setting('chatApiHost'),
  tessikPort: (setting('chatSocketPort') || 9998) as string | number,
  /** WebSocket address of the broker that reports how far a rendering is. */
  mqHost: setting('renderBrokerUrl'),
  get iop(): string {
    return setting('iopHost');
  },
};

interface HostList {
  /** These two end in "/". */
  apiServer: string;
  mSiteServer: string;
  /** With its path: uploads go to `<fileHost>/file/upload`. */
  fileHost?: string;
  activityWebHost?: string;
  imSocketServer?: string;
  imUploadUrl?: string;
  tessikApi?: string;
  tessikPort?: string | number;
  env?: string;
}

function takeChatServers(list: HostList): void {
  servers.imSocketServer = list.imSocketServer ?? servers.imSocketServer;
  servers.imUploadUrl = list.imUploadUrl ?? servers.imUploadUrl;
  servers.tessikApi = list.tessikApi ?? servers.tessikApi;
  servers.tessikPort = list.tessikPort ?? servers.tessikPort;
}

/** Takes over the host application's list. Never fails: what can't be read stays as it was. */
export async function changeHosts(): Promise<void> {
  try {
    const text = await host.NativeUtil?.getHosts?.();
    if (!text) return;
    const list: HostList = JSON.parse(text);
    // The chat needs nothing else, so a list that lacks the rest serves it as well.
    if (bundleName() === 'im') takeChatServers(list);
    servers.host = list.apiServer.slice(0, -1);
    servers.hostweb = list.mSiteServer.slice(0, -1);
    servers.fileHost = list.fileHost ?? servers.fileHost;
    servers.activityHostWeb = list.activityWebHost ?? servers.activityHostWeb;
    takeChatServers(list);
    if (list.env === 'pre') servers.mqHost = setting('renderBrokerPreUrl');
    if (!['home', 'im'].includes(bundleName())) log(servers.host, servers.tessikApi);
  } catch (error) {
    warn(error);
  }
}

let loading: Promise<void> | undefined;

/** `changeHosts` at a root's start. Requests made meanwhile wait for it. */
export function loadHosts(): Promise<void> {
  const current = changeHosts().then(() => {
    if (loading === current) loading = undefined;
  });
  loading = current;
  return current;
}

/** Undefined once the hosts are known, so that callers need not wait a tick then. */
export const pendingHosts = (): Promise<void> | undefined => loading;

/** Waits for the hosts, and moves an address that was built on the default API host to the real one. */
export async function withKnownHost(url: string): Promise<string> {
  const assumed = servers.host;
  await loading;
  return url.startsWith(`${assumed}/`) ? servers.host + url.slice(assumed.length) : url;
}
