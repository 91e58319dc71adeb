import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { looks } from './demandLooks';

export const NoCases = ({ text }: { text: string }) => (
  <View style={[looks.centered, styles.box]}>
    <Image source={SubmitDesignImages.noDna} style={styles.picture} />
    <Text style={looks.note}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { paddingVertical: PreDimens.p60 },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
});
