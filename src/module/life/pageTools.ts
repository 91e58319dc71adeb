import type { ScreenProps } from 'pre_box';
import { FunNativeUtils } from '@/services';

export const paramsOf = <Params>({ navigation, screenProps }: ScreenProps<Params>) =>
  ({ ...screenProps, ...navigation.state.params }) as Params;

/** Shows the log-in page if need be; empty when the user leaves it. */
export const tokenAfterLogIn = () => new Promise<string>(FunNativeUtils.fetchTokenEvents);
