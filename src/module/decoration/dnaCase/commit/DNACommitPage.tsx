import { Toast } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { DURATION, PreButton, PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useMount } from '@/component/useMount';
import { Page } from '@/services/tracking';
import { readChoices } from '../actions/cachedChoices';
import { CaseWizardState, useWizardRun } from '../CaseWizardState';
import { BannerPagerComponent } from '../components/BannerPagerComponent';
import { MainButton } from '../components/BottomBar';
import { pricedChoices } from '../furniture/softGroups';
import { ActionLogic } from '../steps/ActionLogic';
import { StepPage } from '../steps/StepPage';
import { useWizardPage } from '../steps/WizardPage';
import { OrderCard } from './OrderCard';
import { type CommitState, submitOrder } from './submitOrder';

const disclaimer = [
  '最终交付产品可能会因为的选配操作导致与效果图不符，请',
  '以最终确认的Tavora清单为准，效果图仅为参考，非实际交',
  '付图。',
];

function DNACommitPage(props: ScreenProps<object>) {
  const run = useWizardRun();
  const page = useWizardPage<CommitState>(props, {
    sSubmitCase: '确认提交',
    furniture: pricedChoices(run.state.optionalSoftSpaceList),
  });
  useMount(() => readChoices(page));
  const { selectedCaseDataSource, sPosting, sSubmitCase } = page.state;

  const button = sPosting ? (
    <PreButton
      type="normal_loading"
      text="提交中"
      onClick={() => Toast.info('正在提交订单', DURATION.LENGTH_SHORT)}
      style={styles.posting}
    />
  ) : (
    <MainButton text={sSubmitCase} onPress={() => submitOrder(page)} />
  );

  return (
    <StepPage page={page} step={CaseWizardState.page_commit_case} title="确认提交">
      <ScrollView style={styles.body}>
        {selectedCaseDataSource ? (
          <BannerPagerComponent dataSource={ActionLogic.getCommitBannerImages(page.run)} isLoop hasMask />
        ) : null}
        <OrderCard {...page.state} total={page.run.state.contractAmount_step4} />
        <Text style={styles.disclaimer}>{disclaimer.join('\n')}</Text>
      </ScrollView>
      <FootBar>{page.run.state.isFromOur ? null : button}</FootBar>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: PreColors.gray_five },
  disclaimer: {
    marginHorizontal: PreDimens.p40,
    marginBottom: PreDimens.p60,
    fontSize: PreDimens.p22,
    lineHeight: PreDimens.p36,
    color: PreColors.tvGary2,
  },
  posting: { width: '100%', height: PreDimens.p100, borderRadius: 0 },
});

export default Page({ name: 'DNA确认提交' })(DNACommitPage);
