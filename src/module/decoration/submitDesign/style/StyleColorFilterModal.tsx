import '../models';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { store, useStore } from '../../store';
import { DropLayer } from '../components/DropLayer';
import { amber, looks } from '../components/demandLooks';
import type { StyleChoice } from '../models/secondStepModel';
import { ColorGrid } from './ColorGrid';
import { pressStyle } from './styleChoice';

/** Changes a copy of the choice, which only its button saves. */
export function StyleColorFilterModal({ onClose }: { onClose(): void }) {
  const { dnaStyleList, dnaStyleId, selectColorList } = useStore(({ secondStepModel }) => secondStepModel);
  const [choice, setChoice] = useState<StyleChoice>({ dnaStyleId, selectColorList });

  const confirm = () => {
    store.dispatch.secondStepModel.setState({ ...choice, dnaStyleIdChange: true });
    store.dispatch.secondStepModel.getColorStyleString();
    onClose();
  };

  return (
    <DropLayer onClose={onClose}>
      <View style={[looks.wrap, styles.chips]}>
        {dnaStyleList.map((style) => {
          const isChosen = style.dnaStyleId === choice.dnaStyleId;
          return (
            <Press
              key={style.dnaStyleId}
              disabled={isChosen}
              onPress={() => setChoice(pressStyle(choice, style))}
              style={[looks.centered, styles.chip, isChosen && styles.filled]}
            >
              <Text style={[styles.name, isChosen && looks.white]}>{style.dnaStyleName}</Text>
            </Press>
          );
        })}
      </View>
      <ColorGrid dnaStyleList={dnaStyleList} choice={choice} onChange={setChoice} />
      <Press onPress={confirm} style={[looks.centered, styles.confirm, styles.filled]}>
        <Text style={[looks.heading, looks.white]}>确认</Text>
      </Press>
    </DropLayer>
  );
}

const styles = StyleSheet.create({
  chips: { gap: PreDimens.p20, padding: PreDimens.p32 },
  chip: {
    width: PreDimens.p156,
    height: PreDimens.p64,
    borderRadius: PreDimens.p32,
    backgroundColor: PreColors.gray_five,
  },
  name: { fontSize: PreDimens.p26, color: PreColors.gray_one },
  filled: { backgroundColor: amber },
  confirm: { height: PreDimens.p96 },
});
