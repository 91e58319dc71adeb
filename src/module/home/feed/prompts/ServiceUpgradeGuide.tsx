import { statusBarHeight } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { DialogWindow } from 'dovra-design/core';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';
import { useHome } from '../useHome';

/** Points out the customer-service icon of the header. */
export function ServiceUpgradeGuide({ callback }: { callback(): void }) {
  const { houseInfoAndMessageHeight } = useHome('houseInfoAndMessageHeight');
  const iconCentre = (houseInfoAndMessageHeight + statusBarHeight()) / 2;
  return (
    <DialogWindow
      visible
      shade="rgba(0,0,0,0.8)"
      onBack={callback}
      label="客服系统全新升级"
      style={styles.window}
    >
      <Pressable
        role="button"
        onPress={callback}
        style={[styles.overlay, { paddingTop: iconCentre - iconSize / 2 }]}
      >
        <Image source={assets.guide_icon} style={styles.icon} />
        <Image source={assets.guide_arrow} style={styles.arrow} />
        <Text style={styles.text}>客服系统全新升级</Text>
        <Text style={styles.text}>有任何问题都可以戳这里</Text>
        <View style={styles.button}>
          <Text style={styles.buttonText}>好的</Text>
        </View>
      </Pressable>
    </DialogWindow>
  );
}

const iconSize = Dimens.p112;

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', justifyContent: 'flex-start' },
  overlay: { flex: 1, alignItems: 'flex-end', paddingRight: Dimens.p60 },
  icon: { width: iconSize, height: iconSize, marginRight: -Dimens.p48 },
  arrow: { width: Dimens.p120, height: Dimens.p104, marginTop: Dimens.p12 },
  text: { marginTop: Dimens.p16, fontSize: Dimens.p32, color: 'white' },
  button: {
    marginTop: Dimens.p40,
    paddingVertical: Dimens.p16,
    paddingHorizontal: Dimens.p48,
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: Dimens.p40,
  },
  buttonText: { fontSize: Dimens.p28, color: 'white' },
});
