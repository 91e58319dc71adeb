import type { ScreenProps } from 'pre_box';

/**
 * A page's params. The bundle's first page may find them among the launch props; the back rule adds `backPressed` to
 * its own.
 */
export function paramsOf<Params>({ navigation, screenProps }: ScreenProps<Params>): Params {
  const own = navigation.state.params;
  const isGiven = Object.entries(own ?? {}).some(
    ([name, value]) => name !== 'backPressed' && value !== undefined,
  );
  return own && isGiven ? own : ((screenProps ?? {}) as Params);
}
