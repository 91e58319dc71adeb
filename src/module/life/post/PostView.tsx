import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { memo, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { Avatar } from '@/shared/life/Avatar';
import { lifeStyles } from '@/shared/life/lifeStyles';
import type { ShareOrderComment, ShareOrderPost } from '@/shared/life/records';
import { IconButton, LikeButton } from '../IconButton';
import { PostImageGrid } from './PostImageGrid';
import { praiseOf } from './postRules';
import type { PostActions } from './usePostActions';

function CommentRow({ data, onPress }: { data: ShareOrderComment; onPress(): void }) {
  const name = (text: ReactNode, flag: number) => (
    <Text style={[flag, 3].includes(data.officialFlag ?? 0) ? styles.official : styles.name}>{text}</Text>
  );
  return (
    // They touch each other, and each is answered to somebody else.
    <Press hitSlop={0} onPress={onPress} style={styles.comment}>
      <Text style={lifeStyles.body}>
        {name(data.userNickName, 1)}
        {data.replyNickName ? (
          <>
            <Text style={styles.reply}>回复 </Text>
            {name(data.replyNickName, 2)}
          </>
        ) : null}
        : {data.comment?.trim().replace(/[\r\n]/g, '')}
      </Text>
    </Press>
  );
}

export const PostView = memo(function PostView({
  post,
  actions,
  canDelete,
  isDetail,
}: {
  post: ShareOrderPost;
  actions: PostActions;
  canDelete: boolean;
  isDetail?: boolean;
}) {
  const { shareOrderId, userOfficialName, cityName, buildingAddress } = post;
  const isDeleted = isDetail && post.deleteFlag !== 0;
  return (
    <View style={HomeSunRowStyles.rowItem}>
      <View style={lifeStyles.line}>
        <Avatar uri={post.userImgUrl} size={PreDimens.p76} />
        <Text style={[lifeStyles.heading, lifeStyles.fill]}>
          {(!isDetail && post.userNickName) || post.showName}
        </Text>
      </View>
      <Text style={lifeStyles.body}>{post.textContent}</Text>
      <PostImageGrid data={post.imgObj} isDetail={isDetail} />
      {cityName || buildingAddress ? (
        <View style={lifeStyles.line}>
          <Image source={ResImages.icon_building} style={lifeStyles.smallIcon} />
          <Text style={[lifeStyles.note, lifeStyles.fill]}>
            {cityName} {buildingAddress}
          </Text>
        </View>
      ) : null}
      <View style={lifeStyles.line}>
        <Text style={lifeStyles.note}>{post.createTimeText}</Text>
        {canDelete && !isDeleted ? (
          <Press hitSlop={12} onPress={() => actions.askToDelete(post)}>
            <Text style={lifeStyles.action}>删除</Text>
          </Press>
        ) : (
          isDeleted && <Text style={lifeStyles.note}>已删除</Text>
        )}
        <View style={lifeStyles.fill} />
        <LikeButton {...praiseOf(post)} onPress={() => actions.praise(post)} />
        <IconButton
          label="评论"
          icon={ResImages.icon_comment}
          onPress={() => actions.checkCommentToken(post, false)}
        />
      </View>
      <View>
        {post.comments?.map((comment) => (
          <CommentRow
            key={comment.commentId}
            data={comment}
            onPress={() => actions.checkCommentToken({ userOfficialName, ...comment, shareOrderId }, true)}
          />
        ))}
      </View>
    </View>
  );
});

export const HomeSunRowStyles = StyleSheet.create({
  rowItem: {
    gap: PreDimens.p16,
    padding: PreDimens.p30,
    paddingBottom: 0,
    borderBottomWidth: 10,
    borderColor: PreColors.bg_blank,
    backgroundColor: PreColors.white,
  },
});

const styles = StyleSheet.create({
  comment: {
    paddingVertical: PreDimens.p14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.line,
  },
  official: { color: PreColors.main_orange },
  name: { color: PreColors.light_orange },
  reply: { color: PreColors.gray_three },
});
