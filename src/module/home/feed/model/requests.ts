import type { ResponseEnvelope } from 'pre_box';
import { newestOnly } from '@/component/load/newestOnly';

/** The home feed's requests by what they fill. What was asked for one house, or one user, never shows for another. */
export const requests = {
  houses: newestOnly(),
  homeInfo: newestOnly(),
  feed: newestOnly(),
  demoButtons: newestOnly(),
};

/** For each feed list, whether its next page is still under way: a list reports its end more than once. */
export const nextPages: ((() => boolean) | undefined)[] = [];

/** The answers of the newest requests that failed; those for the feed by the place of their list. */
export const failures: { houses?: ResponseEnvelope; homeInfo?: object; feed: (object | undefined)[] } = {
  feed: [],
};
