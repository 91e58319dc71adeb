import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type DimensionValue, StyleSheet, Text, View } from 'react-native';
import { amber, looks } from './demandLooks';

interface RoundChoiceProps {
  picture: string;
  name: string;
  /** The picture's diameter, and the width of the cell around it. */
  size: number;
  width: DimensionValue;
  isChosen: boolean;
  onPress(): void;
}

/** A style, colour or occupant: its picture in a circle, ringed while chosen, above its name. */
export function RoundChoice({ picture, name, size, width, isChosen, onPress }: RoundChoiceProps) {
  return (
    <Press aria-selected={isChosen} onPress={onPress} style={[styles.cell, { width }]}>
      <View style={[styles.ring, isChosen && styles.chosenRing]}>
        <Picture source={{ uri: picture }} style={[styles.picture, { width: size, height: size }]} />
      </View>
      <Text numberOfLines={1} style={[looks.note, isChosen && styles.chosenName]}>
        {name}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: PreDimens.p8, paddingVertical: PreDimens.p12 },
  ring: { padding: 2, borderWidth: 2, borderRadius: 999, borderColor: PreColors.transparent },
  chosenRing: { borderColor: amber },
  picture: { borderRadius: 999, backgroundColor: PreColors.gray_five },
  chosenName: { fontWeight: 'bold', color: PreColors.gray_one },
});
