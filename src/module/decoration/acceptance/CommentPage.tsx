import { Toast } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { CommentField } from '@/component/form/CommentField';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Stars } from '@/component/rating/Stars';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { DURATION } from '@/component/toast/ToastView';
import { useBackAction } from '@/component/useBackAction';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import { CommentAction, type CommentParams, labelsFor } from './CommentAction';
import type { ReviewLabel } from './CommentService';
import { titleButton } from './components/titleButton';

const scoreTexts = [
  '非常不满意，很多问题尚未解决',
  '不满意，服务有待改进',
  '基本满意，能够接受',
  '比较满意，符合预期',
  '非常满意，超出预期',
];

function CommentPage(props: ScreenProps<CommentParams>) {
  const { navigation } = props;
  // Read on mount, before the page adds its back handler to the params: the result pages must not get that.
  const [params] = useState(() => paramsOf<CommentParams>(props));
  const { orderId = '', fromNative, localFrom } = params;
  const scope = usePageScope();
  const labels = useLoad(() => CommentAction.getLables(orderId), [orderId]);
  const [review, setReview] = useState(() => CommentAction.initialReview(orderId));
  const [isSaving, setIsSaving] = useState(false);
  const [showModal, setShowModal] = useState(false);

  const askToLeave = () => setShowModal(true);
  useBackAction(navigation, askToLeave);
  const leave = () => {
    setShowModal(false);
    leavePage(navigation, {
      to: fromNative ? 'host' : 'pop',
      tabBar: localFrom === HomeFrameConst.homepage ? 'after' : undefined,
    });
  };
  const submit = () => {
    if (!review.text.trim()) return Toast.info('请填写服务点评!');
    Keyboard.dismiss();
    scope.write(() => CommentAction.comments(orderId, review, labels.data), {
      once: `review order ${orderId}`,
      onBusy: setIsSaving,
      done: '点评完成',
      find: () => CommentAction.findReview(orderId),
      onSuccess: () => scope.leave(() => navigation.replace('CommentSuccessPage', params)),
      onError() {
        Toast.info('服务器开小差了', DURATION.LENGTH_SHORT);
        scope.leave(() => navigation.replace('CommentFalePage', params));
      },
    });
  };
  const { score, chosenIds, text } = review;
  const toggle = (id: ReviewLabel['id']) =>
    setReview({
      ...review,
      chosenIds: chosenIds.includes(id) ? chosenIds.filter((other) => other !== id) : [...chosenIds, id],
    });

  return (
    <View style={PreStyles.container}>
      <Title
        title="服务点评"
        onLeftClick={askToLeave}
        isRightShow
        {...titleButton}
        rightText="提交"
        onRightClick={submit}
      />
      <LoadView {...labels}>
        {(all) => (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
            <Text style={styles.level}>{scoreTexts[score - 1]}</Text>
            <Stars
              value={score}
              onChange={(next) => setReview({ ...review, score: next, chosenIds: [] })}
              lit={AfterSalesImages.c_star_active}
              unlit={AfterSalesImages.c_star_default}
              size={PreDimens.p64}
              gap={PreDimens.p32}
              style={styles.stars}
            />
            <Text style={styles.heading}>选择标签:</Text>
            <View style={styles.chips}>
              {labelsFor(all, score).map(({ id, name }) => (
                <Chip key={id} name={name} isActive={chosenIds.includes(id)} onPress={() => toggle(id)} />
              ))}
            </View>
            <CommentField
              value={text}
              maxLength={10000}
              onChangeText={(typed) => setReview({ ...review, text: typed })}
              note="您的评价将决定我们对相关人员的奖惩以及服务制度的改善"
            />
          </ScrollView>
        )}
      </LoadView>
      <PopUpWindow
        showWindow={showModal}
        title="是否确认离开当前页面?"
        leftText="确认离开"
        leftClick={leave}
        rightText="我再想想"
        rightClick={() => setShowModal(false)}
      />
      <BusyOverlay isBusy={isSaving} />
    </View>
  );
}

const Chip = ({ name, isActive, onPress }: { name?: string | null; isActive: boolean; onPress(): void }) => (
  <Press
    role="checkbox"
    aria-checked={isActive}
    onPress={onPress}
    style={[styles.chip, isActive && styles.activeChip]}
  >
    <Text style={[styles.chipText, isActive && styles.activeText]}>{name}</Text>
  </Press>
);

const styles = StyleSheet.create({
  form: { gap: PreDimens.p30, padding: PreDimens.p30 },
  level: {
    marginTop: PreDimens.p30,
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: PreDimens.p32,
    color: PreColors.tvBlack4,
  },
  stars: { alignSelf: 'center', marginBottom: PreDimens.p30 },
  heading: { fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p20 },
  chip: {
    paddingHorizontal: PreDimens.p28,
    paddingVertical: PreDimens.p12,
    borderWidth: 1,
    borderRadius: PreDimens.p32,
    borderColor: PreColors.Grey.grey_13,
  },
  activeChip: { borderColor: PreColors.Orange.orange_4, backgroundColor: PreColors.Orange.orange_4 },
  chipText: { fontSize: PreDimens.p26, color: PreColors.warmGrey },
  activeText: { color: PreColors.white },
});

export default Page({ name: '验收点评' })(CommentPage);
