import { type LeavingNavigation, leavePage } from '@/component/leavePage';
import '../models';
import { NavigationBar, PageContainer, Toast } from 'dovra-design';
import { type Navigation, PlatformUtils, PreColors, PreDimens } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { useBackPressed } from '@/component/useBackPressed';
import type { Id } from '@/services';
import { useStore, useVisitStore } from '../../store';
import { DemandBottomBar } from '../components/DemandBottomBar';
import { looks } from '../components/demandLooks';
import type { ListedStore } from '../models/theFirstStepModel';
import { SubmitDesignImages } from '../SubmitDesignImages';

interface ChooseStoreProps {
  navigation: LeavingNavigation & Pick<Navigation, 'navigate' | 'setParams'>;
  /** Of the page that shows the view. */
  params: { orderId?: Id; customerHouseId?: Id };
  backPress(): void;
}

function StoreCard({ shop, onChoose }: { shop: ListedStore; onChoose(): void }) {
  const mobile = shop.storeManager?.mobile;
  return (
    <View style={[looks.row, styles.card]}>
      <DebouncedTouchable
        role="radio"
        aria-checked={Boolean(shop.choose)}
        onPress={onChoose}
        style={[looks.row, styles.choice]}
      >
        <Image
          source={shop.choose ? SubmitDesignImages.yellowSuccess : SubmitDesignImages.unselected}
          style={styles.icon}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={looks.heading}>
            {shop.storeName}
          </Text>
          <Text numberOfLines={2} style={looks.note}>
            {shop.storeAddress}
          </Text>
        </View>
      </DebouncedTouchable>
      <DebouncedTouchable
        aria-label="拨打门店电话"
        onPress={() => mobile && PlatformUtils.callTel(mobile)}
        style={styles.phone}
      >
        <Image source={SubmitDesignImages.phone} style={styles.icon} />
      </DebouncedTouchable>
    </View>
  );
}

export function ChooseStoreComponent({
  navigation,
  params: { orderId, customerHouseId },
  backPress,
}: ChooseStoreProps) {
  const model = useVisitStore().dispatch.theFirstStepModel;
  const storeList = useStore(({ theFirstStepModel }) => theFirstStepModel.storeList);
  /** Undefined while the stores load. */
  const [hasLoaded, setHasLoaded] = useState<boolean>();
  const load = useCallback(async () => {
    setHasLoaded(undefined);
    setHasLoaded(await model.queryStoreList());
  }, [model]);
  useEffect(() => void load(), [load]);

  const leave = () => {
    leavePage(navigation, { to: 'pop' });
    model.clearFirstStepModel();
  };
  useBackPressed(navigation, leave);

  const choose = (pressed: ListedStore) =>
    model.setStoreInfo(storeList.map((shop) => ({ ...shop, choose: shop === pressed })));
  const next = () => {
    const storeId = storeList.findLast(({ choose }) => choose)?.storeId ?? 0;
    // Who has no store near by goes on without one.
    if (!storeId && (!hasLoaded || storeList.length)) return Toast.info('请先选择门店');
    navigation.navigate('TaocanDnaListPage', { orderId, customerHouseId, storeId });
  };

  return (
    <>
      <NavigationBar title="选择门店" onLeftClick={leave} />
      <PageContainer indicator={hasLoaded === false ? 'network_error' : null} onIndicatorPress={load}>
        <ScrollView style={styles.list}>
          {storeList.map((shop) => (
            <StoreCard key={shop.storeId} shop={shop} onChoose={() => choose(shop)} />
          ))}
        </ScrollView>
      </PageContainer>
      <DemandBottomBar onPress={next} leftOnPress={backPress} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: PreColors.gray_five },
  card: {
    marginTop: PreDimens.p20,
    marginHorizontal: PreDimens.p24,
    borderRadius: PreDimens.p16,
    backgroundColor: PreColors.white,
  },
  choice: { flex: 1, gap: PreDimens.p24, padding: PreDimens.p32 },
  texts: { flex: 1, gap: PreDimens.p12 },
  phone: {
    paddingHorizontal: PreDimens.p36,
    paddingVertical: PreDimens.p20,
    borderLeftWidth: 1,
    borderColor: PreColors.bg,
  },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
});
