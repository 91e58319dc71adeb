import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Dimens } from '../../resources/Dimens';
import { isText } from '../isText';
import { Press } from '../Press';

interface DialogButton {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
}

/** What differs between the dialogs that hold a title, a body and a row of buttons. */
export interface DialogLook {
  width: number;
  titleHeight?: number;
  titleLine: { width: number; color: string };
  /** Space around the body; it may depend on whether a title stands above. */
  body: (parts: { hasTitle: boolean; hasText: boolean }) => ViewStyle;
  bodyText?: TextStyle;
  buttonHeight: (count: number) => number;
  button: (place: { index: number; count: number; disabled: boolean }) => {
    box: ViewStyle;
    label: TextStyle;
  };
  pressedOpacity: number;
  /** Milliseconds after a press of a button in which it drops further ones. */
  guard?: number;
}

export interface DialogBoxProps {
  look: DialogLook;
  title?: string;
  /** The body: a text, or a function that renders it. */
  contain?: ReactNode | (() => ReactNode);
  bottom?: DialogButton[];
  style?: StyleProp<ViewStyle>;
  /** Rendered on top of the box, such as a close icon. */
  children?: ReactNode;
}

/** The white box in the middle of a dialog window. A long text scrolls inside it. */
export function DialogBox({ look, title, contain, bottom, style, children }: DialogBoxProps) {
  const body = typeof contain === 'function' ? contain() : contain;
  const hasText = isText(body);
  const buttons = Array.isArray(bottom) ? bottom : [];
  const space = look.body({ hasTitle: Boolean(title), hasText });
  return (
    <View style={[styles.box, { width: look.width }, style]}>
      {title ? (
        <View style={[styles.titleArea, { minHeight: look.titleHeight }]}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <View
            style={[styles.line, { width: look.titleLine.width, backgroundColor: look.titleLine.color }]}
          />
        </View>
      ) : null}
      {hasText ? (
        <ScrollView style={styles.scroll} contentContainerStyle={[styles.body, space]}>
          <Text style={[styles.text, look.bodyText]}>{body}</Text>
        </ScrollView>
      ) : (
        <View style={[styles.body, styles.scroll, space]}>{body}</View>
      )}
      {buttons.length ? (
        <View style={[styles.row, { height: look.buttonHeight(buttons.length) }]}>
          {buttons.map(({ title: label, onPress, disabled = false }, index) => {
            const button = look.button({ index, count: buttons.length, disabled });
            return (
              <Press
                key={index}
                onPress={() => onPress?.()}
                disabled={disabled}
                guard={look.guard}
                pressedStyle={{ opacity: look.pressedOpacity }}
                style={[styles.button, button.box]}
              >
                <Text numberOfLines={1} style={[styles.label, button.label]}>
                  {label}
                </Text>
              </Press>
            );
          })}
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    marginVertical: Dimens.p80,
    borderRadius: Dimens.p12,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  titleArea: { alignItems: 'center', justifyContent: 'center', paddingVertical: Dimens.p20 },
  title: {
    paddingHorizontal: Dimens.p40,
    fontSize: Dimens.p34,
    lineHeight: Dimens.p48,
    fontFamily: 'PingFangSC-Regular',
    fontWeight: '600',
    textAlign: 'center',
    color: '#423F3D',
  },
  line: { position: 'absolute', bottom: 0, height: Dimens.p2 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: Dimens.p28, lineHeight: Dimens.p40, color: '#423F3D' },
  row: { flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: Dimens.p28 },
});
