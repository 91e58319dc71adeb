import { setting } from '@kelvra/platform';

/** pre_box's texts, and what this bundle's video player is playing right now. */
export const PreStrings = {
  get service_tel(): string {
    return setting('serviceTel');
  },
  isPlay: false,
  title: '',
  authorName: '',
  videoSource: '',
  articleId: '',
  duration: 0,
  currentTime: 0,
};
