import { nativeDriver } from '@kelvra/platform';
import { PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { type ReactNode, useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ConfirmPopUpWindow } from '@/component/dialog/ConfirmPopUpWindow';
import { ClearSides } from '@/component/page/ClearSides';
import { useLandscape } from '@/component/page/useLandscape';
import * as DnaModuleImages from '../DnaModuleImages';
import { DISCARD_QUESTION } from '../steps/StepPage';

/** The controls over a picture. A tap on the picture fades them out, and the next tap anywhere back in. */
export function useOverlay() {
  return useState(() => {
    const opacity = new Animated.Value(1);
    let isShown = true;
    const toggle = () => {
      isShown = !isShown;
      Animated.timing(opacity, {
        toValue: Number(isShown),
        duration: 200,
        useNativeDriver: nativeDriver,
      }).start();
    };
    /** Runs a control's handler, or only brings the controls back while they are hidden. */
    const act = (handler: () => void) => (isShown ? handler() : toggle());
    return { opacity, toggle, act };
  })[0];
}

interface IconButtonProps {
  label: string;
  icon: ImageSourcePropType;
  onPress(): void;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const ICON_BUTTON_SIZE = PreDimens.p110;

export const IconButton = ({ label, icon, onPress, size = PreDimens.p44, style }: IconButtonProps) => (
  <PreTouchLayout
    aria-label={label}
    onPress={onPress}
    underlayColor={PreColors.transparent}
    style={[styles.button, style]}
  >
    <Image source={icon} style={{ width: size, height: size }} />
  </PreTouchLayout>
);

interface LandscapeScreenProps {
  picture?: string;
  pictureOpacity?: Animated.Value;
  overlay: ReturnType<typeof useOverlay>;
  /** Shown in place of the controls. */
  panel?: ReactNode;
  isAsking?: boolean;
  onStay(): void;
  onDiscard(): void;
  children?: ReactNode;
}

export function LandscapeScreen({
  picture,
  pictureOpacity,
  overlay,
  panel,
  isAsking,
  onStay,
  onDiscard,
  children,
}: LandscapeScreenProps) {
  useLandscape();
  return (
    <View style={styles.screen}>
      <Pressable aria-label="效果图" onPress={overlay.toggle} style={styles.fill}>
        <Animated.View style={[styles.picture, { opacity: pictureOpacity }]}>
          {picture === '' ? null : (
            <PreImage uri={picture} defaultImage={DnaModuleImages.default_img} style={styles.fill} />
          )}
        </Animated.View>
      </Pressable>
      {panel ? (
        <View style={styles.panel}>
          <ClearSides>{panel}</ClearSides>
        </View>
      ) : (
        <Animated.View pointerEvents="box-none" style={[styles.fill, { opacity: overlay.opacity }]}>
          <View pointerEvents="none" style={styles.fill}>
            <Image source={DnaModuleImages.shadow} resizeMode="stretch" style={styles.fill} />
          </View>
          <ClearSides>{children}</ClearSides>
        </Animated.View>
      )}
      <ConfirmPopUpWindow
        {...DISCARD_QUESTION}
        showWindow={isAsking}
        leftClick={onStay}
        rightClick={onDiscard}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: PreColors.bg_gray2 },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  panel: { flex: 1, backgroundColor: 'rgba(0,0,0,0.75)' },
  // The screen is wider than a room's picture: crop the ceiling, since the furniture stands on the floor.
  picture: { position: 'absolute', bottom: 0, width: '100%', height: PreDimens.fill_height / 1.6 },
  button: { ...PreStyles.center, width: ICON_BUTTON_SIZE, height: ICON_BUTTON_SIZE },
});
