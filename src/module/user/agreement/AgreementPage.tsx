import { NavigationBar } from 'dovra-design';
import { Press } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/component/load';
import { useBack } from '@/component/useBack';
import { ApiConfigs, readBaseRequest } from '@/services';
import { colors, look } from '../look';
import { kelvra_logo, right_icon } from '../UserImages';

const documents = {
  Kelvra生活用户协议: 'WebUserAgreementPage',
  Kelvra生活隐私政策: 'WebPrivatePolicyPage?version=1.0',
};

export default function AgreementPage(props: ScreenProps) {
  const { data: request } = useLoad(readBaseRequest);
  const back = useBack(props, { to: 'pop' });
  return (
    <View style={look.page}>
      <NavigationBar title="服务协议" onLeftClick={back} />
      <View style={[look.centred, styles.brand]}>
        <Image source={kelvra_logo} style={styles.logo} />
        <Text style={styles.name}>Kelvra生活</Text>
        <Text style={look.note}>{`v${request?.appVersion ?? ''}`}</Text>
      </View>
      <View style={styles.rows}>
        {Object.entries(documents).map(([title, page]) => (
          <Press
            key={title}
            style={[look.row, look.underlined, styles.row]}
            onPress={() =>
              props.navigation.navigate('WebViewPage', {
                url: `${ApiConfigs.activityHostWeb}/#/${page}`,
                title,
              })
            }
          >
            <Text style={[look.text, look.fill]}>{title}</Text>
            <Image source={right_icon} style={styles.arrow} />
          </Press>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  brand: { marginTop: 43, gap: 4 },
  logo: { width: 90, height: 90, marginBottom: 10 },
  name: { fontSize: 17, color: '#333333' },
  rows: {
    marginTop: 40,
    marginHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  row: { height: 50 },
  arrow: { width: 6, height: 12 },
});
