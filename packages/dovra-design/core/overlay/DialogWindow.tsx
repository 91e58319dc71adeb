import { nativeDriver } from '@kelvra/platform';
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Animated, type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AboveKeyboard } from '../AboveKeyboard';
import { PageInFront } from '../PageInFront';
import { Press } from '../Press';
import { PressShield } from '../PressShield';
import { useBackKey } from '../useBackKey';
import { InDialogLayer } from './DialogLayer';
import { useDialogFocus } from './useDialogFocus';

export interface DialogWindowProps {
  visible?: boolean;
  /** Still visible, but fading out. */
  isClosing?: boolean;
  /** 'modal' covers the whole page and takes the back button; 'view' covers the parent view only. */
  place?: 'modal' | 'view';
  animation?: 'none' | 'fade';
  shade?: ColorValue;
  onShadePress?: () => void;
  /** The back button; without a handler the dialog stays. */
  onBack?: () => void;
  /** The dialog's accessibility label. */
  label?: string;
  /** Style of the container around the box; centres it by default. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface DialogContentProps
  extends Pick<DialogWindowProps, 'shade' | 'onShadePress' | 'style' | 'children'> {
  /** A dialog within the page rises with it. */
  rises: boolean;
  isFading: boolean;
}

/** A component of its own, so that the many dialogs of a page cost nothing until they open. */
const DialogContent = ({ rises, isFading, shade, onShadePress, style, children }: DialogContentProps) => (
  <AboveKeyboard isNeeded={rises} style={[styles.window, style]}>
    <Press
      role="none"
      accessible={false}
      tabIndex={-1}
      onPress={onShadePress}
      style={[StyleSheet.absoluteFill, styles.shade, { backgroundColor: shade }]}
    />
    {children}
    {/* A dialog stays mounted while it fades out, where a double tap would press its button again. */}
    {isFading && <PressShield />}
  </AboveKeyboard>
);

const fadeTime = 250;

interface SurfaceProps extends Pick<DialogWindowProps, 'onBack' | 'label' | 'children'> {
  /** Until it has closed, and while no page covers it, a dialog takes the back button. */
  takesBack: boolean;
  isOpen: boolean;
  isVisible: boolean;
  fades: boolean;
  onFadedOut(): void;
}

function Surface(props: SurfaceProps) {
  const { takesBack, isOpen, isVisible, fades, label, children } = props;
  const newest = useRef(props);
  newest.current = props;
  const goBack = () => newest.current.onBack?.();
  useBackKey(takesBack, goBack);

  const view = useRef<View>(null);
  useDialogFocus(view, isOpen, goBack);

  const [opacity] = useState(() => new Animated.Value(fades ? 0 : 1));
  useEffect(() => {
    if (!newest.current.fades) return;
    let isCurrent = true;
    const run = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: fadeTime,
      useNativeDriver: nativeDriver,
    });
    run.start(() => {
      if (isCurrent && !isVisible) newest.current.onFadedOut();
    });
    return () => {
      isCurrent = false;
      run.stop();
    };
  }, [isVisible, opacity]);
  return (
    <Animated.View
      ref={view}
      role="dialog"
      aria-modal
      aria-label={label}
      style={[StyleSheet.absoluteFill, { opacity }]}
    >
      {children}
    </Animated.View>
  );
}

/** The dimmed backdrop of every dialog. It never closes itself: the caller clears `visible`. */
export function DialogWindow({
  visible = false,
  isClosing = false,
  place = 'modal',
  animation = 'none',
  shade,
  onShadePress,
  onBack,
  label,
  style,
  children,
}: DialogWindowProps) {
  const isInFront = useContext(PageInFront);
  const fades = animation === 'fade';
  const [isPresent, setIsPresent] = useState(visible && isInFront);
  // One that another page covers keeps what it holds, and one that would open there waits.
  if (visible && isInFront && !isPresent) setIsPresent(true);
  if (!visible && isPresent && !(fades && isInFront)) setIsPresent(false);

  const isShown = place === 'view' ? visible : isPresent;
  if (!isShown) return null;
  const isOpen = visible && !isClosing && isInFront;
  const content = (
    <DialogContent
      rises={isInFront && place === 'modal'}
      isFading={isClosing || !visible}
      shade={shade}
      onShadePress={onShadePress}
      style={style}
    >
      {children}
    </DialogContent>
  );
  if (place === 'view') {
    return (
      <View role="dialog" aria-label={label} style={[StyleSheet.absoluteFill, styles.layer]}>
        {content}
      </View>
    );
  }
  return (
    <InDialogLayer isOpen={isOpen} isHidden={!isInFront}>
      <Surface
        takesBack={visible && isInFront}
        isOpen={isOpen}
        isVisible={visible}
        fades={fades}
        onFadedOut={() => setIsPresent(false)}
        onBack={onBack}
        label={label}
      >
        {content}
      </Surface>
    </InDialogLayer>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shade: { cursor: 'auto' },
  layer: { zIndex: 1000 },
});
