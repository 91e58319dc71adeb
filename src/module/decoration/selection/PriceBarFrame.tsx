import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, PreTouchView } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { DecorateTextStyles as Texts } from './DecorateTextStyles';

export const PriceBarFrame = ({ children }: { children: ReactNode }) => (
  <FootBar style={styles.bar}>{children}</FootBar>
);

/** A greyed button still reports its press: the page decides what that does. */
export function BarButton({
  title,
  look,
  onPress,
}: {
  title: string;
  look: keyof typeof looks;
  onPress(): void;
}) {
  return (
    <PreTouchView onPress={onPress} style={[styles.button, { backgroundColor: looks[look] }]}>
      <Text style={look === 'secondary' ? Texts.txtColorBrown1Size16Bold : styles.label}>{title}</Text>
    </PreTouchView>
  );
}

export const DetailLink = ({ title, arrow }: { title: string; arrow: ImageSourcePropType }) => (
  <View style={styles.link}>
    <Text style={Texts.txtColorGray1Size12}>{title}</Text>
    <Image source={arrow} style={styles.arrow} />
  </View>
);

const looks = {
  primary: PreColors.Orange.orange_4,
  secondary: PreColors.Orange.orange_11,
  greyed: PreColors.Orange.orange_19,
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: PreDimens.p120,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: PreColors.line,
    backgroundColor: PreColors.white,
  },
  button: { flexShrink: 1, width: PreDimens.p240, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.white },
  link: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p6 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
});
