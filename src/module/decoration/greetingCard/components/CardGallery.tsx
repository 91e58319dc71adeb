/*
 * Draws the wall that the app's and the web's list pages share; they hand in the data, the tile
 * and the pick handler, and no state is held here. Whether `winners` is empty decides both the
 * slogan's second line and whether a winners block leads the row. The row is left out while there
 * are no paintings, so winners, header and rules wait for them too.
 */
import { Picture } from 'dovra-design/core';
import type { ReactNode, Ref } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { CardPainting } from '../../activity/ActivityService';
import { staticPicture } from '../../info/staticPicture';
import { CardStyles } from '../CardStyles';
import { CardRulesView } from './CardRulesView';
import { CardWinnersView } from './CardWinnersView';
import type { CardListItemProps } from './cardTiles';

interface CardGalleryProps {
  /**
   * Tiles are keyed by `picId`, or by position where a painting has none.
   */
  paintings: CardPainting[];
  /**
   * Pass an empty list to keep the appeal, as the web page does for a shared card.
   */
  winners: string[];
  /** The slogan's second line while there are no winners: the emphasised words, then the rest. */
  appeal: [string, string];
  /** Stands between the winners and the paintings. */
  header?: ReactNode;
  /** Space in front of the row. */
  inset: number;
  /**
   * Has to keep its identity between renders: a function created anew each time would remount the
   * tiles.
   */
  Tile(props: CardListItemProps): ReactNode;
  onPick(painting: CardPainting): void;
  /**
   * Holds no scroll view until the first paintings arrive, so a caller must allow for null.
   */
  rowRef?: Ref<ScrollView>;
  /**
   * Runs when the row's content has a new size, which is when a scroll to a position in it can
   * work.
   */
  onRowSizeChange?(): void;
}

/** The campaign's wall: slogan, winners, paintings and rules. */
export const CardGallery = ({
  paintings,
  winners,
  appeal,
  header,
  inset,
  Tile,
  onPick,
  rowRef,
  onRowSizeChange,
}: CardGalleryProps) => (
  <>
    <Picture
      fallback={null}
      source={{ uri: staticPicture('GreetingCardImg.png') }}
      style={CardStyles.img_card_bg}
    />
    <View style={CardStyles.viewHeader}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={CardStyles.tv_title_main}>
        给最爱的人<Text style={CardStyles.tv_title_main_secondary}>制作一份贺卡</Text>
      </Text>
      {winners.length > 0 ? (
        <Text style={CardStyles.tv_title_tip}>随机抽奖结果公布</Text>
      ) : (
        <Text style={CardStyles.tv_title_tip}>
          <Text style={CardStyles.tv_title_tip_secondary}>{appeal[0]}</Text>
          {appeal[1]}
        </Text>
      )}
    </View>
    {paintings.length > 0 && (
      <ScrollView
        ref={rowRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={onRowSizeChange}
        style={CardStyles.lv}
        contentContainerStyle={{ alignItems: 'flex-start', paddingLeft: inset }}
      >
        {winners.length > 0 && <CardWinnersView mobileList={winners} />}
        {header}
        {paintings.map((painting, index) => (
          <Tile key={painting.picId ?? index} rowData={painting} onItemClick={onPick} />
        ))}
        <CardRulesView />
      </ScrollView>
    )}
  </>
);
