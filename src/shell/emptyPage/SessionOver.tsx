import { NavigationBar, PageContainer } from 'dovra-design';
import { NavigatorStack } from 'pre_box';
import { StyleSheet, View } from 'react-native';

/** Stands in for the pages of somebody who is no longer logged in. */
export const SessionOver = () => (
  <View style={styles.page}>
    <NavigationBar onLeftClick={NavigatorStack.goBackHomePage} />
    <PageContainer
      indicator={{ status: 'no_data', message: '账号已切换，请重新打开此页面' }}
      onIndicatorPress={NavigatorStack.goBackHomePage}
    />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
