import type { Navigation } from 'pre_box';
import type { LeaveRule } from '@/component/leavePage';
import { FunNativeUtils, type Id } from '@/services';
import { EventFunc } from '@/services/tracking';

/** Where a page was opened from, which decides what its title bar's back arrow does. */
export interface Origin {
  fromHomePage?: boolean;
  fromRN?: boolean;
}

/** From a page that another bundle opened, back leads to the host. */
export const exitOf = (leavesMall = false): LeaveRule =>
  leavesMall ? { to: 'host', popsAndroidTracker: true } : {};

/** Always a new page: an artwork leads to its artist, and the artist to other artworks. */
export function openArtwork(navigation: Pick<Navigation, 'push'>, worksId: Id, fromHomePage?: boolean): void {
  navigation.push('ArtProductDetail', { worksId, fromHomePage, fromRN: true });
}

export const hideTabBar = () => FunNativeUtils.hideTabBar(true);

export const track = (id: string, name: string, payload?: object): void =>
  void EventFunc({ id, name })(payload);
