/*
 * Lists the supported banks with their limits for one payment and for a day. The list is loaded
 * once the page opens, and until it has arrived a loading view stands in its place and offers a
 * retry.
 */
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Notes } from '@/component/form/Notes';
import { useLoad } from '@/component/load';
import { PageLoading } from '@/component/page';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { ChannelRow, logoOf } from '../components/ChannelRow';
import { PayAction } from '../PayAction';

function LimitInfoPage({ navigation }: ScreenProps) {
  // Undefined until the answer is there. PayAction turns a missing list into an empty one, which
  // counts as loaded: the page then shows the note without rows instead of the loading view.
  const { data: bankList, retry } = useLoad(PayAction.getBankListByLianlian);
  const back = useBack({ navigation }, { to: 'pop' });
  return (
    <View style={PreStyles.container}>
      <Title title="支持银行与银行限额" onLeftClick={back} />
      {bankList ? (
        <ScrollView contentContainerStyle={styles.list}>
          <Notes lines={['暂不支持信用卡；银行限额还依赖于您在银行的限额设置']} />
          {bankList.map((bank) => (
            <ChannelRow
              key={bank.bankName}
              picture={logoOf(bank)}
              title={bank.bankName}
              note={`单笔限额${bank.singleAmount ?? ''},日限额${bank.dayAmount ?? ''}`}
            />
          ))}
        </ScrollView>
      ) : (
        <PageLoading refreshListener={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: PreDimens.p30 } });

export default Page({ name: '银行卡限额说明' })(LimitInfoPage);
