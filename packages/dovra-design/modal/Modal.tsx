/*
 * Provides two dialogs on top of the same window component: one with a title, text and buttons,
 * and a bare one for the caller's own children. Both are controlled from outside: a tap on the
 * shade, the back key or the close mark calls `close`, and the dialog goes only when the caller
 * clears `visible`. The only state kept here is the text of the inline toast and its timers, which
 * a parent reaches through the ref.
 */
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { DialogBox, type DialogBoxProps, type DialogLook } from '../core/overlay/DialogBox';
import { DialogWindow } from '../core/overlay/DialogWindow';
import { Notice } from '../core/overlay/Notice';
import { PageInFront } from '../core/PageInFront';
import { Press } from '../core/Press';
import { Colors } from '../resources/Colors';
import { Dimens } from '../resources/Dimens';
import { Icon } from '../resources/Icon';

interface WindowProps {
  visible?: boolean;
  windowColor?: string;
  /**
   * Whether a tap on the shade calls `close`: off by default in `Alert`, on in `Basic`, where
   * switching it off also removes the shade's colour.
   */
  maskClosable?: boolean;
  androidBackClosable?: boolean;
  /** Called to close the dialog; the caller then clears `visible`. */
  close?: () => void;
}

export interface AlertProps extends WindowProps, Omit<DialogBoxProps, 'look' | 'style' | 'children'> {
  /** "modal" covers the window, "view" fills the parent; any other value renders nothing. */
  type?: string;
  closable?: boolean;
  ref?: Ref<Alert>;
}

export interface Alert {
  /** Shows a toast over the dialog. */
  showToast(msg: string): void;
}

const toastTime = 1500;

/**
 * The default `close`: a request to close then only writes a log line, and the dialog stays, since
 * `visible` belongs to the caller.
 */
const reportMissingClose = () => console.log('必须实现这个方法');

const look = (closable: boolean): DialogLook => ({
  width: Dimens.p570,
  titleHeight: Dimens.p90,
  titleLine: { width: Dimens.p490, color: Colors.Thin },
  // The close mark is positioned absolutely and takes no room of its own, so a closable dialog
  // without a title starts its body at p72 instead of p40.
  body: ({ hasTitle, hasText }) => ({
    paddingTop: hasTitle ? Dimens.p20 : closable ? Dimens.p72 : Dimens.p40,
    paddingBottom: Dimens.p40,
    paddingHorizontal: hasText ? Dimens.p40 : 0,
  }),
  buttonHeight: () => Dimens.p88,
  // The first button is the main one, whatever the count; the rest share the grey look. Disabling
  // changes the background only, not the label's colour.
  button: ({ index, disabled }) =>
    index === 0
      ? { box: { backgroundColor: disabled ? '#F8C89D' : Colors.Orange }, label: { color: 'white' } }
      : { box: { backgroundColor: disabled ? '#F6F6F5' : Colors.GreyGold }, label: { color: Colors.Gold } },
  pressedOpacity: 0.9,
});

function Alert({
  visible,
  type = 'modal',
  title,
  contain,
  bottom = [{ title: '确定', onPress: () => console.log('点击按钮') }],
  closable = false,
  maskClosable = false,
  windowColor = 'rgba(0,0,0,0.8)',
  androidBackClosable = true,
  close = reportMissingClose,
  ref,
}: AlertProps) {
  // The dialog stays mounted while another page covers its own.
  const isInFront = useContext(PageInFront);
  const [toastMsg, setToastMsg] = useState('');
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  // Pending timers are cleared on unmount, so that none sets state afterwards. Timers that have
  // already fired stay in the array, and clearing those does nothing.
  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  useImperativeHandle(
    ref,
    () => ({
      showToast(msg) {
        setToastMsg(msg);
        // A new toast does not stop the timer of the one before. With toasts at 0 and 1000 ms, the
        // first timer empties the shared text at 1500 ms, which ends both.
        timers.current.push(setTimeout(() => setToastMsg(''), toastTime));
      },
    }),
    [],
  );
  // These returns have to stay below the hooks, which React needs to run in the same order on each
  // render, even when `type` or `visible` changes.
  if (type !== 'modal' && type !== 'view') return null;
  if (type === 'view' && !visible) return <View />;
  return (
    <DialogWindow
      visible={visible}
      place={type}
      animation="fade"
      shade={windowColor}
      onShadePress={maskClosable ? close : undefined}
      onBack={androidBackClosable ? close : undefined}
      label={title}
    >
      {isInFront && <StatusBar barStyle="light-content" backgroundColor="#000000" />}
      <DialogBox look={look(closable)} title={title} contain={contain} bottom={bottom}>
        {closable ? (
          <Press aria-label="关闭" onPress={close} style={styles.closeMark}>
            <Icon name="tinyclose" size={Dimens.p32} color={Colors.Dark} />
          </Press>
        ) : null}
      </DialogBox>
      {toastMsg ? (
        <View style={[StyleSheet.absoluteFill, styles.toastLayer]}>
          <Notice text={toastMsg} style={styles.toast} />
        </View>
      ) : null}
    </DialogWindow>
  );
}

/** A bare window that shows its children, with or without a dimmed background that closes it. */
function Basic({
  visible,
  windowColor = 'rgba(0,0,0,0.8)',
  maskClosable = true,
  androidBackClosable = true,
  close = reportMissingClose,
  children,
}: WindowProps & { children?: ReactNode }) {
  // Decides here only whether the status bar is restyled; `visible` goes to the window unchanged.
  const isInFront = useContext(PageInFront);
  return (
    <DialogWindow
      visible={visible}
      animation="fade"
      shade={maskClosable ? windowColor : undefined}
      onShadePress={maskClosable ? close : undefined}
      onBack={androidBackClosable ? close : undefined}
      style={styles.lifted}
    >
      {isInFront && <StatusBar barStyle="light-content" backgroundColor="#000000" />}
      {children}
    </DialogWindow>
  );
}

export const Modal = { Alert, Basic };

const styles = StyleSheet.create({
  closeMark: { position: 'absolute', top: 0, right: 0, padding: Dimens.p20 },
  toastLayer: { alignItems: 'center', paddingTop: 100, pointerEvents: 'none' },
  toast: { borderRadius: 8, opacity: 0.7, maxWidth: '50%' },
  lifted: { paddingBottom: 50 },
});
