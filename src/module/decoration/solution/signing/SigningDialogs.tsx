import { Modal } from 'dovra-design';
import { PreColors, PreDimens, PreStyles, PreTouchView } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { GeneralResultView } from '@/component/page/views/GeneralResultView';
import { RadioButton } from '@/component/row/RadioButton';
import { checkUsedRightAmount } from '../../decorate/SolutionApi';
import type { PreSignInfo } from '../../decorate/types';
import { ExperienceNotice } from '../components/ExperienceNotice';
import { RightsUpgradeReminder } from '../components/RightsUpgradeReminder';
import agreement_no_selected from '../images/agreement_no_selected.png';
import agreement_selected from '../images/agreement_selected.png';
import { useSolution } from '../solutionStore';
import type { Signing } from './useSigning';

const Agreement = ({ info, signing }: { info: PreSignInfo; signing: Signing }) => (
  <View style={styles.body}>
    <Text style={styles.lead}>您的方案总价为</Text>
    <Text style={styles.amount}>{amount(info.contractAmount, { grouped: true })}元</Text>
    {info.preSignInfoList?.map((line) => (
      <View key={line} style={PreStyles.row}>
        <View style={styles.dot} />
        <Text style={styles.bullet}>{line}</Text>
      </View>
    ))}
    <View style={[PreStyles.rowCenter, styles.agreement]}>
      <RadioButton
        defaultStatus={signing.isAgreeRect}
        radioImg={agreement_selected}
        radioSelectedImg={agreement_no_selected}
        onRadioClick={signing.toggleAgreement}
        style={styles.check}
      >
        <Text style={[styles.agree, styles.label]}>同意签订</Text>
      </RadioButton>
      {!!info.serviceContractUrl && (
        <PreTouchView onPress={() => signing.clickAgreement(info)} style={styles.link}>
          <Text style={[styles.agree, styles.contract]}>{info.serviceContractName}</Text>
        </PreTouchView>
      )}
    </View>
  </View>
);

/** The dialog, or the result, of the step that the signing has reached. */
export function SigningDialogs({ signing }: { signing: Signing }) {
  const { step, close } = signing;
  const { rightsData, draftData } = useSolution(({ rightsData, draftData }) => ({ rightsData, draftData }));
  switch (step?.name) {
    case 'experience':
      return <ExperienceNotice kind="submit" visible close={close} onQuit={signing.quitExperience} />;
    case 'rights':
      return (
        <RightsUpgradeReminder
          showWindow
          upGradeCouponAmount={rightsData?.upGradeCouponAmount}
          upgradeDisAmount={checkUsedRightAmount(draftData?.draftContent)}
          leftButton={signing.preSigningJudge}
          rightButton={close}
        />
      );
    case 'confirm':
      return (
        <Modal.Alert
          visible
          type="view"
          title="提交签约"
          close={close}
          contain={<Agreement info={step.info} signing={signing} />}
          bottom={[
            { title: '确认提交', disabled: !signing.isAgreeRect, onPress: () => signing.confirm(step.body) },
            { title: '暂不提交', onPress: signing.cancel },
          ]}
        />
      );
    case 'result': {
      const { signInfoList, downCount, allMoney } = step.result;
      const isUnpaid = allMoney === 0;
      const pay = { text: '立即支付', primary: true, onPress: signing.goOptPayOrderPage };
      return (
        <GeneralResultView
          desc={signInfoList}
          actions={[...(isUnpaid ? [pay] : []), { text: '返回', onPress: signing.backToMyPlanListPage }]}
          special={isUnpaid && downCount != null}
          specialText={`保价期还剩 ${downCount} 天`}
        />
      );
    }
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', paddingHorizontal: PreDimens.p40 },
  lead: { marginTop: PreDimens.p10, fontSize: PreDimens.p28, textAlign: 'center', color: PreColors.tvBlack4 },
  amount: {
    marginTop: PreDimens.p8,
    marginBottom: PreDimens.p20,
    fontSize: PreDimens.p48,
    fontWeight: 'bold',
    textAlign: 'center',
    color: PreColors.Orange.orange_4,
  },
  dot: {
    width: PreDimens.p10,
    height: PreDimens.p10,
    marginTop: PreDimens.p15,
    marginRight: PreDimens.p14,
    borderRadius: PreDimens.p5,
    backgroundColor: PreColors.Brown.brown_1,
  },
  bullet: { flex: 1, fontSize: PreDimens.p24, lineHeight: PreDimens.p40, color: PreColors.warmGrey },
  agreement: { marginTop: PreDimens.p16 },
  check: { paddingVertical: PreDimens.p12, paddingLeft: PreDimens.p12, marginLeft: -PreDimens.p12 },
  label: { marginLeft: PreDimens.p12 },
  agree: { fontSize: PreDimens.p26, color: PreColors.tvBlack4 },
  link: { flexShrink: 1 },
  contract: { color: PreColors.Orange.orange_4 },
});
