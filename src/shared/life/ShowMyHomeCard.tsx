/*
 * Shows a single post on a card and swaps it for the next on a timer, fading out, changing the
 * content while it is invisible, and fading in again. The timer lives in one effect and reads the
 * posts through a ref, so new data does not restart the cycle. A press opens the post that is on
 * the card at that moment.
 */
import { nativeDriver } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { Avatar } from './Avatar';
import { lifeStyles } from './lifeStyles';
import { Photo } from './Photo';
import type { ShareOrderPost } from './records';

/** Shows one post after the other. */
export function ShowMyHomeCard({
  data,
  prefersNickName,
  action,
}: {
  data: ShareOrderPost[];
  /**
   * Tries `userNickName` first and falls back to `showName` when it is empty.
   */
  prefersNickName: boolean;
  action(post: ShareOrderPost): void;
}) {
  // Only the first render reads `data[0]`; later data reaches the card when the timer next fires.
  const [post, setPost] = useState(data[0]);
  const [opacity] = useState(() => new Animated.Value(1));
  const newest = useRef(data);
  // The effect runs once and would otherwise keep the first `data` array in its closure.
  newest.current = data;
  useEffect(() => {
    let index = 0;
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: nativeDriver });
    // Of each 4000 ms, 400 go to fading out and 200 to fading in, which leaves a post fully
    // visible for about 3.4 seconds.
    const timer = setInterval(
      () =>
        fade(0, 400).start(({ finished }) => {
          // Stopping the animation also calls back, with `finished` false. Returning here keeps an
          // unmounted card from setting state.
          if (!finished) return;
          // With three posts the index runs 0, 1, 2, 0. A list that has shrunk below the index
          // starts again at 0, and an empty one yields undefined, which hides the card.
          index = index + 1 < newest.current.length ? index + 1 : 0;
          setPost(newest.current[index]);
          fade(1, 200).start();
        }),
      4000,
    );
    return () => {
      clearInterval(timer);
      // Clearing the interval does not end a fade that is already running.
      opacity.stopAnimation();
    };
  }, [opacity]);
  if (!post) return null;
  return (
    <Press guard={1000} onPress={() => action(post)} style={styles.card}>
      <Animated.View style={[styles.content, { opacity }]}>
        <View style={lifeStyles.line}>
          <Avatar uri={post.userImgUrl} size={32} />
          <Text style={[lifeStyles.body, lifeStyles.fill]}>
            {(prefersNickName && post.userNickName) || post.showName}
          </Text>
          <Text style={lifeStyles.note}>{post.createTimeText || '无'}</Text>
        </View>
        <Text numberOfLines={2} style={[lifeStyles.body, styles.text]}>
          {post.textContent || '无'}
        </Text>
        <View style={[lifeStyles.line, styles.pictures]}>
          {post.imgObj?.slice(0, 4).map((picture) => (
            <Photo key={picture.smallImage} uri={picture.smallImage} style={styles.picture} />
          ))}
        </View>
        <View style={styles.counts}>
          <Image source={ResImages.icon_like_default} style={lifeStyles.icon} />
          <Text style={lifeStyles.note}> {post.praiseNum ?? 0} </Text>
          <Image source={ResImages.icon_comment} style={lifeStyles.icon} />
          <Text style={lifeStyles.note}> {post.comments?.length ?? 0}</Text>
        </View>
      </Animated.View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, padding: 15, borderRadius: 8, backgroundColor: PreColors.Grey.grey_8 },
  content: { gap: 10 },
  text: { height: PreDimens.p80 },
  pictures: { height: 68 },
  picture: { width: 68, height: 68, borderRadius: 4 },
  counts: { ...lifeStyles.row, justifyContent: 'flex-end', gap: 4 },
});
