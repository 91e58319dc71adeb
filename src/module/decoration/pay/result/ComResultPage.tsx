import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/button/Button';
import { texts } from '@/component/form/looks';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { ResultView } from '@/component/page/views/ResultView';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { withOrderRoute } from '../../order/whole/withOrderRoute';

export interface ComResultParams {
  title?: string;
  tip?: string;
  tip2?: string;
  adviserMobileNum?: string;
  orderId?: Id;
  fromName?: string;
}

function ComResultPage(props: ScreenProps<ComResultParams>) {
  const { navigation } = props;
  const {
    title,
    tip,
    tip2,
    adviserMobileNum = '',
    orderId = '',
    fromName,
  } = paramsOf<ComResultParams>(props);
  const scope = usePageScope();
  const openOrder = (): void =>
    withOrderRoute(scope, orderId, (route) =>
      scope.leave(() => navigation.replace(route, { orderId, isFromResult: true, fromName })),
    );
  useBackAction(navigation, openOrder);
  return (
    <View style={PreStyles.container}>
      <Title title={title} onLeftClick={openOrder} />
      <ResultView picture={ResImages.choose_success}>
        <View style={styles.tips}>
          <Text style={texts.label}>{tip}</Text>
          <Text style={texts.label}>{tip2}</Text>
        </View>
        <Button type={Button.NORMAL} text="置家顾问" onClick={() => FunNativeUtils.phone(adviserMobileNum)} />
        <Button type={Button.SECONDARY} text="查看订单" onClick={openOrder} />
      </ResultView>
    </View>
  );
}

const styles = StyleSheet.create({ tips: { alignItems: 'center', marginVertical: PreDimens.p40 } });

export default Page({ name: '公共结果页' })(ComResultPage);
