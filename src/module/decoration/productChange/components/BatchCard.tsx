import { Colors } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import {
  ApplyStatus,
  type ChangeSku,
  isWaiting,
  type ProductChangeBatch,
  signedPrice,
} from '../ProductChangeBatch';

interface BatchCardProps {
  batch: ProductChangeBatch;
  isCheck: boolean;
  onToggle(): void;
  onContract(): void;
}

const AGREEMENT = '我已确认上述变更信息';
const groups = [
  { indicate: 0, title: '新增商品', color: Colors.Dark },
  { indicate: 1, title: '删除商品', color: '#FF7875' },
  { indicate: 2, title: '', color: '#FF7875' },
];

const SkuGroup = ({ title, color, skus }: { title: string; color: string; skus: ChangeSku[] }) =>
  skus.length ? (
    <View style={styles.group}>
      {title ? <Text style={[styles.groupTitle, { color }]}>{title}</Text> : null}
      {skus.map(({ image, productName, specifications }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id and keep their order
        <View key={index} style={styles.line}>
          <Picture source={{ uri: image }} resizeMode="contain" style={styles.picture} />
          <View style={styles.skuTexts}>
            <Text numberOfLines={1} style={styles.name}>
              {productName}
            </Text>
            <Text numberOfLines={1} style={styles.grey}>
              {specifications}
            </Text>
          </View>
        </View>
      ))}
    </View>
  ) : null;

function BatchState({ batch }: { batch: ProductChangeBatch }) {
  if (isWaiting(batch)) return <Text style={[styles.grey, styles.waiting]}>{'  待确认'}</Text>;
  return (
    <Text style={styles.grey}>
      {batch.confirmTime}
      {batch.applyStatus === ApplyStatus.rejected ? '  已驳回' : '  已确认'}
    </Text>
  );
}

export const BatchCard = ({ batch, isCheck, onToggle, onContract }: BatchCardProps) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Image source={ResImages.commodityChangeTime} style={styles.clock} />
      <Text style={[styles.grey, styles.fill]}>{batch.createTime}</Text>
      <BatchState batch={batch} />
    </View>
    <View style={PreStyles.line} />
    {groups.map(({ indicate, ...group }) => (
      <SkuGroup
        key={indicate}
        {...group}
        skus={(batch.skuList ?? []).filter((sku) => sku.indicate === indicate)}
      />
    ))}
    <Text style={[styles.grey, styles.total]}>
      {'合同变更价  '}
      <Text style={styles.price}>{signedPrice(batch.changeAmount)}</Text>
    </Text>
    {isWaiting(batch) ? (
      <View style={styles.line}>
        <Press onPress={onContract} style={styles.fill}>
          <Text numberOfLines={1} style={styles.link}>
            {batch.contractName || '《变更单》'}
          </Text>
        </Press>
        <Press
          role="checkbox"
          aria-label={AGREEMENT}
          aria-checked={isCheck}
          guard={500}
          onPress={onToggle}
          style={styles.tickArea}
        >
          <Image
            source={isCheck ? ResImages.commodity_selected : ResImages.commodity_un_select}
            style={styles.tick}
          />
        </Press>
        <Text style={styles.grey}>{AGREEMENT}</Text>
      </View>
    ) : null}
  </View>
);

const { PIXEL, p8, p12, p20, p24, p26, p28, p32, p40, p50, p100 } = PreDimens;
const amber = PreColors.Orange.orange_2;
const border = { borderWidth: PIXEL, borderColor: Colors.Thin };

const styles = StyleSheet.create({
  card: { ...PreStyles.padding, gap: p20, marginBottom: p20 },
  line: { ...PreStyles.rowCenter, gap: p12 },
  fill: { flex: 1 },
  clock: { width: p28, height: p28 },
  grey: { fontSize: p24, color: Colors.LightDark },
  waiting: { color: '#84ADFF' },
  group: { ...border, gap: p20, padding: p20, backgroundColor: Colors.LightGrey },
  groupTitle: { fontSize: p26 },
  picture: { ...border, width: p100, height: p100, backgroundColor: Colors.White },
  skuTexts: { flex: 1, gap: p8, marginLeft: p8 },
  name: { fontSize: p28, fontWeight: 'bold', color: Colors.Dark },
  total: { textAlign: 'right' },
  price: { fontSize: p32, fontWeight: 'bold', color: amber },
  link: { fontSize: p26, color: amber },
  tickArea: { ...PreStyles.center, width: p50, height: p50 },
  tick: { width: p40, height: p40 },
});
