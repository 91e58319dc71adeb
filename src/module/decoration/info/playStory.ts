import { FunNativeUtils } from '@/services';
import type { Story } from './InfoService';

/** The host plays the film of a story; `openFrom` names the page for its reports. */
export const playStory = ({ resourceUrl, resourceName }: Story, openFrom: string) =>
  FunNativeUtils.redirectVideoPage(
    JSON.stringify({ videoUrl: resourceUrl, videoTitle: resourceName, openFrom }),
  );
