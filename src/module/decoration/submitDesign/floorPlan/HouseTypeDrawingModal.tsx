/*
 * Shows a notice over its parent for as long as `houseTypeDrawingConfirm` is set in the store. Its
 * button clears that flag and then calls `backPress`, which leaves the way back to the parent.
 */
import '../models';
import { DialogWindow, Press } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { store, useStore } from '../../store';
import { ContactLink } from '../components/ContactLink';
import { amber, looks } from '../components/demandLooks';
import { SubmitDesignImages } from '../SubmitDesignImages';

/** Covers its parent while the house's floor plan is still being drawn. */
export function HouseTypeDrawingModal({ hasContact, backPress }: { hasContact: boolean; backPress(): void }) {
  const visible = useStore(({ theFirstStepModel }) => theFirstStepModel.houseTypeDrawingConfirm);
  const leave = () => {
    // The flag lives in the store and outlives this component. If it stayed set, the dialog would
    // be open at once the next time a page shows it.
    store.dispatch.theFirstStepModel.setState({ houseTypeDrawingConfirm: false });
    backPress();
  };
  // The contact link needs both `hasContact` and a platform other than the web; the rest of the
  // card depends on neither.
  return (
    <DialogWindow place="view" visible={visible} shade="rgba(0,0,0,0.6)">
      <View style={styles.card}>
        <Text style={[looks.heading, styles.text]}>设计师正在进行户型图绘制，请稍后！</Text>
        <Image source={SubmitDesignImages.drawing} style={styles.picture} />
        {hasContact && !PlatformUtils.isWeb() && <ContactLink text="有问题？请联系小Kel客服" />}
        <Press onPress={leave} style={[looks.centered, styles.button]}>
          <Text style={[looks.heading, looks.white]}>我知道了</Text>
        </Press>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    width: PreDimens.p630,
    borderRadius: PreDimens.p16,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  text: { marginTop: PreDimens.p56, textAlign: 'center' },
  picture: { alignSelf: 'center', width: PreDimens.p450, height: PreDimens.p450 },
  button: { height: PreDimens.p100, marginTop: PreDimens.p20, backgroundColor: amber },
});
