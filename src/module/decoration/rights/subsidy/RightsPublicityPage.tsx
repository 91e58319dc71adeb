import { bottomInset, nativeDriver } from '@kelvra/platform';
import { NavigationBar, PageContainer } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { LightStatusBar, useOnReturn, usePageScope } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import { paramsOf } from '@/component/page/paramsOf';
import { useRecovery } from '@/component/page/useRecovery';
import type { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { useBack } from '@/component/useBack';
import { WebViewAutoHeight } from '@/component/web/WebViewAutoHeight';
import { recordsOf } from '@/services';
import { Page } from '@/services/tracking';
import { InfoShareSheet } from '../../info/InfoShareSheet';
import { brandThumbnail } from '../../info/staticPicture';
import { useStore, useVisitStore } from '../../store';
import { layout, Remote, text } from '../components/look';
import * as NewRightsImages from './NewRightsImages';
import { BROWN, ContactLink, leaveRule, type OrderRightsParams, TitledSheet } from './parts';
import './rightsModels';

const HEAD_HEIGHT = 0.709 * PreDimens.fill_width;
const OUT_OF_SIGHT = 100 + bottomInset();

const documentOf = (html?: string) =>
  `<!doctype html><body style="margin:0 20px;font:14px/1.7 sans-serif;color:#423f3d">${html ?? ''}</body>`;

const ApplyButton = ({ onPress }: { onPress(): void }) => (
  <Press style={styles.apply} onPress={onPress}>
    <Image source={NewRightsImages.applySubsidy} resizeMode="stretch" style={layout.backdrop} />
    <Text style={[text.heading, styles.applyText]}>申请补贴</Text>
  </Press>
);

function FloatingApplyButton({ isShown, onPress }: { isShown: boolean; onPress(): void }) {
  const [translateY] = useState(() => new Animated.Value(OUT_OF_SIGHT));
  useEffect(() => {
    Animated.timing(translateY, {
      toValue: isShown ? 0 : OUT_OF_SIGHT,
      duration: 300,
      useNativeDriver: nativeDriver,
    }).start();
  }, [isShown, translateY]);
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.floating, { transform: [{ translateY }] }]}>
      <ApplyButton onPress={onPress} />
    </Animated.View>
  );
}

function RightsPublicityPage(props: ScreenProps<OrderRightsParams>) {
  const scope = usePageScope();
  const { publicityRightsModel } = useVisitStore().dispatch;
  const params = paramsOf(props);
  const orderNum = params.orderId || 0;
  const { publicityRights: rights, pageIndicator } = useStore((state) => state.publicityRightsModel);
  const [isShowModel, setIsShowModel] = useState(false);
  const [isPastButton, setIsPastButton] = useState(false);
  const sheet = useRef<ShareActionSheet>(null);
  const back = useBack(props, leaveRule(params.localFrom));
  useLayoutEffect(
    () => void publicityRightsModel.queryRightsPublicityInfo({ orderNum }),
    [publicityRightsModel, orderNum],
  );
  const renewal = useMemo(
    () => pagePart(() => publicityRightsModel.refresh({ orderNum })),
    [publicityRightsModel, orderNum],
  );
  useOnReturn(props.navigation, renewal.load);
  // The cashier may lie in another root, whose end is no return.
  useEffect(() => scope.keepFresh(renewal.load, renewal.failure), [scope, renewal]);
  useRecovery(retry, () => (pageIndicator.status?.endsWith('_error') ? pageIndicator : undefined));

  function retry() {
    publicityRightsModel.cleanData();
    void publicityRightsModel.queryRightsPublicityInfo({ orderNum });
  }

  const isPaid = Number(rights.allMoney) > 0;
  const canApply = !isPaid && !!rights.canApplySubsidy;
  const apply = () =>
    props.navigation.navigate('OptPayOrderPage', { orderId: orderNum, localFrom: 'RightsPublicityPage' });
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <NavigationBar
        title="权益说明"
        noLine
        style={styles.bar}
        textStyle={text.white}
        leftImage={NewRightsImages.back}
        onLeftClick={back}
        isRightShow
        rightShowType="image"
        rightImage={NewRightsImages.shareImage}
        rightImageLabel="分享"
        rightImageStyle={styles.shareImage}
        onRightClick={() => sheet.current?.open()}
      />
      <PageContainer indicator={pageIndicator} onIndicatorPress={retry}>
        <ScrollView
          style={styles.page}
          contentContainerStyle={!isPaid && styles.clearOfButton}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) =>
            setIsPastButton(nativeEvent.contentOffset.y >= HEAD_HEIGHT + PreDimens.p360)
          }
        >
          <View style={styles.head}>
            <Remote uri={rights.decorationSubsidyHeadImage} style={layout.backdrop} />
            <Press style={[layout.row, styles.help]} onPress={() => setIsShowModel(true)}>
              <Text style={[text.plain, text.white]}>补贴说明</Text>
              <Image source={NewRightsImages.help} style={styles.helpIcon} />
            </Press>
          </View>
          <Remote uri={rights.decorationSubsidyExamplePic} style={styles.example} />
          {canApply && <ApplyButton onPress={apply} />}
          <Image source={NewRightsImages.basicsIcon} style={styles.plate} />
          {recordsOf(rights.jiBenQuanYi?.classifyDetailList).map((item) => (
            <View key={item.itemId} style={styles.card}>
              <Remote uri={item.url} style={layout.backdrop} />
              <View style={styles.cardText}>
                <Text style={[text.heading, text.white]}>{item.itemName}</Text>
                <Text style={[text.note, text.white]}>{item.itemContent}</Text>
                <Text style={[text.note, text.white]}>{item.consumeDesc}</Text>
              </View>
            </View>
          ))}
        </ScrollView>
        {canApply && <FloatingApplyButton isShown={isPastButton} onPress={apply} />}
      </PageContainer>
      <TitledSheet
        title="补贴说明"
        visible={isShowModel}
        height={0.75 * PreDimens.fill_height}
        onClose={() => setIsShowModel(false)}
      >
        <ScrollView contentContainerStyle={styles.explanation}>
          <WebViewAutoHeight source={{ html: documentOf(rights.decorationSubsidyInfo) }} minHeight={200} />
        </ScrollView>
        <ContactLink source="权益说明" />
      </TitledSheet>
      <InfoShareSheet
        ref={sheet}
        share={() => ({
          page: `WebRightsPublicity?orderId=${orderNum}`,
          title: 'Tavora权益火爆进行，装修还能赚补贴，快来看看！',
          desc: '享受不一样的装修体验，千万别错过～',
          url: brandThumbnail(),
        })}
      />
    </View>
  );
}

export default Page({ name: '订单说明页面', id: '_1000007' })(RightsPublicityPage);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  bar: { backgroundColor: 'transparent' },
  shareImage: { width: PreDimens.p44, height: PreDimens.p44 },
  clearOfButton: { paddingBottom: PreDimens.p96 },
  head: { height: HEAD_HEIGHT, alignItems: 'center', justifyContent: 'flex-end' },
  help: { padding: PreDimens.p36 },
  helpIcon: { width: PreDimens.p28, height: PreDimens.p28, marginLeft: PreDimens.p8 },
  example: { width: PreDimens.fill_width, height: PreDimens.p356 },
  apply: {
    height: PreDimens.p96,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: PreDimens.p40,
    marginVertical: PreDimens.p20,
  },
  applyText: { color: BROWN },
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingBottom: bottomInset() },
  plate: { width: PreDimens.p480, height: PreDimens.p80, alignSelf: 'center', marginVertical: PreDimens.p40 },
  card: {
    marginHorizontal: PreDimens.p40,
    marginBottom: PreDimens.p30,
    borderRadius: PreDimens.p16,
    overflow: 'hidden',
  },
  cardText: {
    minHeight: PreDimens.p260,
    gap: PreDimens.p10,
    padding: PreDimens.p36,
    paddingRight: PreDimens.p180,
  },
  explanation: { paddingBottom: PreDimens.p100 },
});
