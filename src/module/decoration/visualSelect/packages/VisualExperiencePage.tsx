/*
 * Runs the shared stage in its experience mode and covers it with a guide until the user has
 * dismissed that once. The guide needs nothing from the page: it combines a flag from the cache
 * with the state of the visual model to decide whether to appear. It is rendered after the stage
 * and therefore lies on top of it.
 */
import { CacheUtil, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ClearSides } from '@/component/page/ClearSides';
import { useVisual } from '../model/visualSelectModel';
import { PillButton } from '../stage/PillButton';
import type { VisualSelectParams } from '../stage/Stage';
import { trackedStage, VisualStage } from '../stage/VisualStage';
import * as Images from '../VisualSelectImages';

/**
 * Cache key of the dismissal. Under a changed key the guide appears again for those who have
 * already dismissed it.
 */
const guideKey = 'VisualExperienceGuide';

/** How high a window has room for all pictures on the left above the button. */
const usualHeight = 375;

/**
 * The heights also serve as React keys in the guide, so they must differ from each other.
 */
const leftPictures = [
  { source: Images.decoration_guide_solution, width: 383, height: 58 },
  { source: Images.decotation_guide_category, width: 452, height: 162 },
  { source: Images.decoration_guide_add, width: 397, height: 42 },
];

function Guide() {
  // Shrinks the pictures in low windows but never enlarges them: a height of 320 gives 0.85, so
  // the first picture becomes about 327 by 49.
  const scale = Math.min(1, useWindowDimensions().height / usualHeight);
  // Hidden until the cache has answered, or the guide would flash up for users who have dismissed
  // it.
  const [showGuide, setShowGuide] = useState(false);
  // The void makes the effect return undefined, since React would take any other result for a
  // cleanup function.
  useEffect(() => void CacheUtil.read(guideKey, (wasSeen) => setShowGuide(!wasSeen)), []);
  // It explains the controls, and would cover the way to try again.
  const isReady = useVisual(({ failure, spaceDesignList }) => !failure && spaceDesignList.length > 0);
  // Must stay below the hooks, which have to run in every render. If the stage isn't ready yet,
  // showGuide keeps its value and the guide appears as soon as the spaces are there.
  if (!showGuide || !isReady) return null;
  // The flag is saved on this press alone, so a user who leaves with the guide still open sees it
  // next time.
  const dismiss = () => {
    CacheUtil.save(guideKey, true);
    setShowGuide(false);
  };
  return (
    // Each picture lies over the control that it explains.
    <View style={[StyleSheet.absoluteFill, styles.guide]}>
      <ClearSides>
        <View style={styles.left}>
          {leftPictures.map(({ source, width, height }) => (
            <Image key={height} source={source} style={{ width: width * scale, height: height * scale }} />
          ))}
        </View>
        <Image source={Images.decoration_guide_render} style={styles.render} />
        <Image source={Images.decoration_guide_save} style={styles.save} />
        <PillButton label="我知道了" style={styles.button} onPress={dismiss} />
      </ClearSides>
    </View>
  );
}

/** The visual selection of a home that is put together from packages. */
const VisualExperiencePage = (props: ScreenProps<VisualSelectParams>) => (
  <View style={styles.page}>
    <VisualStage {...props} isExperiencePage />
    <Guide />
  </View>
);

export default trackedStage(VisualExperiencePage);

/**
 * The button is centred by left 50% and a margin of minus half its width, so 164 and -82 belong
 * together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  guide: { backgroundColor: 'rgba(0,0,0,0.8)' },
  left: { marginTop: 50, marginLeft: 8 },
  render: { position: 'absolute', right: 26, bottom: 10, width: 169, height: 82 },
  save: { position: 'absolute', top: 13, right: 30, width: 169, height: 77 },
  button: { position: 'absolute', left: '50%', bottom: 20, width: 164, marginLeft: -82 },
});
