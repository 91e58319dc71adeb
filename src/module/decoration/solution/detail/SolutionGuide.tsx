import { textStore } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { log } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { SolutionType } from '../../decorate/DecorateConst';
import { DecorateImages } from '../../res/DecorateImages';
import { ON_SALE, SubStatus } from '../signing/barLayout';
import { useSolution } from '../solutionStore';
import { shownSolution } from './SolutionScreen';

const key = 'HAS_SHOW_SOLUTION_GUIDE';

/** Explains the page and its bar once. A solution that is off sale has no bar. */
export function SolutionGuide() {
  const [hasShowSolutionGuide, setHasShown] = useState(true);
  const isDue = useSolution(
    (state) =>
      shownSolution(state)?.solutionStatus === ON_SALE &&
      state.dataType === SolutionType.solution &&
      state.productData.length > 0 &&
      state.orderSubStatus !== SubStatus.signed,
  );
  useEffect(() => void textStore.getItem(key).then((flag) => setHasShown(!!flag), log), []);
  if (hasShowSolutionGuide || !isDue) return null;

  const closeGuide = () => {
    setHasShown(true);
    textStore.setItem(key, 'true').catch(log);
  };
  return (
    <Press aria-label="知道了" onPress={closeGuide} style={styles.cover}>
      <Image source={DecorateImages.guide} resizeMode="contain" style={styles.picture} />
    </Press>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.82)' },
  picture: { width: '100%', height: '100%' },
});
