import { Dimens } from 'dovra-design';
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { useNewest } from '@/services/bus/useNewest';
import * as QuizImages from '../QuizImages';
import { QuizBackdrop } from './QuizBackdrop';

interface QuizAnalysingViewProps {
  /** Where the bar starts, 0 to 1. */
  progress?: number;
  /** Hundreds of steps; they take a second in all. */
  progressAniDuration?: number;
  loadingEnd(): void;
}

const fullWidth = Dimens.p528 - Dimens.p70;

export function QuizAnalysingView({
  progress = 0,
  progressAniDuration = 2,
  loadingEnd,
}: QuizAnalysingViewProps) {
  const [width] = useState(() => new Animated.Value(fullWidth * progress));
  const onEnd = useNewest(loadingEnd);

  // Counts ticks instead of time, so that a busy phone gives the analysis longer too.
  useEffect(() => {
    const lastStep = 100 * progressAniDuration;
    let step = progress * lastStep;
    const timer = setInterval(() => {
      if (step < lastStep) return width.setValue((fullWidth * ++step) / lastStep);
      clearInterval(timer);
      onEnd();
    }, 10 / progressAniDuration);
    return () => clearInterval(timer);
  }, [progress, progressAniDuration, width, onEnd]);

  return (
    <QuizBackdrop lines={['系统正在分析', '您在家庭地位中的角色']}>
      <View role="progressbar" style={styles.track}>
        <Image source={QuizImages.progressBack} style={styles.back} />
        <Animated.View style={{ width }}>
          <GradientView color={['#FFC866', '#F2761B']} end={{ x: 1, y: 0 }} style={styles.bar} />
        </Animated.View>
        <Image source={QuizImages.progressSlider} style={styles.slider} />
      </View>
    </QuizBackdrop>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignItems: 'center', width: Dimens.p528, marginTop: Dimens.p60 },
  back: { position: 'absolute', width: Dimens.p528, height: Dimens.p44 },
  bar: { height: Dimens.p28, marginLeft: Dimens.p8, marginRight: -Dimens.p35, borderRadius: Dimens.p14 },
  slider: { width: Dimens.p70, height: Dimens.p70 },
});
