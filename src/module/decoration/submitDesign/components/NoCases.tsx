import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { looks } from './demandLooks';

interface NoCasesProps {
  text: string;
  /** That there are none is not known. */
  hasFailed?: boolean;
}

export const NoCases = ({ text, hasFailed }: NoCasesProps) => (
  <View style={[looks.centered, styles.box]}>
    <Image source={SubmitDesignImages.noDna} style={styles.picture} />
    <Text style={looks.note}>{hasFailed ? '网络不好，小Kel迷路啦！' : text}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { paddingVertical: PreDimens.p60 },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
});
