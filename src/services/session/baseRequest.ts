import { events, host } from '@kelvra/platform';

/** What the host application says about the device, the app and the session. Most requests carry it. */
export interface BaseRequest {
  deviceToken?: string;
  osType?: number;
  /** "6.3.1" */
  appVersion?: string;
  parterValue?: string;
  width?: number;
  cityCode?: string;
  accessToken?: string;
  /** Empty while the user keeps the location off. */
  location?: string;
  mobileNum?: string;
  sessionId?: string;
  appName?: string;
  /** The staff apps have their own. */
  appAlias?: string;
}

/** Stands in for it in the build that has no host to fill the fields. */
export const blankRequest = {
  deviceToken: '',
  osType: 0,
  appVersion: '',
  parterValue: '',
  width: 0,
  cityCode: '',
  accessToken: '',
  location: '',
  mobileNum: '',
  sessionId: '',
} satisfies BaseRequest;

/** The params over the base request. An undefined one replaces nothing, since it has no place in a JSON body. */
export function joinParams(base: BaseRequest | null, params: object | null | undefined): BaseRequest {
  const given = Object.entries(params ?? {}).filter(([, value]) => value !== undefined);
  return { ...base, ...Object.fromEntries(given) };
}

/** The host may hand over two records back to back: together they are the base request. */
function parse(text: string): BaseRequest {
  try {
    return JSON.parse(text);
  } catch {
    return Object.assign({}, ...JSON.parse(`[${text.replace(/\}\s*\{/, '},{')}]`));
  }
}

let newestToken: string | undefined;
let person: string | undefined;

/** The session token that the host named last. */
export const sessionToken = (): string | undefined => newestToken;

let refused: { token?: string } | undefined;
let isRefusalNewest = false;

export function noteRefusal(token?: string): void {
  refused = { token };
  isRefusalNewest = true;
}

/** A request has failed for another reason than a missing session. */
export function noteOtherFailure(): void {
  isRefusalNewest = false;
}

/** The service has asked for a log-in, and the host has named no other session since. */
export const isSessionRefused = (): boolean => refused !== undefined && refused.token === newestToken;

/** Whether that is why the newest failure came about. */
export const isLogInMissed = (): boolean => isSessionRefused() && isRefusalNewest;

/** The phone number of whoever was logged in last. */
export const sessionPerson = (): string | undefined => person;

/** A bundle may go on running while the session passes to somebody else, who must find nothing of the one before. */
function meet(mobileNum?: string): void {
  if (!mobileNum || mobileNum === person) return;
  const isSuccessor = person !== undefined;
  person = mobileNum;
  if (isSuccessor) events.emit('newPerson');
}

/** Nothing when the host gives none; rejects when it can't be read. */
export async function readBaseRequest(): Promise<BaseRequest | null> {
  const text = await new Promise<string>((resolve) => {
    if (host.NativeUtil?.getBaseRequest) host.NativeUtil.getBaseRequest(resolve);
    else resolve('');
  });
  const request = text ? parse(text) : null;
  newestToken = request?.accessToken;
  meet(request?.mobileNum);
  return request;
}
