/*
 * Draws the slogan and below it a row of step icons that work as tabs. It keeps no state: the
 * parent passes `current`, from which each icon picks its normal or active picture, and a press
 * goes back through `onPress`. A press on the step in view is swallowed.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Fragment } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { ProcessStep } from '../InfoService';
import next from './images/next.png';
import wordMark from './images/tavora.png';
import { stepPictures } from './stepPictures';

interface ProcessHeaderProps {
  /**
   * Their number limits the icons: three steps show the first three of `stepPictures`, and a sixth
   * step would get no icon. The names serve as labels for screen readers.
   */
  steps: ProcessStep[];
  /** The step whose slide shows; -1 while it is the cover. */
  current: number;
  /**
   * Gets the step counted from 0, without the cover; turning it into a slide number is up to the
   * parent.
   */
  onPress: (step: number) => void;
}

/** Promises five easy steps, and shows which one is in view. */
export const ProcessHeader = ({ steps, current, onPress }: ProcessHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.promise}>
      <Text style={styles.text}>选择</Text>
      <Image source={wordMark} style={styles.wordMark} />
      <Text style={styles.count}>五步</Text>
      <Text style={styles.text}>轻松搞定</Text>
    </View>
    <View role="tablist" style={styles.steps}>
      {stepPictures.slice(0, steps.length).map(({ normal, active }, step) => (
        <Fragment key={normal}>
          {step ? <Image source={next} style={styles.next} /> : null}
          <Press
            role="tab"
            aria-label={steps[step].nodeName}
            aria-selected={step === current}
            onPress={() => step !== current && onPress(step)}
            style={styles.step}
          >
            <Image
              source={step === current ? active : normal}
              style={[styles.icon, step === current && styles.active]}
            />
          </Press>
        </Fragment>
      ))}
    </View>
  </View>
);

/**
 * `active` comes after `icon` in the style list, so its height replaces p72. The box of `step` has
 * a fixed height, so the row does not jump when the choice moves.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: PreDimens.p24, backgroundColor: '#FFA940' },
  promise: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p10 },
  text: { fontSize: PreDimens.p30, color: 'white' },
  wordMark: { width: PreDimens.p136, height: PreDimens.p36 },
  count: { fontSize: PreDimens.p44, fontWeight: 'bold', color: 'white' },
  steps: { flexDirection: 'row', alignItems: 'center' },
  step: { width: PreDimens.p100, height: PreDimens.p120, alignItems: 'center', justifyContent: 'center' },
  icon: { width: PreDimens.p72, height: PreDimens.p72 },
  active: { height: PreDimens.p88 },
  next: { width: PreDimens.p12, height: PreDimens.p16 },
});
