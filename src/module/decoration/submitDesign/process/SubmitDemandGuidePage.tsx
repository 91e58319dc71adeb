import { bottomInset } from '@kelvra/platform';
import { PreColors, PreDimens, PreTouchView, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { HomeDesignImages } from '../../res/HomeDesignImages';
import { amber, looks } from '../components/demandLooks';
import { trackDemand } from '../demandTracking';

export interface SubmitDemandGuideParams {
  orderId?: Id;
  localFrom?: string;
}

const PAGE_NAME = '提交需求引导页';

const steps = [
  ['提交需求', '我们将通过一些问题，了解您喜欢的风格色彩、居住规划等装修需求'],
  ['为您设计专属方案', '设计师根据您的装修需求，结合您家的户型，为您一对一设计专属方案'],
  ['查看及选择', '设计师为您做好专属方案后，我们会通知您在线查看及选择'],
];

function SubmitDemandGuidePage(props: ScreenProps<SubmitDemandGuideParams>) {
  const { navigation } = props;
  const { orderId, localFrom } = paramsOf(props);

  // The decoration home hides the host's tab bar before it opens this page.
  const back = useBack({ navigation }, { to: 'pop', tabBar: localFrom === 'HomePage' ? 'after' : undefined });
  const start = () => {
    trackDemand.entrance({ page_title: PAGE_NAME });
    navigation.navigate('SubmitDesignDemandProcess', { orderId, localFrom: 'SubmitDemandGuidePage' });
  };

  return (
    <View style={looks.page}>
      <Title
        navigation={navigation}
        title="提交我的设计需求"
        noLine
        onLeftClick={back}
        style={styles.title}
      />
      <ScrollView style={looks.fill}>
        <Image source={HomeDesignImages.submit_demand_guide} style={styles.banner} />
        {steps.map(([title, text], index) => (
          <View key={title} style={[styles.step, index < steps.length - 1 && styles.line]}>
            <Text style={[looks.text, styles.badge]}>{index + 1}</Text>
            <View style={styles.texts}>
              <Text style={looks.heading}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <PreTouchView onPress={start} style={[looks.centered, styles.button]}>
        <Text style={[looks.heading, looks.white]}>知道了，去提交</Text>
      </PreTouchView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { backgroundColor: PreColors.Grey.grey_16 },
  banner: { width: '100%', height: PreDimens.p206 },
  step: {
    flexDirection: 'row',
    gap: PreDimens.p24,
    marginHorizontal: PreDimens.p48,
    paddingVertical: PreDimens.p48,
  },
  line: { borderBottomWidth: PreDimens.PIXEL, borderColor: PreColors.line },
  badge: {
    width: PreDimens.p48,
    height: PreDimens.p48,
    lineHeight: PreDimens.p48,
    borderRadius: PreDimens.p24,
    overflow: 'hidden',
    textAlign: 'center',
    color: PreColors.white,
    backgroundColor: PreColors.Brown.brown_1,
  },
  texts: { flex: 1, gap: PreDimens.p16 },
  text: { fontSize: PreDimens.p28, lineHeight: PreDimens.p44, color: PreColors.warmGrey },
  button: {
    height: PreDimens.p100 + bottomInset(),
    paddingBottom: bottomInset(),
    backgroundColor: amber,
  },
});

export default Page({ name: PAGE_NAME })(SubmitDemandGuidePage);
