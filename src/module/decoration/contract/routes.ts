/*
 * Registers the contract page, loaded on demand, with its navigation gestures disabled.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  EContractPage: {
    name: '电子合同',
    screen: () => import('./EContractPage'),
    navigationOptions: { gesturesEnabled: false },
  },
} satisfies RouteTable<'decoration'>;
