/*
 * Opens the 3D tour or the video of a solution. In the staff app the address goes out as a message
 * and nothing is tracked; elsewhere a native page opens and the click is tracked afterwards.
 */
import { Message } from 'dovra-design';
import { FunNativeUtils } from '@/services';
import { EventFunc } from '@/services/tracking';
import type { Solution } from '../../decorate/types';

export type MediaKind = 'threeD' | 'video';

/**
 * Joins with '&', so the address must already have a query: 'tour?id=1' becomes
 * 'tour?id=1&from=solution'.
 */
export const tourAddress = (url: string) => `${url}&from=solution`;

const openInStaffApp = (url: string) =>
  Message.sendMessage('message.decoration.submit.design.webview', { url });
const track = (name: string, id: string) => EventFunc({ name, id })({ page_title: '方案详情页' });

function playThreeD({ solutionGlobalViewURL }: Solution, isMorvel?: boolean): void {
  // Without a tour, neither app is asked to open anything.
  if (!solutionGlobalViewURL) return;
  const url = tourAddress(solutionGlobalViewURL);
  if (isMorvel) {
    openInStaffApp(url);
    return;
  }
  FunNativeUtils.redirectWebPage(url);
  track('查看3D漫游', 'action_decoration_look_3D');
}

function playVideo({ solutionVideo, solutionName }: Solution, isMorvel?: boolean): void {
  const videoUrl = solutionVideo ?? '';
  if (isMorvel) {
    openInStaffApp(videoUrl);
    return;
  }
  FunNativeUtils.redirectVideoPage(
    JSON.stringify({ videoUrl, videoTitle: solutionName ?? '', openFrom: '方案详情' }),
  );
  track('查看方案视频', 'action_decoration_look_solution_video');
}

/**
 * Keyed by `MediaKind` with one signature for both, so a caller can pick the function by kind.
 */
export const playMedia = { threeD: playThreeD, video: playVideo };
