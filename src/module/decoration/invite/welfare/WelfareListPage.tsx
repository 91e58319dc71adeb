import { bottomInset } from '@kelvra/platform';
import { PageContainer } from 'dovra-design';
import { PlatformUtils, PreColors, PreDimens, PreListView, PreStyles, type ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { useLoad } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { useMessage } from '@/services/bus/useMessage';
import { Page } from '@/services/tracking';
import type { BackParams, Prize } from '../Invitation';
import { InviteAction, type WelfareListState } from '../InviteAction';
import { InviteImages } from '../InviteImages';
import { LuckDrawButton } from './LuckDrawButton';

const tickets = [InviteImages.free_ticket, InviteImages.discount_ticket, InviteImages.replace_ticket];
const getImage = (type = -1) => tickets[type] ?? InviteImages.redBag_ticket;

const renderPrize = ({ type, prizeName, receiveTime, msg }: Prize) => (
  <View style={styles.row}>
    <View style={styles.left}>
      <Image source={getImage(type)} resizeMode="contain" style={styles.ticket} />
    </View>
    <View style={styles.right}>
      <Text style={styles.name}>{prizeName}</Text>
      <Text style={styles.note}>领取时间{receiveTime}</Text>
      <Text style={styles.note}>{msg}</Text>
    </View>
  </View>
);

/** The prizes that a new user has collected. */
function WelfareListPage({ navigation }: ScreenProps<BackParams>) {
  const page = useChangingPage<WelfareListState>({ showLoading: true, data: [], lastDrawCount: false });
  const { showLoading, data, lastDrawCount } = page.state;
  const load = useLoad(() => InviteAction.getWelfareList(page));
  // The draws are on a web page of the host.
  useMessage('action_decoration_bundle_appear', load.refresh);
  useBackPressed(navigation, BackController.backNative);
  return (
    <View style={PreStyles.container}>
      <Title title="新人福利" onLeftClick={BackController.backNative} style={styles.bar} />
      <PageContainer indicator={showLoading ? load : 'success'} onIndicatorPress={load.retry}>
        <PreListView
          data={data}
          noRefresh
          renderRow={renderPrize}
          ListFooterComponent={<View style={styles.end} />}
        />
      </PageContainer>
      {!showLoading && lastDrawCount && <LuckDrawButton text="继续领取新人福利" style={styles.button} />}
    </View>
  );
}

function bottomAllowance() {
  if (PlatformUtils.isAndroid()) return PreDimens.p88;
  return PreDimens.p40 + bottomInset();
}

const buttonRoom = bottomAllowance() + PreDimens.p280;

const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.white },
  row: { flexDirection: 'row', marginTop: PreDimens.p50 },
  left: { flex: 5, alignItems: 'center' },
  right: { flex: 12, gap: PreDimens.p8, paddingRight: PreDimens.p40 },
  ticket: { width: PreDimens.p130, height: PreDimens.p62 },
  name: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.tvBlack4 },
  note: { fontSize: PreDimens.p24, color: PreColors.warmGrey },
  end: { height: buttonRoom },
  button: { position: 'absolute', top: PreDimens.fill_height - buttonRoom },
});

export default Page({ name: '新人福利列表' })(WelfareListPage);
