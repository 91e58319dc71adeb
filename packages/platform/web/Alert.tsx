/*
 * Shows a system-style alert in a browser. Each call of `alert` gets its own element and React
 * root at the end of the body, so it needs no component in the app's tree. Buttons, the backdrop
 * and the modal's close request all lead to `close`, which removes the alert and then runs one
 * callback.
 */
import { createRoot } from 'react-dom/client';
import type { AlertButton, AlertOptions } from 'react-native';
import { Pressable, StyleSheet, Text, View } from 'react-native-web';
import { Modal } from './Modal';

interface SystemAlertProps {
  title?: string;
  message?: string;
  buttons: AlertButton[];
  /**
   * Without a button it counts as a dismissal.
   */
  close: (button?: AlertButton) => void;
  isCancelable: boolean;
}

function SystemAlert({ title, message, buttons, close, isCancelable }: SystemAlertProps) {
  // Serves both the backdrop and the modal's close request; an alert that isn't cancelable ignores
  // them and stays open.
  const cancel = () => isCancelable && close();
  // Exactly two buttons share a row, each taking half, with a line between them. One button, or
  // three and more, are stacked at full width.
  const isRow = buttons.length === 2;
  return (
    <Modal transparent animationType="fade" onRequestClose={cancel} aria-label={title || message}>
      <View style={styles.window}>
        <Pressable style={StyleSheet.absoluteFill} onPress={cancel} tabIndex={-1} />
        <View style={styles.box}>
          <View style={styles.texts}>
            {title ? <Text style={styles.title}>{title}</Text> : null}
            {message ? <Text style={styles.message}>{message}</Text> : null}
          </View>
          <View style={isRow && styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                key={index}
                role="button"
                style={[styles.button, isRow && styles.half, isRow && index > 0 && styles.second]}
                onPress={() => close(button)}
              >
                <Text style={[styles.label, button.style && styles[button.style]]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/** React Native's `Alert`, which react-native-web doesn't implement. */
export const Alert = {
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) {
    const place = document.body.appendChild(document.createElement('div'));
    const root = createRoot(place);
    // The alert is gone before the callback runs, so a callback that opens another alert doesn't
    // stack it on this one. A pressed button without `onPress` doesn't fall back to `onDismiss`.
    const close = (button?: AlertButton) => {
      root.unmount();
      place.remove();
      if (button) button.onPress?.();
      else options?.onDismiss?.();
    };
    root.render(
      <SystemAlert
        title={title}
        message={message}
        buttons={buttons?.length ? buttons : [{ text: '确定' }]}
        close={close}
        isCancelable={options?.cancelable ?? false}
      />,
    );
  },
};

/**
 * `default`, `cancel` and `destructive` are looked up by a button's `style`, so their names must
 * match React Native's values.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.4)' },
  box: { width: 270, borderRadius: 14, backgroundColor: '#F9F9F9', overflow: 'hidden' },
  texts: { paddingHorizontal: 16, paddingVertical: 20, gap: 4 },
  title: { fontSize: 17, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: '#000' },
  message: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#000' },
  row: { flexDirection: 'row' },
  button: { padding: 12, borderTopWidth: 1, borderColor: '#DBDBDF', alignItems: 'center' },
  half: { flex: 1 },
  second: { borderLeftWidth: 1 },
  label: { fontSize: 17, lineHeight: 20, color: '#0067D6' },
  default: {},
  cancel: { fontWeight: '600' },
  destructive: { color: '#D70015' },
});
