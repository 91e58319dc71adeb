import { host } from '@kelvra/platform';
import { warn } from 'pre_box';

/** The video page of the staff apps; other hosts may lack the module. */
export function startVideoPlayPage(video: { videoUrl: string; videoName: string }): void {
  try {
    host.MediaModule?.startVideoPlayPage?.(video);
  } catch (error) {
    warn(error);
  }
}
