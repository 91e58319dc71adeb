/*
 * Shows one topic post: its HTML body, a strip of featured stories, the comments and a bottom bar
 * to contribute, like, comment or share. The post and its comments load separately by the id from
 * the route, and LoadView draws the content from the post alone. Likes and new comments go through
 * usePostActions, which hands changes back to the loaded post and supplies the overlays drawn
 * beside the content. Sharing opens a sheet whose chosen target ends in shareAction.
 */
import { Toast } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { ResImages } from '@/component/res';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { Title } from '@/component/title';
import { ApiConfigs, ask, type Id, orNone, UrlDispatcher } from '@/services';
import { lifeStyles } from '@/shared/life/lifeStyles';
import type { ShareOrderPost } from '@/shared/life/records';
import { NoComments } from '../article/ArticleCommentItem';
import { HtmlBody } from '../HtmlBody';
import { IconButton, LikeButton } from '../IconButton';
import { LifeImages } from '../LifeImages';
import { praiseOf } from '../post/postRules';
import { ShareOrderService } from '../post/ShareOrderService';
import { usePostActions } from '../post/usePostActions';
import { ContributeButton, ShareOrderCommentList, TopicFeaturedStrip } from './topicSections';

export default function SubjectDetailPage(props: ScreenProps<{ shareOrderId: Id; isFromList?: boolean }>) {
  const { navigation } = props;
  const { shareOrderId, isFromList } = paramsOf(props);
  const sheet = useRef<ShareActionSheet>(null);
  // The id is in the dependency list, so the post is asked for again when the route's id changes.
  // The comments below follow the same rule.
  const load = useLoad<ShareOrderPost>(
    () => ask(ShareOrderService.queryShareOrderDetailById, { shareOrderId }),
    [shareOrderId],
  );
  // Kept apart from the post so that failed comments do not take the whole page away: the topic
  // stays readable, with NoComments and its retry under it. One request asks for page 1 with up to
  // 100 comments, and this page asks for no further one.
  const comments = useLoad(
    () =>
      orNone(
        ask(ShareOrderService.getShareOrderCommentList, { shareOrderId, type: 1, page: 1, limit: 100 }),
        {},
      ),
    [shareOrderId],
  );
  const { actions, overlays, openInput } = usePostActions({
    kind: 'topic',
    // The first argument is ignored because the page holds a single post, so whichever post the
    // action names, the change belongs to load.
    update: (_, change) => load.setData(change),
    onCommented: () => Toast.info('评论成功~', 1000),
  });
  // Before the post has arrived, or when it carries no topic data, this is an empty object, so the
  // lines below can read its fields without a check. The topic id then falls back to the id from
  // the route.
  const topic = load.data?.buildingTopicData ?? {};
  const topicId = topic.id ?? shareOrderId;
  const forward = () => void ShareOrderService.forward.send({ shareOrderId: topicId, type: 1 });
  const shareAction = (target: number) =>
    ShareUtils.share(
      target,
      `${ApiConfigs.activityHostWeb}/#/WebSubjectDetailPage?shareOrderId=${topicId}`,
      { title: '征集：1219爱与家的故事！', desc: topic.firstTitle ?? '', url: topic.headImg ?? '' },
      (isShared) => {
        // The callback also runs with a false value, and that one must leave without counting a
        // forward or telling the user that the share succeeded.
        if (!isShared) return;
        forward();
        Toast.info('分享成功');
      },
    );
  // A story opens on the same route name as this page, so push is used to stack a new screen
  // rather than go to the present one. With isFromList set, the back button of that screen calls
  // leavePage, whereas a page opened without it goes back to the native side.
  const openStory = (storyId: Id): void =>
    navigation.push('SubjectDetailPage', { shareOrderId: storyId, isFromList: true });
  const contribute = (): void => navigation.navigate('PublishCollectPage', { topicId: shareOrderId });
  return (
    <View style={lifeStyles.page}>
      <Title
        title="晒家"
        onLeftClick={() => (isFromList ? leavePage(navigation) : BackController.backNative())}
      />
      <LoadView {...load}>
        {(post) => (
          <>
            <ScrollView>
              <HtmlBody html={topic.content} onLink={(url) => UrlDispatcher.push(url)} />
              <TopicFeaturedStrip topic={topic} open={openStory} />
              <ShareOrderCommentList comments={comments.data?.comments} />
              {comments.status.endsWith('_error') && <NoComments onRetry={comments.retry} />}
            </ScrollView>
            <FootBar style={styles.bar}>
              <View style={styles.wide}>
                <ContributeButton topic={topic} onPress={contribute} />
              </View>
              <View style={styles.cell}>
                <LikeButton {...praiseOf(post)} onPress={() => actions.praise(post)} />
              </View>
              <View style={styles.cell}>
                <IconButton
                  label="评论"
                  icon={ResImages.icon_comment}
                  onPress={() => openInput({ shareOrderId })}
                />
              </View>
              <View style={styles.cell}>
                <IconButton
                  label="分享"
                  icon={LifeImages.ic_share}
                  onPress={() => {
                    forward();
                    sheet.current?.open();
                  }}
                />
              </View>
            </FootBar>
          </>
        )}
      </LoadView>
      {overlays}
      <ShareActionSheet ref={sheet} actionButton={(target) => shareAction(target.id)} />
    </View>
  );
}

/**
 * The bar shares its width by flex: 5 for the contribute area and 2 for each of the three cells,
 * 11 in total. At a width of 330 that gives 150 for the button's area and 60 for each cell.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: PreDimens.p90,
    backgroundColor: PreColors.Grey.grey_2,
  },
  wide: { ...lifeStyles.centered, flex: 5 },
  cell: {
    ...lifeStyles.centered,
    flex: 2,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.line_orange,
  },
});
