/*
 * Shown by the order page in place of the order while no sign-in is known. The button only calls
 * the handler it is given. This view keeps no state and waits for no result, so it goes away when
 * the page's own sign-in flag changes.
 */
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { DecorationModuleImages } from '@/component/res';

export const SignedOutView = ({ onSignIn }: { onSignIn(): void }) => (
  <View style={styles.body}>
    <Image source={DecorationModuleImages.order_empty} style={styles.picture} />
    <Text style={styles.text}>您暂未登录，请先登录</Text>
    <DebouncedTouchable onPress={onSignIn} style={styles.button}>
      <Text style={styles.label}>登录</Text>
    </DebouncedTouchable>
  </View>
);

/**
 * With flex 1 the body fills the height that remains beside its siblings.
 */
const styles = StyleSheet.create({
  body: {
    flex: 1,
    alignItems: 'center',
    gap: PreDimens.p30,
    paddingTop: PreDimens.p200,
    backgroundColor: PreColors.white,
  },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
  text: { fontSize: PreDimens.p28, color: PreColors.warmGrey },
  button: {
    paddingHorizontal: PreDimens.p100,
    paddingVertical: PreDimens.p18,
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.Orange.orange_4,
  },
  label: { fontSize: PreDimens.p30, color: PreColors.white },
});
