/*
 * Draws a picture that is one large button, with up to four short texts laid over its corners. The
 * top right corner decides the look: with a text there it shows a coloured pill, without one a
 * round badge with the tap picture appears in the middle of the card. The two bottom texts share a
 * gradient band. The height comes from the caller, while the width is always contentWidth.
 */
import { Dimens } from 'dovra-design';
import { LoadingPicture, Picture } from 'dovra-design/core';
import { PreTouchView } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { assets } from '../../assets';
import type { CornerMarker } from '../model/CoreOperationAreaInfo';
import { contentWidth } from './contentWidth';
import tap from './images/tap.png';
import type { PushAndAction } from './PushAndAction';

interface SolutionCardProps {
  pictureUrl?: string;
  /**
   * Passed on as it is, so the card stays pressable without an address and pushAndAction has to
   * accept undefined.
   */
  pictureOpenUrl?: string;
  /**
   * Holds at most one marker to a corner, and any corner may be missing. CoreContent converts the
   * list of the service into this form.
   */
  cornerMarkers: Partial<Record<CornerMarker['location'], CornerMarker>>;
  /**
   * Also used to centre the badge, so it has to be a number and not a percentage. With a badge of
   * 112, a height of 412 puts its top at 150.
   */
  imageHeight: number;
  pushAndAction: PushAndAction;
}

export function SolutionCard({
  pictureUrl,
  pictureOpenUrl,
  cornerMarkers: { leftTop, rightTop, leftBottom, rightBottom },
  imageHeight,
  pushAndAction,
}: SolutionCardProps) {
  // Later children lie over earlier ones, so the picture has to come first. The left top marker is
  // tested for presence alone, but the right top one for its text, because a marker with an empty
  // text must give way to the badge. The badge is hidden from screen readers, as the button
  // already has a label.
  return (
    <PreTouchView
      aria-label="查看方案"
      onPress={() => pushAndAction(pictureOpenUrl, '查看方案')}
      style={[styles.card, { height: imageHeight }]}
    >
      <Picture
        source={pictureUrl ? { uri: pictureUrl } : null}
        placeholder={assets.default_background}
        style={StyleSheet.absoluteFill}
      />
      {leftTop ? <Text style={styles.leftTop}>{leftTop.copywriting}</Text> : null}
      {rightTop?.copywriting ? (
        <View style={[styles.pill, { backgroundColor: rightTop.backgroundColor || '#007AFF' }]}>
          <Text style={[styles.pillText, { color: rightTop.copywritingColor || 'white' }]}>
            {rightTop.copywriting}
          </Text>
        </View>
      ) : (
        <View aria-hidden style={[styles.badge, { top: (imageHeight - badgeSize) / 2 }]}>
          <LoadingPicture size={Dimens.p84} pictures={attraction} />
        </View>
      )}
      <GradientView color={bandColours} style={styles.band}>
        {leftBottom ? (
          <Text numberOfLines={1} style={[styles.bandText, styles.leftBottom]}>
            {leftBottom.copywriting}
          </Text>
        ) : null}
        {rightBottom ? <Text style={styles.bandText}>{rightBottom.copywriting}</Text> : null}
      </GradientView>
    </PreTouchView>
  );
}

/**
 * The width of the card is fixed, so the horizontal offset of the badge sits in the styles, while
 * the vertical one is set on rendering. The styles read this constant as the module loads, so it
 * must stay above them.
 */
const badgeSize = Dimens.p112;
/**
 * Made once, so LoadingPicture gets the same array on every render.
 */
const attraction = [tap];
/**
 * One grey at rising opacity, so the tint stays the same along the fade.
 */
const bandColours = ['rgba(64,64,64,0)', 'rgba(64,64,64,0.5)', 'rgba(64,64,64,1)'];

/**
 * In the band the left text shrinks and is cut to one line, which keeps the right one whole. The
 * clipping of card rounds the corners of the picture and the band together.
 */
const styles = StyleSheet.create({
  card: { width: contentWidth, borderRadius: Dimens.p30, overflow: 'hidden' },
  leftTop: {
    position: 'absolute',
    top: Dimens.p24,
    left: Dimens.p24,
    fontSize: Dimens.p26,
    fontWeight: 'bold',
    color: 'white',
    textShadowColor: 'rgba(0,0,0,0.7)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 8,
  },
  pill: {
    position: 'absolute',
    top: Dimens.p20,
    right: Dimens.p20,
    height: Dimens.p44,
    borderRadius: Dimens.p22,
    paddingHorizontal: Dimens.p20,
    justifyContent: 'center',
  },
  pillText: { fontSize: Dimens.p22, fontWeight: 'bold' },
  badge: {
    position: 'absolute',
    left: (contentWidth - badgeSize) / 2,
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: Dimens.p160,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: Dimens.p24,
    paddingBottom: Dimens.p20,
  },
  bandText: { fontSize: Dimens.p28, fontWeight: 'bold', color: 'white' },
  leftBottom: { flexShrink: 1, marginRight: Dimens.p20 },
});
