import { PageIndicatorStatus, type PageState } from 'dovra-design';
import { type Envelope, failText, payloadOf } from '@/services';

export const loading: PageState = { status: PageIndicatorStatus.LOADING };

export function pageStateOf(envelope: Envelope, { emptyIsNoData = false } = {}): PageState {
  if (envelope.code === -1) return { status: PageIndicatorStatus.NETWORK_ERROR };
  const payload = payloadOf(envelope);
  if (!payload) return { status: PageIndicatorStatus.BUSSINESS_ERROR, message: failText(envelope) };
  const isEmpty = emptyIsNoData && Array.isArray(payload) && !payload.length;
  return { status: isEmpty ? PageIndicatorStatus.NO_DATA : PageIndicatorStatus.SUCCESS };
}
