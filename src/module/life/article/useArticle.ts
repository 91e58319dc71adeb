import { Message, Toast } from 'dovra-design';
import { useEffect } from 'react';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { ApiConfigs, ask, failText, type Id, UserSession } from '@/services';
import { announcePoints } from '@/services/request/answerReactions';
import { LifeService } from '@/shared/life/LifeService';
import type { LifeArticle } from '@/shared/life/records';
import { tokenAfterLogIn } from '../pageTools';

async function mediaDuration(audioUrl?: string | null): Promise<number> {
  if (!audioUrl) return 0;
  const { streams } = await (await fetch(`${audioUrl}?avinfo`)).json();
  return Number.parseFloat(streams?.[0]?.duration) || 0;
}

async function taskFinish(taskKey: 'browse' | 'share_article') {
  if (!(await UserSession.getToken())) return;
  const { code, obj } = await LifeService.taskFinish.send({ taskKey });
  announcePoints({ code, ext: obj });
}

const writing = { mayBeEmpty: true, otherwise: '系统繁忙，请稍后再试' } as const;

export function useArticle(articleId: Id) {
  const scope = usePageScope();
  const load = useLoad(() => ask(LifeService.queryArticleInfo, { articleId }), [articleId]);
  const article = load.data;
  const isRead = Boolean(article);
  useEffect(() => {
    if (isRead) void LifeService.addBrowse.send({ articleId });
  }, [articleId, isRead]);
  const comments = useLoad(
    async () => article && ask(LifeService.getLifeCommentList, { articleId, pageSize: 3, pageNo: 1 }),
    [articleId, isRead],
  );
  const idList = article?.dnaInfos?.flatMap(({ dnaId }) => dnaId ?? []) ?? [];
  const cases = useLoad(
    async () => (idList.length ? ask(LifeService.queryDnaSimpleListByIdList, { idList }) : []),
    [idList.join()],
  );
  const duration = useLoad(() => mediaDuration(article?.audioUrl), [article?.audioUrl]);
  useEffect(() => scope.after(15_000, () => void taskFinish('browse')), [scope]);

  const logInSoon = () => new Promise<void>((resolve) => scope.after(500, resolve)).then(tokenAfterLogIn);
  const write = (
    key: string,
    send: (accessToken: string) => Promise<unknown>,
    change: (old: LifeArticle) => LifeArticle,
  ) =>
    void scope.write(
      async (step) => {
        const token = (await UserSession.getToken()) || (await step(logInSoon()));
        if (!token) return;
        await send(token);
        load.setData((old) => ({ ...old, ...change(old) }));
      },
      { once: false, key, onError: (error) => Toast.info(failText(error), 2000) },
    );

  return {
    load,
    comments,
    cases: cases.data ?? [],
    duration: duration.data ?? 0,
    like() {
      if (article?.praised === '1') return Toast.info('已经点赞了', 2000);
      write(
        'like',
        (accessToken) => ask(LifeService.addArticlePraise, { articleId, accessToken }, writing),
        (old) => ({ praised: '1', praiseCount: (old.praiseCount ?? 0) + 1 }),
      );
    },
    collect() {
      const userCollect = !article?.userCollect;
      write(
        'collect',
        async (accessToken) => {
          await ask(
            LifeService.addCollectResource,
            { opType: userCollect ? 1 : 2, accessToken, resourceType: 1, resourceId: articleId },
            writing,
          );
          if (userCollect) Toast.info('收藏成功', 500);
          Message.sendMessage('action_collection_changed', {});
        },
        (old) => ({ userCollect, collectNum: (old.collectNum ?? 0) + (userCollect ? 1 : -1) }),
      );
    },
    deleteComment: (id: Id) =>
      void scope.write(() => ask(LifeService.deleteComment, { id }, { mayBeEmpty: true }), {
        once: `delete comment ${id}`,
        key: id,
        onSuccess: () => Toast.info('删除成功'),
      }),
    share(target: number, onShared: () => void) {
      void LifeService.addForward.send({ articleId });
      void taskFinish('share_article');
      ShareUtils.share(
        target,
        `${ApiConfigs.activityHostWeb}/#/WebLifeArticleDetail?articleId=${articleId}`,
        { title: article?.title ?? '', desc: String(article?.summary ?? ''), url: article?.coverUrl ?? '' },
        (isShared) => isShared && onShared(),
      );
    },
  };
}
