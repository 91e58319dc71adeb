import { actualIndex } from '../model/homeAdaptors';
import { useHome } from '../useHome';

/** The feed list behind the selected category tab. */
export function useShownList() {
  const { feedMessage, hasMore, tabIndex, isThird } = useHome(
    'feedMessage',
    'hasMore',
    'tabIndex',
    'isThird',
  );
  const index = actualIndex(tabIndex, isThird);
  return { index, messages: feedMessage[index], hasMore: hasMore[index] };
}
