import { type BundleName, bundleName, bundleNames, events, phoneOS } from '@kelvra/platform';
import {
  addressTrace,
  exchange,
  jsonHeaders,
  log,
  type ResponseEnvelope,
  requestTrace,
  sealedTrace,
  type Trace,
  warn,
} from 'pre_box';
import { pendingHosts, withKnownHost } from '../address/servers';
import { getTag } from '../mqtt/routingLabel';
import {
  type BaseRequest,
  blankRequest,
  isSessionRefused,
  joinParams,
  noteOtherFailure,
  noteRefusal,
  readBaseRequest,
  sessionPerson,
  sessionToken,
} from '../session/baseRequest';
import { currentAct } from '../session/logInTurn';
import { announcePoints, kickOff, logInExpired, reactToCode } from './answerReactions';

interface Policy {
  method?: 'GET';
  /** Merge order: whether the host's base request overrides the caller's params, or the other way round. */
  base?: 'over' | 'under';
  hasRoutingLabel?: boolean;
  /** The bundles that also send the session token as a header. */
  authorizes?: readonly BundleName[];
  /** What an expired log-in leads to, in the home bundle only for `kickOff`. */
  onExpired?: 'logIn' | 'kickOff';
  /** The caller gets the response before the app reacts to it. */
  reactsLast?: boolean;
  /** Which responses may announce points; in the screen bundle none does. */
  pointsOn?: 'anyCode' | 'success';
  /** Accepts any JSON value as a response, not only an envelope. */
  takesAnything?: boolean;
  logsBase?: boolean;
  trace?: (url: string, body: object) => Trace;
}

const olderTrace = (url: string, body: object): Trace => ({
  onSend() {
    log(`Post请求地址${url}`);
    log('Post请求数据', body);
  },
  onReply: (text) => log(text),
});

const httpPost: Policy = {
  base: 'over',
  hasRoutingLabel: true,
  authorizes: ['home'],
  onExpired: 'kickOff',
  pointsOn: 'anyCode',
};

const policies = {
  'HttpUtil.post': httpPost,
  'HttpUtil.post_quietly': { ...httpPost, pointsOn: undefined },
  'HttpUtil.post_private': {
    hasRoutingLabel: true,
    onExpired: 'kickOff',
    pointsOn: 'anyCode',
    reactsLast: true,
  },
  'HttpUtil.get': {
    method: 'GET',
    base: 'over',
    hasRoutingLabel: true,
    authorizes: bundleNames,
    onExpired: 'kickOff',
    pointsOn: 'anyCode',
  },
  'PayloadHttpUtil.post': {
    base: 'over',
    hasRoutingLabel: true,
    logsBase: true,
    trace: (url, body) => requestTrace(url, body, log),
  },
  BaseService: { base: 'under', onExpired: 'logIn', pointsOn: 'success' },
  'Util.post': {
    base: 'under',
    authorizes: ['home'],
    onExpired: 'logIn',
    takesAnything: true,
    trace: olderTrace,
  },
  'Util.get': {
    method: 'GET',
    base: 'under',
    authorizes: ['home'],
    onExpired: 'logIn',
    takesAnything: true,
    trace: addressTrace,
  },
} satisfies Record<string, Policy>;

async function withBase(policy: Policy, params: object | null | undefined): Promise<BaseRequest> {
  const { method, base, authorizes, logsBase } = policy;
  // A GET sends no body: it needs the base request for its token alone.
  const isNeeded = base && (!method || authorizes?.includes(bundleName()));
  if (!isNeeded || phoneOS() === 'web') return { ...params };
  const request = await readBaseRequest();
  if (logsBase) log('NetUtil:', request);
  if (base === 'under') return joinParams(request, params);
  return request ? { ...params, ...request } : {};
}

function headersFor({ hasRoutingLabel, authorizes }: Policy, token?: string): Record<string, string> {
  const label = hasRoutingLabel && getTag();
  return {
    ...jsonHeaders,
    ...(label && { 'x-tolvane-router-label': label }),
    ...(token && authorizes?.includes(bundleName()) && { Authorization: token }),
  };
}

interface Asked {
  /** The session token. */
  token?: string;
  /** What the person had done last. */
  act: number;
}

function react(policy: Policy, answer: ResponseEnvelope, asked: Asked): void {
  const { onExpired, pointsOn } = policy;
  // A response for an ended session says nothing about the current user.
  if (answer.code !== logInExpired || asked.token === sessionToken()) {
    const logIn = onExpired === 'kickOff' && bundleName() === 'home' ? kickOff : undefined;
    reactToCode(answer.code, asked.act, logIn);
  }
  const mayAnnounce = pointsOn === 'anyCode' || (pointsOn === 'success' && answer.code === 1);
  if (mayAnnounce && bundleName() !== 'screen') announcePoints(answer);
}

async function request<Payload>(
  name: keyof typeof policies,
  address: string,
  params: object | null | undefined,
  deliver: (answer: ResponseEnvelope<Payload>) => void,
  isPrivate = false,
): Promise<ResponseEnvelope<Payload>> {
  const act = currentAct();
  const url = pendingHosts() ? await withKnownHost(address) : address;
  const policy: Policy = policies[name];
  const { method, trace = requestTrace, reactsLast } = policy;
  const isWeb = phoneOS() === 'web';
  const reacts = policy.onExpired && !isWeb;
  const body = await withBase(policy, params);
  const asker = sessionPerson();
  const asked = { token: sessionToken(), act };
  const traced = isWeb && policy.base === 'over' ? { ...blankRequest, ...body } : body;
  const message = {
    url,
    method,
    headers: headersFor(policy, body.accessToken),
    body: method ? undefined : body,
    isPrivate,
    trace: (isPrivate ? sealedTrace : trace)(url, traced),
  };
  async function handle(given: ResponseEnvelope<Payload>): Promise<void> {
    const isEnvelope = typeof given === 'object' && given !== null;
    const isExpired = isEnvelope && given.code === logInExpired;
    // On Android a response waits while the log-in lies above the bundle: by now somebody may have logged in.
    if (isExpired && !isWeb) await readBaseRequest().catch(warn);
    if (asker && asker !== sessionPerson())
      throw new Error('The response belongs to a session that has ended');
    if (!isEnvelope && !policy.takesAnything) throw new Error('The service sent no envelope');
    if (isExpired) {
      noteRefusal(asked.token);
      wasRefused = isSessionRefused();
    } else if (isEnvelope && given.code !== 1) noteOtherFailure();
    if (isEnvelope && reacts && !reactsLast) react(policy, given, asked);
    deliver(given);
  }
  let handling: Promise<void> | undefined;
  const answer = await exchange<ResponseEnvelope<Payload>>(message, (given) => {
    handling = handle(given);
  });
  await handling;
  if (reacts && reactsLast) react(policy, answer, asked);
  return answer;
}

let pending = 0;
let wasRefused = false;

/** Whether any response of the service is still to come. */
export const isAwaitingService = (): boolean => pending > 0;

/** A session was missing, which the pages hear once no response is still to come. */
export const isRefusalUnannounced = (): boolean => wasRefused;

function announceRefusal(): void {
  if (pending || !wasRefused) return;
  wasRefused = false;
  events.emit('logInDue');
}

/**
 * Every request on the user's behalf goes through here. `deliver` gets the response; the promise rejects when there
 * is none or `deliver` throws.
 */
export async function send<Payload>(
  ...args: Parameters<typeof request<Payload>>
): Promise<ResponseEnvelope<Payload>> {
  pending += 1;
  try {
    return await request(...args);
  } catch (error) {
    noteOtherFailure();
    throw error;
  } finally {
    pending -= 1;
    // Whoever gets the response may send the next request.
    if (wasRefused) setTimeout(announceRefusal);
  }
}

/** The envelope that a caller gets when there is no usable response. */
export function localFailure(error: unknown): ResponseEnvelope<never> {
  warn(error);
  return { code: -1, error };
}

/** As `send`, but always resolves with an envelope. */
export const envelopeOf = <Payload>(
  name: keyof typeof policies,
  url: string,
  params: object | null,
): Promise<ResponseEnvelope<Payload>> =>
  send<Payload>(name, url, params, () => {}).then((envelope) => envelope ?? { code: 0 }, localFailure);
