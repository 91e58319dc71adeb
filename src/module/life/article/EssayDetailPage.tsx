import { bottomInset } from '@kelvra/platform';
import { NavigationBar, Toast } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStrings, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { LoadView } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { ResImages } from '@/component/res';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { BarMetrics } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import type { Id } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { Page } from '@/services/tracking';
import { Avatar } from '@/shared/life/Avatar';
import type { HouseIds } from '@/shared/life/LifeService';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { Photo } from '@/shared/life/Photo';
import { SOUND_ARTICLE } from '@/shared/life/records';
import { HtmlBody } from '../HtmlBody';
import { IconButton, LikeButton } from '../IconButton';
import { LifeImages } from '../LifeImages';
import { tokenAfterLogIn } from '../pageTools';
import Playback from '../video/Playback';
import { rootPlayer } from '../video/rootPlayback';
import { reportPlayState, VideoAction } from '../video/VideoAction';
import { soundBarHeight, VideoNormalView } from '../video/VideoNormalView';
import { CaseSection, CommentSection } from './articleSections';
import { useArticle } from './useArticle';
import { useDemandEntry } from './useDemandEntry';

export interface EssayParams extends HouseIds {
  articleId: Id;
  articleType?: string;
  tenantId?: Id;
  isThird?: boolean;
  openFrom?: string;
  fromMain?: boolean;
  transition?: string;
  index?: Id;
}

function EssayDetailPage(props: ScreenProps<EssayParams>) {
  const { navigation } = props;
  const params = paramsOf(props);
  const { articleId } = params;
  const { load, comments, cases, duration, ...act } = useArticle(articleId);
  const demand = useDemandEntry(params, load.data);
  const sheet = useRef<ShareActionSheet>(null);
  const scroll = useRef<ScrollView>(null);
  const casesTop = useRef(0);
  const [opacity, setOpacity] = useState(0);
  const [isShowFloat, setIsShowFloat] = useState(false);
  const info = {
    title: load.data?.title ?? '',
    authorName: load.data?.authorName ?? '',
    coverUrl: load.data?.coverUrl ?? '',
  };
  const sound = load.data?.contentType === SOUND_ARTICLE && (
    <VideoNormalView
      videoUrl={load.data.audioUrl ?? ''}
      articleId={articleId}
      duration={duration}
      info={info}
    />
  );
  const offersDemand = load.data?.dnaInfos?.length === 1 && String(params.isThird) !== 'true';

  function backPressed() {
    // What plays without a root's player tells the host itself when its article closes.
    if (!PreStrings.isPlay) reportPlayState('stop', info);
    else if (rootPlayer.isPresent) VideoAction.openVideoView();
    leavePage(navigation, { to: 'pop' });
  }
  useBackAction(navigation, backPressed);
  useEffect(() => {
    VideoAction.closeVideoViewPlaying();
  }, []);
  useEvent('postVideoError', () => Toast.info('加载失败，请稍后再试~', 2000));
  const openComments = (): void =>
    void tokenAfterLogIn().then(
      (token) => token && navigation.navigate('LifeArticleCommentPage', { articleId }),
    );
  const wantThis = () => {
    if (cases.length === 1) return void demand.enter(false);
    // Below the title bar and the pinned player, which cover the top of the text.
    const covered = BarMetrics.titleBarHeight + (sound ? soundBarHeight : 0);
    if (cases.length) scroll.current?.scrollTo({ y: casesTop.current - covered });
  };

  return (
    <View style={lifeStyles.page}>
      <LoadView {...load}>
        {(article) => (
          <>
            <ScrollView
              ref={scroll}
              showsVerticalScrollIndicator={false}
              scrollEventThrottle={16}
              onScroll={({
                nativeEvent: {
                  contentOffset: { y },
                },
              }) => {
                setOpacity(y > 5 ? Math.min(1, y / BarMetrics.statusBarHeight) : 0);
                setIsShowFloat(y > PreDimens.p750);
              }}
            >
              <Photo uri={article.coverUrl} style={styles.cover} />
              <View style={styles.head}>
                <Text role="heading" style={styles.title}>
                  {article.title}
                </Text>
                {sound && <View style={{ height: soundBarHeight }}>{!isShowFloat && sound}</View>}
                <View style={lifeStyles.line}>
                  <Avatar uri={article.authorHeadUrl} size={PreDimens.p48} />
                  <Text numberOfLines={1} style={[lifeStyles.body, styles.shrinks]}>
                    {article.authorName}
                  </Text>
                  <Text numberOfLines={1} style={[lifeStyles.note, styles.shrinks]}>
                    {article.authorIntroduce}
                  </Text>
                </View>
              </View>
              <HtmlBody html={article.content} onLink={demand.openLink} />
              <View
                style={styles.cases}
                onLayout={({ nativeEvent }) => {
                  casesTop.current = nativeEvent.layout.y;
                }}
              >
                <CaseSection cases={cases} onPress={demand.openCase} />
              </View>
              <CommentSection
                list={comments.data?.list ?? []}
                totalCount={comments.data?.totalCount ?? 0}
                onRetry={comments.status.endsWith('error') ? comments.retry : undefined}
                onDelete={act.deleteComment}
                onMore={openComments}
              />
            </ScrollView>
            <View style={[styles.bar, !offersDemand && styles.spread]}>
              <IconButton
                label="评论"
                icon={ResImages.icon_comment}
                count={comments.data?.totalCount}
                onPress={openComments}
              />
              <LikeButton
                isLiked={article.praised === '1'}
                count={article.praiseCount ?? 0}
                onPress={act.like}
              />
              <IconButton
                label={article.userCollect ? '已收藏' : '收藏'}
                icon={article.userCollect ? LifeImages.collected : LifeImages.collect}
                count={article.collectNum}
                onPress={act.collect}
              />
              {offersDemand && (
                <Press guard={1000} onPress={wantThis} style={styles.pill}>
                  <Text style={styles.pillText}>想装修成这样</Text>
                </Press>
              )}
            </View>
            <ShareActionSheet
              ref={sheet}
              actionButton={(target) => act.share(target.id, () => sheet.current?.close())}
            />
            {demand.dialog}
          </>
        )}
      </LoadView>
      <NavigationBar
        gradient
        noLine
        type={opacity ? 'normal' : 'simple'}
        style={{ backgroundColor: `rgba(255, 255, 255, ${opacity})` }}
        onLeftClick={backPressed}
        rightView={
          <Press aria-label="分享" hitSlop={8} onPress={() => sheet.current?.open()}>
            <Image
              source={opacity ? LifeImages.ic_share : LifeImages.default_ic_share}
              style={styles.share}
            />
          </Press>
        }
      />
      {isShowFloat && <View style={styles.pinned}>{sound}</View>}
      {sound && !rootPlayer.isPresent && <Playback articleId={articleId} />}
    </View>
  );
}

export default Page<ScreenProps<EssayParams>>({
  name: '生活板块文章',
  id: 'life_article',
  value: (props) => {
    const { articleId = '', articleType = '' } = paramsOf(props);
    return { articleId, articleType };
  },
})(EssayDetailPage);

const styles = StyleSheet.create({
  cover: { width: PreDimens.fill_width, height: PreDimens.p580 },
  head: { gap: PreDimens.p24, padding: PreDimens.p40, paddingBottom: PreDimens.p16 },
  title: {
    fontSize: PreDimens.p42,
    lineHeight: PreDimens.p60,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  shrinks: { flexShrink: 1 },
  cases: { marginTop: PreDimens.p30 },
  bar: {
    ...lifeStyles.row,
    justifyContent: 'space-between',
    paddingHorizontal: PreDimens.p30,
    paddingTop: PreDimens.p14,
    paddingBottom: PreDimens.p14 + bottomInset(),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.Grey.grey_18,
  },
  spread: { paddingHorizontal: 60 },
  pill: {
    ...lifeStyles.centered,
    width: 130,
    height: 36,
    borderRadius: 18,
    backgroundColor: PreColors.Orange.orange_4,
  },
  pillText: { fontSize: 14, color: PreColors.white },
  share: { width: 28, height: 28, marginRight: 15 },
  pinned: { position: 'absolute', top: BarMetrics.titleBarHeight, left: 0, right: 0 },
});
