import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import * as HouseImages from '../../HouseImages';

export const ResultNote = ({ children }: { children: ReactNode }) => (
  <>
    <Image source={HouseImages.success_bg} style={styles.picture} />
    <Text style={styles.text}>{children}</Text>
  </>
);

const styles = StyleSheet.create({
  picture: { width: PreDimens.p400, height: PreDimens.p320, marginTop: PreDimens.p100 },
  text: {
    marginTop: PreDimens.p50,
    marginBottom: PreDimens.p80,
    marginHorizontal: PreDimens.p60,
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p48,
    textAlign: 'center',
    color: PreColors.tvBlack4,
  },
});
