import { RefreshListView, Toast } from 'dovra-design';
import { View } from 'react-native';
import { listProps } from '@/component/list/listProps';
import { usePagedList } from '@/component/list/usePagedList';
import { LoadView } from '@/component/load';
import { asPreloaded, type PreloadedProps } from '@/component/load/preloaded';
import { usePageScope } from '@/component/page';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { ask, failText, ServiceError, sameId } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { lifeStyles } from '@/shared/life/lifeStyles';
import type { ShareOrderPost } from '@/shared/life/records';
import { tokenAfterLogIn } from '../pageTools';
import { EditorsEntry } from './EditorsEntry';
import { PostView } from './PostView';
import { ShareOrderService } from './ShareOrderService';
import { usePostActions } from './usePostActions';

async function getShareHomeList(page: number) {
  const response = await ShareOrderService.getShareHomeList.send({ page, limit: 10 });
  if (response.code !== 1) throw new ServiceError(response, failText(response));
  const { obj, totalPage, userOfficialName } = response;
  return { rows: obj?.map((post): ShareOrderPost => ({ userOfficialName, ...post })), totalPage };
}

export const preload = () => asPreloaded(getShareHomeList(1));

export default function NewHomeSun(props: PreloadedProps<typeof preload>) {
  const back = useBack(props, { to: 'pop' });
  const scope = usePageScope();
  const list = usePagedList(getShareHomeList, [], {
    endsBy: 'totalPage',
    keyOf: (post) => `${post.shareOrderId}:${post.type}`,
    preloaded: props.preloaded,
  });
  useEvent('refresh', () => void list.retry());
  const { actions, overlays, withRealName } = usePostActions({
    kind: 'feed',
    update: (id, change) =>
      list.setData((rows) => rows.map((post) => (sameId(post.shareOrderId, id) ? change(post) : post))),
    remove(shareOrderId) {
      const isIt = (post: ShareOrderPost) => !post.type && sameId(post.shareOrderId, shareOrderId);
      const index = list.data.findIndex(isIt);
      const removed = list.data.filter(isIt);
      void scope.write(
        () => {
          list.setData((rows) => rows.filter((post) => !isIt(post)));
          return ask(ShareOrderService.deleteShareOrderById, { shareOrderId }, { mayBeEmpty: true });
        },
        {
          once: `delete post ${shareOrderId}`,
          key: shareOrderId,
          onError(error) {
            list.setData((rows) =>
              rows.some(isIt) ? rows : [...rows.slice(0, index), ...removed, ...rows.slice(index)],
            );
            Toast.info(failText(error, '删除失败'));
          },
        },
      );
    },
  });
  const goToPublish = (): void =>
    void withRealName(tokenAfterLogIn(), () => props.navigation.navigate('PublishHome'));
  return (
    <View style={lifeStyles.page}>
      <Title
        title="我秀我家"
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="发布"
        onRightClick={goToPublish}
      />
      <LoadView {...list}>
        {() => (
          <RefreshListView
            {...listProps(list)}
            initialNumToRender={2}
            maxToRenderPerBatch={1}
            windowSize={7}
            renderItem={({ item }) =>
              item.type ? (
                <EditorsEntry post={item} actions={actions} />
              ) : (
                <PostView post={item} actions={actions} canDelete={Boolean(item.canDeleteFlag)} />
              )
            }
          />
        )}
      </LoadView>
      {overlays}
    </View>
  );
}
