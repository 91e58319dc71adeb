import { Toast } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { useMemo, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { CommentInputBar } from '@/component/comment/CommentInputBar';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { holdBackKey, usePageScope } from '@/component/page';
import { ask, FunNativeUtils, failText, type Id, sameId } from '@/services';
import { useNewest } from '@/services/bus/useNewest';
import type { ShareOrderComment, ShareOrderPost } from '@/shared/life/records';
import { tokenAfterLogIn } from '../pageTools';
import { getOfficialFlag, notePraise } from './postRules';
import { ShareOrderService } from './ShareOrderService';

const toast = (text: string) => Toast.info(text, 1000);
const realNameText =
  '根据国家网信办规定，需要实名认证才能使用发帖或者评论的服务。您还没有通过认证，轻松几步就可以完成啦。';

interface PostOptions {
  /** "detail" is the page that the host opens for one post. */
  kind: 'feed' | 'detail' | 'topic';
  update(shareOrderId: Id, change: (post: ShareOrderPost) => ShareOrderPost): void;
  remove?(shareOrderId: Id): void;
  onCommented?(): void;
}

export interface PostActions {
  praise(post: ShareOrderPost): void;
  checkCommentToken(record: ShareOrderComment, isReply: boolean): void;
  askToDelete(post: ShareOrderPost): void;
}

/** Praising, commenting and deleting, with the input and the dialogs that the page renders as `overlays`. */
export function usePostActions({ kind, update, remove, onCommented }: PostOptions) {
  const scope = usePageScope();
  const input = useRef<CommentInputBar>(null);
  const [target, setTarget] = useState<ShareOrderComment>({});
  const [deleting, setDeleting] = useState<Id | null>();
  const [asksRealName, setAsksRealName] = useState(false);

  async function withRealName(token: Promise<string>, act: () => void) {
    if (await token)
      FunNativeUtils.attestationed(
        (isVerified) => scope.isOpen && (isVerified ? act() : setAsksRealName(true)),
      );
  }

  function openInput(next: ShareOrderComment) {
    if (!sameId(next.shareOrderId, target.shareOrderId)) input.current?.clear();
    setTarget(next);
    input.current?.focus();
  }

  async function addComment(text: string) {
    const comment = text.trim();
    if (!(kind === 'topic' ? comment : text)) return toast('评论内容不能为空哦！');
    if (scope.isWriting('comment')) return toast('评论正在发送中...');
    const accessToken = await tokenAfterLogIn();
    if (!accessToken) return;
    const shareOrderId = target.shareOrderId ?? '';
    void scope.write(
      () =>
        ask(
          ShareOrderService.addShareOrderComment,
          {
            accessToken,
            shareOrderId,
            commentId: target.commentId ?? '',
            comment,
            type: kind === 'topic' ? 1 : undefined,
          },
          { mayBeEmpty: true },
        ),
      {
        once: `comment post ${shareOrderId} ${target.commentId ?? ''} ${comment}`,
        key: 'comment',
        onBusy: holdBackKey,
        onError: (error) => toast(kind === 'detail' ? '评论发送失败' : failText(error, '评论发送失败')),
        onSuccess(commentId) {
          input.current?.clear();
          Keyboard.dismiss();
          if (onCommented) return onCommented();
          FunNativeUtils.fetchUserNick((userNickName) =>
            update(shareOrderId, (post) => ({
              ...post,
              comments: [...(post.comments ?? []), { ...target, userNickName, comment, commentId }],
            })),
          );
        },
      },
    );
  }

  const praise = useNewest(async ({ shareOrderId: id, type }: ShareOrderPost) => {
    const accessToken = await tokenAfterLogIn();
    if (!accessToken) return;
    const shareOrderId = id ?? '';
    void scope.run(
      () =>
        ask(
          ShareOrderService.addPraise,
          { accessToken, shareOrderId, type: kind === 'detail' ? undefined : type },
          { mayBeEmpty: true },
        ),
      {
        key: `praise ${shareOrderId} ${type}`,
        // An owner's post and an entry of the editors may have the same id.
        onSuccess() {
          notePraise({ shareOrderId, type });
          update(shareOrderId, (post) => (post.type === type ? { ...post } : post));
        },
        onError: (error) => toast(failText(error)),
      },
    );
  });
  const checkCommentToken = useNewest((record: ShareOrderComment, isReply: boolean) => {
    void withRealName(tokenAfterLogIn(), () =>
      openInput({
        shareOrderId: record.shareOrderId,
        commentId: record.commentId,
        replyNickName: isReply ? record.userNickName : '',
        officialFlag: getOfficialFlag(record, record.userOfficialName),
      }),
    );
  });
  // Always the same object, so that a change renders only the post that it is about.
  const actions: PostActions = useMemo(
    () => ({ praise, checkCommentToken, askToDelete: ({ shareOrderId }) => setDeleting(shareOrderId) }),
    [praise, checkCommentToken],
  );

  const overlays = (
    <>
      <View style={styles.input}>
        <CommentInputBar
          ref={input}
          customPlaceholder={target.replyNickName ? `回复${target.replyNickName}` : '添加评论'}
          onInputCallBack={addComment}
        />
      </View>
      <PopUpWindow
        showWindow={deleting != null}
        title="确定删除吗？"
        leftText="取消"
        rightText="删除"
        leftClick={() => setDeleting(null)}
        rightClick={() => {
          if (deleting != null) remove?.(deleting);
          setDeleting(null);
        }}
      />
      <PopUpWindow
        showWindow={asksRealName}
        title={realNameText}
        leftText="取消"
        rightText="认证"
        leftClick={() => setAsksRealName(false)}
        rightClick={() => {
          setAsksRealName(false);
          FunNativeUtils.jumpAttestation(kind === 'feed');
        }}
      />
    </>
  );
  return { actions, overlays, openInput, withRealName };
}

const styles = StyleSheet.create({
  input: { position: 'absolute', left: 0, right: 0, bottom: -PreDimens.p200 },
});
