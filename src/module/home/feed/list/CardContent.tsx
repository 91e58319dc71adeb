/*
 * Lays out the pictures and the text of a feed card according to a number. SQUARE puts one picture
 * beside the text, LARGE puts one above it, if wanted with a strip of likes, and any other number
 * puts a row of all the different pictures above it. A card without a type is treated as SQUARE,
 * and one without pictures shows just its text.
 */
import { Dimens, Icon } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';

const LARGE = 1;
const SQUARE = 3;

interface CardContentProps {
  /**
   * Not limited to the two constants above: other numbers are valid and mean the row of small
   * pictures.
   */
  type?: number;
  /**
   * May be empty and may repeat an address.
   */
  images: string[];
  content: string;
  subContent: string;
  /** Shown on a large picture. */
  likes?: number;
}

/** The pictures of a card, as `type` lays them out, with its text. */
export function CardContent({ type = SQUARE, images, content, subContent, likes }: CardContentProps) {
  // Placed after the pictures in every layout, which puts it to their right in a row and below
  // them in a column. Only beside a picture does it need to fill the remaining width and centre
  // itself vertically.
  const texts = (
    <View style={type === SQUARE && styles.beside}>
      <Text numberOfLines={2} style={styles.content}>
        {content}
      </Text>
      {subContent ? (
        <Text numberOfLines={2} style={styles.subContent}>
          {subContent}
        </Text>
      ) : null}
    </View>
  );
  // For the images a, a, b this gives a for LARGE and SQUARE, and a, b for other types. The
  // address is the React key below, so repeats have to go; the Set keeps the order of first
  // appearance.
  const shown = type === LARGE || type === SQUARE ? images.slice(0, 1) : [...new Set(images)];
  // The picture box is left out when it would be empty, since its margin would otherwise push the
  // text away. Likes are compared with undefined, so a count of 0 is still shown, and types other
  // than LARGE ignore them.
  return (
    <View style={type === SQUARE && styles.row}>
      {shown.length ? (
        <View style={[styles.pictures, type === SQUARE ? styles.square : styles.above]}>
          {shown.map((uri) => (
            <Picture
              key={uri}
              source={{ uri }}
              placeholder={assets.default_background}
              style={[styles.picture, heights[type] ?? styles.small]}
            />
          ))}
          {type === LARGE && likes !== undefined ? <LikeStrip count={likes} /> : null}
        </View>
      ) : null}
      {texts}
    </View>
  );
}

/**
 * Positioned against the picture box, so it covers the lower edge of the picture. The box does not
 * clip, which is why the strip repeats the bottom radius of the picture.
 */
const LikeStrip = ({ count }: { count: number }) => (
  <GradientView color={['rgba(0,0,0,0)', 'rgba(0,0,0,0.5)']} style={styles.strip}>
    <Icon name="like" size={Dimens.p32} color="white" />
    <Text style={styles.likes}>{count}</Text>
  </GradientView>
);

/**
 * Because of flex 1 the pictures share the width of their box equally, less the gaps of
 * Dimens.p28. In a square card the box itself is limited to Dimens.p172, which matches
 * squareHeight.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pictures: { flexDirection: 'row', gap: Dimens.p28 },
  above: { marginBottom: Dimens.p24 },
  square: { width: Dimens.p172, marginRight: Dimens.p28 },
  picture: { flex: 1, borderRadius: Dimens.p12 },
  large: { height: Dimens.p380 },
  squareHeight: { height: Dimens.p172 },
  small: { height: Dimens.p192 },
  beside: { flex: 1, justifyContent: 'center' },
  content: { fontSize: Dimens.p30, lineHeight: Dimens.p44, fontWeight: 'bold', color: feedColors.dark },
  subContent: { marginTop: Dimens.p12, fontSize: Dimens.p26, lineHeight: Dimens.p38, color: feedColors.grey },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: Dimens.p92,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: Dimens.p20,
    borderBottomLeftRadius: Dimens.p12,
    borderBottomRightRadius: Dimens.p12,
  },
  likes: { marginLeft: Dimens.p8, fontSize: Dimens.p24, lineHeight: Dimens.p32, color: 'white' },
});

/**
 * Reads styles as the module loads, so it must stay below them. A type without an entry falls back
 * to styles.small.
 */
const heights: Record<number, object> = { [LARGE]: styles.large, [SQUARE]: styles.squareHeight };
