import type { ScreenProps } from 'pre_box';
import { useLoad } from '@/component/load';
import { useBack } from '@/component/useBack';
import { ask, type Call, orNone } from '@/services';

/** What the three per-house lists have in common. */
export function useOrderHouses<House>(
  { navigation, screenProps }: ScreenProps,
  call: Call<null, House[]>,
  word: string,
) {
  const load = () => orNone(ask(call, null), []);
  const list = useLoad(load, [], { isEmpty: (houses) => !houses.length });
  const onBack = useBack({ navigation, screenProps }, { tabBar: 'ios' });
  return {
    config: { list, onBack, words: ['套房产，请选择要查看', word, '的房产'] },
    retry: list.retry,
    isEmpty: list.status === 'no_data',
    hasFailed: list.status === 'network_error' || list.status === 'business_error',
  };
}
