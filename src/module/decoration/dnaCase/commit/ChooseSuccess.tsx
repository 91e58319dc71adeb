import { NavigatorStack, PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { callParam } from '@/component/common/utils/callParam';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { withOrderRoute } from '../../order/whole/withOrderRoute';
import { useWizardRun } from '../CaseWizardState';
import { Highlight, MainButton } from '../components/BottomBar';
import * as DnaModuleImages from '../DnaModuleImages';

export interface ChooseSuccessParams {
  orderId: Id;
  fromNative?: boolean;
  /** Entries of the host's page tracker between here and the order page that opened the wizard. */
  stepTrack?: number;
  onRefresh?: () => void;
}

const orderPages = ['WholeProjectOrderPage', 'ValetWholeProjectOrderPage'] as const;

function ChooseSuccess(props: ScreenProps<ChooseSuccessParams>) {
  const { navigation } = props;
  const [{ orderId, fromNative, stepTrack, onRefresh }] = useState(() =>
    paramsOf<ChooseSuccessParams>(props),
  );
  const scope = usePageScope();
  const run = useWizardRun();

  useBackPressed(navigation, () =>
    scope.leave(() => {
      const opener = orderPages.find((name) =>
        NavigatorStack.currentRoutes()?.some(({ routeName }) => routeName === name),
      );
      if (!stepTrack || !opener) return void FunNativeUtils.popToHomeView();
      callParam(onRefresh);
      AppUtils.popToPage(navigation, opener, { isFromSuccess: true });
      FunNativeUtils.popTracker(Number(stepTrack));
    }),
  );
  const openOrder = () =>
    withOrderRoute(scope, orderId, (route) =>
      scope.leave(() =>
        AppUtils.replacePage(navigation, route, {
          orderId,
          isFromSuccess: true,
          fromNative,
        }),
      ),
    );
  const goHome = () =>
    scope.leave(() => {
      FunNativeUtils.switchHomeTab(0);
      FunNativeUtils.popToHomeView();
    });

  return (
    <View style={PreStyles.container}>
      <Title title="提交成功" isLeftShow={false} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={DnaModuleImages.commit_case_ok} style={styles.picture} />
        <Text style={styles.heading}>太棒啦！您已选好了装修方案</Text>
        <Text style={PreStyles.tvBlack32}>
          方案总价<Highlight>{run.state.contractAmount_step4}</Highlight>元
        </Text>
        <Text style={PreStyles.tvGray28}>
          您可以在
          <Text role="link" onPress={openOrder} style={styles.link}>
            我的-我的订单
          </Text>
          中查看
        </Text>
        <MainButton text="返回首页" onPress={goHome} style={styles.button} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: PreDimens.p30,
    paddingVertical: PreDimens.p140,
    paddingHorizontal: PreDimens.p60,
  },
  picture: { width: PreDimens.p300, height: PreDimens.p260 },
  heading: { fontSize: PreDimens.p36, fontWeight: 'bold', color: PreColors.tvBlack },
  link: { color: PreColors.tvOrange3, textDecorationLine: 'underline' },
  button: { alignSelf: 'stretch', marginTop: PreDimens.p70, borderRadius: PreDimens.p8 },
});

export default Page({ name: '提交方案结果页' })(ChooseSuccess);
