import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ClearSides } from '@/component/page/ClearSides';
import { DebouncedTouchable } from '@/component/press';
import { staticPicture } from '../../info/staticPicture';
import { useIsExperience } from '../model/visualSelectModel';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { type ProgressState, type RenderProgress, RenderStep, renderingText } from './RenderProgress';

export function progressLines(
  { renderStep, lastCount, desc, fail, progress }: ProgressState,
  isExperience: boolean,
): string[] {
  switch (renderStep) {
    case RenderStep.queued:
      return isExperience
        ? [`排队中，当前是第${lastCount}位`, '正在为你拼命排队出图中，请耐心等待片刻...']
        : [`排队中，你排在第${lastCount}位...`];
    case RenderStep.rendering:
      return [
        `${desc || renderingText}${fail ? '失败，请你重试' : ''} (${Math.round(Math.min(100, 100 * progress))}%)`,
      ];
    case RenderStep.waiting:
      return ['正在为你努力排队中'];
    case RenderStep.failed:
      return ['出图失败，请你稍后重试'];
    case RenderStep.tooLong:
      return ['前面排队的人有点多，过会再来吧'];
  }
}

export function VisualRenderProgress({ progress }: { progress: RenderProgress }) {
  const state = useSyncExternalStore(progress.subscribe, () => progress.state);
  const isExperience = useIsExperience();
  if (!state.show) return null;
  const isRendering = state.renderStep === RenderStep.rendering;
  const tap = () => {
    if (state.fail) progress.giveUp();
    else if (isRendering && state.progress >= 1) progress.dismissProgress();
  };
  return (
    <View role="alert" style={StyleSheet.absoluteFill}>
      <Press role="none" style={styles.mask} onPress={tap}>
        <Picture
          fallback={null}
          source={{ uri: staticPicture('render_loading.gif') }}
          style={styles.animation}
        />
        {progressLines(state, isExperience).map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line's text changes with every tick
          <Text key={index} style={styles.line}>
            {line}
          </Text>
        ))}
        <Text style={styles.tip}>{state.currentTip}</Text>
      </Press>
      {!isRendering && (
        <ClearSides>
          <DebouncedTouchable time={1000} aria-label="关闭" style={styles.close} onPress={progress.giveUp}>
            <Picture
              fallback={Images.close}
              source={{ uri: staticPicture('render_close.png') }}
              style={styles.closeIcon}
            />
          </DebouncedTouchable>
        </ClearSides>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: visualColors.mask },
  animation: { width: 100, height: 100 },
  line: { marginTop: 20, fontSize: 14, color: PreColors.white },
  tip: { position: 'absolute', bottom: PreDimens.p110 - 64, height: 64, fontSize: 12, color: '#f2f2f2' },
  close: {
    position: 'absolute',
    top: 30,
    right: 30,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: 24, height: 24 },
});
