import { Colors } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { DecorateImages } from '../../res/DecorateImages';
import { openSkuEntry, type SkuRow, type SkuRowEntry } from '../rows/SkuRow';
import { FurnitureType } from '../types';
import { ListSectionHeader } from './ListSectionHeader';

interface Opener {
  navigation: Pick<Navigation, 'navigate'>;
}

const labels: Record<number, ImageSourcePropType | undefined> = {
  [FurnitureType.custom]: DecorateImages.icon_label_custom,
  [FurnitureType.gift]: DecorateImages.gifts_big,
  [FurnitureType.madeToMeasure]: DecorateImages.icon_label_custom,
};

function Entry({ entry, onPress }: { entry: SkuRowEntry; onPress(): void }) {
  const { skuName, smallSkuImg, skuPrice, itemCount, furnitureType } = entry;
  const label = labels[furnitureType ?? 0];
  const isShort = furnitureType === FurnitureType.madeToMeasure || skuPrice;
  return (
    <Press guard={500} onPress={onPress} style={styles.entry}>
      <Picture source={{ uri: smallSkuImg }} resizeMode="contain" style={styles.thumbnail} />
      <View style={styles.texts}>
        {skuName ? (
          <Text numberOfLines={isShort ? 1 : 2} style={styles.name}>
            {skuName}
          </Text>
        ) : null}
        {itemCount ? <Text style={styles.small}>{itemCount}</Text> : null}
        {skuPrice ? <Text style={[styles.small, styles.price]}>{skuPrice}</Text> : null}
      </View>
      {label ? <Image source={label} resizeMode="contain" style={styles.label} /> : null}
    </Press>
  );
}

export const SkuListRow = ({
  titleName,
  titleSmallText,
  skuList,
  detailPage,
  navigation,
}: SkuRow & Opener) => (
  <View style={styles.row}>
    <View style={styles.titles}>
      {titleName ? <Text style={styles.title}>{titleName}</Text> : null}
      {titleSmallText ? <Text style={styles.small}>{titleSmallText}</Text> : null}
    </View>
    <View style={styles.entries}>
      {skuList.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id and keep their order
        <Entry key={index} entry={entry} onPress={() => openSkuEntry(navigation, detailPage, entry)} />
      ))}
    </View>
  </View>
);

/** Rows under an optional header; nothing without rows. */
export const SkuSection = ({ title, rows, navigation }: Opener & { title?: string; rows: SkuRow[] }) =>
  rows.length ? (
    <>
      {title ? <ListSectionHeader text={title} /> : null}
      <View style={sectionStyles.body}>
        {rows.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id and keep their order
          <SkuListRow key={index} {...row} navigation={navigation} />
        ))}
      </View>
    </>
  ) : null;

const { p8, p16, p20, p24, p26, p30, p32, p36, p40, p80, p288 } = PreDimens;

export const sectionStyles = StyleSheet.create({ body: { paddingTop: p40, paddingBottom: p20 } });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: p20, paddingRight: p30 },
  titles: { width: p288, paddingHorizontal: p30, gap: p8 },
  title: { fontSize: p32, fontWeight: 'bold', color: Colors.Dark },
  entries: { flex: 1, gap: p20 },
  entry: { flexDirection: 'row', gap: p16 },
  thumbnail: { width: p80, height: p80 },
  texts: { flex: 1 },
  name: { fontSize: p26, lineHeight: p36, color: Colors.Dark },
  small: { fontSize: p24, lineHeight: p36, color: Colors.LightDark },
  price: { color: Colors.Orange },
  label: { width: p80, height: p32 },
});
