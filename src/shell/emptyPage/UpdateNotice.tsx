import { type BundleName, bundleName } from '@kelvra/platform';
import { Button, Dimens, Router } from 'dovra-design';
import { PreColors } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import empty from './images/empty.png';

const polite = '系统异常，请更新您的App版本并重启App';
const messages: Partial<Record<BundleName, string>> = { life: polite, mall: polite };

const update = { label: '检查更新', url: 'native://user/update' };

/** Says that this version lacks what was asked for, and where a newer one is. */
export const UpdateNotice = () => (
  <View testID="update-notice" style={styles.content}>
    <Image source={empty} style={styles.picture} />
    <Text style={styles.message}>{messages[bundleName()] ?? '当前版本不支持，请更新APP并重启'}</Text>
    <Button onPress={() => Router.push(update.url)}>{update.label}</Button>
  </View>
);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: Dimens.p200 },
  picture: { width: Dimens.p300, height: Dimens.p300 },
  message: {
    marginTop: Dimens.p30,
    marginBottom: Dimens.p60,
    fontSize: Dimens.p28,
    color: PreColors.gray_two,
  },
});
