import { NavigationBar } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps, warn } from 'pre_box';
import { useReducer, useRef, useState } from 'react';
import { Alert, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { PhotoPickerGrid } from '@/component/camera/PhotoPickerGrid';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { Stars } from '@/component/rating/Stars';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils, type Id, listOf } from '@/services';
import { Page } from '@/services/tracking';
import { GoodsPicture } from '@/shared/goodsOrder/GoodsPicture';
import { colors, looks } from '@/shared/goodsOrder/looks';
import { publishReview } from './publishReview';
import { findReview, type ReviewParams } from './ReviewService';
import { changeForm, emptyForm, levels, maxLength, NO_TEXT, sharingFault } from './reviewForm';
import { useReviewMessage } from './useReviewMessage';

export interface PublishEvaluationParams extends ReviewParams {
  /** Marks the product as reviewed where it is listed. */
  callBack?(fidProduct?: Id): void;
}

function PublishEvaluation({ navigation }: ScreenProps<PublishEvaluationParams>) {
  const { orderId, data, callBack } = navigation.state.params ?? {};
  const [product] = listOf(data);
  const scope = usePageScope();
  const message = useReviewMessage(scope);
  const [form, change] = useReducer(changeForm, emptyForm);
  const [isPublishing, setIsPublishing] = useState(false);
  const isPublished = useRef(false);
  const finish = () => AppUtils.replacePage(navigation, 'EvaluationSuccess');

  function backPressed() {
    if (scope.isHeld) return;
    if (isPublished.current) return scope.leave(finish);
    // What is still being sent after that long is no longer thrown away.
    if (scope.isWriting() || (!form.text && !form.pictures.length)) return leavePage(navigation);
    FunNativeUtils.popTracker();
    Alert.alert('退出提示', '退出后填写的信息不会保留哦，确认退出吗？', [
      { text: '取消' },
      { text: '确定', onPress: () => leavePage(navigation, { to: 'pop' }) },
    ]);
  }
  useBackAction(navigation, backPressed);

  function publish() {
    if (!form.text) return message.show(NO_TEXT);
    const review = {
      orderId,
      productId: product?.fidProduct,
      userStar: form.stars,
      userComment: form.text,
      toShareOrderTag: form.isShared,
    };
    const markReviewed = () => callParam(callBack, product?.fidProduct);
    scope.write((step) => publishReview(step, review, form.pictures).then(markReviewed), {
      once: `review product ${orderId} ${review.productId}`,
      onBusy: setIsPublishing,
      done: '发表成功',
      find: async () => ((await findReview(review)) ? { result: markReviewed() } : undefined),
      onSuccess() {
        isPublished.current = true;
        scope.leave(finish, 2000);
      },
      onError(error) {
        warn(error);
        message.show('发表失败');
      },
    });
  }

  function alsoToSun() {
    const fault = sharingFault(form);
    if (fault) message.show(fault);
    else change({ isShared: !form.isShared });
  }

  return (
    <View style={looks.page}>
      <NavigationBar
        title="发表评价"
        leftView={
          <Press onPress={backPressed} style={styles.barButton}>
            <Text style={styles.barText}>取消</Text>
          </Press>
        }
        rightView={
          <Press disabled={isPublishing} onPress={publish} style={styles.barButton}>
            <Text style={[styles.barText, looks.amber]}>{isPublishing ? '发表中...' : '发表'}</Text>
          </Press>
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={[looks.block, looks.row, styles.product]}>
          <GoodsPicture uri={product?.headImage} />
          <View style={styles.rating}>
            <Text style={looks.title}>评分({levels[form.stars - 1]})</Text>
            <Stars
              value={form.stars}
              size={PreDimens.p48}
              gap={PreDimens.p24}
              onChange={(stars) => change({ stars })}
            />
          </View>
        </View>
        <View style={looks.block}>
          <TextInput
            multiline
            placeholder="你喜欢吗？"
            placeholderTextColor={colors.grey}
            maxLength={maxLength}
            value={form.text}
            onChangeText={(text) => change({ text })}
            style={[looks.text, styles.input]}
          />
          <Text style={[looks.note, styles.counter]}>还可以输入{maxLength - form.text.length}字</Text>
        </View>
        <View style={[styles.pictures, isPublishing && styles.locked]}>
          <PhotoPickerGrid
            navigation={navigation}
            onImageSelectCallBack={(pictures) => change({ pictures })}
          />
        </View>
        <View style={[looks.block, looks.row, styles.option]}>
          <Press
            role="checkbox"
            aria-checked={form.isShared}
            onPress={alsoToSun}
            style={[looks.row, styles.choice]}
          >
            <View style={[styles.radio, form.isShared && styles.selected]} />
            <Text style={looks.text}>同时发布到晒家</Text>
          </Press>
          <Text style={looks.note}>（可获得Kel积分奖励）</Text>
        </View>
      </ScrollView>
      {message.overlay}
    </View>
  );
}

const styles = StyleSheet.create({
  barButton: { paddingHorizontal: PreDimens.p30, paddingVertical: PreDimens.p20 },
  barText: { fontSize: PreDimens.p30, color: colors.black },
  product: {
    gap: PreDimens.p30,
    paddingVertical: PreDimens.p30,
    borderBottomWidth: PreDimens.PIXEL,
    borderColor: PreColors.line,
  },
  rating: { gap: PreDimens.p20 },
  input: { height: PreDimens.p260, paddingVertical: PreDimens.p24, textAlignVertical: 'top' },
  counter: { textAlign: 'right' },
  pictures: { paddingLeft: 10, paddingBottom: PreDimens.p30, backgroundColor: PreColors.white },
  locked: { pointerEvents: 'none' },
  option: { marginTop: PreDimens.p20 },
  choice: { gap: PreDimens.p16, paddingVertical: PreDimens.p30 },
  radio: {
    width: PreDimens.p32,
    height: PreDimens.p32,
    borderRadius: PreDimens.p16,
    borderWidth: 1,
    borderColor: PreColors.gray_four,
  },
  selected: { borderColor: colors.amber, backgroundColor: colors.amber },
});

export default Page({ name: '发表评价' })(PublishEvaluation);
