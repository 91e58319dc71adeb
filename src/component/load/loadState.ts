import type { PageStatus } from 'dovra-design';
import { warn } from 'pre_box';
import { isNone, ServiceError } from '@/services/request/ServiceError';
import { Code } from '../common/constants/Code';

/** Fits the `indicator` prop of `PageContainer` and `FocusPageContainer` as it is. */
export interface LoadStatus {
  status: PageStatus;
  /** The service's own words for a business error. */
  message?: string;
}

/** Whether a record that there must be could not be had. An answer without a payload leaves the page without it, too. */
export const lacksRecord = ({ status }: LoadStatus): boolean =>
  status === 'no_data' || status === 'network_error' || status === 'business_error';

/** A new one for each request that failed. */
export interface Failure {
  error: unknown;
}

export function failureStatus(error: unknown): LoadStatus {
  if (isNone(error)) return { status: 'no_data', message: undefined };
  if (!(error instanceof ServiceError)) warn(error);
  const envelope = error instanceof ServiceError ? error.envelope : undefined;
  if (envelope?.code === Code.RSP_NET_BAD) return { status: 'network_error', message: undefined };
  return { status: 'business_error', message: envelope?.ext?.msg };
}

export interface Owner<State> {
  /** Receives every new state: `setState` in a class screen, a reducer in a model. */
  onChange(state: State): void;
  /** The page's scope. Once it has closed, responses are dropped. A model has none. */
  scope?: { readonly isOpen: boolean };
}
