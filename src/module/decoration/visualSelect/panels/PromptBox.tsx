/*
 * Draws dialogs inside the page: one component gives the dimmed cover and the white box, the other
 * fills that box with a text and a row of buttons. Neither knows whether it should be visible. The
 * caller shows a dialog by rendering it and must stop rendering it in its handlers, since no press
 * closes it by itself.
 */
import { PreColors } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Prompt } from '../types';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';

interface DialogLayerProps {
  title?: string;
  /**
   * Applied after the box's own style, so it can override that; the width of the dialog is set
   * this way.
   */
  style: StyleProp<ViewStyle>;
  /**
   * Colour of the cover. The default also applies when undefined is passed on, as the prompt does
   * if it was given no mask.
   */
  mask?: string;
  /**
   * Without it there is no close button. Pressing the cover does nothing in either case.
   */
  onClose?(): void;
  children: ReactNode;
}

/** A white dialog over the page. The kit's dialogs keep the sizes of the upright screen. */
export const DialogLayer = ({
  title,
  style,
  mask = visualColors.mask,
  onClose,
  children,
}: DialogLayerProps) => (
  <View style={[StyleSheet.absoluteFill, styles.mask, { backgroundColor: mask }]}>
    <View role="dialog" style={[styles.dialog, style]}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {children}
      {onClose && (
        <DebouncedTouchable aria-label="关闭" style={styles.close} onPress={onClose}>
          <Image source={Images.close} style={styles.closeIcon} />
        </DebouncedTouchable>
      )}
    </View>
  </View>
);

/**
 * Visibility is left out because rendering the box already means showing it. The plain colour is
 * the background of the buttons that aren't active.
 */
type PromptBoxProps = Omit<Prompt, 'visible'> & { mask?: string; plainColor?: string };

/**
 * Passes no close handler, so a prompt can be answered only through its actions. Labels serve as
 * React keys and must differ within one prompt. An active action gets white text on the accent
 * colour, the others accent text on the plain colour.
 */
export const PromptBox = ({
  title,
  subTitle,
  actions,
  mask,
  plainColor = PreColors.white,
}: PromptBoxProps) => (
  <DialogLayer title={title} mask={mask} style={styles.prompt}>
    <View style={styles.body}>
      <Text style={styles.text}>{subTitle}</Text>
    </View>
    <View style={styles.buttons}>
      {actions.map(({ label, active, action }) => (
        <DebouncedTouchable
          key={label}
          style={[styles.button, { backgroundColor: active ? visualColors.accent : plainColor }]}
          onPress={action}
        >
          <Text style={[styles.label, { color: active ? PreColors.white : visualColors.accent }]}>
            {label}
          </Text>
        </DebouncedTouchable>
      ))}
    </View>
  </DialogLayer>
);

/**
 * Hidden overflow clips the coloured buttons to the round corners of the box. Title, body and
 * buttons need at least 44 + 70 + 44 = 158 plus the hairlines, close to the minimum of 159; a
 * longer text makes the body grow. The buttons share the width equally, so two get about 142 each.
 */
const styles = StyleSheet.create({
  mask: { alignItems: 'center', justifyContent: 'center' },
  dialog: { maxWidth: '96%', overflow: 'hidden', borderRadius: 16, backgroundColor: PreColors.white },
  title: {
    fontSize: 17,
    lineHeight: 44,
    fontWeight: 'bold',
    textAlign: 'center',
    color: PreColors.tvBlack,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.line,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: 14 },
  closeIcon: { width: 16, height: 16 },
  prompt: { width: 285, minHeight: 159 },
  body: { flexGrow: 1, minHeight: 70, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 12 },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: PreColors.tvBlack },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: PreColors.line },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 16 },
});
