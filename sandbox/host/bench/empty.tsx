import { AppRegistry, Text } from 'react-native-web';

const Page = () => <Text>Kelvra</Text>;

export function show(rootTag: Element) {
  AppRegistry.registerComponent('empty', () => Page);
  AppRegistry.runApplication('empty', { rootTag });
}
