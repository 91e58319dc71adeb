import { PreDimens } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { InviteImages } from '../InviteImages';
import { Backdrop, DrawsLeft, EnvelopeText, PictureButton } from './envelopeParts';

export const ClosedEnvelope = ({ howMany, onOpen }: { howMany: number; onOpen(): void }) => (
  <View style={styles.envelope}>
    <Backdrop name="rectangle_slices" />
    <View style={styles.flap}>
      <DrawsLeft howMany={howMany} />
    </View>
    <PictureButton
      label="拆红包"
      source={InviteImages.button_chai_slices}
      onPress={onOpen}
      style={styles.button}
    />
    <EnvelopeText>恭喜发财，大吉大利！</EnvelopeText>
  </View>
);

const buttonHeight = PreDimens.fill_width / 3.17;

const styles = StyleSheet.create({
  envelope: { position: 'absolute', top: PreDimens.p396, right: 0, bottom: 0, left: 0 },
  // The button sits on the flap's edge, at 40 % of the stretched picture.
  flap: { height: '40%', justifyContent: 'center' },
  button: { height: buttonHeight, marginTop: -buttonHeight / 2, marginBottom: PreDimens.p80 },
});
