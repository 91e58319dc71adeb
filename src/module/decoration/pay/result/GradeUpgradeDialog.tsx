/*
 * Draws a dialog with one picture for the customer's grade over a slowly turning background. It
 * holds no visibility state: the parent passes `showDialog` and must change it when called back.
 * Pressing the picture calls `handleBtn`, while the close button and the back action both go to
 * `closeVipDialog`.
 */
import { nativeDriver } from '@kelvra/platform';
import { DialogWindow, Press } from 'dovra-design/core';
import { PreDimens, PreStyles } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import { staticPicture } from '../../info/staticPicture';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';

interface Props {
  showDialog: boolean;
  rightsLevel?: number;
  closeVipDialog(): void;
  handleBtn(): void;
}

/**
 * The index is the rights level: 0, 1 and 2 have their file here, and a level beyond the list,
 * such as 3, falls back to the zuanshi picture.
 */
const gradeFiles = ['rights_modal_putong.png', 'rights_modal_huangjin.png', 'rights_modal_bojin.png'];

const resized = (file: string, width: number) => ({
  uri: `${staticPicture(file)}?x-oss-process=image/resize,w_${width}`,
});

function Rays() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Linear easing and equal pictures at 0 and 360 degrees hide the seam between two rounds. At
    // 180 seconds a round, that is 2 degrees a second. As the loop never ends, `isInteraction:
    // false` keeps it from holding up work that waits for interactions to finish.
    const run = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 180_000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: nativeDriver,
      }),
    );
    run.start();
    return () => run.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.backdrop}>
      <Animated.Image
        source={resized('rights_anim_bg_img.png', 709)}
        style={[styles.rays, { transform: [{ rotate }] }]}
      />
    </View>
  );
}

export function GradeUpgradeDialog({ showDialog, rightsLevel = 1, closeVipDialog, handleBtn }: Props) {
  // Level 0 gives the putong file at width 724, level 2 the bojin file at 732. The default of 1
  // applies only when the level is undefined.
  const picture = resized(
    gradeFiles[rightsLevel] ?? 'rights_modal_zuanshi.png',
    rightsLevel === 0 ? 724 : 732,
  );
  return (
    <DialogWindow visible={showDialog} shade="rgba(0,0,0,0.8)" onBack={closeVipDialog} label="会员升级">
      <Rays />
      <View>
        <Press aria-label="查看我的权益" onPress={handleBtn}>
          <Image source={picture} resizeMode="contain" style={styles.grade} />
        </Press>
        <Press aria-label="关闭" hitSlop={10} onPress={closeVipDialog} style={styles.close}>
          <Image source={DecorationHomeImages.rights_modal_close} style={styles.closeIcon} />
        </Press>
      </View>
    </DialogWindow>
  );
}

const { fill_height, fill_width, p48, p100, p620 } = PreDimens;

const styles = StyleSheet.create({
  backdrop: {
    ...PreStyles.center,
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  rays: { width: fill_height, height: fill_height },
  grade: { width: fill_width - p100, height: p620 },
  close: { position: 'absolute', top: 0, right: 0 },
  closeIcon: { width: p48, height: p48 },
});
