/*
 * Draws the two faces that MyBankPage can show in the same place: the bound card, or a button that
 * invites the user to add one. Both are stateless and take what they need as props, so loading and
 * navigation stay with the page.
 */
import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { accent, texts } from '@/component/form/looks';
import * as BankCardImages from './BankCardImages';
import type { BankCardDetail } from './BankCardService';

/**
 * Shows no more than the last four characters of the number: '6222000000005678' gives '5678'
 * behind fixed asterisks. Without a number, that place stays blank.
 */
export const CardFace = ({ card }: { card: BankCardDetail }) => (
  <ImageBackground source={BankCardImages.bank_background} style={styles.face}>
    <View style={styles.content}>
      <View style={styles.bank}>
        <Text style={styles.name}>{card.bankName}</Text>
        <Image source={BankCardImages.debit_card_tag} aria-label="借记卡" style={styles.tag} />
      </View>
      <Text style={styles.number}>**** **** **** {card.cardNumber?.slice(-4)}</Text>
      <View>
        <Text style={styles.label}>持卡人</Text>
        <Text style={styles.name}>{card.name}</Text>
      </View>
    </View>
  </ImageBackground>
);

export const AddCardFace = ({ onPress }: { onPress(): void }) => (
  <Press onPress={onPress}>
    <ImageBackground source={BankCardImages.add_bank_background} style={[styles.face, styles.add]}>
      <Icon name="card" size={PreDimens.p72} color={accent} />
      <Text style={[texts.body, texts.accent]}>添加银行卡</Text>
    </ImageBackground>
  </Press>
);

const { fill_width, p16, p22, p32, p36, p46, p64, p76, p96 } = PreDimens;
const { white } = PreColors;

/**
 * `face` sizes both variants, with the height at 0.56 of the width, so exchanging one for the
 * other does not shift what lies below. A width of 700 would give a height of 392.
 */
const styles = StyleSheet.create({
  face: { width: fill_width, height: fill_width * 0.56 },
  add: { ...PreStyles.center, gap: p16 },
  content: { flex: 1, justifyContent: 'space-between', paddingHorizontal: p76, paddingVertical: p64 },
  bank: { ...PreStyles.rowCenter, gap: p16 },
  tag: { width: p96, height: p36 },
  name: { fontSize: p32, fontWeight: 'bold', color: white },
  number: { fontSize: p46, letterSpacing: 2, color: white },
  label: { fontSize: p22, color: white, opacity: 0.75 },
});
