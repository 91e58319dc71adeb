import { useBottomInset } from '@kelvra/platform';
import { PreColors, PreDimens, PreTouchLayout } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';

interface BottomBarProps {
  icon?: ImageSourcePropType;
  text: string;
  onPress(): void;
}

/** The one button at the foot of a repair page. */
export const BottomBar = ({ icon, text, onPress }: BottomBarProps) => (
  <PreTouchLayout
    underlayColor={PreColors.bgLighOrangePress}
    onPress={onPress}
    style={[styles.bar, { paddingBottom: useBottomInset() }]}
  >
    <View style={styles.content}>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <Text style={styles.text}>{text}</Text>
    </View>
  </PreTouchLayout>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.light_orange },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p10,
    height: PreDimens.p100,
  },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
  text: { fontSize: PreDimens.p32, color: PreColors.white },
});
