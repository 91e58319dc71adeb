import { phoneOS, type RouteTarget } from '@kelvra/platform';
import { type NavigatorContainer, NavigatorStack, type Params } from 'pre_box';
import { BackController } from '@/component/BackController';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';

/** Handles the phone's back button; returns true when the bundle took the press. */
export type AnswerBack = (container: NavigatorContainer, screenProps?: Params) => boolean;

interface BackRule {
  /**
   * Pages that handle the back button themselves, with `backPressed` in their params; without that function it does
   * nothing there. Defaults to every page that has set one.
   */
  selfHandled?: readonly RouteTarget[];
  /** A self-handled page without any params is left like others. */
  leavesWithoutParams?: boolean;
  /** As the host's tab it leaves the app at the second press, on Android. Opened by a link it has pages below it. */
  homeRoute?: RouteTarget;
}

export const backRule =
  ({ selfHandled, leavesWithoutParams, homeRoute }: BackRule): AnswerBack =>
  (container, screenProps) => {
    const { routes, index } = container.nav ?? { routes: [], index: 0 };
    const page = routes[index];
    if (!page) return false;
    const { backPressed } = page.params ?? {};
    const isFunction = typeof backPressed === 'function';
    const isSelfHandled = selfHandled ? selfHandled.some((name) => name === page.routeName) : isFunction;
    // A screen that is still loading can't handle anything.
    if (isSelfHandled && !container.isLoading) {
      if (isFunction) backPressed();
      else if (leavesWithoutParams && !page.params) {
        if (index === 0) BackController.backNative();
        else container.goBack();
      }
    } else if (index > 0) {
      container.goBack();
      FunNativeUtils.popTracker(1);
    } else if (page.routeName === homeRoute && !{ ...screenProps, ...page.params }.fromNative) {
      if (phoneOS() === 'ios')
        BackController.back({ state: page, goBack: () => container.goBack() }, { index });
      else BackController.exitApp();
    } else {
      NavigatorStack.leaveOnce(() => {
        NavigatorStack.closeHostPage();
        FunNativeUtils.popAndroidTracker();
      });
    }
    return true;
  };
