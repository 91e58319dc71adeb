/*
 * Shows the campaign's paintings in the app and opens the card maker for the one that is picked.
 * Two queries share one page state: the paintings, whose loading drives the page's indicator, and
 * the winners, which load beside them. A change of the row's laid-out width sets its scroll
 * position. A pick passes through the token callback before it navigates.
 */
import { PageContainer } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef } from 'react';
import { Alert, Image, type ScrollView, StyleSheet, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { useLoad, useRefreshed } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { Title } from '@/component/title';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { ActivityAction, type CardListState } from '../activity/ActivityAction';
import type { CardPainting } from '../activity/ActivityService';
import { ModuleImages } from '../activity/ModuleImages';
import { CardStyles } from './CardStyles';
import { CardGallery } from './components/CardGallery';
import { CardListItem } from './components/cardTiles';

const TITLE = '定制贺卡 挚爱Tervin';
/** Layout points that the row scrolls for each painting, to show that there is more. */
const SCROLL_STEP = 136;

function MainCustomCardPage({ navigation }: ScreenProps) {
  const page = useChangingPage<CardListState>({ data: [], mobileList: [] });
  const { data, mobileList } = page.state;
  // Attached only while the gallery has paintings to show, hence the optional call in `scrollRow`.
  // With 5 paintings and no winners that call goes to 136 * 5 = 680; with winners it goes to 0,
  // where their block stands first.
  const row = useRef<ScrollView>(null);
  // Kept in a variable for the indicator and its retry. Once `data` has paintings the indicator is
  // fixed at success, so a later load that fails does not cover them.
  const paintings = useLoad(() => ActivityAction.queryGreetingCardList(page));
  useRefreshed(() => ActivityAction.queryCardWinningResult(page));
  useEffect(() => FunNativeUtils.sendTracker('/艺术定制，挚爱Tervin'), []);

  /** Both lists change the row's width, and it can scroll only once that is laid out. */
  const scrollRow = () => row.current?.scrollTo({ x: mobileList.length > 0 ? 0 : SCROLL_STEP * data.length });

  // Tracks the click before asking for a token, so a pick counts whether or not the maker opens.
  // The whole painting travels along as `rowData`.
  function openMaker(rowData: CardPainting) {
    FunNativeUtils.sendEventTracker(TypeCode.GA_EVENT_CLICK, '助梦之旅', '定制贺卡');
    FunNativeUtils.fetchTokenEvents((token) => {
      if (token) navigation.navigate('CardMakePage', { rowData });
      else Alert.alert('没有token，跳转到登录界面');
    });
  }

  return (
    <View style={CardStyles.container}>
      <Title title={TITLE} isTitleUncut onLeftClick={BackController.backNative} style={styles.bar} />
      <PageContainer
        indicator={data.length ? 'success' : paintings}
        onIndicatorPress={paintings.retry}
        style={CardStyles.container}
      >
        <CardGallery
          paintings={data}
          winners={mobileList}
          appeal={['分享将', '580元艺术画带回家！']}
          inset={PreDimens.p15}
          Tile={CardListItem}
          onPick={openMaker}
          rowRef={row}
          onRowSizeChange={scrollRow}
        />
        <View style={CardStyles.view_bottom_swiper}>
          <Image source={ModuleImages.bottom_swiper} style={styles.decoration} />
        </View>
      </PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.white },
  decoration: { width: PreDimens.p400, height: PreDimens.p356 },
});

export default Page({ name: TITLE })(MainCustomCardPage);
