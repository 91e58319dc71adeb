import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import '../../decorate/models';
import { host, phoneOS } from '@kelvra/platform';
import { PageIndicatorStatus, Toast } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadView, useRefreshed } from '@/component/load';
import { useOnReturn } from '@/component/page';
import { DebouncedTouchable } from '@/component/press';
import { NavigationBar } from '@/component/title/NavigationBar';
import { FunNativeUtils, type Id } from '@/services';
import { EventFunc } from '@/services/tracking';
import { useVisitStore } from '../../store';
import { BarButton, PriceBar } from '../components/PriceBar';
import { tourAddress } from '../pictures/playMedia';
import { Stage, SubStatus } from '../signing/barLayout';
import { useSolution } from '../solutionStore';

export interface SolutionExcelParams {
  orderNum: Id;
}

const askForUpdate = () => Toast.info('请升级最新版本app');

function openProductList(url?: string): void {
  if (!host.DocumentViewer) askForUpdate();
  else if (url)
    host.DocumentViewer.open?.([
      phoneOS() === 'ios'
        ? { url, fileName: '文件' }
        : { url, fileName: 'Document', fileType: 'xls', cache: false },
    ]);
}

/** A solution that was agreed on paper: its pictures, its product list and its price. */
export default function SolutionExcelPage(props: ScreenProps<SolutionExcelParams>) {
  const { navigation } = props;
  const [{ orderNum }] = useState(() => paramsOf(props));
  const [scrollY] = useState(() => new Animated.Value(0));
  const record = useSolution((state) => state.offlineSolutionData);
  const showPay = useSolution(
    (state) => state.orderStatus === Stage.signing && state.orderSubStatus !== SubStatus.signed,
  );

  const model = useVisitStore().dispatch.solutionDetailModel;
  const hasFailed = useSolution((state) => state.indicator.status === PageIndicatorStatus.BUSSINESS_ERROR);
  const load = useRefreshed(() => model.queryDataForOffLineSolution(orderNum), [orderNum]);
  const loadStage = useRefreshed(() => model.queryOrderSolutionInfo({ orderId: orderNum }), [orderNum]);
  // The order may have been paid meanwhile.
  useOnReturn(navigation, loadStage);
  useEffect(() => {
    if (!host.DocumentViewer) askForUpdate();
  }, []);

  const pay = () => {
    navigation.push('OptPayOrderPage', { orderId: orderNum, type: 0, localFrom: 'solutionExcelPage' });
    EventFunc({ name: '支付线下方案', id: 'action_decoration_pay_offline_sign_solution' })({
      page_title: '线下方案详情',
    });
  };
  const previewUrl = record?.designPreviewUrl;
  const preview = previewUrl ? (
    <DebouncedTouchable
      onPress={() => FunNativeUtils.redirectWebPage(tourAddress(previewUrl))}
      style={styles.chip}
    >
      <Text style={styles.chipText}>效果预览</Text>
    </DebouncedTouchable>
  ) : undefined;

  return (
    <View style={PreStyles.container}>
      <NavigationBar
        gradient
        scrollY={scrollY}
        onLeftClick={() => leavePage(navigation, { to: 'pop' })}
        rightView={preview}
      />
      <LoadView
        status={record ? 'success' : hasFailed ? 'business_error' : 'loading'}
        data={record}
        retry={() => {
          model.setIndicator(PageIndicatorStatus.LOADING);
          load();
        }}
      >
        {({ offlineImgs, offlineDetailListUrls, totalPrice }) => (
          <>
            <ScrollView
              scrollEventThrottle={16}
              onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
            >
              {offlineImgs?.map((uri) => (
                <Picture key={uri} source={{ uri }} style={styles.picture} />
              ))}
            </ScrollView>
            <PriceBar
              price={totalPrice ?? undefined}
              label="方案清单"
              onPress={() => openProductList(offlineDetailListUrls?.[0])}
            >
              {showPay && <BarButton text="去支付" onPress={pay} />}
            </PriceBar>
          </>
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: PreDimens.fill_width, height: 300 },
  chip: {
    marginRight: PreDimens.p30,
    paddingHorizontal: PreDimens.p24,
    paddingVertical: PreDimens.p10,
    borderRadius: PreDimens.p30,
    backgroundColor: PreColors.Orange.orange_2,
  },
  chipText: { fontSize: PreDimens.p24, color: PreColors.white },
});
