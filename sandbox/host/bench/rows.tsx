import { PreListView } from 'pre_box';
import { AppRegistry, Image, StyleSheet, Text, View } from 'react-native';
import picture from '../../../packages/dovra-design/page/images/no_data.png';

const rows = Array.from({ length: 1000 }, (_, id) => ({
  id,
  title: `第${id + 1}行`,
  text: '客厅 · 现代简约 · 98㎡',
}));

function Row({ title, text }: (typeof rows)[number]) {
  return (
    <View style={styles.row}>
      <Image source={picture} style={styles.picture} />
      <View>
        <Text>{title}</Text>
        <Text>{text}</Text>
      </View>
    </View>
  );
}

const Page = () => <PreListView data={rows} renderRow={(row) => <Row {...row} />} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 80, padding: 10 },
  picture: { width: 60, height: 60, marginRight: 10 },
});

export function show(rootTag: Element) {
  AppRegistry.registerComponent('rows', () => Page);
  AppRegistry.runApplication('rows', { rootTag });
}
