import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { iknow } from './GuideImages';
import { stepsOf } from './guideSteps';

interface FirstUseGuideProps {
  guideType: number;
  /** Asks the screen to show or hide its space section, into which a step points. */
  showSpace?(isShown: boolean): void;
}

const cacheKeys: Record<number, string | undefined> = {
  1: 'guideSolutionList',
  2: 'guideSolutionDetail',
  3: 'guideHardList',
  4: 'guideHardListEdit',
};

/** Coach marks that cover a screen until they have been dismissed once. Render it as the screen's last child. */
export function FirstUseGuide({ guideType, showSpace }: FirstUseGuideProps) {
  const cacheKey = cacheKeys[guideType];
  // Nothing shows before the flag is read, so a dismissed guide never flashes.
  const [unseenKey, setUnseenKey] = useState<string>();
  const [subStep, setSubStep] = useState(0);

  useEffect(() => {
    if (!cacheKey) return;
    let isCurrent = true;
    CacheStorage.get(cacheKey)
      .catch(() => null)
      .then((hasShow) => isCurrent && setUnseenKey(hasShow ? undefined : cacheKey));
    return () => {
      isCurrent = false;
    };
  }, [cacheKey]);

  if (!cacheKey || unseenKey !== cacheKey) return null;
  const steps = stepsOf(guideType);
  const { pictures, texts, buttonBottom, showsSpace } = steps[subStep] ?? steps[0];

  const acknowledge = () => {
    if (showsSpace !== undefined) showSpace?.(showsSpace);
    if (subStep + 1 < steps.length) return setSubStep(subStep + 1);
    CacheStorage.save(cacheKey, true, null);
    setUnseenKey(undefined);
  };

  return (
    <View role="dialog" style={[StyleSheet.absoluteFill, styles.layer]}>
      {pictures.map(([source, width, height, place]) => (
        <Image
          key={JSON.stringify(place)}
          source={source}
          style={[styles.picture, { width, height }, place]}
        />
      ))}
      {texts.map(([place, ...parts]) => (
        <Text key={parts[0]} style={[styles.text, place]}>
          {parts.map((part, index) => (
            <Text key={part} style={index % 2 === 1 && styles.highlight}>
              {part}
            </Text>
          ))}
        </Text>
      ))}
      <Press aria-label="我知道了" onPress={acknowledge} style={[styles.button, { bottom: buttonBottom }]}>
        <Image source={iknow} style={styles.buttonPicture} />
      </Press>
    </View>
  );
}

FirstUseGuide.guide_solution_list = 1;
FirstUseGuide.guide_solution_detail = 2;
FirstUseGuide.guide_hard_list = 3;
FirstUseGuide.guide_hard_list_edit = 4;

const styles = StyleSheet.create({
  layer: { zIndex: 120, backgroundColor: 'rgba(0,0,0,0.8)' },
  picture: { position: 'absolute' },
  text: {
    position: 'absolute',
    left: PreDimens.p80,
    width: PreDimens.fill_width - PreDimens.p160,
    fontSize: PreDimens.p34,
    lineHeight: 24,
    color: PreColors.white,
  },
  highlight: { color: PreColors.Orange.orange_2 },
  button: { position: 'absolute', alignSelf: 'center' },
  buttonPicture: { width: PreDimens.p200, height: PreDimens.p72 },
});
