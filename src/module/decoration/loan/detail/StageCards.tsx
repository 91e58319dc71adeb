import { setting } from '@kelvra/platform';
import { p } from 'dovra-design/core';
import { PreDimens, PreStyles } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/component/form/buttons';
import * as LoanImages from '../LoanImages';
import type { LoanRecord } from '../LoanService';
import type { LoanStep } from '../loanStatuses';
import { getCardMarginTop, getViewZIndex } from './cardStacking';
import { LoanStageCard, type StageContent, StageStrip } from './cards';
import { LoanAppliedInfoCard } from './LoanAppliedInfoCard';
import { LoanDocumentList } from './LoanDocumentList';

interface Props {
  step: LoanStep;
  loan?: LoanRecord;
  /** The body of the application's card while there is no loan. */
  form: ReactNode;
  onCancel(): void;
  onReApply(): void;
}

const adviserCalls = '在线填写申请信息后，置家顾问会于48小时之内与您沟通，给予贷款建议并协助办理。';

const eligibility = (): StageContent => ({
  title: '拥有申请资格',
  picture: LoanImages.have_auth,
  text: '选择Tavora设计方案，交纳Tavora首付款。',
});

function application({ step, loan, form, onReApply }: Props): StageContent {
  const current = { title: '在线提交申请', picture: LoanImages.icon_submit_grey };
  if (!loan) return { ...current, text: adviserCalls, body: form };
  if (step === 2) {
    return {
      ...current,
      title: '在线提交申请已取消',
      text: `您已取消Solvi贷在线申请\n取消原因：${loan.cancelReason ?? ''}`,
      body: <LoanAppliedInfoCard loan={loan} showStatus="cancelled" onReApply={onReApply} />,
    };
  }
  return {
    ...current,
    picture: LoanImages.icon_submit_highlight,
    text: step === 3 ? adviserCalls : '置家顾问已与您确认了贷款细节，并向银行提交了相关资料。',
    body: (
      <>
        <View style={styles.divider} />
        <LoanAppliedInfoCard loan={loan} showStatus="applied" />
      </>
    ),
  };
}

function handling({ step }: Props): StageContent {
  const stage = { title: '银行办理贷款', picture: LoanImages.icon_handle_grey };
  if (step > 3)
    return { ...stage, picture: LoanImages.icon_handle_highlight, text: '已成功提交资料至银行。' };
  const text =
    step === 3
      ? '您可以提前准备好以下资料，银行人员近期会与您联系，预约面签。'
      : '客户准备贷款资料，银行人员预约面签。\n贷款基本资料如下：';
  return { ...stage, text, body: <LoanDocumentList hasApplied={step === 3} /> };
}

function approval({ step, loan }: Props): StageContent {
  const stage = { title: '银行审批放款', picture: LoanImages.icon_approval_grey };
  if (!loan || step < 4) return { ...stage, text: '银行人员审核资料，审核通过后约7-15个工作日放款。' };
  if (step === 4) {
    const body = <LoanAppliedInfoCard loan={loan} showStatus="lending" />;
    return { ...stage, text: 'Solvi贷已受理，银行正在审批中，预计7-15个工作日放款。', body };
  }
  const text = loan.entertainTime ? `银行已于${loan.entertainTime}审批通过。` : '银行已审批通过。';
  return { ...stage, picture: LoanImages.icon_approval_highlight, text };
}

function credit({ step, loan }: Props): StageContent {
  const title = '贷款入账';
  if (loan && step === 5) {
    const body = <LoanAppliedInfoCard loan={loan} showStatus="credited" />;
    return { title, picture: LoanImages.icon_submit_grey, text: '恭喜您，Solvi贷已入账！', body };
  }
  const text = `贷款审批后直接划至Kelvra帐号作为装修合同款。客户使用中行信用卡还款。还款时间与金额以${setting('loanBankTel')}发送的账单为准。`;
  return { title, picture: LoanImages.icon_admission_grey, text };
}

const stages = Object.entries({ eligibility, application, handling, approval, credit });

/** The five stages as a stack of cards, of which the current one is large. */
export function StageCards(props: Props) {
  const { step, onCancel } = props;
  const [unfolded, setUnfolded] = useState<number[]>([]);
  const current = step - 1;
  const toggle = (card: number) =>
    setUnfolded(unfolded.includes(card) ? unfolded.filter((other) => other !== card) : [...unfolded, card]);

  return stages.map(([name, contentOf], card) => (
    <View
      key={name}
      style={[
        styles.place,
        { zIndex: getViewZIndex(step, card), marginTop: p(getCardMarginTop(step, card, unfolded)) },
      ]}
    >
      {card === current ? (
        <LoanStageCard {...contentOf(props)} />
      ) : (
        <StageStrip
          {...contentOf(props)}
          isPassed={card < current}
          isUnfolded={unfolded.includes(card)}
          onToggle={() => toggle(card)}
          action={name === 'application' && step === 3 && <Link text="取消申请" onPress={onCancel} />}
        />
      )}
    </View>
  ));
}

const styles = StyleSheet.create({
  // A card's shadow lies over its neighbours and must let presses through.
  place: { pointerEvents: 'box-none' },
  divider: { ...PreStyles.line, marginTop: PreDimens.p20 },
});
