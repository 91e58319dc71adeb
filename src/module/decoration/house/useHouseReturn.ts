import type { Navigation } from 'pre_box';
import { useOnReturn } from '@/component/page';
import { useMessage } from '@/services/bus/useMessage';

/**
 * Runs when the person comes back to a page about a house, from another one or from the chat: an adviser or another
 * phone may have corrected the house meanwhile.
 */
export function useHouseReturn(navigation: Pick<Navigation, 'addListener'>, renew: () => unknown): void {
  useOnReturn(navigation, renew);
  useMessage('action_decoration_bundle_appear', () => void renew());
}
