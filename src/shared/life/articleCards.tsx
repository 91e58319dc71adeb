/*
 * Draws an article in two shapes: a card with the cover on top for horizontal rows, and a flat row
 * with a thumbnail for lists. Both share the headline, the author line and the wording of the read
 * count. Neither decides what a press does; that comes in as `action`.
 */
import { Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { Avatar } from './Avatar';
import playMark from './images/play_mark.png';
import sound from './images/sound.png';
import { lifeStyles } from './lifeStyles';
import { Photo } from './Photo';
import { type LifeArticleItem, SOUND_ARTICLE } from './records';

interface CardProps {
  data: LifeArticleItem;
  action(): void;
}

/**
 * Exactly 100000 is still written out, while 100001 becomes 100000+. A missing count reads as 0.
 */
const readCount = (count?: number | null) => `阅读量 ${(count ?? 0) > 100_000 ? '100000+' : (count ?? 0)}`;

/**
 * The icon sits inside the text, so it flows as the first character of the title, and the explicit
 * space keeps the two apart. `smallTitle` follows `title` because it overrides its height, size
 * and line height.
 */
const Headline = ({ data, isSmall }: { data: LifeArticleItem; isSmall?: boolean }) => (
  <Text numberOfLines={2} style={[styles.title, isSmall && styles.smallTitle]}>
    {data.contentType === SOUND_ARTICLE && (
      <>
        <Image source={sound} style={styles.sound} />{' '}
      </>
    )}
    {data.title}
  </Text>
);

/**
 * The text fills the line, which pushes `children` to the right edge.
 */
const Author = ({ data, children }: { data: LifeArticleItem; children?: ReactNode }) => (
  <View style={lifeStyles.line}>
    <Avatar uri={data.headUrl} size={24} />
    <Text numberOfLines={1} style={[lifeStyles.note, lifeStyles.fill]}>
      {data.penName} {data.introduce}
    </Text>
    {children}
  </View>
);

/**
 * A video gets a play mark in place of the read count and has no author line. The photo is
 * stretched behind the other cover content, so the centring of the cover places only the play
 * mark. The large sizes, 280 wide with a cover of 218, match the grey shapes that `FeedBody` shows
 * in the tab.
 */
export const LifeArticleCard = ({
  data,
  action,
  isSmall,
  isVideo,
}: CardProps & { isSmall?: boolean; isVideo?: boolean }) => (
  <Press guard={1000} onPress={action} style={[styles.card, { width: isSmall ? 180 : 280 }]}>
    <View style={[styles.cover, { height: isSmall ? 130 : 218 }]}>
      <Photo uri={data.coverUrl} style={StyleSheet.absoluteFill} />
      {isVideo ? (
        <Image source={playMark} style={styles.play} />
      ) : (
        <GradientView color={['#00000000', '#0000003D']} end={{ x: 1, y: 0 }} style={styles.band}>
          <Text style={styles.count}>{readCount(data.browseCount)}</Text>
        </GradientView>
      )}
    </View>
    <Headline data={data} isSmall={isSmall} />
    {!isVideo && <Author data={data} />}
  </Press>
);

export const LifeArticleRow = ({ data, action }: CardProps) => (
  <Press guard={1000} onPress={action} style={styles.row}>
    <Photo uri={data.coverUrl} style={styles.thumb} />
    <View style={styles.texts}>
      <Headline data={data} isSmall />
      <Author data={data}>
        <Text style={lifeStyles.note}>{readCount(data.browseCount)}</Text>
      </Author>
    </View>
  </Press>
);

/**
 * Title heights are fixed so that one-line and two-line titles take the same room: two lines of 23
 * make 46, and two of 18 make 36 within 40. In a row of 70, the small title leaves 30 for the
 * author line with its avatar of 24.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  cover: { ...lifeStyles.centered, borderRadius: 8, overflow: 'hidden' },
  play: { width: 75, height: 75 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 5, alignItems: 'flex-end' },
  count: { fontSize: 11, color: PreColors.white },
  title: { height: 46, fontSize: 16, lineHeight: 23, color: PreColors.tvBlack4 },
  smallTitle: { height: 40, fontSize: 14, lineHeight: 18 },
  sound: { width: 12, height: 12 },
  row: { flexDirection: 'row', gap: 12, height: 70, marginHorizontal: 20, marginBottom: 16 },
  thumb: { width: 90, height: 70, borderRadius: 6 },
  texts: { flex: 1, justifyContent: 'space-between' },
});
