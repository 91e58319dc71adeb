import { type BundleName, bundleName, bundleNames, phoneOS } from '@kelvra/platform';
import { exchange, jsonHeaders, type ResponseEnvelope, warn } from 'pre_box';
import { announcePoints, kickOff, reactToCode } from './answerReactions';
import { type BaseRequest, readBaseRequest } from './baseRequest';
import { getTag } from './RouterLabelClient';

interface Policy {
  method?: 'GET';
  /** Whether the host's base request is laid over the caller's params or under them. */
  base?: 'over' | 'under';
  hasRoutingLabel?: boolean;
  /** The bundles that also send the session token as a header. */
  authorizes?: readonly BundleName[];
  /** What an expired log-in leads to, in the home bundle only for `kickOff`. */
  onExpired?: 'logIn' | 'kickOff';
  /** Which answers may announce points; in the screen bundle none does. */
  pointsOn?: 'anyCode' | 'success';
  /** Any JSON value is an answer, not only an envelope. */
  takesAnything?: boolean;
}

const policies = {
  'HttpUtil.post': {
    base: 'over',
    hasRoutingLabel: true,
    authorizes: ['home'],
    onExpired: 'kickOff',
    pointsOn: 'anyCode',
  },
  'HttpUtil.post_private': { hasRoutingLabel: true, onExpired: 'kickOff', pointsOn: 'anyCode' },
  'HttpUtil.get': {
    method: 'GET',
    base: 'over',
    hasRoutingLabel: true,
    authorizes: bundleNames,
    onExpired: 'kickOff',
    pointsOn: 'anyCode',
  },
  'PayloadHttpUtil.post': { base: 'over', hasRoutingLabel: true },
  BaseService: { base: 'under', onExpired: 'logIn', pointsOn: 'success' },
  'Util.post': { base: 'under', authorizes: ['home'], takesAnything: true },
  'Util.get': { method: 'GET', base: 'under', authorizes: ['home'], takesAnything: true },
} satisfies Record<string, Policy>;

async function withBase(base: Policy['base'], params: object | null | undefined): Promise<BaseRequest> {
  if (!base || phoneOS() === 'web') return { ...params };
  const request = await readBaseRequest();
  if (base === 'under') return { ...request, ...params };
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

function react({ onExpired, pointsOn }: Policy, answer: ResponseEnvelope): void {
  reactToCode(answer.code, onExpired === 'kickOff' && bundleName() === 'home' ? kickOff : undefined);
  const mayAnnounce = pointsOn === 'anyCode' || answer.code === 1;
  if (mayAnnounce && bundleName() !== 'screen') announcePoints(answer);
}

/**
 * The road of every request that concerns the user. `deliver` gets what the service answered; the promise
 * rejects when there is no such answer or `deliver` fails on it.
 */
export async function send<Payload>(
  name: keyof typeof policies,
  url: string,
  params: object | null | undefined,
  deliver: (answer: ResponseEnvelope<Payload>) => void,
  isPrivate = false,
): Promise<void> {
  const policy: Policy = policies[name];
  const body = await withBase(policy.base, params);
  const { method } = policy;
  const request = { url, method, headers: headersFor(policy, body.accessToken), isPrivate };
  await exchange<ResponseEnvelope<Payload>>({ ...request, body: method ? undefined : body }, (answer) => {
    const isEnvelope = typeof answer === 'object' && answer !== null;
    if (!isEnvelope && !policy.takesAnything) throw new Error('The service sent no envelope');
    if (policy.onExpired && phoneOS() !== 'web') react(policy, answer);
    deliver(answer);
  });
}

/** What a caller gets when there is no answer to hand over. */
export function localFailure(error: unknown): ResponseEnvelope<never> {
  warn(error);
  return { code: -1, error };
}
