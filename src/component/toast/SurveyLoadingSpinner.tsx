/*
 * Lays a pressable layer with a turning picture over its parent. It has no timer and no visible
 * flag, so it stays until the owner stops rendering it.
 */
import { Dimens } from 'dovra-design';
import { BusyPicture, Press, useTurning } from 'dovra-design/core';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers the page while it is busy; the owner decides what a tap does. */
export function SurveyLoadingSpinner({ onPress }: { onPress?: () => void }) {
  const turning = useTurning(0, 800);
  // The arrow has no braces, so React receives the result of `start` as the effect's cleanup.
  useEffect(() => turning.start(), [turning]);
  return (
    <Press aria-label="加载中" onPress={onPress} style={[StyleSheet.absoluteFill, styles.center]}>
      <View style={[styles.center, styles.box]}>
        <BusyPicture size={Dimens.p64} turning={turning} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center', zIndex: 100 },
  box: {
    width: Dimens.p140,
    height: Dimens.p140,
    borderRadius: Dimens.p16,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
});
