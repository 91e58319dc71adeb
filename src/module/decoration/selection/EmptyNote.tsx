import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';

export const EmptyNote = ({ picture, children }: { picture: ImageSourcePropType; children: ReactNode }) => (
  <View style={styles.note}>
    <Image source={picture} style={styles.picture} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  note: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
  text: {
    marginTop: PreDimens.p30,
    fontSize: PreDimens.p34,
    fontWeight: 'bold',
    color: PreColors.greyishBrown,
  },
});
