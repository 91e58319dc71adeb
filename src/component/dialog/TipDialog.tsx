/*
 * Renders a notice with a heading, a scrolling body and up to two buttons, without any state of
 * its own. The props first become a heading and a button list, which DialogBox then draws with one
 * fixed look. Buttons and taps on the shade only report through callbacks, and the notice stays
 * until the caller changes showWindow.
 */
import { DialogBox, type DialogLook, DialogWindow } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

export interface TipDialogProps {
  showWindow?: boolean;
  isShowTitle?: boolean;
  title?: string;
  /** A text, or text parts such as a link inside it. */
  content?: ReactNode;
  /** A small line under the content. */
  tips?: string;
  /** The label of a single button, which wins over the pair. */
  knowText?: string;
  leftText?: string;
  rightText?: string;
  anewChoice?: () => void;
  /** "close": by a button; "disappear": by a tap outside, if `disappear` allows it. */
  close?: (reason: 'close' | 'disappear') => void;
  disappear?: boolean;
  children?: ReactNode;
}

const { fill_width, p180, p260 } = PreDimens;
const { orange_4, orange_11 } = PreColors.Orange;

/**
 * The guard counts milliseconds: a second press of the same button within 1500 is dropped, so a
 * double tap reports once. The other button still answers.
 */
const look: DialogLook = {
  width: fill_width - p180,
  titleLine: { width: fill_width - p260, color: PreColors.Grey.grey_18 },
  body: ({ hasTitle }) => ({
    paddingTop: hasTitle ? PreDimens.p30 : PreDimens.p40,
    paddingBottom: hasTitle ? PreDimens.p30 : PreDimens.p40,
  }),
  buttonHeight: () => PreDimens.p90,
  // The colour goes by place: a single acknowledge button has index 0 and so looks like the left
  // button of a pair.
  button: ({ index }) =>
    index === 0
      ? { box: { backgroundColor: orange_4 }, label: { color: PreColors.white } }
      : { box: { backgroundColor: orange_11 }, label: { color: PreColors.brown.brown1 } },
  pressedOpacity: 0.8,
  guard: 1500,
};

/** A notice over the dimmed page; its caller hides it. */
export function TipDialog({
  showWindow,
  isShowTitle = true,
  title,
  content,
  tips,
  knowText,
  leftText,
  rightText,
  anewChoice,
  close,
  disappear,
  children,
}: TipDialogProps) {
  // An empty title gets the default heading too, because `||` replaces '' as well as undefined.
  // With isShowTitle false, the window loses its label along with the title.
  const heading = isShowTitle ? title || '温馨提示' : undefined;
  const closeByButton = () => close?.('close');
  // Both texts are needed: leftText "是" alone leads to an empty list and a notice without buttons.
  const pair = leftText && rightText;
  // In a pair only the right button reports "close"; the left one calls anewChoice and leaves the
  // hiding to the caller.
  const buttons = knowText
    ? [{ title: knowText, onPress: closeByButton }]
    : pair
      ? [
          { title: leftText, onPress: anewChoice },
          { title: rightText, onPress: closeByButton },
        ]
      : [];
  return (
    <DialogWindow
      visible={showWindow}
      shade="rgba(0,0,0,0.4)"
      onShadePress={disappear ? () => close?.('disappear') : undefined}
      label={heading}
    >
      <DialogBox
        look={look}
        title={heading}
        bottom={buttons}
        contain={
          <ScrollView style={styles.scroll}>
            {content ? <Text style={styles.content}>{content}</Text> : null}
            {children ? <View style={styles.children}>{children}</View> : null}
            {tips ? <Text style={styles.tips}>{tips}</Text> : null}
          </ScrollView>
        }
      />
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, alignSelf: 'stretch' },
  content: {
    alignSelf: 'center',
    marginHorizontal: PreDimens.p40,
    fontSize: PreDimens.p28,
    lineHeight: 20,
    color: PreColors.greyishBrown,
  },
  children: { alignSelf: 'stretch' },
  tips: {
    alignSelf: 'center',
    marginTop: PreDimens.p16,
    marginHorizontal: PreDimens.p40,
    fontSize: PreDimens.p24,
    lineHeight: 18,
    color: PreColors.warmGrey,
  },
});
