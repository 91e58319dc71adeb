/*
 * Draws the stages of an order as equal columns, each with a name above a mark, and joins the
 * marks by lines. The list is copied into state on mount, and everything drawn derives from that
 * copy. A column's position and its open flag together decide the colours of its name, its mark
 * and the line that leads on from it.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '../res';

export interface StatusStage {
  name: string;
  isOpen?: boolean;
}

const { light_orange, gray_three, gray_four } = PreColors;

/** The stages of an order on one line. It keeps the stages that it mounted with. */
export function StatusComponent({ dataList }: { dataList?: readonly StatusStage[] }) {
  // The initial value is read on the first render only, so a later dataList has no effect until
  // the component is mounted anew, for example under another key.
  const [given] = useState(dataList ?? []);
  // With fewer than three stages the band keeps its height but stays empty.
  const stages = given.length < 3 ? [] : given;
  return (
    <View style={styles.band}>
      {stages.map(({ name, isOpen }, index) => {
        const isFirst = index === 0;
        // The first stage counts as reached even when its isOpen is false or missing.
        const isReached = isFirst || isOpen;
        return (
          <View key={name} style={styles.stage}>
            <Text
              style={[
                styles.name,
                isFirst && styles.firstName,
                { color: isReached ? light_orange : gray_three },
              ]}
            >
              {name}
            </Text>
            <View style={[PreStyles.rowCenter, isFirst && styles.firstMark]}>
              {isReached ? (
                <Image source={ResImages.icon_step_ing} style={styles.mark} />
              ) : (
                <View style={[styles.mark, styles.circle]} />
              )}
              {index < stages.length - 1 ? (
                <View style={[styles.line, { backgroundColor: isReached ? light_orange : gray_four }]} />
              ) : null}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    ...PreStyles.row,
    width: PreDimens.fill_width,
    height: PreDimens.p120,
    marginLeft: PreDimens.p40,
  },
  stage: { flex: 1 },
  name: { ...PreStyles.tvH4, marginTop: PreDimens.p20, marginBottom: PreDimens.p16, marginLeft: -20 },
  firstName: { marginLeft: PreDimens.p20 },
  firstMark: { marginLeft: PreDimens.p30 },
  mark: { width: PreDimens.p30, height: PreDimens.p30 },
  circle: { borderRadius: PreDimens.p14, borderWidth: PreDimens.p2, borderColor: light_orange },
  line: { flex: 1, height: PreDimens.p2 },
});
