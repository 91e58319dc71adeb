import type { Navigation } from 'pre_box';
import { type LeaveRule, leavePage } from '@/component/leavePage';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, type Id } from '@/services';
import { EventFunc } from '@/services/tracking';

/** Where a page was opened from, which decides what its title bar's back arrow does. */
export interface Origin {
  fromHomePage?: boolean;
  fromRN?: boolean;
}

type PageNavigation = Parameters<typeof leavePage>[0] & Pick<Navigation, 'setParams'>;

const toHost: LeaveRule = { to: 'host', popsAndroidTracker: true };

export const goBack = (navigation: PageNavigation, leavesMall = false) =>
  leavePage(navigation, leavesMall ? toHost : {});

/** The page's back action, which is also kept in its param `backPressed`. */
export function useBack(navigation: PageNavigation, leavesMall = false): () => void {
  const back = () => goBack(navigation, leavesMall);
  useBackPressed(navigation, back);
  return back;
}

/** Always a new page: an artwork leads to its artist, and the artist to other artworks. */
export function openArtwork(navigation: Pick<Navigation, 'push'>, worksId: Id, fromHomePage?: boolean): void {
  navigation.push('ArtProductDetail', { worksId, fromHomePage, fromRN: true });
}

export const hideTabBar = () => FunNativeUtils.hideTabBar(true);

export const track = (id: string, name: string, payload?: object): void =>
  void EventFunc({ id, name })(payload);
