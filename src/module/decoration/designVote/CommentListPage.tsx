import { Colors, Dimens } from 'dovra-design';
import { List } from 'dovra-design/core';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { BasePage, useChangingPage } from '@/component/page';
import { Title } from '@/component/title';
import { backToOpener, useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { type CommentState, queryUserComment } from '../mainFrame/queryUserComment';
import { UserCommentItem } from './UserCommentItem';

export interface CommentListParams {
  localFrom?: string;
}

function CommentListPage(props: ScreenProps<CommentListParams>) {
  const [{ localFrom }] = useState(() => AppUtils.getParams<CommentListParams>({ props }));
  const page = useChangingPage<CommentState>({
    showLoading: true,
    commentList: [],
    pageNo: 1,
    totalPages: 100,
    isShowAllList: false,
    allowRequest: true,
  });
  const back = useBack(props, backToOpener(localFrom));
  useEffect(() => {
    FunNativeUtils.sendTracker('/评论列表');
    queryUserComment(page);
  }, [page]);

  function loadMore() {
    if (page.state.allowRequest && !page.state.isShowAllList) queryUserComment(page);
  }

  const { showLoading, commentList, isShowAllList } = page.state;
  return (
    <View style={[PreStyles.container, styles.page]}>
      <Title title="评论" onLeftClick={back} />
      {showLoading ? (
        BasePage.renderLoading(() => queryUserComment(page))
      ) : (
        <List
          data={commentList}
          renderRow={(item, index) => (
            <UserCommentItem commentItem={item} hasLine={index < commentList.length - 1} />
          )}
          onEndReached={loadMore}
          onEndReachedThreshold={0.02}
          ListFooterComponent={isShowAllList ? <Text style={styles.end}>已加载全部</Text> : null}
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.White },
  list: { paddingHorizontal: Dimens.p60 },
  end: { paddingBottom: Dimens.p60, fontSize: Dimens.p24, textAlign: 'center', color: Colors.LightDark },
});

export default Page({ name: '评论列表' })(CommentListPage);
