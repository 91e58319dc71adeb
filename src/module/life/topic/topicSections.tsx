/*
 * Draws the parts of a topic page that depend on its data: the contribute button, the strip of
 * featured stories and the list of comments. They hold no state; the page passes in the records
 * and the callbacks, and a press goes straight back to it. Missing data is expected, and each part
 * has its own answer to it: a blank pill, a plain gap or nothing.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Id } from '@/services';
import { Avatar } from '@/shared/life/Avatar';
import { CardRow } from '@/shared/life/feedSections';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { Photo } from '@/shared/life/Photo';
import type { ShareOrderComment, TopicData } from '@/shared/life/records';
import { LifeImages } from '../LifeImages';
import { OrnateHeading } from '../post/EditorsEntry';

const TOPIC_TYPE = { storyType: 1, contributeType: 2 };

/**
 * Has three outcomes: an active button, a grey one that says contributions have closed, or an
 * empty pill. The empty one keeps the size of the real button but has no colour, text or press
 * handler.
 */
export function ContributeButton({
  topic: { allowedTag, lastAllowed, topicType },
  onPress,
}: {
  topic: TopicData;
  onPress(): void;
}) {
  const isOpen = lastAllowed === 1;
  // An allowedTag of 0 hides the button whatever the other fields say. Otherwise lastAllowed 1
  // gives the active button for any topicType, and lastAllowed 0 gives the closed one only for
  // topicType 2. So lastAllowed 0 with topicType 1 ends in the empty pill, as does a missing
  // lastAllowed.
  if (allowedTag === 0 || !(isOpen || (lastAllowed === 0 && topicType === TOPIC_TYPE.contributeType)))
    return <View style={styles.pill} />;
  return (
    <Press
      disabled={!isOpen}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: isOpen ? PreColors.Orange.orange_4 : PreColors.gray_four }]}
    >
      <Image source={LifeImages.edit} style={lifeStyles.smallIcon} />
      <Text style={styles.pillText}>{isOpen ? '参与征集' : '投稿已截止'}</Text>
    </Press>
  );
}

/**
 * A missing list and an empty one are treated alike: the heading is left out too, and a fixed gap
 * keeps the body and the comments apart.
 */
export const TopicFeaturedStrip = ({
  topic: { storyList },
  open,
}: {
  topic: TopicData;
  open(storyId: Id): void;
}) =>
  storyList?.length ? (
    <View style={styles.strip}>
      <OrnateHeading text="精选内容 " />
      <CardRow>
        {storyList.map(({ storyId, coverImg, firstTitle }) => (
          <Press key={storyId} guard={1000} onPress={() => open(storyId ?? '')} style={styles.story}>
            <Photo uri={coverImg} style={styles.cover} />
            <Text numberOfLines={2} style={lifeStyles.note}>
              {firstTitle}
            </Text>
          </Press>
        ))}
      </CardRow>
    </View>
  ) : (
    <View style={{ height: PreDimens.p30 }} />
  );

/**
 * Without a list the result is undefined, which React draws as nothing, so the caller can pass the
 * comments before they have loaded. The reply prefix is nested inside the comment's own Text so
 * that the name and the message wrap together as one paragraph.
 */
export const ShareOrderCommentList = ({ comments }: { comments?: ShareOrderComment[] | null }) =>
  comments?.map((comment) => (
    <View key={comment.commentId} style={styles.comment}>
      <View style={lifeStyles.line}>
        <Avatar uri={comment.userImg} size={PreDimens.p72} />
        <Text style={[lifeStyles.note, lifeStyles.fill]}>{comment.userNickName}</Text>
        <Text style={lifeStyles.note}>{comment.createTimeDesc}</Text>
      </View>
      <Text style={[lifeStyles.body, styles.bubble]}>
        {comment.replyNickName ? (
          <>
            回复 <Text style={lifeStyles.action}>{comment.replyNickName}</Text> :{' '}
          </>
        ) : null}
        {comment.comment}
      </Text>
    </View>
  ));

/**
 * The pill's radius is half its height, which makes its ends round. The bubble's left margin is
 * wider than the avatar, so the text starts to the right of the picture.
 */
const styles = StyleSheet.create({
  pill: {
    ...lifeStyles.line,
    justifyContent: 'center',
    width: PreDimens.p270,
    height: PreDimens.p66,
    borderRadius: PreDimens.p33,
  },
  pillText: { fontSize: 14, color: PreColors.white },
  strip: { gap: PreDimens.p24, paddingVertical: PreDimens.p30 },
  story: { width: PreDimens.p300, gap: PreDimens.p12 },
  cover: { width: PreDimens.p300, height: PreDimens.p180, borderRadius: PreDimens.p16 },
  comment: { padding: PreDimens.p30, borderTopWidth: StyleSheet.hairlineWidth, borderColor: PreColors.line },
  bubble: {
    marginLeft: PreDimens.p90,
    padding: PreDimens.p16,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: PreDimens.p10,
    borderColor: PreColors.line_orange,
    backgroundColor: PreColors.Grey.grey_8,
  },
});
