import { PreColors, PreDimens } from 'pre_box';
import { createRef } from 'react';
import { Alert, Image, type ScrollView, StyleSheet, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { BasePage } from '@/component/page';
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

class MainCustomCardPage extends BasePage<object, CardListState> {
  state: CardListState = { data: [], mobileList: [] };
  private readonly row = createRef<ScrollView>();

  componentDidMount() {
    FunNativeUtils.sendTracker('/艺术定制，挚爱Tervin');
    ActivityAction.queryGreetingCardList(this);
    ActivityAction.queryCardWinningResult(this);
  }

  /** Both lists change the row's width, and it can scroll only once that is laid out. */
  private scrollRow = () => {
    const { data, mobileList } = this.state;
    this.row.current?.scrollTo({ x: mobileList.length > 0 ? 0 : SCROLL_STEP * data.length });
  };

  private onItemClick = (rowData: CardPainting) => {
    FunNativeUtils.sendEventTracker(TypeCode.GA_EVENT_CLICK, '助梦之旅', '定制贺卡');
    FunNativeUtils.fetchTokenEvents((token) => {
      if (token) this.props.navigation.navigate('CardMakePage', { rowData });
      else Alert.alert('没有token，跳转到登录界面');
    });
  };

  render() {
    const { data, mobileList } = this.state;
    return (
      <View style={CardStyles.container}>
        <Title title={TITLE} isTitleUncut onLeftClick={BackController.backNative} style={styles.bar} />
        {data.length > 0 && (
          <View style={CardStyles.container}>
            <CardGallery
              paintings={data}
              winners={mobileList}
              appeal={['分享将', '580元艺术画带回家！']}
              inset={PreDimens.p15}
              Tile={CardListItem}
              onPick={this.onItemClick}
              rowRef={this.row}
              onRowSizeChange={this.scrollRow}
            />
            <View style={CardStyles.view_bottom_swiper}>
              <Image source={ModuleImages.bottom_swiper} style={styles.decoration} />
            </View>
          </View>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.white },
  decoration: { width: PreDimens.p400, height: PreDimens.p356 },
});

export default Page({ name: TITLE })(MainCustomCardPage);
