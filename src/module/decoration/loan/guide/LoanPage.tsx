import { bottomInset } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { BackPress } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { Button } from '@/component/button/Button';
import { Code } from '@/component/common/constants/Code';
import { ResStrings } from '@/component/common/constants/ResStrings';
import { leavePage } from '@/component/leavePage';
import { useLoad } from '@/component/load';
import { LightStatusBar, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { ResImages } from '@/component/res';
import { BarMetrics } from '@/component/title/BarMetrics';
import { failText, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';
import { PayAction } from '../../pay/PayAction';

export interface LoanPageParams {
  orderId?: Id;
  adviserMobileNum?: string;
  fromName?: string;
  /** The order's state: only a signed order may ask. */
  state?: Id;
  fromNative?: boolean;
}

/** Asks for a call from the adviser about a loan. */
function LoanPage(props: ScreenProps<LoanPageParams>) {
  const { navigation } = props;
  const { orderId, adviserMobileNum, fromName, state, fromNative } = paramsOf<LoanPageParams>(props);
  const scope = usePageScope();
  const { data: isCanLoan } = useLoad(() => PayAction.queryLoanQualification(orderId));
  const [isBusy, setIsBusy] = useState(false);
  const hasBar = Number(state) === Code.state_sign && isCanLoan !== undefined;

  function showResult(): void {
    const { apply_success: title, apply_success_tip: tip, apply_success_tip2: tip2 } = ResStrings;
    navigation.replace('ComResultPage', { title, tip, tip2, adviserMobileNum, orderId, fromName });
  }
  const apply = () =>
    scope.write(() => PayAction.createLoanInfo(orderId), {
      once: `request loan call ${orderId}`,
      onBusy: setIsBusy,
      find: async () =>
        (await PayAction.queryLoanQualification(orderId)) ? undefined : { result: undefined },
      onSuccess: () => scope.leave(showResult),
      onError: (error) => Toast.info(failText(error, '提交申请失败')),
    });

  function renderButton() {
    if (isBusy)
      return (
        <Button
          type="big_loading"
          text={ResStrings.applyIng}
          style={styles.applying}
          onClick={() => Toast.info(ResStrings.applyIng_tip)}
        />
      );
    return (
      <Button
        type="big_normal"
        text={isCanLoan ? ResStrings.commitApply : ResStrings.haveApply}
        disable={!isCanLoan}
        style={!isCanLoan && styles.applied}
        onClick={apply}
      />
    );
  }

  return (
    <View style={PreStyles.container}>
      <LightStatusBar />
      <ImageView uri={staticPicture('loan_bg.jpg')} style={styles.picture} />
      <BackPress
        onPress={() => leavePage(navigation, { to: fromNative ? 'host' : 'pop' })}
        style={styles.back}
      >
        <Image source={ResImages.loan_back} resizeMode="contain" style={styles.arrow} />
      </BackPress>
      {hasBar ? <View style={styles.bar}>{renderButton()}</View> : null}
    </View>
  );
}

const { p56, p88, p100 } = PreDimens;

const styles = StyleSheet.create({
  // The busy button has a white label and no background of its own.
  applying: { backgroundColor: PreColors.tv_light_orange },
  applied: { backgroundColor: PreColors.gray_four },
  picture: { flex: 1, width: '100%' },
  back: {
    ...PreStyles.center,
    position: 'absolute',
    top: BarMetrics.statusBarHeight,
    width: p100,
    height: p88,
  },
  arrow: { width: p56, height: p56 },
  bar: { alignItems: 'center', height: p100 + bottomInset() },
});

export default Page({ name: '装修贷款详情界面' })(LoanPage);
