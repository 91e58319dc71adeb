/*
 * Shows one privilege as a card over a dark shade, with its description, its state of use and the
 * ways to the bank card and to support. The dialog keeps no state: it is visible while `shown` is
 * set, so the host page opens it by setting that and has to clear it in `close`. `Details` looks
 * up the consumption record of the item and hands it to the functions of privilegeStates. Each of
 * them may return undefined, for which `StateBlockView` draws nothing, so the blocks can be listed
 * without conditions on their content.
 */
import { DialogWindow, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { gradeColors } from '../grades';
import {
  BASIC_RIGHTS,
  ClassifyId,
  ConsumeStatus,
  type Consumption,
  type OrderAmounts,
  type RightsItem,
} from '../Rights';
import * as RightsImages from '../RightsImages';
import { layout, Remote, rightsColors, text } from './look';
import { brandedState, KelvraDai, recordOf, upgradeDeduction } from './privilegeStates';
import { StateBlockView, ValueRow } from './StateBlockView';

/**
 * Shared by the bank account, binding and contact buttons; the presses that close the dialog go
 * without it.
 */
const GUARD = 1500;

/** What differs between the two pages that show the dialog. */
const hosts = {
  mine: { subsidyItems: [8, 9, 40, 41], basicPictureWidth: PreDimens.p68 },
  grade: { subsidyItems: [8, 9], basicPictureWidth: PreDimens.p46 },
};

/**
 * The classification's name travels with the item, because the item alone doesn't tell whether it
 * was opened among the basic rights, which affects the size of its picture.
 */
export interface ShownPrivilege {
  item: RightsItem;
  /** The name of the classification in which it was tapped. */
  showItemName?: string;
}

/** Given only when the query for the card has succeeded. */
interface BankAccount {
  bankName?: string;
  /**
   * Missing or empty means that no card is bound: the account row is hidden, and a reduction
   * privilege offers to bind one.
   */
  cardNumber?: string;
  goAddBankPage(): void;
  goMyBankPage(): void;
}

interface RightsDetailDialogProps {
  host: keyof typeof hosts;
  shown?: ShownPrivilege;
  /**
   * Picks the header picture and the title colour. Undefined counts as grade 0; a grade without
   * colours, such as -1, leaves the header without a picture.
   */
  gradeId?: number;
  /**
   * The amounts fill the rows of the upgrade privilege, the list is searched for the item's
   * record, and `versionFlag` affects the picture's size and the branded states.
   */
  allData: OrderAmounts & { versionFlag?: number; rightsItemConsumeDtoList?: Consumption[] };
  /**
   * While this is undefined, neither the account row nor the offer to bind a card appears, so a
   * pending or failed query isn't taken for a customer without a card.
   */
  account?: BankAccount;
  close(): void;
  onContact(): void;
}

const yuan = (value?: number) => amount(value, { grouped: true, unit: '元', missing: '0元' });

/**
 * Needs a privilege, unlike the dialog around it. The dialog therefore passes `shown` again after
 * spreading its props, so that the value already checked satisfies the stricter type.
 */
function Details({
  host,
  shown,
  allData,
  account,
  onContact,
}: RightsDetailDialogProps & { shown: ShownPrivilege }) {
  const { item, showItemName } = shown;
  const { subsidyItems, basicPictureWidth } = hosts[host];
  const record = recordOf(allData.rightsItemConsumeDtoList, item);
  // A missing status counts as 0, which keeps the subsidy block hidden, as that asks for more than
  // 0.
  const status = item.consumeStatus ?? 0;
  const isReduction = item.classifyId === ClassifyId.REDUCTION;
  // The lists differ by host: items 40 and 41 get the subsidy block and the account row on the
  // `mine` page but not on the `grade` page.
  const hasSubsidy = subsidyItems.includes(item.itemId);
  // Takes both conditions. The picture is then `p46` high, and its width comes from the host;
  // otherwise it is a square of `p68`.
  const isSmall = showItemName === BASIC_RIGHTS && allData.versionFlag === 2;
  // Shown with its middle masked: "1234567890123456" becomes "1234 **** 3456".
  const card = account?.cardNumber;
  return (
    <View style={styles.body}>
      {isReduction ? (
        <Text style={text.heading}>{item.itemPointName}</Text>
      ) : (
        <View style={styles.headline}>
          <Remote
            uri={item.url}
            resizeMode="contain"
            style={isSmall ? [styles.smallPicture, { width: basicPictureWidth }] : styles.picture}
          />
          <View style={layout.fill}>
            <Text style={text.bold}>{item.itemPointName}</Text>
            {!!item.itemSimpleTitle && <Text style={text.note}>{item.itemSimpleTitle}</Text>}
          </View>
        </View>
      )}
      <Text style={[text.note, styles.content]}>{item.itemContent}</Text>
      {hasSubsidy && status > 0 && <StateBlockView block={record && KelvraDai(record)} />}
      {hasSubsidy && !!card && (
        <Press guard={GUARD} style={[layout.row, styles.section]} onPress={account.goMyBankPage}>
          <Text style={[text.note, layout.fill]}>您的银行账号</Text>
          <Text
            style={text.note}
          >{`${account.bankName ?? ''} ${card.slice(0, 4)} **** ${card.slice(-4)}`}</Text>
          <Image source={RightsImages.arrow_right_grey} style={styles.arrow} />
        </Press>
      )}
      <StateBlockView block={brandedState(item, record, allData.versionFlag)} />
      <StateBlockView block={upgradeDeduction(item)} />
      {item.itemName === 'Kel升级' && status > ConsumeStatus.CHOSEN && (
        <>
          <ValueRow label="方案总价" value={yuan(allData.originalOrderAmount)} />
          <ValueRow label="包含选配升级项" value={yuan(allData.upItemAmount)} />
          <ValueRow label="Kel升级已抵扣" value={yuan(allData.deductionAmount)} isEmphasised />
        </>
      )}
      <Text style={[text.bold, styles.section]}>特权如何使用？</Text>
      <Text style={text.note}>{item.consumeDesc}</Text>
      {isReduction && account && !card && (
        <View style={[layout.spread, styles.section]}>
          <Text style={text.plain}>您尚未绑定银行卡</Text>
          <Press guard={GUARD} style={styles.bind} onPress={account.goAddBankPage}>
            <Text style={text.link}>绑定银行卡</Text>
          </Press>
        </View>
      )}
      <Press guard={GUARD} style={styles.contact} onPress={onContact}>
        <Text style={text.link}>联系客服</Text>
      </Press>
    </View>
  );
}

/** The card of one privilege. A tap anywhere but on its buttons closes it. */
export function RightsDetailDialog(props: RightsDetailDialogProps) {
  const { shown, gradeId, close } = props;
  const { dialogHeader, dialogTitle } = gradeColors(gradeId);
  // Reduction privileges share one title whatever their name; the heading in the body tells them
  // apart.
  const title = shown?.item.classifyId === ClassifyId.REDUCTION ? 'Tavora立减特权' : shown?.item.itemName;
  return (
    <DialogWindow
      visible={!!shown}
      shade="rgba(0, 0, 0, 0.8)"
      label={title}
      onShadePress={close}
      onBack={close}
    >
      {shown && (
        <ScrollView bounces={false} style={styles.card}>
          <Press role="none" onPress={close}>
            <View style={styles.header}>
              {dialogHeader && <Image source={dialogHeader} style={layout.backdrop} />}
              <Text numberOfLines={1} style={[styles.title, { color: dialogTitle }]}>
                {title}
              </Text>
              <Press aria-label="关闭" style={styles.close} onPress={close}>
                <Image source={RightsImages.close} style={styles.closeIcon} />
              </Press>
            </View>
            <Details {...props} shown={shown} />
          </Press>
        </ScrollView>
      )}
    </DialogWindow>
  );
}

/**
 * A `ScrollView` grows to fill its parent by default. `flexGrow: 0` keeps the card as high as its
 * content, and beyond 86% of the height the content scrolls.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    width: PreDimens.p630,
    maxHeight: '86%',
    borderRadius: PreDimens.p24,
    backgroundColor: 'white',
  },
  header: { height: PreDimens.p168, justifyContent: 'center' },
  title: { marginHorizontal: PreDimens.p60, fontSize: PreDimens.p60, fontWeight: 'bold' },
  close: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p16 },
  closeIcon: { width: PreDimens.p44, height: PreDimens.p44 },
  body: { paddingHorizontal: PreDimens.p60, paddingTop: PreDimens.p40 },
  headline: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p16 },
  picture: { width: PreDimens.p68, height: PreDimens.p68 },
  smallPicture: { height: PreDimens.p46, marginTop: PreDimens.p8 },
  content: {
    paddingVertical: PreDimens.p20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: rightsColors.line,
  },
  section: { marginTop: PreDimens.p28, marginBottom: PreDimens.p8 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
  bind: {
    paddingHorizontal: PreDimens.p20,
    paddingVertical: PreDimens.p6,
    borderWidth: 1,
    borderRadius: PreDimens.p30,
    borderColor: rightsColors.orange,
  },
  contact: { alignSelf: 'center', padding: PreDimens.p36 },
});
