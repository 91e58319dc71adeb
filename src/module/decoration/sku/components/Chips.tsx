import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { type Id, sameId } from '@/services';
import { skuStyles } from './skuStyles';

export const includesId = (ids: readonly Id[] | null | undefined, id?: Id | null) =>
  Boolean(ids?.some((each) => sameId(each, id)));

export const toggleId = (ids: readonly Id[], id: Id): Id[] =>
  includesId(ids, id) ? ids.filter((each) => !sameId(each, id)) : [...ids, id];

interface ChipsProps {
  chips: readonly { id?: Id; name?: string }[];
  chosen?: readonly Id[] | null;
  onPress(id: Id): void;
}

export function Chips({ chips, chosen, onPress }: ChipsProps) {
  if (!chips.length) return null;
  return (
    <View style={styles.bar}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {chips.map(({ id = '', name }) => {
          const isOn = includesId(chosen, id);
          return (
            <Press
              key={id}
              role="checkbox"
              aria-checked={isOn}
              guard={300}
              onPress={() => onPress(id)}
              style={[styles.chip, isOn && styles.chosen]}
            >
              <Text style={[styles.text, isOn && skuStyles.white]}>{name}</Text>
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
}

const { p20, p26, p28, p30, p56 } = PreDimens;
const gold = PreColors.orange_10;

const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.white },
  chips: { gap: p20, paddingHorizontal: p30, paddingVertical: p20 },
  chip: {
    height: p56,
    justifyContent: 'center',
    paddingHorizontal: p28,
    borderRadius: p28,
    borderWidth: 1,
    borderColor: gold,
  },
  chosen: { backgroundColor: gold },
  text: { fontSize: p26, color: gold },
});
