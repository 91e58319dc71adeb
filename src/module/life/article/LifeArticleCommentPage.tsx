import { keepsKeyboard, useBottomInset } from '@kelvra/platform';
import { RefreshListView, Toast } from 'dovra-design';
import { GrowingTextInput, Press } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { BottomButtonsAlert } from '@/component/dialog/BottomButtonsAlert';
import { listProps } from '@/component/list/listProps';
import { usePagedList } from '@/component/list/usePagedList';
import { LoadView, useLoad } from '@/component/load';
import { holdBackKey, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { ask, failText, type Id, ServiceError, sameId } from '@/services';
import { LifeService } from '@/shared/life/LifeService';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { Photo } from '@/shared/life/Photo';
import { ArticleCommentItem, NoComments } from './ArticleCommentItem';

export default function LifeArticleCommentPage(props: ScreenProps<{ articleId: Id }>) {
  const { articleId = 0 } = paramsOf(props);
  const back = useBack(props, { to: 'pop' });
  const scope = usePageScope();
  const input = useRef<GrowingTextInput>(null);
  const inset = useBottomInset();
  const [content, setContent] = useState('');
  const [deleting, setDeleting] = useState<Id>();
  const article = useLoad(() => ask(LifeService.articleSimpleInfo, { id: articleId }), [articleId]);
  const list = usePagedList(
    async (pageNo) => {
      const page = await ask(LifeService.getLifeCommentList, { articleId, pageSize: 10, pageNo });
      return { rows: page.list, totalCount: page.totalCount };
    },
    [articleId],
    { endsBy: 'totalCount', keyOf: ({ commentId }) => commentId ?? '' },
  );
  const isEmpty = list.status === 'no_data';
  useEffect(() => {
    if (isEmpty) input.current?.focus();
  }, [isEmpty]);

  function publishComment() {
    Keyboard.dismiss();
    if (scope.isWriting()) return Toast.info('正在发表评论，请稍等');
    if (/^ *$/.test(content)) {
      setContent('');
      return Toast.info('请先输入评论内容');
    }
    void scope.write(
      async () => {
        const response = await LifeService.publishComment.send({ id: articleId, content });
        if (response.code !== 1) throw new ServiceError(response, failText(response));
        return response;
      },
      {
        once: `comment article ${articleId} ${content}`,
        onBusy: holdBackKey,
        onSuccess({ ext }) {
          if (!ext?.awardIntegral) Toast.info('发表成功');
          setContent('');
          input.current?.clear();
        },
      },
    );
  }

  function deleteComment(id: Id) {
    setDeleting(undefined);
    void scope.write(() => ask(LifeService.deleteComment, { id }, { mayBeEmpty: true }), {
      once: `delete comment ${id}`,
      key: id,
      onSuccess() {
        list.setData((rows) => rows.filter(({ commentId }) => !sameId(commentId, id)));
        Toast.info('删除成功');
      },
    });
  }

  return (
    <View style={lifeStyles.page}>
      <Title title="全部评论" onLeftClick={back} />
      <LoadView {...list} status={isEmpty ? 'success' : list.status}>
        {() => (
          <RefreshListView
            {...listProps(list)}
            ListHeaderComponent={
              article.data && (
                <View>
                  <Photo uri={article.data.coverUrl} style={styles.cover} />
                  <GradientView color={['#00000000', '#00000099']} style={styles.band}>
                    <Text numberOfLines={2} style={styles.title}>
                      {article.data.title}
                    </Text>
                  </GradientView>
                </View>
              )
            }
            ListEmptyComponent={<NoComments />}
            renderItem={({ item }) => <ArticleCommentItem commentInfo={item} onDeleteComment={setDeleting} />}
          />
        )}
      </LoadView>
      <View style={[styles.bar, { paddingBottom: PreDimens.p18 + inset }]}>
        <GrowingTextInput
          ref={input}
          minHeight={PreDimens.p64}
          maxHeight={70}
          maxLength={120}
          placeholder="添加评论"
          placeholderTextColor={PreColors.gray_three}
          value={content}
          onChangeText={setContent}
          style={styles.input}
        />
        <Press {...keepsKeyboard} hitSlop={12} onPress={publishComment}>
          <Text
            style={[
              lifeStyles.body,
              content ? lifeStyles.action : lifeStyles.note,
              { fontSize: PreDimens.p28 },
            ]}
          >
            发表
          </Text>
        </Press>
      </View>
      <BottomButtonsAlert
        visible={deleting !== undefined}
        contain="确定删除吗？"
        close={() => setDeleting(undefined)}
        bottom={[
          { title: '取消', onPress: () => setDeleting(undefined) },
          { title: '删除', onPress: () => deleting !== undefined && deleteComment(deleting) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { width: PreDimens.fill_width, height: PreDimens.p320 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: PreDimens.p200,
    justifyContent: 'flex-end',
    padding: PreDimens.p30,
  },
  title: { fontSize: PreDimens.p40, lineHeight: PreDimens.p56, fontWeight: 'bold', color: PreColors.white },
  bar: {
    ...lifeStyles.row,
    justifyContent: 'space-between',
    paddingHorizontal: PreDimens.p40,
    paddingTop: PreDimens.p18,
    borderTopWidth: 1,
    borderColor: PreColors.Grey.grey_18,
  },
  input: {
    width: PreDimens.p570,
    padding: 6,
    fontSize: PreDimens.p28,
    borderRadius: 4,
    backgroundColor: PreColors.grey_10,
  },
});
