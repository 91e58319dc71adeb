import { onComeback } from '@kelvra/platform';
import type { Navigation } from 'pre_box';
import { useEffect } from 'react';
import { useOnReturn } from '@/component/page';
import { useMessage } from '@/services/bus/useMessage';
import { useNewest } from '@/services/bus/useNewest';
import { noteOwnLoad } from '@/services/session/logInTurn';

/**
 * Runs when the person comes back to a page about a house, from another one, the chat or a phone call: an adviser or
 * another phone may have corrected the house meanwhile.
 */
export function useHouseReturn(navigation: Pick<Navigation, 'addListener'>, renew: () => unknown): void {
  useOnReturn(navigation, renew);
  useMessage('action_decoration_bundle_appear', () => void renew());
  const renewByItself = useNewest(() => {
    noteOwnLoad();
    void renew();
  });
  useEffect(() => {
    const comeback = onComeback(renewByItself);
    return () => comeback.remove();
  }, [renewByItself]);
}
