/*
 * Shows a panel at the bottom of a dialog with one button for each share target, and runs the
 * sharing itself. A press shows a toast, tracks the click and then starts the share, whose result
 * arrives in a callback. The dialog's visible prop is constantly set, so mounting the panel is
 * what opens it.
 */
import { DialogWindow, FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, PreToast, PreTouchLayout } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { ShareUtils } from '../common/utils/ShareUtils';
import { shareTargets } from './shareTargets';

interface SharePanelProps {
  shareUrl: string;
  title?: string;
  desc?: string;
  /** The picture of the card. */
  img?: string;
  /** The page that the report of a click names. */
  pageName: string;
  /** The user went through with the sharing. */
  shareCallBack?: () => void;
  /** A tap outside the panel, or the back button; the caller then unmounts it. */
  clickShadowFun?: () => void;
}

/**
 * Matched to shareTargets by index, so both lists must keep the same order and length. The text is
 * also sent to the tracker as the label of the click, so rewording it changes what is reported.
 */
const labels = ['分享给朋友', '分享到朋友圈'];

/** Shares the props that it mounted with. */
export function SharePanel({ pageName, shareCallBack, clickShadowFun, ...content }: SharePanelProps) {
  // The rest props form a new object on each render, but useState keeps the first one, so a title
  // that changes later isn't shared. pageName and the callbacks stay outside it and follow the
  // current props.
  const [{ shareUrl, title, desc, img }] = useState(content);
  const toast = useRef<PreToast>(null);

  // The click is tracked before the share starts, so it counts even when sharing fails. After a
  // failure shareCallBack stays silent and the panel can be pressed again.
  const share = (target: number, label: string) => {
    toast.current?.show('分享中');
    FunNativeUtils.sendEventTracker(pageName, label, '');
    ShareUtils.share(target, shareUrl, { desc, title, url: img }, (isShared) => {
      if (!isShared) return;
      toast.current?.close();
      shareCallBack?.();
    });
  };

  // Only the icon is pressable; the text under it lies outside the touch area, which is why the
  // button carries the same words as its aria-label.
  return (
    <DialogWindow
      visible
      shade={PreColors.modal_transparent}
      onShadePress={clickShadowFun}
      onBack={clickShadowFun}
      label="分享"
      style={styles.window}
    >
      <FootBar style={styles.panel}>
        {shareTargets.map(({ id, icon }, index) => (
          <View key={id} style={styles.cell}>
            <PreTouchLayout
              aria-label={labels[index]}
              underlayColor={PreColors.transparent}
              onPress={() => share(id, labels[index])}
            >
              <Image source={icon} style={styles.icon} />
            </PreTouchLayout>
            <Text style={styles.label}>{labels[index]}</Text>
          </View>
        ))}
      </FootBar>
      <PreToast ref={toast} position="top" />
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end' },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p100,
    width: '100%',
    height: PreDimens.p300,
    backgroundColor: PreColors.white,
  },
  cell: { alignItems: 'center', justifyContent: 'center', width: PreDimens.p260, height: PreDimens.p230 },
  icon: { width: PreDimens.p100, height: PreDimens.p100 },
  label: { marginTop: PreDimens.p20, fontSize: PreDimens.p28, color: PreColors.tvBlack },
});
