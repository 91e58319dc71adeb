import { phoneOS } from '@kelvra/platform';
import { type Navigation, NavigatorStack, type Params } from 'pre_box';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { BackController, type BackNavigation } from './BackController';

export type LeavingNavigation = BackNavigation & Pick<Navigation, 'pop' | 'popToTop'>;

const exits = {
  /** One page back, or to the host from the first page; the host's tracker drops an entry. */
  back: (navigation, screenProps) => BackController.back(navigation, screenProps),
  /** The same without notifying the tracker. */
  pop: (navigation) => NavigatorStack.goBack(navigation),
  host: () => BackController.backNative(),
  /** The first page, or the host when that is the only one. */
  top: (navigation) =>
    NavigatorStack.currentRoutes()?.length === 1 ? BackController.backNative() : navigation.popToTop(),
} satisfies Record<string, (navigation: LeavingNavigation, screenProps?: Params) => void>;

/** The pages that show the host's tab bar. */
const tabPages = ['Home', 'HomePage', 'LifeHomePage', 'UserHomePage'];

export interface LeaveRule {
  /** "back" unless given. */
  to?: keyof typeof exits;
  /**
   * Shows the host's tab bar again: before leaving, after it, or before it on iOS only. It stays away from a page of
   * the bundle that has none.
   */
  tabBar?: 'before' | 'after' | 'ios';
  /** Further entries to drop from the host's page tracker. */
  popsTracker?: number;
  popsAndroidTracker?: boolean;
}

function leadsToTabs(to: keyof typeof exits): boolean {
  const routes = NavigatorStack.currentRoutes() ?? [];
  const next = to === 'top' ? routes[0] : routes.at(-2);
  return to === 'host' || routes.length < 2 || tabPages.includes(next?.routeName ?? '');
}

/** A page keeps its rules in a table by where it was opened from: `leavePage(navigation, rules[localFrom])`. */
export function leavePage(navigation: LeavingNavigation, rule: LeaveRule = {}, screenProps?: Params): void {
  const { to = 'back', popsTracker, popsAndroidTracker } = rule;
  const tabBar = leadsToTabs(to) ? rule.tabBar : undefined;
  if (tabBar === 'before' || (tabBar === 'ios' && phoneOS() === 'ios')) FunNativeUtils.hideTabBar(false);
  if (popsTracker) FunNativeUtils.popTracker(popsTracker);
  if (popsAndroidTracker) FunNativeUtils.popAndroidTracker();
  exits[to](navigation, screenProps);
  if (tabBar === 'after') FunNativeUtils.hideTabBar(false);
}
