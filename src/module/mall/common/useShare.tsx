import { useRef } from 'react';
import { type ShareContent, ShareUtils } from '@/component/common/utils/ShareUtils';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { ApiConfigs } from '@/services';

interface Shared extends ShareContent {
  /** The page on the activity site, with its query. */
  page: string;
  onChoose?(channel: number): void;
}

export function useShare({ page, title, desc, url, onChoose }: Shared) {
  const shareModal = useRef<ShareActionSheet>(null);
  function share({ id }: { id: number }) {
    onChoose?.(id);
    const content = { title: title ?? '', desc: desc ?? '', url: url ?? '' };
    ShareUtils.share(id, `${ApiConfigs.activityHostWeb}/#/${page}`, content, (isShared) => {
      if (isShared) shareModal.current?.close();
    });
  }
  return {
    open: () => shareModal.current?.open(),
    sheet: <ShareActionSheet ref={shareModal} actionButton={share} />,
  };
}
