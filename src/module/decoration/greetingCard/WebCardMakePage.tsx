/*
 * Makes a card in the web build in two steps on one screen: first the form, then the finished card
 * with a pointer to WeChat's menu. The made card in state decides which step shows. WeChat's
 * option menu follows along: hidden while there is no card, shown once one is made, and shown
 * again on leaving. Without a painting the page hands over to the list.
 */
import { webPage } from '@kelvra/platform';
import { Picture } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import type { CardPainting, MadeCard } from '../activity/ActivityService';
import { WebCardImages } from '../activity/ModuleImages';
import { useDocumentTitle } from '../wechat/useDocumentTitle';
import { WeChatJsSdk } from '../wechat/WeChatJsSdk';
import { CardStyles } from './CardStyles';
import { cardLink, previewCard, setMenuShares } from './cardSharing';
import { CardMakerForm } from './components/CardMakerForm';

/** The list passes the painting as `positionRowData`; an address names `picId` and `imageUrl` itself. */
export interface WebCardMakeParams extends Pick<CardPainting, 'picId' | 'imageUrl'> {
  positionRowData?: CardPainting;
  mobileNum?: Id;
}

const TITLE = '写下您的祝福语';

function WebCardMakePage({ navigation }: ScreenProps<WebCardMakeParams>) {
  const { params = {} } = navigation.state;
  // Takes one source whole: if the list passed a painting, the address's own `picId` and
  // `imageUrl` are ignored, not merged in.
  const { picId, imageUrl } = params.positionRowData ?? params;
  const [card, setCard] = useState<MadeCard>();
  // A ref, because the `ready` callback is created once on mount and would see only the first
  // value of a state. If a card is made before WeChat is ready, that callback must not hide the
  // menu again.
  const canShare = useRef(false);
  useDocumentTitle(TITLE);

  useEffect(() => {
    WeChatJsSdk.init(['onMenuShareTimeline', 'onMenuShareAppMessage', 'hideMenuItems', 'previewImage']);
    webPage.weChat()?.ready(() => {
      if (!canShare.current) webPage.weChat()?.hideOptionMenu();
    });
    // The list below has a link of its own to share.
    return () => webPage.weChat()?.showOptionMenu();
  }, []);

  // The address holds no painting, so after a reload the visitor has to pick one again.
  const hasPainting = picId !== undefined;
  useEffect(() => {
    // Only an undefined `picId` sends the visitor back; an id of 0 would still count as a
    // painting.
    if (hasPainting) return;
    webPage.replaceAddress('#/WebMainCustomCardPage');
    navigation.replace('WebMainCustomCardPage');
  }, [hasPainting, navigation]);

  // Sets the flag before it shows the menu, so that a late `ready` cannot undo it. `setCard` then
  // swaps the form for the finished card.
  function showCard(made: MadeCard) {
    canShare.current = true;
    webPage.weChat()?.showOptionMenu();
    setMenuShares(cardLink(made), '人人都是艺术家，分享赢取580元艺术版画！');
    previewCard(made);
    setCard(made);
  }

  // Stands below the hooks, which have to run in the same order on each render. The effect above
  // does the actual leaving.
  if (!hasPainting) return null;
  if (!card)
    return (
      <CardMakerForm
        picId={picId}
        imageUrl={imageUrl}
        mobileNum={params.mobileNum?.toString()}
        onMakingCallBack={showCard}
      />
    );
  return (
    <View style={CardStyles.container}>
      <DebouncedTouchable aria-label="贺卡" onPress={() => previewCard(card)} style={CardStyles.container}>
        <Picture source={{ uri: card.cardImageUrl }} style={CardStyles.container} />
      </DebouncedTouchable>
      <Image aria-label="点击右上角分享" source={WebCardImages.share_guid} style={styles.guide} />
    </View>
  );
}

const styles = StyleSheet.create({
  guide: {
    position: 'absolute',
    top: PreDimens.p10,
    right: PreDimens.p20,
    width: PreDimens.p100,
    height: PreDimens.p140,
  },
});

export default Page({ name: `${TITLE}Web` })(WebCardMakePage);
