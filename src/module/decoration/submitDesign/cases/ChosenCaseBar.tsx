import '../models';
import { Picture, Press } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../store';
import { CHOSEN_BAR_HEIGHT, looks } from '../components/demandLooks';
import { openCaseAtlas } from '../openAtlas';

export function ChosenCaseBar({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) {
  const { dnaId, dnaName, imageList } = useStore(
    ({ theThirdEasyStepModel }) => theThirdEasyStepModel.selectDnaItem,
  );
  if (!dnaId) return null;
  const open = () => openCaseAtlas(navigation, { dnaId, defaultIndex: 0, dnaIndex: -1, jumpStyle: 1 });
  return (
    <Press onPress={open} style={[looks.row, styles.bar]}>
      <Text style={[looks.text, looks.white]}>你已选择 </Text>
      <Text numberOfLines={1} style={[looks.text, looks.amber, styles.name]}>
        {dnaName}
      </Text>
      <View style={styles.pictures}>
        {imageList?.slice(0, 3).map((uri) => (
          <Picture key={uri} source={{ uri }} style={styles.picture} />
        ))}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: CHOSEN_BAR_HEIGHT,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  name: { maxWidth: PreDimens.p168 },
  pictures: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: PreDimens.p12 },
  picture: { width: PreDimens.p108, height: PreDimens.p80, borderRadius: PreDimens.p8 },
});
