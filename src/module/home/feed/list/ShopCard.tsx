import { Dimens } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import { home } from '../useHome';

interface ShopCardProps {
  name: string;
  address: string;
  storeId?: number;
  phoneNum?: string;
}

export const ShopCard = ({ name, address, storeId = 0, phoneNum }: ShopCardProps) => (
  <View style={styles.card}>
    <PreTouchView onPress={() => home.goThirdPartyDnaList(storeId)} style={styles.shop}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={2} style={styles.address}>
        {address}
      </Text>
    </PreTouchView>
    <PreTouchView aria-label="联系店长" onPress={() => phoneNum && FunNativeUtils.phone(phoneNum)}>
      <Image source={assets.dianhua} style={styles.phone} />
    </PreTouchView>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: Dimens.p180,
    marginTop: Dimens.p30,
    marginHorizontal: Dimens.p30,
    paddingHorizontal: Dimens.p30,
    borderWidth: Dimens.PIXEL,
    borderColor: feedColors.line,
    borderRadius: Dimens.p20,
    backgroundColor: '#FAF9F7',
  },
  shop: { flexShrink: 1, justifyContent: 'center' },
  name: { maxWidth: 250, fontSize: Dimens.p30, fontWeight: 'bold', color: feedColors.dark },
  address: {
    maxWidth: 250,
    marginTop: Dimens.p12,
    fontSize: Dimens.p24,
    lineHeight: Dimens.p34,
    color: feedColors.grey,
  },
  phone: { width: Dimens.p80, height: Dimens.p80 },
});
