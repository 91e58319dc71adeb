import { phoneOS } from '@kelvra/platform';
import { DURATION, Logger } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import { FunNativeUtils } from '@/services';
import { DecorateService } from '../../decorate/DecorateService';
import type { ScrollKey } from '../../mainFrame/HomeFrameConst';
import type { HomeView } from '../HomeView';
import { clearScrollData } from './houses';

const longestRefresh = 10_000;

/** A refresh event may also ask to select the first house. */
export interface RefreshOrder {
  resetHouseIndex?: unknown;
}

export function resetHouse(page: HomeView, order?: RefreshOrder | null): void {
  if (order?.resetHouseIndex === undefined) return;
  page.update({ orderId: null });
  DecorateService.clearDraft();
}

export function setSelectItemView(position: number, page: HomeView): void {
  page.scrollnodecomponent?.selectItem(position, false, true);
}

export function clearScrollNodeComponentData(page: HomeView): void {
  page.update({ focusNode: 0 });
  page.scrollnodecomponent?.clearSelectItem();
}

/** Resets the panels and the strip; their content stays until newer data arrives. */
export function resetTimeline(page: HomeView): void {
  clearScrollData(page);
  page.update({ itemPosition: undefined });
  clearScrollNodeComponentData(page);
}

/** An unmounted page has no listeners, but the host may still call a callback that it registered. */
export const isOpen = (page: HomeView): boolean => page.listeners.length > 0;

/**
 * Registers `reload` with the host. Android calls it once, when the home must reload; iOS calls it at once, without
 * a payload.
 */
export function refreshWithHost(page: HomeView, reload: () => void): void {
  FunNativeUtils.refreshHomePage((json) => {
    if (!isOpen(page)) return;
    if (json) {
      Logger.log('homePage', '给我刷新首页安卓');
      resetHouse(page, readJson<RefreshOrder>(json));
    }
    reload();
  });
}

/** The person's next tap or return loads the home again. */
export function noteFailure(page: HomeView): void {
  page.failure = {};
}

/** Ends the pull to refresh, and tells the owner who pulled how it went. */
export function endRefresh(page: HomeView, refreashTitle: string): void {
  clearTimeout(page.refreashTimer);
  if (page.state.isRefreash) page.refs.toast?.show(refreashTitle, DURATION.LENGTH_SHORT);
  page.update({ isRefreash: false, refreashTitle });
}

/** Ends a pull to refresh that gets no response. */
export function handleRefreshTimer(page: HomeView): void {
  clearTimeout(page.refreashTimer);
  page.refreashTimer = setTimeout(() => endRefresh(page, '刷新失败'), longestRefresh);
}

/** On Android only a panel scrolled to the top can be pulled; iOS handles that itself. */
export function handleRefreash(key: ScrollKey, page: HomeView): void {
  if (phoneOS() !== 'android') return;
  const isCanRefresh = (page.offsets.get(key) ?? 0) <= 0;
  if (isCanRefresh !== page.state.isCanRefresh) page.update({ isCanRefresh });
}

/** How far down a panel is scrolled also decides whether it can be pulled. */
export function panelScrolled(page: HomeView, key: ScrollKey, offset: number): void {
  page.offsets.set(key, offset);
  handleRefreash(key, page);
}
