import { type Navigation, NavigatorStack, type ScreenProps } from 'pre_box';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils } from '@/services';

export const paramsOf = <Params>({ navigation, screenProps }: ScreenProps<Params>) =>
  ({ ...screenProps, ...navigation.state.params }) as Params;

/** Going back, for the title bar; the back key does the same. */
export function useBack(
  navigation: Parameters<typeof NavigatorStack.goBack>[0] & Pick<Navigation, 'setParams'>,
) {
  const back = () => NavigatorStack.goBack(navigation);
  useBackPressed(navigation, back);
  return back;
}

export const currentToken = () => new Promise<string>(FunNativeUtils.fetchToken);

/** Shows the log-in page if need be; empty when the user leaves it. */
export const tokenAfterLogIn = () => new Promise<string>(FunNativeUtils.fetchTokenEvents);
