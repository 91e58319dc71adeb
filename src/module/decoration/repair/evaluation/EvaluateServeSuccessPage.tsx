import { PreColors, PreDimens, PreStyles, PreTouchLayout, type ScreenProps } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { ResultView } from '@/component/page/views/ResultView';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';

function EvaluateServeSuccessPage({ navigation }: ScreenProps) {
  const scope = usePageScope();
  const close = () =>
    scope.leave(() => navigation.replace('RepairRecordPage', { localFrom: HomeFrameConst.repairInfoPage }));
  useBackAction(navigation, close);
  return (
    <View style={PreStyles.container}>
      <Title title="评价成功" leftIcon={AfterSalesImages.icon_left_close} onLeftClick={close} />
      <ResultView
        picture={AfterSalesImages.icon_evaluate_success}
        pictureStyle={styles.picture}
        title="评价成功"
        subTitle="您的评价对我们很重要~"
      >
        <PreTouchLayout onPress={() => FunNativeUtils.popToHomeView()} style={styles.button}>
          <Text style={PreStyles.tvOrangeLight15}>返回首页</Text>
        </PreTouchLayout>
      </ResultView>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: PreDimens.p220, height: PreDimens.p220, marginTop: PreDimens.p80 },
  button: {
    width: PreDimens.p300,
    height: PreDimens.p80,
    marginTop: PreDimens.p70,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: PreDimens.p8,
    borderColor: PreColors.light_orange,
  },
});

export default Page({ name: '评价服务成功页' })(EvaluateServeSuccessPage);
