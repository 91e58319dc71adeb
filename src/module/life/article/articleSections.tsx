import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { ResImages } from '@/component/res';
import { type Id, UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { Photo } from '@/shared/life/Photo';
import type { ArticleCase, LifeComment } from '@/shared/life/records';
import { ArticleCommentItem, NoComments } from './ArticleCommentItem';

export const CaseSection = ({
  cases,
  onPress,
}: {
  cases: ArticleCase[];
  onPress(design: ArticleCase): void;
}) =>
  cases.length > 0 && (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text style={lifeStyles.heading}>文中的设计案例</Text>
        <Press
          guard={1000}
          onPress={() => UrlDispatcher.push(routeLink('decoration', 'DnaListPage'))}
          style={lifeStyles.row}
        >
          <Text style={lifeStyles.note}>更多相似</Text>
          <Image source={ResImages.icon_arrow} resizeMode="contain" style={lifeStyles.smallIcon} />
        </Press>
      </View>
      {cases.map((design) => (
        <Press key={design.dnaId} guard={1000} onPress={() => onPress(design)} style={styles.card}>
          <Photo uri={design.dnaHeadImage} style={StyleSheet.absoluteFill} />
          <GradientView color={['#00000000', '#00000080']} style={styles.band}>
            <Text style={styles.name}>{design.dnaName}</Text>
          </GradientView>
        </Press>
      ))}
    </View>
  );

export const CommentSection = ({
  list,
  totalCount,
  onDelete,
  onMore,
  onRetry,
}: {
  list: LifeComment[];
  totalCount: number;
  onDelete(id: Id): void;
  onMore(): void;
  /** There when the comments could not be loaded. */
  onRetry?(): void;
}) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Text style={lifeStyles.heading}>最新评论</Text>
      {totalCount > 0 && <Text style={lifeStyles.note}>共 {totalCount} 条</Text>}
    </View>
    {list.length ? (
      list
        .slice(0, 3)
        .map((comment, index) => (
          <ArticleCommentItem
            key={comment.commentId}
            commentInfo={comment}
            isLast={index === list.length - 1}
            onDeleteComment={onDelete}
          />
        ))
    ) : (
      <NoComments onRetry={onRetry} />
    )}
    {totalCount > 3 && (
      <Press onPress={onMore} style={[styles.header, lifeStyles.centered]}>
        <Text style={lifeStyles.note}>查看更多</Text>
        <Image source={ResImages.icon_arrow} resizeMode="contain" style={lifeStyles.smallIcon} />
      </Press>
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { borderTopWidth: PreDimens.p20, borderColor: PreColors.grey_10 },
  header: {
    ...lifeStyles.row,
    justifyContent: 'space-between',
    paddingHorizontal: PreDimens.p40,
    paddingVertical: PreDimens.p30,
  },
  card: {
    height: PreDimens.p380,
    justifyContent: 'flex-end',
    marginHorizontal: PreDimens.p40,
    marginBottom: PreDimens.p30,
    borderRadius: 8,
    overflow: 'hidden',
  },
  band: { height: PreDimens.p92, justifyContent: 'center', paddingHorizontal: PreDimens.p24 },
  name: { fontSize: PreDimens.p30, color: PreColors.white },
});
