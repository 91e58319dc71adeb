/*
 * Shows the properties of a product or artwork to choose from, and a stepper for the quantity. The
 * component is controlled: it keeps no state, works out the next choice with `choose` or `step`
 * and passes it to `onChange`. Nothing changes on screen until the parent hands that choice back
 * as a prop.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, looks } from '@/shared/mall/looks';
import { MallImages } from '../MallImages';
import { choose, groupsOf, type Property, propertyKey, type SkuChoice, type Spec, step } from './skuChoice';

export interface SpecChoicesProps {
  spec: Spec;
  choice: SkuChoice;
  onChange(choice: SkuChoice): void;
}

export function SpecChoices({ spec, choice, onChange }: SpecChoicesProps) {
  function renderValue(property: Property, group: number) {
    const key = propertyKey(property);
    // The choice holds one property key for each group, at the group's index, so at most one value
    // with a given key is marked in a group.
    const isChosen = choice.chooseProperty[group] === key;
    return (
      <Press
        key={key}
        role="radio"
        aria-checked={isChosen}
        onPress={() => onChange(choose(spec, choice, group, property))}
        style={[looks.row, looks.center, styles.value, isChosen && styles.chosen]}
      >
        {property.propertyType === 1 ? <View style={styles.colorMark} /> : null}
        <Text style={[looks.note, { color: isChosen ? colors.active : PreColors.zepBlack }]}>
          {property.propertyValue}
        </Text>
      </Press>
    );
  }
  // The index serves as the key and also as the position in `chooseProperty`, so the groups have
  // to keep the order that `choose` works with.
  const renderGroup = (
    { propertyName, propertyList }: ReturnType<typeof groupsOf>[number],
    group: number,
  ) => (
    <View key={group}>
      <Text style={looks.text}>{propertyName}</Text>
      <View style={styles.values}>{propertyList.map((property) => renderValue(property, group))}</View>
    </View>
  );
  // Both buttons can be pressed at any quantity. Limits on the number are up to `step`, not to
  // this view.
  const stepper = (by: 1 | -1) => (
    <Press
      aria-label={by > 0 ? '增加' : '减少'}
      onPress={() => onChange(step(choice, by))}
      style={[looks.center, styles.step]}
    >
      <Image source={by > 0 ? MallImages.add : MallImages.less} style={looks.icon} />
    </Press>
  );
  return (
    <>
      <ScrollView contentContainerStyle={styles.part}>{groupsOf(spec).map(renderGroup)}</ScrollView>
      <View style={[looks.row, styles.part]}>
        <Text style={[looks.text, looks.fill]}>购买数量</Text>
        {stepper(-1)}
        <Text style={[looks.text, styles.number]}>{choice.number}</Text>
        {stepper(1)}
      </View>
    </>
  );
}

/**
 * A value that isn't chosen has a border too, in the colour of its ground, so choosing it changes
 * colours but not its size.
 */
const styles = StyleSheet.create({
  part: { padding: PreDimens.p30 },
  values: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: PreDimens.p18,
    marginTop: PreDimens.p20,
    marginBottom: PreDimens.p36,
  },
  value: {
    width: PreDimens.p158,
    minHeight: PreDimens.p64,
    borderWidth: 1,
    borderColor: colors.ground,
    borderRadius: PreDimens.p8,
    backgroundColor: colors.ground,
  },
  chosen: { borderColor: colors.active, backgroundColor: PreColors.Orange.orange_12 },
  colorMark: {
    width: PreDimens.p18,
    height: PreDimens.p18,
    borderRadius: PreDimens.p9,
    backgroundColor: PreColors.Orange.orange_5,
  },
  step: {
    width: PreDimens.p64,
    height: PreDimens.p56,
    borderRadius: PreDimens.p8,
    backgroundColor: colors.ground,
  },
  number: { width: PreDimens.p60, textAlign: 'center' },
});
