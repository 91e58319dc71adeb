/*
 * Explains in four numbered steps how an owner gets from the offered plans to a contract, and
 * leads on to the list of plans. Opening the page stores a mark that it was seen, whether or not
 * the owner goes on. The count of available plans, passed by the caller, decides if the button at
 * the bottom can be pressed.
 */
import { bottomInset } from '@kelvra/platform';
import { CacheUtil, PreColors, PreDimens, PreStyles, PreTouchView, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { HomeDesignImages } from '../../res/HomeDesignImages';

export interface ChooseExistingPlanParams {
  orderId?: Id;
  /**
   * Only an exact 0 disables the button. If the count is left out, the owner can still go on.
   */
  availableSolutionCount?: number;
  /**
   * Where the owner came from; the value 'HomePage' changes how going back treats the tab bar.
   */
  localFrom?: string;
}

const title = '选择我的户型方案';
/**
 * Serves as both the key and the value of the cache entry, since only its presence has to be told.
 */
const seenMark = 'FirstInChooseSolution';

/**
 * Pairs of a name and a text. Their order gives the number in the circle, and the name is also the
 * React key, so no two steps may share one.
 */
const steps = [
  [
    '查看专属方案',
    '我们为您及精心设计了专属方案，为了更符合您的个性化需求，在查看方案过程中，部分商品支持个性选配。',
  ],
  [
    '软硬装个性选配',
    '在看方案的过程中，如果觉得软硬装商品搭配的不喜欢，您可以灵活地选配替换部分商品，并查看最新效果图，搭配满意后记得提交签约或保存草稿。',
  ],
  [
    '方案草稿',
    '您可以基于专属方案自主搭配多份草稿，确认方案前仍可以进行修改，草稿间支持对比，喜欢那份可以直接提交签约。',
  ],
  [
    '提交签约',
    '当方案搭配满意并确认了最终价格后，别忘了提交签约（尽快提交可享受保价优惠），我们将会为您生成Tavora置业服务合同。',
  ],
];

/** The four steps from the offered plans to a contract. */
function ChooseExistingPlanPage(props: ScreenProps<ChooseExistingPlanParams>) {
  const { navigation } = props;
  // The initializer runs once, so the page keeps the parameters it was opened with, even if the
  // route's change later.
  const [{ orderId, availableSolutionCount, localFrom }] = useState(() => paramsOf(props));
  const hasNone = availableSolutionCount === 0;
  // `void` drops the result of the save, because React would take a returned value for a cleanup
  // function. The empty list lets it run once per mount.
  useEffect(() => void CacheUtil.save(seenMark, seenMark), []);

  // The title's back button uses this handler. Coming from any page but the home page leaves the
  // `tabBar` option undefined.
  const backPress = useBack({ navigation }, { tabBar: localFrom === 'HomePage' ? 'before' : undefined });
  // Passes only the order on. A disabled button never gets here, so with a count of 0 there is
  // neither navigation nor tracking.
  const confirm = () => {
    navigation.navigate('MyPlanRecordPage', { orderId });
    FunNativeUtils.sendEventTracker(TypeCode.GA_EVENT_CLICK, '知道了，去选方案', '');
  };

  return (
    <View style={PreStyles.container}>
      <Title title={title} noLine onLeftClick={backPress} style={styles.bar} />
      <ScrollView>
        <Image source={HomeDesignImages.choose_existing_plan} style={styles.banner} />
        {steps.map(([name, text], index) => (
          <View key={name} style={[styles.step, index > 0 && styles.ruled]}>
            <View style={[PreStyles.center, styles.circle]}>
              <Text style={PreStyles.tvNormalWhite}>{index + 1}</Text>
            </View>
            <View style={styles.texts}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <PreTouchView
        disabled={hasNone}
        onPress={confirm}
        style={[PreStyles.center, styles.confirm, hasNone && styles.disabled]}
      >
        <Text style={[styles.label, hasNone && styles.disabledLabel]}>
          {hasNone ? '当前暂无可选户型方案' : '开启我家的设计之旅'}
        </Text>
      </PreTouchView>
    </View>
  );
}

/**
 * The button's height and its bottom padding both grow by the inset, so the label stays centred in
 * the part above it and the colour reaches the screen's edge. The texts take 85% of a step and are
 * pushed right by the automatic margin, which leaves the rest to the circle.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.Grey.grey_16 },
  banner: { width: PreDimens.fill_width, height: PreDimens.p206 },
  step: {
    minHeight: PreDimens.p180,
    flexDirection: 'row',
    marginHorizontal: PreDimens.p40,
    paddingVertical: PreDimens.p28,
  },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: PreColors.line },
  circle: {
    width: PreDimens.p48,
    height: PreDimens.p48,
    borderRadius: PreDimens.p24,
    backgroundColor: PreColors.Brown.brown_1,
  },
  texts: { width: '85%', marginLeft: 'auto' },
  name: { fontSize: PreDimens.p32, lineHeight: PreDimens.p48, fontWeight: 'bold', color: PreColors.tvBlack4 },
  text: {
    marginTop: PreDimens.p6,
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p36,
    color: PreColors.warmGrey,
  },
  confirm: {
    height: PreDimens.p100 + bottomInset(),
    paddingBottom: bottomInset(),
    backgroundColor: PreColors.Orange.orange_4,
  },
  disabled: { backgroundColor: PreColors.Grey.grey_14 },
  label: { fontSize: PreDimens.p34, color: PreColors.white },
  disabledLabel: { color: PreColors.warmGrey },
});

/**
 * The title also serves as the page's name for tracking, so changing the constant changes both.
 */
export default Page({ name: title })(ChooseExistingPlanPage);
