import { events } from '@kelvra/platform';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { ResultView } from '@/component/page/views/ResultView';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { isFromHome } from '../loadMaintenanceInfo';
import type { RepairableHouse } from '../MaintainService';

interface SavedRepair {
  orderId?: Id | null;
  /** Empty after a new repair. */
  taskId?: Id;
  maintainList?: RepairableHouse[];
}

export interface RepairSubmitSuccessParams extends SavedRepair {
  /** The page that opened the form. */
  fromName?: string;
  backCallback?(saved: SavedRepair & { isFromRepairSuccess: true; localFrom: string }): void;
}

/** The result closes itself for these; `backCallback` then closes the form. */
const openersBelow = [
  'ValetWholeProjectOrderPage',
  'WholeProjectOrderPage',
  'RepairRecordPage',
  'RepairInfoPage',
];

const modified = { title: '修改成功', lines: ['您的申请已修改成功，请耐心等待客服受理~'] };
const submitted = { title: '提交成功', lines: ['我们会在24小时内与您联系', '请保持电话畅通哦~'] };

function RepairSubmitSuccessPage(props: ScreenProps<RepairSubmitSuccessParams>) {
  const { navigation } = props;
  const params = paramsOf<RepairSubmitSuccessParams>(props);
  const { fromName = '', orderId, taskId = '', maintainList = [] } = params;
  const { title, lines } = taskId ? modified : submitted;
  const scope = usePageScope();

  const close = () =>
    scope.leave(() => {
      if (openersBelow.includes(fromName)) {
        leavePage(navigation, { popsTracker: 3 });
        callParam(params.backCallback, {
          orderId,
          isFromRepairSuccess: true,
          taskId,
          maintainList,
          localFrom: HomeFrameConst.repairInfoPage,
        });
      } else {
        events.emit(TypeCode.EMIT_REFRESH_HOME);
        leavePage(navigation, isFromHome(params) ? { to: 'top', tabBar: 'before' } : { to: 'host' });
      }
    });
  useBackAction(navigation, close);

  return (
    <View style={PreStyles.container}>
      <Title title={title} leftIcon={AfterSalesImages.icon_left_close} onLeftClick={close} />
      <ResultView picture={AfterSalesImages.submit_success} pictureStyle={styles.picture}>
        {lines.map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
      </ResultView>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: PreDimens.p232,
    height: PreDimens.p180,
    marginTop: PreDimens.p180,
    marginBottom: PreDimens.p38,
  },
  line: { lineHeight: PreDimens.p48, fontSize: PreDimens.p28, color: PreColors.tvGray },
});

export default Page({ name: '提交报修成功' })(RepairSubmitSuccessPage);
