/*
 * Draws the button for adding a home, an icon beside a label, and leaves what happens on a press
 * to its caller.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { DecorationModuleImages } from '@/component/res';

export const AddHouseButton = ({ onPress }: { onPress: () => void }) => (
  <Press onPress={onPress} guard={500} pressedStyle={styles.pressed} style={styles.button}>
    <Image source={DecorationModuleImages.icon_add_image} style={styles.icon} />
    <Text style={styles.text}>添加房产</Text>
  </Press>
);

/**
 * The radius p40 goes with the height p80 to make the ends fully round, so change the two
 * together. The width is fixed, and alignSelf keeps the button in the middle of a column.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: PreDimens.p250,
    height: PreDimens.p80,
    marginVertical: PreDimens.p50,
    borderRadius: PreDimens.p40,
    backgroundColor: PreColors.Orange.orange_4,
  },
  pressed: { backgroundColor: PreColors.Orange.orange_4_press },
  icon: { width: PreDimens.p28, height: PreDimens.p28, marginRight: PreDimens.p12 },
  text: { fontSize: PreDimens.p28, color: PreColors.white },
});
