import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { Page } from '@/services/tracking';
import { cardText } from '../cards/Card';
import { ProgramOrderAction } from '../ProgramOrderAction';

function ServiceFlowPage(props: ScreenProps) {
  const flow = useLoad(ProgramOrderAction.loadFlowDesc);
  useBackPressed(props.navigation, () => leavePage(props.navigation, {}, props.screenProps));
  return (
    <View style={PreStyles.container}>
      <Title {...props} title="服务流程" />
      <LoadView {...flow}>
        {(steps) => (
          <ScrollView contentContainerStyle={styles.list}>
            {steps.map(({ key, keyDesc, valueDesc }) => (
              <View key={key}>
                <Text style={cardText.strong}>
                  {key + 1}.{keyDesc}
                </Text>
                <Text style={styles.text}>{valueDesc}</Text>
              </View>
            ))}
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    gap: PreDimens.p60,
    padding: PreDimens.p30,
    paddingBottom: PreDimens.p120,
  },
  text: { marginTop: PreDimens.p30, fontSize: PreDimens.p26, lineHeight: 18, color: PreColors.tvGray },
});

export default Page({ name: '服务流程' })(ServiceFlowPage);
