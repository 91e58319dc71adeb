import type { RefObject } from 'react';
import type { ShareContent } from '@/component/common/utils/ShareUtils';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { ApiConfigs } from '@/services';

export interface SharedPage extends ShareContent {
  /** The page's web version on the activity site, with its query. */
  page: string;
}

export const { WECHAT_SHARE } = ShareUtils.share_type;

interface InfoShareSheetProps {
  ref: RefObject<ShareActionSheet | null>;
  /** What goes to a friend can differ from what everybody sees. */
  share: (target: number) => SharedPage;
  /** Replaces closing the sheet. */
  onShared?: () => void;
}

/** Shares the web version of a page. A failed or cancelled share leaves the sheet open. */
export function InfoShareSheet({ ref, share, onShared }: InfoShareSheetProps) {
  const shareTo = (target: number) => {
    const { page, ...content } = share(target);
    ShareUtils.share(target, `${ApiConfigs.activityHostWeb}/#/${page}`, content, (isShared) => {
      if (!isShared) return;
      if (onShared) onShared();
      else ref.current?.close();
    });
  };
  return <ShareActionSheet ref={ref} actionButton={({ id }) => shareTo(id)} />;
}
