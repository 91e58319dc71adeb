/*
 * Draws a bordered card with a picture above a caption, and tells the height of such a card
 * without laying it out. The drawing and `cardHeight` share the same helpers, which keeps the two
 * in step for a card of default width with a one-line name. Artwork records reach the card through
 * `ArtworkGridItem`, which `ArtworkRowItem` reuses for a wide card with a square picture.
 */
import { Picture, p } from 'dovra-design/core';
import { PreColors, PreDimens, PreTouchView } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { colors, looks } from './looks';
import type { Artwork } from './records';

interface PictureCardProps {
  uri?: string;
  name?: string;
  /** More than one line makes the card higher, which a waterfall doesn't expect. */
  nameLines?: number;
  /** Without it the card ends after the name. */
  price?: string;
  /**
   * Needs a price to be seen, because both stand in a row that is left out without one.
   */
  note?: string;
  width?: number;
  ratio?: number;
  onPress(): void;
}

/**
 * `cardHeight` reckons with this width, so its result doesn't hold for a card that is given
 * another.
 */
const CARD_WIDTH = p(336);
/**
 * Counted twice in `cardHeight`, for the top and the bottom edge.
 */
const BORDER = 1;
/**
 * The card takes this as a minimum, so a caption with taller text still grows beyond it.
 */
const captionHeight = (hasPrice: boolean) => p(hasPrice ? 120 : 76);
/**
 * The ratio is width over height: a width of 336 gives 224 at 1.5 and 672 at 0.5. A missing, zero
 * or negative ratio gives a square instead of an infinite or negative height.
 */
const pictureHeight = (width: number, ratio = 1) => width / (ratio > 0 ? ratio : 1);

/** Known beforehand, so that a waterfall has nothing to measure. */
export const cardHeight = (ratio: number | undefined, hasPrice: boolean) =>
  pictureHeight(CARD_WIDTH, ratio) + captionHeight(hasPrice) + 2 * BORDER;

export const PictureCard = ({
  uri,
  name,
  nameLines = 1,
  price,
  note,
  width = CARD_WIDTH,
  ratio,
  onPress,
}: PictureCardProps) => (
  <PreTouchView aria-label={name} onPress={onPress} style={[styles.card, { width }]}>
    <Picture
      source={uri ? { uri } : null}
      resizeMode="cover"
      style={{ height: pictureHeight(width, ratio), backgroundColor: colors.ground }}
    />
    <View style={[styles.caption, { minHeight: captionHeight(price !== undefined) }]}>
      <Text numberOfLines={nameLines} style={looks.name}>
        {name}
      </Text>
      {price === undefined ? null : (
        <View style={looks.spread}>
          <Text style={looks.price}>{price}</Text>
          <Text numberOfLines={1} style={[looks.note, styles.note]}>
            {note}
          </Text>
        </View>
      )}
    </View>
  </PreTouchView>
);

type ArtworkCardProps = Artwork & Pick<PictureCardProps, 'width' | 'onPress'>;

/**
 * An artwork without a price still passes the text "¥", so the price row with the artist's name is
 * drawn. Heights for these cards therefore need `hasPrice` as true.
 */
export const ArtworkGridItem = ({
  worksPicUrl,
  worksName,
  price,
  artistName,
  widthHeightRatio,
  width,
  onPress,
}: ArtworkCardProps) => (
  <PictureCard
    uri={worksPicUrl}
    name={worksName}
    price={`¥${price ?? ''}`}
    note={artistName}
    ratio={widthHeightRatio}
    width={width}
    onPress={onPress}
  />
);

/**
 * The fixed ratio and width come after the spread, so they win over those in the props.
 */
export const ArtworkRowItem = (props: ArtworkCardProps) => (
  <ArtworkGridItem {...props} widthHeightRatio={1} width={PreDimens.fill_width - p(70)} />
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderWidth: BORDER,
    borderColor: PreColors.Grey.grey_5,
    borderRadius: PreDimens.p12,
    backgroundColor: PreColors.white,
    overflow: 'hidden',
  },
  caption: { justifyContent: 'center', gap: PreDimens.p6, paddingHorizontal: PreDimens.p18 },
  note: { width: PreDimens.p120, textAlign: 'right' },
});
