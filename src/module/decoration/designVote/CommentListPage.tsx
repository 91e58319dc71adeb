/*
 * Shows users' comments page by page, loading more as the list nears its end. fetchComments turns
 * the service's answer into the shape that the paged list expects, and the hook's state feeds the
 * loading view, the rows and the footer. Opening the page also sends a tracking event.
 */
import { Colors, Dimens } from 'dovra-design';
import { List } from 'dovra-design/core';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ListPage } from '@/component/list/pagedList';
import { usePagedList } from '@/component/list/usePagedList';
import { LoadView } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { backToOpener, useBack } from '@/component/useBack';
import { ask, FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import type { UserComment } from '../mainFrame/MainFrame';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { UserCommentItem } from './UserCommentItem';

export interface CommentListParams {
  localFrom?: string;
}

/**
 * A failed request isn't caught here; it rejects to the caller. The total number of pages is
 * passed along because the hook is told to end by it.
 */
async function fetchComments(pageNo: number): Promise<ListPage<UserComment>> {
  const { list, totalPages } = await ask(MainFrameService.queryUserComment, { pageSize: 10, pageNo });
  return { rows: list, totalPage: totalPages };
}

function CommentListPage(props: ScreenProps<CommentListParams>) {
  // Read once on mount, so the way back stays the same even if the parameters change later.
  const [{ localFrom }] = useState(() => paramsOf<CommentListParams>(props));
  const comments = usePagedList(fetchComments, [], { endsBy: 'totalPage' });
  const back = useBack(props, backToOpener(localFrom));
  useEffect(() => FunNativeUtils.sendTracker('/评论列表'), []);

  // The last loaded row has no line: with ten rows, index 9 fails 9 < 9. Once more rows arrive it
  // gets one. The closing text appears only when hasMore is false.
  return (
    <View style={[PreStyles.container, styles.page]}>
      <Title title="评论" onLeftClick={back} />
      <LoadView {...comments}>
        {(rows) => (
          <List
            data={rows}
            renderRow={(item, index) => (
              <UserCommentItem commentItem={item} hasLine={index < rows.length - 1} />
            )}
            onEndReached={comments.loadMore}
            onEndReachedThreshold={0.02}
            ListFooterComponent={comments.hasMore ? null : <Text style={styles.end}>已加载全部</Text>}
            contentContainerStyle={styles.list}
          />
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.White },
  list: { paddingHorizontal: Dimens.p60 },
  end: { paddingBottom: Dimens.p60, fontSize: Dimens.p24, textAlign: 'center', color: Colors.LightDark },
});

export default Page({ name: '评论列表' })(CommentListPage);
