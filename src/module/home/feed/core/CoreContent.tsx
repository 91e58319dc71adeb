/*
 * Draws the body of the core card in one of four forms picked by contentType: 1 is the picture
 * alone, 2 is text above the picture, 3 is a SolutionCard, and anything else, undefined included,
 * falls through to SubItemsContent. The height of the picture is worked out first, and the first
 * three forms share it. Presses in the last two forms go to the pushAndAction of the caller; the
 * first two forms cannot be pressed.
 */
import { Dimens } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import type { ContentInfo } from '../model/CoreOperationAreaInfo';
import { cornerMarkersToCornerMarkersObj } from '../model/homeAdaptors';
import { contentWidth } from './contentWidth';
import type { PushAndAction } from './PushAndAction';
import { SolutionCard } from './SolutionCard';
import { SubItemsContent } from './SubItemsContent';

/** The proportions of a picture that comes without its size. */
const usualHeight = 0.58;

type CoreContentProps = ContentInfo & { pushAndAction: PushAndAction };

/** The middle of the card, in the form that the service chooses. */
export function CoreContent({ contentType, pushAndAction, ...content }: CoreContentProps) {
  const { pictureUrl, pictureWidth = 0, pictureHeight = 0 } = content;
  // Both sizes must be positive, which also rules out a division by zero. A picture of 800 by 400
  // gives 0.5, so it is half as high as contentWidth; with either size missing the height is 0.58
  // of the width.
  const proportion = pictureWidth > 0 && pictureHeight > 0 ? pictureHeight / pictureWidth : usualHeight;
  const imageHeight = contentWidth * proportion;
  const picture = pictureUrl ? (
    <Picture
      source={{ uri: pictureUrl }}
      placeholder={assets.default_background}
      resizeMode="contain"
      style={[styles.picture, { height: imageHeight }]}
    />
  ) : null;

  // Without a pictureUrl this is null, and the middle of the card stays empty.
  if (contentType === 1) return picture;
  if (contentType === 2) {
    return (
      <>
        <TextBlock {...content} />
        {picture}
      </>
    );
  }
  // SolutionCard draws its own picture, so it gets the address and the height instead of the
  // element built above. It appears even without an address.
  if (contentType === 3) {
    return (
      <SolutionCard
        pictureUrl={pictureUrl}
        pictureOpenUrl={content.pictureOpenUrl}
        cornerMarkers={cornerMarkersToCornerMarkersObj(content.cornerMarkers ?? [])}
        imageHeight={imageHeight}
        pushAndAction={pushAndAction}
      />
    );
  }
  return <SubItemsContent {...content} pushAndAction={pushAndAction} />;
}

/**
 * Title styles without an entry here, 1 among them, are set to the left by TextBlock.
 */
const sides: Record<number, 'center' | 'right'> = { 2: 'center', 3: 'right' };

function TextBlock({ title, subTitle, titleStyle = 1 }: ContentInfo) {
  const textAlign = sides[titleStyle] ?? 'left';
  return (
    <View style={styles.texts}>
      <Text numberOfLines={2} style={[styles.title, { textAlign }]}>
        {title}
      </Text>
      {subTitle ? (
        <Text numberOfLines={3} style={[styles.subTitle, { textAlign }]}>
          {subTitle}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: contentWidth, borderRadius: Dimens.p24 },
  texts: { marginBottom: Dimens.p24 },
  title: { fontSize: Dimens.p34, lineHeight: Dimens.p48, fontWeight: 'bold', color: feedColors.dark },
  subTitle: {
    marginTop: Dimens.p8,
    fontSize: Dimens.p26,
    lineHeight: Dimens.p38,
    color: feedColors.warmGrey,
  },
});
