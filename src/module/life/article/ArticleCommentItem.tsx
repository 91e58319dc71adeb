import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Id } from '@/services';
import { Avatar } from '@/shared/life/Avatar';
import { lifeStyles } from '@/shared/life/lifeStyles';
import type { LifeComment } from '@/shared/life/records';
import { LifeImages } from '../LifeImages';
import { constructShowDate } from './constructShowDate';

const grades = [
  LifeImages.grade_normal,
  LifeImages.grade_gold,
  LifeImages.grade_platinum,
  LifeImages.grade_diamonds,
];

export function ArticleCommentItem({
  commentInfo,
  isLast,
  onDeleteComment,
}: {
  commentInfo: LifeComment;
  isLast?: boolean;
  onDeleteComment(commentId: Id): void;
}) {
  const { avatar, userName, level, time, content, me, commentId, replyList } = commentInfo;
  const grade = grades[level ?? -1];
  return (
    <View style={[styles.item, !isLast && styles.divided]}>
      <Avatar uri={avatar} size={PreDimens.p80} />
      <View style={styles.column}>
        <View style={lifeStyles.row}>
          <Text numberOfLines={1} style={[lifeStyles.note, lifeStyles.fill]}>
            {userName}
          </Text>
          <Text style={lifeStyles.note}>{constructShowDate(time)}</Text>
          {grade && <Image source={grade} style={styles.grade} />}
        </View>
        <Text style={lifeStyles.body}>{content}</Text>
        {me && (
          <Press hitSlop={12} onPress={() => onDeleteComment(commentId ?? '')} style={styles.delete}>
            <Text style={lifeStyles.action}>删除</Text>
          </Press>
        )}
        {replyList?.map((reply, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a person may reply twice in the same minute
          <View key={index} style={styles.reply}>
            <Text style={lifeStyles.note}>
              {reply.userName} {reply.author && <Text style={lifeStyles.action}>作者</Text>}
            </Text>
            <Text style={lifeStyles.body}>{reply.content}</Text>
            <Text style={lifeStyles.note}>{constructShowDate(reply.time)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

export const NoComments = ({ onRetry }: { onRetry?(): void }) => (
  <Press disabled={!onRetry} onPress={onRetry} style={styles.empty}>
    <Image source={LifeImages.comment_empty} style={styles.picture} />
    <Text style={lifeStyles.note}>{onRetry ? '评论加载失败，点击重试' : '精彩评论虚位以待'}</Text>
  </Press>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    gap: PreDimens.p20,
    marginHorizontal: PreDimens.p40,
    paddingVertical: PreDimens.p38,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: PreColors.Grey.grey_18 },
  column: { flex: 1, gap: PreDimens.p20 },
  grade: { width: PreDimens.p150, height: PreDimens.p40 },
  delete: { alignSelf: 'flex-end' },
  reply: { gap: PreDimens.p16, padding: PreDimens.p24, backgroundColor: PreColors.grey_10 },
  empty: { alignItems: 'center', gap: PreDimens.p20, paddingVertical: PreDimens.p120 },
  picture: { width: PreDimens.p148, height: PreDimens.p148 },
});
