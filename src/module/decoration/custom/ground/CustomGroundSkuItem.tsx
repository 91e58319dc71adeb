import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { Image, LayoutAnimation, ScrollView, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { DebouncedTouchable } from '@/component/press';
import { sameId } from '@/services';
import { DecorateImages } from '../../res/DecorateImages';
import { ChoiceRow, DefaultBadge, PriceLine, SkuPicture } from '../../sku/components/ChoiceRow';
import { skuStyles } from '../../sku/components/skuStyles';
import { useStore } from '../../store';
import type { FloorSku } from '../types';
import { CustomGroundConst, type ListKind } from './floorChoice';
import './customGroundModel';
import { ground } from './useGround';

interface SkuItemProps {
  data: FloorSku;
  type: ListKind;
  navigation: Pick<Navigation, 'navigate'>;
}

const shortName = (name?: string | null) => (name && name.length > 4 ? `${name.slice(0, 4)}...` : name);

const animated = (change: () => void) => () => {
  LayoutAnimation.easeInEaseOut();
  change();
};

function CraftStrip({ data, type, navigation }: SkuItemProps) {
  const crafts = data.hardProcessList ?? [];
  const browse = (topNumIndex: number) =>
    navigation.navigate('CustomGroundBigImagePage', {
      showBigImgurls: crafts.map(({ processImage }) => processImage ?? ''),
      showBigImgdescs: crafts.map(({ craftDesc }) => craftDesc ?? ''),
      processNames: crafts.map(({ processName }) => processName ?? ''),
      topNumIndex,
    });
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.crafts}
    >
      {crafts.map((info, index) => {
        const isChosen = sameId(info.processId, data.processSelected?.processId);
        return (
          <View key={info.processId}>
            <DebouncedTouchable aria-label="工艺图片" onPress={() => browse(index)}>
              <SkuPicture uri={info.processImage} style={styles.craftPicture} />
              <View style={styles.badge}>{info.processDefault ? <DefaultBadge /> : null}</View>
            </DebouncedTouchable>
            <DebouncedTouchable
              aria-selected={isChosen}
              onPress={animated(() => ground.selectProcess({ type, data: { info, mainInfo: data } }))}
              style={[styles.pill, isChosen && styles.chosenPill]}
            >
              <Text style={[styles.pillText, isChosen && skuStyles.white]}>
                {shortName(info.processName)}
              </Text>
            </DebouncedTouchable>
          </View>
        );
      })}
    </ScrollView>
  );
}

export function CustomGroundSkuItem(props: SkuItemProps) {
  const { data, type, navigation } = props;
  const { hardSelectionId: skuId, hardSelectionName: skuName, processSelected: craft } = data;
  const isFloor = type === CustomGroundConst.SKU;
  const isOpen = useStore(({ customGroundModel: state }) =>
    sameId(isFloor ? state.processVisibleId : state.waveLineProcessVisibleId, skuId),
  );
  const toggleStrip = isFloor ? ground.setProcessVisible : ground.setWaveLineProcessVisible;
  return (
    <View>
      <ChoiceRow
        isTick
        name={skuId ? skuName : undefined}
        picture={data.headImage}
        isChosen={data.selectSelection}
        onPick={animated(() => ground.selectSku({ type, data }))}
        onOpen={() => navigation.navigate('HardSkuDetailPage', { skuId, skuName })}
        footer={
          <View style={skuStyles.row}>
            <Text style={[skuStyles.note, skuStyles.fill]}>{craft?.processName}</Text>
            {(data.hardProcessList?.length ?? 0) > 1 ? (
              <DebouncedTouchable
                aria-expanded={isOpen}
                onPress={animated(() => toggleStrip(skuId ?? ''))}
                style={styles.toggle}
              >
                <Text style={styles.toggleText}>工艺选择</Text>
                <Image
                  source={isOpen ? DecorateImages.ic_arrow_small_up : DecorateImages.ic_arrow_small_down2}
                  style={skuStyles.arrow}
                />
              </DebouncedTouchable>
            ) : null}
          </View>
        }
      >
        <PriceLine isDefault={data.defaultSelection && !craft?.priceDiff} price={amount(craft?.priceDiff)} />
      </ChoiceRow>
      {isOpen ? <CraftStrip {...props} /> : null}
    </View>
  );
}

const { p8, p12, p20, p24, p26, p30, p52, p190, p320 } = PreDimens;
const orange = PreColors.Orange.orange_2;

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', paddingVertical: p12, paddingLeft: p20 },
  toggleText: { fontSize: p24, color: PreColors.tvBlack4 },
  strip: { height: p320, backgroundColor: PreColors.Grey.grey_16 },
  crafts: { alignItems: 'center', gap: p30, paddingHorizontal: p30 },
  craftPicture: { width: p190, height: p190, borderRadius: p8 },
  badge: { position: 'absolute', top: 0, left: 0 },
  pill: {
    height: p52,
    marginTop: p20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: p26,
    borderWidth: 1,
    borderColor: orange,
  },
  chosenPill: { backgroundColor: orange },
  pillText: { fontSize: p24, color: orange },
});
