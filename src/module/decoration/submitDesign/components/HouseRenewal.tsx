import type { Navigation } from 'pre_box';
import { useMessage } from '@/services/bus/useMessage';
import { useHouseReturn } from '../../house/useHouseReturn';

interface HouseRenewalProps {
  navigation: Pick<Navigation, 'addListener'>;
  renew(): unknown;
}

/** Lets an open demand look whether its house has got another floor plan. */
export function HouseRenewal({ navigation, renew }: HouseRenewalProps) {
  useHouseReturn(navigation, renew);
  useMessage('action_save_house_property', () => void renew());
  return null;
}
