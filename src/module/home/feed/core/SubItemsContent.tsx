/*
 * Draws the form of the core card that serves content kinds without one of their own: a title with
 * an optional video link at its right, and under it a row of tiles. Each tile is a single button,
 * although it shows a smaller button picture inside. Presses on the link and the tiles go to
 * pushAndAction with the address and the text of the thing pressed.
 */
import { Dimens } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PlatformUtils, PreTouchView } from 'pre_box';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import type { ContentInfo } from '../model/CoreOperationAreaInfo';
import { contentWidth } from './contentWidth';
import type { PushAndAction } from './PushAndAction';

/**
 * CoreContent spreads all of its remaining content fields into this component, but just these
 * three are read.
 */
type SubItemsContentProps = Pick<ContentInfo, 'title' | 'subItems' | 'videoInfo'> & {
  pushAndAction: PushAndAction;
};

/** A heading over two things to do. */
export function SubItemsContent({ title, subItems, videoInfo, pushAndAction }: SubItemsContentProps) {
  // The text decides whether the video link appears at all. The icon is stretched behind the text
  // as its background, and with a null fallback the text can stand alone.
  const video = videoInfo ?? {};
  // A missing list draws an empty row, and the block keeps its fixed height. Tiles are keyed by
  // copywriting, so the texts within one list must differ for React to tell them apart. The label
  // reported for a tile is that of its inner button, not its heading.
  return (
    <View style={styles.content}>
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {video.copywriting ? (
          <PreTouchView onPress={() => pushAndAction(video.openUrl, video.copywriting)}>
            <View style={styles.video}>
              <Picture
                fallback={null}
                source={{ uri: video.icon }}
                resizeMode="stretch"
                style={StyleSheet.absoluteFill}
              />
              <Text style={styles.videoText}>{video.copywriting}</Text>
            </View>
          </PreTouchView>
        ) : null}
      </View>
      <View style={styles.items}>
        {(subItems ?? []).map(({ copywriting, buttonCopywriting, openUrl }) => (
          <PreTouchView key={copywriting} onPress={() => pushAndAction(openUrl, buttonCopywriting)}>
            <ImageBackground source={assets.small_background} style={styles.item}>
              <Text numberOfLines={1} style={styles.itemText}>
                {copywriting}
              </Text>
              <ImageBackground source={assets.sm_button} style={styles.button}>
                <Text style={styles.buttonText}>{buttonCopywriting}</Text>
              </ImageBackground>
            </ImageBackground>
          </PreTouchView>
        ))}
      </View>
    </View>
  );
}

/**
 * The line height of the button text is what remains after a margin of buttonTextTop above and
 * below. Taking each Dimens by its number, that is 84 - 2 * 24 = 36 on iOS and 84 - 2 * 18 = 48
 * elsewhere. Changing the height here keeps the text centred, since both styles derive from it.
 */
const buttonHeight = Dimens.p84;
// Android sets its texts lower in their line.
const buttonTextTop = PlatformUtils.isIOS() ? Dimens.p24 : Dimens.p18;

/**
 * The negative margins of items let the row reach Dimens.p24 past the content on either side. The
 * tiles have a fixed width and the row does not wrap. The left margin of videoText keeps the words
 * clear of the left part of the stretched background.
 */
const styles = StyleSheet.create({
  content: { width: contentWidth, height: Dimens.p320 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: Dimens.p48 },
  title: { flexShrink: 1, fontSize: Dimens.p36, fontWeight: 'bold', color: feedColors.dark },
  video: { width: Dimens.p154, height: Dimens.p44, justifyContent: 'center' },
  videoText: { marginLeft: Dimens.p48, fontSize: Dimens.p22, color: '#A8641B' },
  items: { flexDirection: 'row', justifyContent: 'center', marginHorizontal: -Dimens.p24 },
  item: { width: Dimens.p312, height: Dimens.p300 },
  itemText: {
    marginTop: Dimens.p52,
    marginHorizontal: Dimens.p40,
    fontSize: Dimens.p28,
    fontWeight: 'bold',
    color: '#5C4022',
  },
  button: { width: Dimens.p176, height: buttonHeight, marginTop: Dimens.p4, marginLeft: Dimens.p28 },
  buttonText: {
    marginTop: buttonTextTop,
    lineHeight: buttonHeight - 2 * buttonTextTop,
    textAlign: 'center',
    fontSize: Dimens.p24,
    fontWeight: 'bold',
    color: 'white',
  },
});
