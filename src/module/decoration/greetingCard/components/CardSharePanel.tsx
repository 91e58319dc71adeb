/*
 * Offers to save or share a made card, in a bar that shows these two choices first and the two
 * WeChat channels once share is pressed. Each action sends a tracking event, hands the work to a
 * native or share helper, and records itself with the service under its own record type. The owner
 * hears back only about a share that is reported as done.
 */
import { FootBar } from 'dovra-design/core';
import { PreToast } from 'pre_box';
import { useRef, useState } from 'react';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { usePageScope } from '@/component/page';
import { FunNativeUtils } from '@/services';
import { ActivityAction } from '../../activity/ActivityAction';
import type { WrittenCard } from '../../activity/ActivityService';
import { ModuleImages } from '../../activity/ModuleImages';
import { CardStyles } from '../CardStyles';
import { CAMPAIGN_NAME, CARD_INVITATION, cardLink } from '../cardSharing';
import { GreetingCardConst } from '../GreetingCardConst';
import { CardButton } from './CardButton';

interface CardSharePanelProps extends WrittenCard {
  shareCallBack(): void;
}

const { WECHAT_SHARE, FRIEND_CIRCLE_SHARE } = ShareUtils.share_type;

/**
 * Ties each channel to its record type, 2 for a friend and 3 for the friend circle, so that the
 * button, the share and the record cannot drift apart.
 */
const channels = [
  {
    type: WECHAT_SHARE,
    label: '分享给朋友',
    icon: ModuleImages.icon_wechat,
    recordType: GreetingCardConst.recordType_wechat,
  },
  {
    type: FRIEND_CIRCLE_SHARE,
    label: '分享到朋友圈',
    icon: ModuleImages.icon_friend_circle,
    recordType: GreetingCardConst.recordType_friend_circle,
  },
];

/**
 * The card's fields arrive as separate props, and the rest pattern gathers them into `card` again.
 */
export function CardSharePanel({ shareCallBack, ...card }: CardSharePanelProps) {
  const scope = usePageScope();
  // Only ever set to true, so the channels stay up until the panel unmounts.
  const [isShowShare, setIsShowShare] = useState(false);
  const toast = useRef<PreToast>(null);

  function save() {
    FunNativeUtils.sendEventTracker('activity', CAMPAIGN_NAME, '保存图片');
    FunNativeUtils.save(card.cardImageUrl ?? '');
    // Recorded as soon as the save is asked for, without waiting for its outcome.
    ActivityAction.shareGreetingCard({ scope }, card, GreetingCardConst.recordType_local);
  }

  function share({ type, label, recordType }: (typeof channels)[number]) {
    toast.current?.show('分享中');
    FunNativeUtils.sendEventTracker(CAMPAIGN_NAME, label, '');
    const content = { desc: CARD_INVITATION, title: CAMPAIGN_NAME, url: card.cardImageUrl };
    // Two addresses go out: the link to the card's web page, and the card's picture inside
    // `content`. A share that is not completed leaves `shareCallBack` uncalled.
    ShareUtils.share(type, cardLink(card), content, (isShared) => isShared && shareCallBack());
    // Stands outside the callback, so an attempted share is recorded even if the visitor then
    // cancels it.
    ActivityAction.shareGreetingCard({ scope }, card, recordType);
  }

  return (
    <>
      <FootBar style={CardStyles.view_bottom_panel}>
        {isShowShare ? (
          channels.map((channel) => (
            <CardButton
              key={channel.type}
              label={channel.label}
              source={channel.icon}
              imageStyle={CardStyles.icon_secondary}
              onPress={() => share(channel)}
            />
          ))
        ) : (
          <>
            <CardButton
              label="保存图片"
              source={ModuleImages.icon_save}
              imageStyle={CardStyles.img_done_ok}
              onPress={save}
            />
            <CardButton
              label="分享"
              source={ModuleImages.icon_share}
              imageStyle={CardStyles.img_done_ok}
              onPress={() => setIsShowShare(true)}
            />
          </>
        )}
      </FootBar>
      <PreToast ref={toast} position="top" />
    </>
  );
}
