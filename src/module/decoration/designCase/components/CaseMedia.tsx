import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { DnaCaseItem } from '../DnaCaseItem';
import card3d from '../images/card_3d.png';
import moreImage from '../images/moreImage.png';
import playButton from '../images/player_btn.png';
import { CaseVideo } from './CaseVideo';
import { caseTiles } from './caseTiles';

export interface CaseMediaProps {
  item: DnaCaseItem;
  /** The video shows in place of the play button. Its list sets this on one case at most. */
  videoNeedPlay?: boolean;
  headHeight?: number;
  onPlay(): void;
  onVideoFinish(): void;
  /** Called for a case without a video. */
  onHeadPress?(): void;
  onOpenAtlas(position: number): void;
  onOpenTour(): void;
}

/** 16:9 at the width of a card in a list, so that a playing video leaves no edge black. */
const videoHeight = PreDimens.p377;

/** A case's head picture or playing video, and the row of picture tiles below it. As wide as its parent. */
export function CaseMedia({ item, videoNeedPlay, headHeight = videoHeight, ...on }: CaseMediaProps) {
  const { headImgUrl, hasVideo, dnaVideo } = item;
  const video = videoNeedPlay && dnaVideo;
  function openTour() {
    // The host's page covers the video without pausing it.
    on.onVideoFinish();
    on.onOpenTour();
  }
  return (
    <View>
      <View style={[styles.head, { height: headHeight }]}>
        <Picture source={{ uri: headImgUrl }} style={styles.picture} />
        {video ? <CaseVideo key={video} uri={video} onFinish={on.onVideoFinish} /> : null}
        {!video && hasVideo && (
          <DebouncedTouchable aria-label="播放视频" onPress={on.onPlay}>
            <Image source={playButton} style={styles.play} />
          </DebouncedTouchable>
        )}
        {!video && !hasVideo && on.onHeadPress && (
          <Press aria-label="查看图集" onPress={on.onHeadPress} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <View style={styles.tiles}>
        {caseTiles(item).map(({ picture, position, isMore }) => (
          <DebouncedTouchable
            key={position ?? 'tour'}
            aria-label={position === undefined ? '3D漫游' : isMore ? '更多效果图' : '效果图'}
            onPress={() => (position === undefined ? openTour() : on.onOpenAtlas(position))}
            style={styles.tile}
          >
            <Picture source={{ uri: picture }} style={styles.picture} />
            {position === undefined && <Image source={card3d} style={styles.tour} />}
            {isMore && (
              <View style={styles.cover}>
                <Image source={moreImage} style={styles.dots} />
              </View>
            )}
          </DebouncedTouchable>
        ))}
      </View>
    </View>
  );
}

const centered = { alignItems: 'center', justifyContent: 'center' } as const;
const frame = { ...centered, overflow: 'hidden', backgroundColor: PreColors.gray_five } as const;
const fill = { position: 'absolute', width: '100%', height: '100%' } as const;

const styles = StyleSheet.create({
  head: { ...frame, borderRadius: PreDimens.p12 },
  picture: fill,
  play: { width: PreDimens.p96, height: PreDimens.p96 },
  tiles: { flexDirection: 'row', columnGap: '1.6%', height: PreDimens.p116, marginTop: PreDimens.p10 },
  tile: { ...frame, width: '23.8%', borderRadius: PreDimens.p8 },
  tour: { width: PreDimens.p64, height: PreDimens.p64 },
  cover: { ...fill, ...centered, backgroundColor: 'rgba(0,0,0,0.6)' },
  dots: { width: PreDimens.p48, height: PreDimens.p12 },
});
