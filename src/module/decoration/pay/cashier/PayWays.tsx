import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { Link } from '@/component/form/buttons';
import { hairline, texts } from '@/component/form/looks';
import { ResImages } from '@/component/res';
import { ChannelRow, logoOf } from '../components/ChannelRow';
import onlinePay from '../images/online_pay.png';
import type { BankCardInfo } from '../PayService';
import type { Cashier } from './useCashier';
import type { PayWay } from './usePayWays';

const onlineWays = [
  { online: Code.PAY_ALI, name: '支付宝支付', picture: ResImages.icon_alipay, most: '20,000' },
  { online: Code.PAY_WECHAT, name: '微信支付', picture: ResImages.icon_wechat, most: '15,000' },
];

const cardName = ({ bankName, cardTypeDesc, completeBankCard }: BankCardInfo) =>
  `${bankName ?? ''} ${cardTypeDesc ?? ''}${completeBankCard ? `(尾号${completeBankCard.slice(-4)})` : ''}`;

const tenThousands = (yuan?: number | string) => Number(yuan ?? 0) / 10_000;

const Mark = ({ isChosen }: { isChosen: boolean }) => (
  <Image source={isChosen ? ResImages.v2Chose : ResImages.v2Circle} style={styles.mark} />
);

interface Props {
  ways: Cashier['ways'];
  onLimits(): void;
  onAddCard(): void;
}

export function PayWays({ ways: { lianFlag, bankList, way, choose }, onLimits, onAddCard }: Props) {
  const radio = (next: PayWay, name: string, isChosen: boolean) =>
    ({
      role: 'radio',
      'aria-label': name,
      'aria-checked': isChosen,
      onPress: () => choose(next),
    }) as const;
  return (
    <View>
      <View style={styles.line}>
        <Image source={onlinePay} style={styles.mark} />
        <Text style={[texts.heading, styles.wide]}>在线支付</Text>
        {lianFlag ? <Link text="银行卡限额说明" onPress={onLimits} /> : null}
      </View>
      {onlineWays.map(({ online, name, picture, most }) => (
        <Press key={online} {...radio({ online }, name, !way.card && way.online === online)}>
          <ChannelRow
            before={<Mark isChosen={!way.card && way.online === online} />}
            picture={picture}
            title={name}
            note={`余额支付无限额 银行卡支付单笔5,000-${most}`}
          />
        </Press>
      ))}
      {bankList.map((card, index) => (
        <ChannelRow
          key={card.completeBankCard ?? index}
          before={
            <Press {...radio({ card }, cardName(card), way.card === card)} style={styles.markArea}>
              <Mark isChosen={way.card === card} />
            </Press>
          }
          picture={logoOf(card)}
          title={cardName(card)}
          note={`单笔限额${tenThousands(card.singleAmount)}万元,日限额${tenThousands(card.dayAmount)}万元`}
        />
      ))}
      {lianFlag ? (
        <Press onPress={onAddCard} style={styles.line}>
          <Text style={[texts.body, styles.wide]}>
            {bankList.length ? '绑定其他银行卡支付' : '绑定银行卡支付'}
          </Text>
          <Icon name="enter" color={PreColors.gray_three} />
        </Press>
      ) : null}
    </View>
  );
}

const { p20, p40, p96 } = PreDimens;

const styles = StyleSheet.create({
  line: { ...PreStyles.rowCenter, ...hairline, gap: p20, height: p96 },
  wide: { flex: 1 },
  mark: { width: p40, height: p40 },
  markArea: { margin: -p20, padding: p20 },
});
