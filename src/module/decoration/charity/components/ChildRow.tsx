import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CharityImages } from '../CharityImages';
import type { Child } from '../CharityService';

export const SelectionMark = ({ isSelected }: { isSelected?: boolean }) => (
  <Image source={isSelected ? CharityImages.selected : CharityImages.unSelected} style={styles.mark} />
);

export const ChildRow = ({ child, onPress }: { child: Child; onPress(): void }) => (
  <Press role="checkbox" aria-checked={child.isSelected} onPress={onPress} style={styles.card}>
    <View style={styles.box}>
      <SelectionMark isSelected={child.isSelected} />
    </View>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text style={styles.name}>{child.name}</Text>
        <Text style={styles.phone}>{child.mobile}</Text>
      </View>
      <Text style={styles.address}>{child.location}</Text>
      <Text style={styles.address}>{child.detailedAddress}</Text>
    </View>
  </Press>
);

const styles = StyleSheet.create({
  card: {
    ...PreStyles.rowCenter,
    marginHorizontal: PreDimens.p20,
    marginTop: PreDimens.p20,
    paddingVertical: PreDimens.p28,
    paddingRight: PreDimens.p30,
    borderRadius: PreDimens.p12,
    backgroundColor: PreColors.white,
  },
  box: { ...PreStyles.center, width: PreDimens.p100, height: PreDimens.p100 },
  mark: { width: PreDimens.p40, height: PreDimens.p40 },
  texts: { flex: 1, gap: PreDimens.p6 },
  head: { ...PreStyles.space_between, alignItems: 'center' },
  name: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.tvBlack4 },
  phone: { fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  address: { fontSize: PreDimens.p26, color: PreColors.warmGrey },
});
