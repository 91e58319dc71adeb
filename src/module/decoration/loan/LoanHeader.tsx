import { statusBarHeight } from '@kelvra/platform';
import { BackPress } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import * as LoanImages from './LoanImages';

interface Props {
  /** The first is highlighted. */
  words: [string, string];
  height?: number;
  onBack?(): void;
}

/** The large heading of the loan list and the guide's panes. */
export const LoanHeader = ({ words: [first, second], height = PreDimens.p270, onBack }: Props) => (
  <View style={styles.frame}>
    <View style={[styles.header, { height: Math.max(height, statusBarHeight() + PreDimens.p180) }]}>
      {onBack ? (
        <BackPress onPress={onBack} style={styles.back}>
          <Image source={LoanImages.ic_back} style={styles.arrow} />
        </BackPress>
      ) : null}
      <Text role="heading" style={styles.words}>
        <Text style={styles.first}>{first}</Text>
        {second}
      </Text>
    </View>
    <Image source={LoanImages.top_shadow} resizeMode="stretch" style={styles.shadow} />
  </View>
);

const { p20, p24, p30, p40, p56 } = PreDimens;

const styles = StyleSheet.create({
  frame: { backgroundColor: PreColors.white },
  header: { justifyContent: 'flex-end', paddingHorizontal: p40, paddingBottom: p24 },
  back: {
    position: 'absolute',
    top: statusBarHeight(),
    left: 0,
    paddingHorizontal: p30,
    paddingVertical: p20,
  },
  arrow: { width: p40, height: p40 },
  words: { fontSize: p56, fontWeight: 'bold', color: PreColors.tvBlack4 },
  first: { color: PreColors.tvRed },
  shadow: { width: '100%', height: p20 },
});
