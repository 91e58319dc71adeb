import { PageIndicatorStatus, type PageState } from 'dovra-design';
import { type Envelope, failText, payloadOf } from '@/services';

export const loading: PageState = { status: PageIndicatorStatus.LOADING };

const isAnswered = ({ status }: PageState) =>
  status === PageIndicatorStatus.SUCCESS || status === PageIndicatorStatus.NO_DATA;

/** While a page loads: its content stays, a failure doesn't. */
export const whileLoading = (shown: PageState): PageState => (isAnswered(shown) ? shown : loading);

/** After a load: a failure shows only where there is no content. */
export const afterLoading = (shown: PageState, next: PageState): PageState =>
  isAnswered(shown) && !isAnswered(next) ? shown : next;

export function pageStateOf(envelope: Envelope, { emptyIsNoData = false } = {}): PageState {
  if (envelope.code === -1) return { status: PageIndicatorStatus.NETWORK_ERROR };
  const payload = payloadOf(envelope);
  if (!payload) return { status: PageIndicatorStatus.BUSSINESS_ERROR, message: failText(envelope) };
  const isEmpty = emptyIsNoData && Array.isArray(payload) && !payload.length;
  return { status: isEmpty ? PageIndicatorStatus.NO_DATA : PageIndicatorStatus.SUCCESS };
}
