import { Colors } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';

export const ListSectionHeader = ({ text = '', isHard = false }: { text?: string; isHard?: boolean }) => (
  <View style={[styles.band, isHard && styles.hardBand]}>
    <View style={styles.label}>
      <Text role="heading" style={isHard ? styles.hardText : styles.text}>
        {text}
      </Text>
      {isHard ? <View style={styles.bar} /> : null}
    </View>
  </View>
);

const { p3, p6, p24, p30, p32, p60, p90 } = PreDimens;

const styles = StyleSheet.create({
  band: { flexDirection: 'row', height: p60, paddingLeft: p30, backgroundColor: Colors.LightGrey },
  hardBand: { height: p90 },
  label: { justifyContent: 'center' },
  text: { fontSize: p24, color: Colors.LightDark },
  hardText: { fontSize: p32, fontWeight: 'bold', color: Colors.Gold },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: p6,
    borderRadius: p3,
    backgroundColor: Colors.Gold,
  },
});
