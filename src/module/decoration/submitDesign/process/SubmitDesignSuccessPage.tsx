import { paramsOf } from '@/component/page/paramsOf';
import '../models';
import { Message, NavigationBar } from 'dovra-design';
import { NavigatorStack, PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { useBackAction } from '@/component/useBackAction';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { store } from '../../store';
import { looks } from '../components/demandLooks';
import { PillButton } from '../components/PillButton';
import { trackDemand } from '../demandTracking';
import { SubmitDesignImages } from '../SubmitDesignImages';

export interface SubmitDesignSuccessParams {
  orderId?: Id;
  taskId?: Id;
  /** "流程入口" for the wizard. */
  openFrom?: string;
}

type Props = ScreenProps<SubmitDesignSuccessParams>;

const PAGE_NAME = '提交需求结果页';

const stages = [
  { mark: SubmitDesignImages.successSmallIcon, title: '设计我家', text: '提交我的需求' },
  { mark: SubmitDesignImages.point, title: '专属方案设计中', text: '正在安排设计师快马加鞭出图' },
  {
    mark: SubmitDesignImages.greySuccess,
    title: '获得专属方案',
    text: '制作完成后，小Kel会第一时间提醒你查看哟~',
  },
];
const dashes = [1, 2, 3, 4, 5];

function refreshOtherPages(): void {
  Message.sendMessage(TypeCode.EMIT_REFRESH_HOME, {});
  Message.sendMessage(TypeCode.EMIT_REFRESH_STYLE_SUBMIT_RECORD_PAGE, {});
}

function SubmitDesignSuccessPage(props: Props) {
  const { orderId, taskId, openFrom } = paramsOf(props);

  const finish = () => {
    refreshOtherPages();
    NavigatorStack.goBackHomePage();
    trackDemand.leaveResult();
  };
  // The wizard lies below, and would send the demand again.
  useBackAction(props.navigation, finish);
  const showRecord = () => {
    refreshOtherPages();
    store.dispatch.submitDesignDemandModel.clearAllData();
    props.navigation.replace('NewStyleSubmitDetailPage', {
      orderId: orderId || 0,
      isBackToTop: true,
      styleCommitRecordId: taskId,
      taskStatus: 1,
      designDemandId: taskId,
      openFrom: PAGE_NAME,
      localFrom: openFrom === '流程入口' ? 'SubmitDesignSuccessPage' : '',
    });
  };

  return (
    <View style={looks.page}>
      <NavigationBar title="设计我家" isLeftShow={false} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={SubmitDesignImages.successIcon} style={styles.success} />
        <Text style={[looks.heading, styles.title]}>提交成功</Text>
        {stages.map(({ mark, title, text }, index) => (
          <View key={title} style={styles.stage}>
            <View style={styles.rail}>
              <Image source={mark} style={styles.mark} />
              {index < stages.length - 1 && dashes.map((dash) => <View key={dash} style={styles.dash} />)}
            </View>
            <View style={styles.texts}>
              <Text style={looks.heading}>{title}</Text>
              <Text style={looks.note}>{text}</Text>
            </View>
          </View>
        ))}
        <PillButton text="完成" onPress={finish} style={styles.button} />
        <PillButton isOutlined text="查看我的选择" onPress={showRecord} style={styles.button} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: PreDimens.p80 },
  success: { alignSelf: 'center', width: PreDimens.p144, height: PreDimens.p144 },
  title: {
    marginTop: PreDimens.p28,
    marginBottom: PreDimens.p80,
    fontSize: PreDimens.p44,
    textAlign: 'center',
  },
  stage: { flexDirection: 'row', gap: PreDimens.p28, height: PreDimens.p152 },
  rail: { alignItems: 'center', gap: PreDimens.p10, paddingTop: PreDimens.p2 },
  mark: { width: PreDimens.p40, height: PreDimens.p40 },
  dash: { width: 1, height: PreDimens.p10, backgroundColor: PreColors.gray_four },
  texts: { flex: 1, gap: PreDimens.p10 },
  button: { marginTop: PreDimens.p32 },
});

export default Page<Props>({
  name: PAGE_NAME,
  value: ({ navigation, screenProps }) => ({
    page_from: navigation.state.params?.openFrom || screenProps?.openFrom || '其他',
  }),
})(SubmitDesignSuccessPage);
