import { useEffect, useRef, useState } from 'react';
import type { ModalProps } from 'react-native';
import { StyleSheet, Modal as ToolkitModal, View } from 'react-native-web';
import { takeBackPresses } from './BackHandler';

/** The window of a system alert: react-native-web's `Modal` with back button handling and native stacking. */
export function Modal({ visible = true, onDismiss, onRequestClose, children, ...props }: ModalProps) {
  // react-native-web stacks modals in mount order, so this one mounts when it opens.
  const [isPresent, setIsPresent] = useState(visible);
  if (visible && !isPresent) setIsPresent(true);

  const requestClose = useRef(onRequestClose);
  requestClose.current = onRequestClose;
  useEffect(() => {
    if (!visible) return;
    return takeBackPresses(() => requestClose.current?.({} as never));
  }, [visible]);

  if (!isPresent) return null;
  return (
    <ToolkitModal
      {...props}
      visible={visible}
      onRequestClose={onRequestClose}
      onDismiss={() => {
        setIsPresent(false);
        onDismiss?.();
      }}
    >
      {/* Takes the initial focus, so that Enter doesn't press a button by accident. */}
      <View tabIndex={0} style={styles.content}>
        {children}
      </View>
    </ToolkitModal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, outlineStyle: 'none' as 'solid' } });
