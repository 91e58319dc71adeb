import { type BundleName, bundleName } from '@kelvra/platform';
import { Button, Dimens, Router } from 'dovra-design';
import { NavigatorStack, PreColors, type ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FocusPageContainer } from '@/component/page';
import empty from './images/empty.png';

const plain = { title: '系统异常', message: '当前版本不支持，请更新APP并重启' };
const polite = { title: '系统异常', message: '系统异常，请更新您的App版本并重启App' };
const texts: Partial<Record<BundleName, typeof plain>> = {
  life: polite,
  mall: polite,
  im: { ...plain, title: '温馨提示' },
};

const update = { label: '检查更新', url: 'native://user/update' };

/** Stands in for a page that this version doesn't have. */
export default function NoRouterEmptyPage({ navigation }: ScreenProps) {
  const { title, message } = texts[bundleName()] ?? plain;
  return (
    <FocusPageContainer
      title={title}
      tittleNoLine
      onTitleLeftClick={() => NavigatorStack.goBack(navigation)}
      style={styles.page}
    >
      <View style={styles.content}>
        <Image source={empty} style={styles.picture} />
        <Text style={styles.message}>{message}</Text>
        <Button onPress={() => Router.push(update.url)}>{update.label}</Button>
      </View>
    </FocusPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: PreColors.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: Dimens.p200 },
  picture: { width: Dimens.p300, height: Dimens.p300 },
  message: {
    marginTop: Dimens.p30,
    marginBottom: Dimens.p60,
    fontSize: Dimens.p28,
    color: PreColors.gray_two,
  },
});
