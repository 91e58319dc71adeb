import { type Navigation, NavigatorStack } from 'pre_box';
import { leavePage } from '@/component/leavePage';

/** A page that is the first itself leaves the bundle. */
export const toFirstPage = (navigation: Navigation<object>) =>
  leavePage(navigation, { to: NavigatorStack.getStackIndex() ? 'top' : 'host' });
