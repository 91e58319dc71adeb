/*
 * Shows a band with the coupon amount of the order's grade, and a bubble that explains it. Grade
 * and amount come from `decorateModel`, the order's stage from `solutionDetailModel`. Pressing the
 * hint icon lays a full-size overlay over the parent, and a press on that overlay removes it.
 */
import { bottomInset } from '@kelvra/platform';
import '../../decorate/models';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorateImages } from '../../res/DecorateImages';
import { RightsAction } from '../../rights/RightsAction';
import { useStore } from '../../store';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';

/** By grade id. */
const gradeNames = ['普通', '黄金', '铂金', '钻石', '白银', '青铜'];
/**
 * Grades 1 and 2, 黄金 and 铂金 in `gradeNames`, get the extra sentence about upgrading.
 */
const upgradableGrades = [1, 2];
/**
 * Both conditions count: status 15 shows the band, but status 15 with sub status 163 doesn't.
 */
const deductingStages = [14, 15, 16];
const SIGNED = 163;

/** Tells in reading mode how much the order's grade takes off the selection. */
export function GradeDeduction() {
  // `Number` matters because `includes` compares strictly: a grade id of '2' would not be found
  // among the upgradable grades.
  const { gradeId, upGradeCouponAmount, isDeducting } = useStore(
    ({ decorateModel, solutionDetailModel: order }) => ({
      gradeId: Number(decorateModel.gradeId ?? 0),
      upGradeCouponAmount: decorateModel.upGradeCouponAmount ?? 0,
      isDeducting: deductingStages.includes(order.orderStatus) && order.orderSubStatus !== SIGNED,
    }),
  );
  const [showRightHint, setShowRightHint] = useState(false);
  // Left edge of the pressable around the icon, measured on layout. The arrow adds a margin of
  // p10, equal to that pressable's padding, and so lands on the icon itself.
  const [iconLeft, setIconLeft] = useState(0);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!gradeId || !isDeducting) return null;
  const coupon = `${upGradeCouponAmount}元`;
  // The inset is added here and given back as bottom padding, so the text keeps p80 of room above
  // it. The bubble stands on this height; the arrow, p14 high, starts p13 below it and so just
  // meets the bubble.
  const height = PreDimens.p80 + bottomInset();

  return (
    <>
      <View style={[Texts.rowCenter, styles.band, { height, paddingBottom: bottomInset() }]}>
        <Text style={Texts.txtColorBlack1Size12}>您的</Text>
        <Image source={RightsAction.getOrderGradeIcon(gradeId)} resizeMode="contain" style={styles.grade} />
        <Text style={[Texts.txtColorBlack1Size12, styles.shrinks]}>
          {' 等级可为您抵扣最高 '}
          <Text style={Texts.txtColorOrange1Size12Bold}>{coupon}</Text>
        </Text>
        <Press
          aria-label="抵扣说明"
          hitSlop={8}
          onLayout={({ nativeEvent }) => setIconLeft(nativeEvent.layout.x)}
          onPress={() => setShowRightHint(true)}
          style={styles.hint}
        >
          <Image source={DecorateImages.right_hint} style={styles.hintIcon} />
        </Press>
        <Text style={Texts.txtColorBlack1Size12}>软硬装选配</Text>
      </View>
      {showRightHint && (
        <Press onPress={() => setShowRightHint(false)} style={StyleSheet.absoluteFill}>
          <View style={[styles.bubble, { bottom: height }]}>
            <Text style={[Texts.txtColorWhite1Size12, styles.text]}>
              您是<Text style={Texts.txtColorWhite1Size12Bold}>{`${gradeNames[gradeId] ?? ''}VIP`}</Text>
              等级，享有价值<Text style={Texts.txtColorWhite1Size12Bold}>{coupon}</Text>
              Kel升级权益，可用于抵扣软硬装选配，结算时将自动为您抵扣。
              {upgradableGrades.includes(gradeId) && (
                <Text style={Texts.txtColorWhite2Size12}>升级至更高等级，可享受更高金额抵扣。</Text>
              )}
            </Text>
          </View>
          <Image
            source={DecorateImages.arrow_up_dark}
            style={[styles.arrow, { left: iconLeft, bottom: height - PreDimens.p13 }]}
          />
        </Press>
      )}
    </>
  );
}

const { p10, p12, p14, p24, p28, p40 } = PreDimens;

const styles = StyleSheet.create({
  band: { backgroundColor: PreColors.Orange.orange_1 },
  grade: { width: PreDimens.p140, height: p40 },
  shrinks: { flexShrink: 1 },
  hint: { padding: p10 },
  hintIcon: { width: p28, height: p28 },
  bubble: {
    position: 'absolute',
    left: 38,
    width: PreDimens.fill_width * 0.8,
    padding: p24,
    borderRadius: p12,
    backgroundColor: PreColors.greyishBrown,
  },
  text: { lineHeight: p40 },
  arrow: {
    position: 'absolute',
    marginLeft: p10,
    width: p28,
    height: p14,
    transform: [{ rotate: '180deg' }],
  },
});
