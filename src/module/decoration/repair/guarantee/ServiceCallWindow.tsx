import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStrings } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { FunNativeUtils } from '@/services';
import { BottomBar } from '../BottomBar';

interface ServiceCallWindowProps {
  showWindow?: boolean;
  /** The number; the hotline unless given. */
  title?: string;
  leftText: string;
  rightText: string;
  leftClick(): void;
  rightClick(): void;
}

export const ServiceCallWindow = (props: ServiceCallWindowProps) => (
  <DialogWindow
    visible={props.showWindow}
    shade={PreColors.modal_transparent}
    label="联系客服"
    onBack={props.leftClick}
  >
    <View style={styles.card}>
      <Image source={AfterSalesImages.call_title} style={styles.caption} />
      <View style={styles.number}>
        <Image source={AfterSalesImages.call_dialog} style={styles.phone} />
        <Text style={styles.digits}>{props.title || PreStrings.service_tel}</Text>
      </View>
      <View style={styles.buttons}>
        <Press onPress={props.leftClick} style={styles.button}>
          <Text style={styles.label}>{props.leftText}</Text>
        </Press>
        <View style={styles.split} />
        <Press onPress={props.rightClick} style={styles.button}>
          <Text style={[styles.label, styles.dial]}>{props.rightText}</Text>
        </Press>
      </View>
    </View>
  </DialogWindow>
);

/** A bottom bar that offers a call to the hotline. */
export function ServiceCallBar({ text }: { text: string }) {
  const [showPhoneWindow, setShowPhoneWindow] = useState(false);
  const close = () => setShowPhoneWindow(false);
  const dial = () => {
    close();
    FunNativeUtils.phone(PreStrings.service_tel);
  };
  return (
    <>
      <BottomBar icon={AfterSalesImages.call_phone} text={text} onPress={() => setShowPhoneWindow(true)} />
      <ServiceCallWindow
        showWindow={showPhoneWindow}
        leftText="取消"
        leftClick={close}
        rightText="拨打"
        rightClick={dial}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: 7, backgroundColor: PreColors.white },
  caption: { width: PreDimens.p348, height: PreDimens.p32, marginTop: PreDimens.p60 },
  number: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p16, paddingVertical: PreDimens.p44 },
  phone: { width: PreDimens.p44, height: PreDimens.p44 },
  digits: { fontSize: PreDimens.p36, color: PreColors.tvBlack },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: PreDimens.PIXEL,
    borderColor: PreColors.line,
  },
  button: {
    width: (PreDimens.fill_width - PreDimens.p200) / 2,
    height: PreDimens.p90,
    alignItems: 'center',
    justifyContent: 'center',
  },
  split: { width: PreDimens.PIXEL, height: PreDimens.p50, backgroundColor: PreColors.line },
  label: { fontSize: PreDimens.p30, color: PreColors.tvBlack },
  dial: { color: PreColors.tvOrange },
});
