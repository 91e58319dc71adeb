import { Message, NavigationBar, PageContainer } from 'dovra-design';
import { List, Press } from 'dovra-design/core';
import { addQuery, type ScreenProps } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { usePagedList } from '@/component/list/usePagedList';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask, type Id, listOf, UrlDispatcher } from '@/services';
import { EventFunc, Page } from '@/services/tracking';
import { EmptyList, ListFooter, LOADING_MORE } from '../listParts';
import { colors, look } from '../look';
import { empty_default } from '../UserImages';
import { MessageListApi, type Notice } from './MessageListApi';

async function loadPage(pageNo: number) {
  const { list, hasNextPage } = await ask(MessageListApi.getQueryUserMessageBoxList, {
    pageSize: 20,
    pageNo,
    messageGroupId: 0,
  });
  return { rows: listOf(list), hasNextPage };
}

const NoticeCard = ({ notice, onPress }: { notice: Notice; onPress(): void }) => (
  <Press guard={500} style={styles.card} onPress={onPress}>
    <View style={styles.head}>
      <View
        aria-label={notice.unread === 0 ? '未读' : undefined}
        style={[styles.dot, notice.unread === 0 && styles.unread]}
      />
      <Text style={styles.title}>{notice.msgTitle}</Text>
      <Text style={styles.time}>{notice.createTime}</Text>
    </View>
    <Text style={styles.body}>{notice.msgContent}</Text>
  </Press>
);

/** The home's message tab hears the read marks on the bus, and tells the service. */
function HomeSystemMessage(props: ScreenProps<{ orderId?: Id; localFrom?: string }>) {
  const { orderId } = paramsOf(props);
  const list = usePagedList(loadPage, [], {
    endsBy: 'hasNextPage',
    keyOf: ({ msgId }) => msgId,
  });
  const back = useBack(props, { to: 'pop' });
  const markRead = (isMeant: (notice: Notice) => boolean) =>
    list.setData((notices) => notices.map((notice) => (isMeant(notice) ? { ...notice, unread: 1 } : notice)));

  function open({ msgId, unread, openPage }: Notice) {
    EventFunc({ name: '查看系统通知详情', id: 'action_sys_notifaction_detail_enter' })({
      page_title: '系统通知列表',
    });
    if (unread === 0) {
      Message.sendMessage('action_message_read', { msgId });
      markRead((notice) => notice.msgId === msgId);
    }
    if (openPage)
      UrlDispatcher.push(
        orderId && !openPage.includes('orderId') ? addQuery(openPage, { orderId }) : openPage,
      );
  }

  function readAll() {
    Message.sendMessage('action_message_all_read', {});
    markRead(() => true);
  }

  const footer = list.isLoadingMore ? LOADING_MORE : !list.hasMore && '没有更多数据了';
  return (
    <View style={look.palePage}>
      <NavigationBar
        title="系统消息"
        onLeftClick={back}
        isRightShow={list.data.length > 0}
        rightShowType="text"
        rightText="全部已读"
        onRightClick={readAll}
      />
      <PageContainer indicator={list.status === 'no_data' ? 'success' : list} onIndicatorPress={list.retry}>
        <List
          data={list.data}
          style={look.palePage}
          keyExtractor={({ msgId }) => String(msgId)}
          renderRow={(notice) => <NoticeCard notice={notice} onPress={() => open(notice)} />}
          ListEmptyComponent={<EmptyList picture={empty_default} text="没有消息" />}
          ListFooterComponent={list.data.length && footer ? <ListFooter text={footer} /> : null}
          onEndReachedThreshold={0.1}
          onEndReached={() => list.loadMore()}
        />
      </PageContainer>
    </View>
  );
}

export default Page({ name: '系统通知列表页' })(HomeSystemMessage);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginTop: 10,
    paddingHorizontal: 10,
    paddingTop: 18,
    paddingBottom: 20,
    borderRadius: 6,
    backgroundColor: 'white',
  },
  head: { flexDirection: 'row', gap: 6 },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4 },
  unread: { backgroundColor: '#FF462B' },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
  time: { fontSize: 12, lineHeight: 20, color: colors.faint },
  body: { marginTop: 12, marginLeft: 14, fontSize: 14, lineHeight: 20, color: colors.ink },
});
