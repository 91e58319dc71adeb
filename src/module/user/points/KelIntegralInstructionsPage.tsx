import { Dimens, NavigationBar } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { useBack } from '@/component/useBack';
import { ask, listOf } from '@/services';
import { Page } from '@/services/tracking';
import { look } from '../look';
import { PointsApi } from './PointsApi';

function KelIntegralInstructionsPage(props: ScreenProps) {
  const help = useLoad(() => ask(PointsApi.getKvbHelpDesc, null));
  return (
    <View style={look.page}>
      <NavigationBar title="Kel积分使用说明" onLeftClick={useBack(props)} />
      <LoadView {...help}>
        {({ remarkList }) => (
          <ScrollView contentContainerStyle={styles.entries}>
            {listOf(remarkList).map(({ question, answer }) => (
              <View key={question}>
                <Text style={[look.title, styles.question]}>{question}</Text>
                <Text style={[look.text, styles.answer]}>{answer}</Text>
              </View>
            ))}
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
}

export default Page({ name: 'Kel积分使用说明' })(KelIntegralInstructionsPage);

const styles = StyleSheet.create({
  entries: { gap: Dimens.p48, padding: Dimens.p40 },
  question: { marginBottom: Dimens.p16, color: '#333333' },
  answer: { lineHeight: Dimens.p44, color: '#666666' },
});
