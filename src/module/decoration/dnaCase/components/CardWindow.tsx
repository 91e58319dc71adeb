import { DialogWindow } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { type ReactNode, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import * as DnaCaseImages from '../DnaCaseImages';

interface CardWindowProps {
  label: string;
  header?: ReactNode;
  footer?: ReactNode;
  shade?: string;
  onClose(): void;
  children?: ReactNode;
}

export const CloseMark = ({ onPress }: { onPress(): void }) => (
  <PreTouchLayout
    aria-label="关闭"
    onPress={onPress}
    underlayColor={PreColors.transparent}
    style={styles.close}
  >
    <Image source={DnaCaseImages.furniture_close} style={styles.closeMark} />
  </PreTouchLayout>
);

/** A tall card over the page, with a body that scrolls. */
export function CardWindow({ label, header, footer, shade, onClose, children }: CardWindowProps) {
  const body = useRef<ScrollView>(null);
  // The dialog's content unmounts while a page opened from it is in front.
  const offset = useRef(0);
  return (
    <DialogWindow visible label={label} shade={shade} onBack={onClose} style={styles.window}>
      <View style={styles.card}>
        <View style={styles.header}>{header}</View>
        <ScrollView
          ref={body}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
          onContentSizeChange={() => body.current?.scrollTo({ y: offset.current, animated: false })}
          contentContainerStyle={styles.body}
        >
          {children}
        </ScrollView>
        {footer}
        <CloseMark onPress={onClose} />
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end', paddingBottom: PreDimens.p60 },
  card: {
    width: PreDimens.fill_width - PreDimens.p120,
    height: PreDimens.fill_height - PreDimens.p260,
    borderRadius: PreDimens.p24,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.96)',
  },
  header: { ...PreStyles.center, height: PreDimens.p100 },
  body: { paddingHorizontal: PreDimens.p40, paddingBottom: PreDimens.p48 },
  close: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p30 },
  closeMark: { width: PreDimens.p40, height: PreDimens.p40 },
});
