import type { RefObject } from 'react';
import type { ShareContent } from '@/component/common/utils/ShareUtils';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { ApiConfigs } from '@/services';

export interface SharedPage extends ShareContent {
  /** The page's twin on the activity site, with its query. */
  page: string;
}

export const { WECHAT_SHARE } = ShareUtils.share_type;

interface InfoShareSheetProps {
  ref: RefObject<ShareActionSheet | null>;
  /** What goes to a friend can differ from what everybody sees. */
  share: (target: number) => SharedPage;
  /** Takes the place of closing the sheet. */
  onShared?: () => void;
}

/** Shares the web twin of a page. A share that doesn't come about leaves the sheet open. */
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
