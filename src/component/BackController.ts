import { host, phoneOS } from '@kelvra/platform';
import { NavigatorStack, type Params } from 'pre_box';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { bundleTraits } from './bundleTraits';

/** What going back needs of a page's navigation. */
export interface BackNavigation {
  state: { routeName: string };
  goBack(): void;
  isClosed?(): boolean;
}

/** Time of the first press of a pending double press, shared by the whole bundle. */
let lastBackTime = 0;

function leaveFirstPage({ state }: BackNavigation, screenProps: Params): void {
  const isOrderList = phoneOS() === 'ios' && state.routeName === 'OrderList';
  if (!isOrderList) {
    NavigatorStack.closeHostPage();
    FunNativeUtils.popAndroidTracker();
    return;
  }
  host.NativeUtil?.popToDetail?.(Boolean(screenProps.backProp));
  if (screenProps.artPay && screenProps.isFromProduct) setTimeout(() => FunNativeUtils.switchHomeTab(1), 10);
}

/** What "back" means for a page: one step inside the bundle, or out of it. */
export class BackController {
  static back(navigation?: BackNavigation, screenProps?: Params): void {
    if (!navigation || navigation.isClosed?.()) return;
    const index = bundleTraits().countsOpenPages ? NavigatorStack.getStackIndex() : screenProps?.index;
    // With no page below, going back means leaving the bundle, whatever the caller's props say.
    const isOnlyPage = NavigatorStack.currentRoutes()?.length === 1;
    if (index === 0 || isOnlyPage) {
      NavigatorStack.leaveOnce(() => leaveFirstPage(navigation, screenProps ?? {}));
    } else {
      navigation.goBack();
      FunNativeUtils.popTracker();
    }
  }

  /** Leaves the bundle from any page. */
  static backNative(): void {
    NavigatorStack.goBackHomePage();
  }

  /** For a bundle's home page: the second press within two seconds leaves the app. */
  static exitApp(): void {
    if (Date.now() - lastBackTime > 2000) {
      lastBackTime = Date.now();
      FunNativeUtils.showToast('再按一次退出应用', 'bottom');
    } else {
      FunNativeUtils.exitApp();
    }
  }
}
