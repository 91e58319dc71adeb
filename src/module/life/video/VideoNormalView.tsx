/*
 * Draws the sound bar inside an article: a play button, the time played, a slider and the length.
 * Several bars may exist for one shared sound, so each compares its article id with the one
 * playing and shows live values only on a match. Pressing play on another article's bar moves the
 * shared player to that article.
 */
import { PreColors, PreStrings } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { Slider } from '@/component/slider/Slider';
import { formatPlayTime } from '@/component/video/formatPlayTime';
import { type Id, sameId } from '@/services';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { IconButton } from '../IconButton';
import { LifeImages } from '../LifeImages';
import { type MediaInfo, setPlaying, useNowPlaying, VideoAction } from './VideoAction';

export const soundBarHeight = 56;

export function VideoNormalView({
  videoUrl,
  articleId,
  duration,
  info,
}: {
  videoUrl: string;
  articleId: Id;
  duration: number;
  info: MediaInfo;
}) {
  const now = useNowPlaying();
  const isCurrent = sameId(now.articleId, articleId);
  const isPlay = isCurrent && now.isPlay;
  // The player's own duration wins once it is known; 0 falls through to the length passed in. With
  // 30 seconds played of 120 the slider stands at 0.25, and a bar that is not current stays at 0.
  const length = (isCurrent && now.duration) || duration;
  const time = isCurrent ? now.currentTime : 0;
  function toggle() {
    if (!videoUrl) return VideoAction.postVideoError();
    // The article's details and the source must be in PreStrings before setPlaying, because the
    // play event makes the readers copy them. For an article already current this is skipped, as
    // changeSource would send a paused sound back to 0.
    if (!isCurrent) {
      Object.assign(PreStrings, {
        title: info.title,
        authorName: info.authorName,
        articleId: String(articleId),
        duration,
      });
      VideoAction.changeSource(videoUrl);
    }
    // isPlay is false for an article that was not current, so this first press starts the sound
    // even if another one was playing.
    setPlaying(!isPlay, info);
  }
  return (
    <View style={styles.bar}>
      <IconButton
        label={isPlay ? '暂停' : '播放'}
        icon={isPlay ? LifeImages.pause : LifeImages.play}
        onPress={toggle}
      />
      <Text style={lifeStyles.note}>{formatPlayTime(time)}</Text>
      <Slider
        label="播放进度"
        trackStyle={{ backgroundColor: PreColors.Orange.orange_15 }}
        color={PreColors.Orange.orange_4}
        min={0}
        max={1}
        value={length ? time / length : 0}
        onRelease={(fraction) => isCurrent && VideoAction.changeProcess(fraction)}
        style={styles.slider}
      />
      <Text style={lifeStyles.note}>{formatPlayTime(length)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flex: 1, marginHorizontal: 6 },
  bar: {
    ...lifeStyles.line,
    height: soundBarHeight,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: PreColors.Orange.orange_12,
  },
});
