/*
 * Puts the scrolling life feed under a title bar and ties both to the host's user. `useLifeFeed`
 * supplies the data, `useHostUser` the greeting and the bar's right side, and `FeedBody` the
 * sections. The scroll position flows through one shared animated value from the list to the bar.
 * On its own page the feed waits behind a loading view; in the tab it is drawn at once and fills
 * in as data arrives.
 */
import { RefreshScrollView } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreStrings } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { LoadView } from '@/component/load';
import { ResImages } from '@/component/res';
import { BarMetrics, Title } from '@/component/title';
import { FunNativeUtils } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { Avatar } from './Avatar';
import { FeedBody, type LifeLinks } from './FeedBody';
import { lifeStyles } from './lifeStyles';
import { useHostUser } from './useHostUser';
import { useLifeFeed } from './useLifeFeed';

interface LifeFeedProps {
  links: LifeLinks;
  /** The home bundle's tab: grey shapes instead of a loading view, and videos that play in the host. */
  isTab?: boolean;
  /**
   * Takes the content off the screen in the tab only; the title bar stays mounted.
   */
  isHidden?: boolean;
}

export function LifeFeed({ links, isTab = false, isHidden }: LifeFeedProps) {
  // Only the tab names a source for its posts; elsewhere the query carries undefined.
  const { home, posts, firstLoad, isRefreshing, refresh } = useLifeFeed(isTab ? 'lifeHomePage' : undefined);
  const { user, reread } = useHostUser();
  // The initialiser function makes the value once, so the list and the bar keep the same object
  // across renders.
  const [yOffset] = useState(() => new Animated.Value(0));
  // Hands `reread` to the host as the callback, which lets the greeting and the bar pick up the
  // user after a login.
  const logIn = () => FunNativeUtils.fetchTokenEvents(reread);
  useEvent('floatViewClick', () => links.article(PreStrings.articleId, '视频文章详情'));
  useEffect(() => {
    // Hiding unmounts the tab's scroll view, and the next one starts at the top. Without this
    // reset the bar would keep the old offset until the first scroll.
    if (isHidden) yOffset.setValue(0);
  }, [isHidden, yOffset]);

  // Built on each render but mounted by only one of the two branches below, so both modes share
  // the same feed.
  const content = (
    <RefreshScrollView
      refreshType={isTab ? 'gif' : undefined}
      refreshing={isRefreshing}
      onRefresh={refresh}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => yOffset.setValue(nativeEvent.contentOffset.y)}
      contentContainerStyle={{ paddingBottom: isTab ? 20 : 40 }}
    >
      <View style={styles.greeting}>
        {user ? (
          <>
            <Text numberOfLines={1} style={styles.name}>
              {user.nickName}的缤纷生活
            </Text>
            <Avatar uri={user.avatar} size={45} />
          </>
        ) : (
          <Press onPress={logIn} style={styles.logIn}>
            <Text style={lifeStyles.body}>登录我的缤纷生活</Text>
          </Press>
        )}
      </View>
      <FeedBody home={home} posts={posts} links={links} isTab={isTab} />
    </RefreshScrollView>
  );
  return (
    <View style={lifeStyles.page}>
      {isTab ? !isHidden && content : <LoadView<object> {...firstLoad}>{() => content}</LoadView>}
      <Title
        title="缤纷生活"
        gradient
        yOffset={yOffset}
        noLine
        isLeftShow={false}
        isRightShow
        rightShowType={user ? 'image' : 'text'}
        rightText="登录"
        rightImage={user?.avatar ? { uri: user.avatar } : ResImages.icon_avatar}
        rightImageStyle={styles.avatar}
        rightImageDisabled
        onRightClick={logIn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: {
    ...lifeStyles.line,
    paddingTop: BarMetrics.titleBarHeight,
    paddingHorizontal: 20,
    paddingBottom: 20,
  },
  name: { flex: 1, fontSize: 24, fontWeight: 'bold', color: PreColors.tvBlack4 },
  logIn: {
    paddingHorizontal: 20,
    paddingVertical: 11,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: PreColors.light_orange,
  },
  avatar: { width: 24, height: 24, marginRight: 10, borderRadius: 12 },
});
