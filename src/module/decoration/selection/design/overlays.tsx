/*
 * Two overlays for the choice page: a floor plan that slides in over the content, and a floating
 * entry to the comparison. The page decides when the plan is shown, while the panel itself stays
 * mounted until its way out has ended. The entry remembers in the persistent cache whether its
 * hint is still needed.
 */
import { nativeDriver } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PersistentUtils, PreColors, PreDimens } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';

interface FloorPlanProps {
  isShown: boolean;
  picture?: string;
  onOpen(): void;
  onClose(): void;
}

/** Slides down from under the tabs. */
export function FloorPlanPanel({ isShown, picture, onOpen, onClose }: FloorPlanProps) {
  // Made in the initialiser so that one value lasts through all renders and a running slide isn't
  // reset.
  const [translateY] = useState(() => new Animated.Value(0));
  const [isPresent, setIsPresent] = useState(isShown);
  // Set while rendering, so the panel is there in the same pass in which it is to be shown; the
  // condition keeps this from looping.
  if (isShown && !isPresent) setIsPresent(true);
  useEffect(() => {
    // Marks the latest run. An animation that is interrupted calls back as well: closed and
    // reopened within the 300 ms, the older run would otherwise mark the panel absent while it
    // slides in.
    let isCurrent = true;
    // A panel that starts hidden makes this move unseen, which puts it in place above for its
    // first slide down.
    const toValue = isShown ? 0 : -PreDimens.p500;
    Animated.timing(translateY, { toValue, duration: 300, useNativeDriver: nativeDriver }).start(
      () => isCurrent && setIsPresent(isShown),
    );
    return () => {
      isCurrent = false;
    };
  }, [isShown, translateY]);
  if (!isPresent) return null;

  return (
    <View style={StyleSheet.absoluteFill}>
      <Press aria-label="收起户型图" onPress={onClose} style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>
        <Press aria-label="查看户型图" onPress={onOpen}>
          <ImageView
            uri={picture}
            defaultImage={DecorateImages.default_img}
            resizeMode="contain"
            style={styles.plan}
          />
        </Press>
      </Animated.View>
    </View>
  );
}

/**
 * Renaming the key would bring the hint back for everyone who has opened the comparison.
 */
const compareEntryKey = 'cacheCompareEntry';

/** Its hint shows until the comparison has been opened once. */
export function CompareEntry({ onPress }: { onPress(): void }) {
  // Hidden until the cache has answered, so the hint doesn't flash for those who know it.
  const [airBubblesVisible, setAirBubblesVisible] = useState(false);
  // `void` keeps the effect from returning a value, which React would take for a cleanup function.
  useEffect(
    () => void PersistentUtils.loadCache(compareEntryKey, (isKnown) => setAirBubblesVisible(!isKnown)),
    [],
  );
  const open = () => {
    setAirBubblesVisible(false);
    PersistentUtils.saveCache(compareEntryKey, true);
    onPress();
  };
  // With `box-none` the row itself takes no touches, so the list beneath can be used beside the
  // pill.
  return (
    <View pointerEvents="box-none" style={styles.entry}>
      <Press guard={1500} onPress={open} style={styles.pill}>
        <Text style={Texts.txtColorWhite1Size14}>方案对比</Text>
      </Press>
      {airBubblesVisible && (
        <Text style={[Texts.txtColorOrange1Size12, styles.bubble]}>拿不定主意？比比看</Text>
      )}
    </View>
  );
}

const { p8, p12, p16, p24, p30 } = PreDimens;

const styles = StyleSheet.create({
  panel: { borderBottomWidth: 1, borderBottomColor: PreColors.line },
  plan: { width: PreDimens.fill_width, height: PreDimens.p480, backgroundColor: PreColors.white },
  entry: {
    position: 'absolute',
    left: p30,
    bottom: p30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: p12,
  },
  pill: {
    paddingHorizontal: p24,
    paddingVertical: p16,
    borderRadius: PreDimens.p40,
    backgroundColor: PreColors.greyishBrown,
  },
  bubble: {
    paddingHorizontal: p16,
    paddingVertical: p8,
    borderRadius: p12,
    overflow: 'hidden',
    backgroundColor: PreColors.Orange.orange_12,
  },
});
