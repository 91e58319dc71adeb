import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { ask, failText, type Id, ServiceError } from '@/services';
import type { ShareOrderPost } from '@/shared/life/records';
import { PostView } from './PostView';
import { ShareOrderService } from './ShareOrderService';
import { usePostActions } from './usePostActions';

async function queryPost(shareOrderId: Id): Promise<{ post?: ShareOrderPost }> {
  const response = await ShareOrderService.queryShareOrderDetailById.send({ shareOrderId });
  if (response.code !== 1) throw new ServiceError(response, failText(response));
  const { obj, userOfficialName } = response;
  return { post: obj ? { userOfficialName, ...obj } : undefined };
}

export function SinglePost({
  shareOrderId,
  isDetail,
  mayDelete = true,
}: {
  shareOrderId: Id;
  isDetail?: boolean;
  mayDelete?: boolean;
}) {
  const scope = usePageScope();
  const load = useLoad(() => queryPost(shareOrderId), [shareOrderId]);
  /** It stays with its mark, though the service has it no more. */
  const [deleted, setDeleted] = useState<ShareOrderPost>();
  const update = (_: Id, change: (post: ShareOrderPost) => ShareOrderPost | undefined) =>
    load.setData(({ post }) => ({ post: post && change(post) }));
  const { actions, overlays } = usePostActions({
    kind: isDetail ? 'detail' : 'feed',
    update,
    remove: () =>
      void scope.write(
        () =>
          ask(
            ShareOrderService.deleteShareOrderById,
            { shareOrderId },
            { mayBeEmpty: true, otherwise: '删除失败' },
          ),
        {
          once: `delete post ${shareOrderId}`,
          onSuccess() {
            if (isDetail) setDeleted({ ...load.data?.post, deleteFlag: 1 });
            else update(shareOrderId, () => undefined);
          },
        },
      ),
  });
  return (
    <>
      <LoadView
        {...load}
        status={load.data && !load.data.post && !deleted ? 'no_data' : load.status}
        emptyText="内容已删除"
      >
        {({ post = deleted }) =>
          post && (
            <ScrollView>
              <PostView
                post={deleted ?? post}
                actions={actions}
                isDetail={isDetail}
                canDelete={mayDelete && Boolean(post.canDeleteFlag)}
              />
            </ScrollView>
          )
        }
      </LoadView>
      {overlays}
    </>
  );
}
