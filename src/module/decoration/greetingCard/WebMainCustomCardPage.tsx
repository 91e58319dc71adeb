/*
 * Presents the campaign in the browser, with or without a friend's card from a shared link, and
 * leads to the web card maker. Three queries share one page state, which the gallery draws. A
 * picked painting goes straight to the maker if a phone number is known; otherwise it waits in
 * state while the modal asks for one, and the modal's success sends both on. WeChat's share menus
 * get this page's address at the start and again on return.
 */
import { webPage } from '@kelvra/platform';
import { PreDimens, PreWebRouterUtils, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRefreshed } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { useOnReturn } from '@/component/page/useOnReturn';
import { type Id, Service } from '@/services';
import { Page } from '@/services/tracking';
import { ActivityAction, type CardListState } from '../activity/ActivityAction';
import type { CardPainting } from '../activity/ActivityService';
import { ModuleImages } from '../activity/ModuleImages';
import { useDocumentTitle } from '../wechat/useDocumentTitle';
import { WeChatJsSdk } from '../wechat/WeChatJsSdk';
import { CardStyles } from './CardStyles';
import { CARD_INVITATION, setMenuShares } from './cardSharing';
import { CardButton } from './components/CardButton';
import { CardGallery } from './components/CardGallery';
import { MadeCardItem, WebCardListItem } from './components/cardTiles';
import { LotteryPhoneModal } from './components/LotteryPhoneModal';

export interface WebMainCustomCardParams {
  /** The card of a shared link. */
  cardId?: Id;
}

const TITLE = '定制贺卡 挚爱Tervin';

const openDownloadPage = () => webPage.setAddress(`${Service.hostweb}/app/download`);

/**
 * Reads the address when called, not when the module loads, so the link shared is the one open at
 * that moment.
 */
const offerPage = () => setMenuShares(webPage.address(), CARD_INVITATION);

/** The campaign as a friend meets it in WeChat's browser. */
function WebMainCustomCardPage({ navigation }: ScreenProps<WebMainCustomCardParams>) {
  const cardId = navigation.state.params?.cardId;
  const page = useChangingPage<CardListState>({ data: [], mobileList: [] });
  const { data, mobileList, greetingCardInfo } = page.state;
  // Remembered after the first success, so a later pick on this page skips the modal.
  const [mobileNum, setMobileNum] = useState('');
  /** The painting that waits for a phone number. */
  const [waiting, setWaiting] = useState<CardPainting>();
  useDocumentTitle(TITLE);

  useRefreshed(() => ActivityAction.queryGreetingCardList(page));
  useRefreshed(() => ActivityAction.queryCardWinningResult(page));
  // Does nothing without a `cardId`, and runs again when the id changes.
  useRefreshed(async () => cardId && ActivityAction.queryGreetingCardById(page, cardId), [cardId]);
  useEffect(() => {
    WeChatJsSdk.init(['onMenuShareTimeline', 'onMenuShareAppMessage']);
    // WeChat accepts menu shares only after its setup, so the offer waits for `ready`.
    webPage.weChat()?.ready(offerPage);
  }, []);
  // The maker has offered the card that was made there.
  useOnReturn(navigation, offerPage);

  // Serves both ways in: a pick with a remembered number and the modal's success. Clearing
  // `waiting` also closes the modal, whose visibility is derived from it, so it is not open when
  // the visitor returns.
  function openMaker(positionRowData: CardPainting | undefined, phone: string) {
    setMobileNum(phone);
    setWaiting(undefined);
    PreWebRouterUtils.push(navigation, 'WebCardMakePage', { positionRowData, mobileNum: phone });
  }

  // A shared card takes the winners' place: the gallery gets an empty list even if the query found
  // some, and so shows the appeal. The inset is p120 in that case and when there are no winners;
  // only a leading winners block starts at 0.
  return (
    <View style={CardStyles.container}>
      <CardGallery
        paintings={data}
        winners={cardId ? [] : mobileList}
        appeal={['分享', '将580元艺术画带回家！']}
        header={greetingCardInfo && <MadeCardItem rowData={greetingCardInfo} />}
        inset={cardId || mobileList.length === 0 ? PreDimens.p120 : 0}
        Tile={WebCardListItem}
        onPick={(painting) => (mobileNum ? openMaker(painting, mobileNum) : setWaiting(painting))}
      />
      <CardButton
        label="下载Kelvra生活APP"
        source={ModuleImages.download}
        imageStyle={styles.download}
        style={CardStyles.touch_download}
        onPress={openDownloadPage}
      />
      <LotteryPhoneModal
        modalVisible={Boolean(waiting)}
        onPressOutWindow={() => setWaiting(undefined)}
        onInputSuccess={(phone) => openMaker(waiting, phone)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ download: { width: PreDimens.p326, height: PreDimens.p64 } });

export default Page({ name: `${TITLE}Web` })(WebMainCustomCardPage);
