import { bottomInset, setting, useKeyboardHeight } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { texts } from '@/component/form/looks';
import { PageLoading } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Title } from '@/component/title/Title';
import { useBackPressed } from '@/component/useBackPressed';
import { Page, type PageTrackerProps } from '@/services/tracking';
import * as LoanImages from '../LoanImages';
import type { LoanParams } from '../LoanParams';
import { getShowLoanStatus } from '../loanStatuses';
import { ContactMenu } from './ContactMenu';
import { LoanCancelDialog } from './LoanCancelDialog';
import { LoanRateInfoComponent } from './LoanRateInfoComponent';
import { leaveLoanDetail } from './leaveLoanDetail';
import { OnlineApplicationComponent } from './OnlineApplicationComponent';
import { StageCards } from './StageCards';
import { useLoanDetail } from './useLoanDetail';

function FaqBar({ onPress }: { onPress(): void }) {
  if (useKeyboardHeight() !== null) return null;
  return (
    <Press onPress={onPress} style={styles.faq}>
      <Image source={LoanImages.loan_FAQ} style={styles.faqIcon} />
      <Text style={[texts.body, styles.faqText]}>常见问答</Text>
      <Image source={LoanImages.loan_right_arrow} style={styles.faqArrow} />
    </Press>
  );
}

function LoanDetailPage(props: ScreenProps<LoanParams> & PageTrackerProps) {
  const { navigation, addTrackerPageProps } = props;
  const params = paramsOf<LoanParams>(props);
  const [popup, setPopup] = useState<'menu' | 'terms' | 'cancel'>();
  const closePopup = () => setPopup(undefined);
  const page = useLoanDetail(params, () => setPopup('terms'));
  const { loanId, loan } = page;
  const status = loan && getShowLoanStatus(loan);
  const step = status?.showStatus ?? 2;

  const loanStateName = status?.name ?? '';
  useEffect(() => addTrackerPageProps({ loanStateName }), [addTrackerPageProps, loanStateName]);

  const back = () => leaveLoanDetail(navigation, params, Boolean(loanId && loan));
  useBackPressed(navigation, back);
  const openHelp = (): void => navigation.navigate('LoanHelpPage');

  function renderBody() {
    // An accepted application must not look refused because its record could not be read.
    if (loanId && !loan)
      return (
        <PageLoading
          key={String(page.hasFailed)}
          showLoading={!page.hasFailed}
          refreshListener={page.loadData}
        />
      );
    const form = (
      <OnlineApplicationComponent
        update={page.formVersion}
        onSelectLoanTerm={page.chooseTerm}
        onSubmitLoan={page.onSubmitLoan}
      />
    );
    return (
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
        style={styles.body}
      >
        <StageCards
          step={step}
          loan={loan}
          form={form}
          onCancel={() => setPopup('cancel')}
          onReApply={page.reApply}
        />
      </ScrollView>
    );
  }

  return (
    <View style={PreStyles.container}>
      <Title
        title={status?.title ?? (loanId ? '贷款详情' : '在线提交申请')}
        onLeftClick={back}
        isRightShow
        rightShowType="image"
        rightImage={LoanImages.ic_loan_action_more}
        onRightClick={() => setPopup('menu')}
      />
      {renderBody()}
      <FaqBar onPress={openHelp} />
      {loanId ? null : (
        <LoanRateInfoComponent
          visible={popup === 'terms'}
          onSelectedLoadTerm={(hasChanged) => {
            closePopup();
            if (hasChanged) page.touchForm();
          }}
        />
      )}
      {step === 3 ? (
        <LoanCancelDialog
          visible={popup === 'cancel'}
          onClose={(reason) => {
            closePopup();
            if (reason) page.cancel(reason);
          }}
        />
      ) : null}
      {popup === 'menu' ? (
        <ContactMenu
          mobile={(loan ? loan.homeConsultant?.mobile : params.adviserMobileNum) || setting('serviceTel')}
          onClose={closePopup}
        />
      ) : null}
      <BusyOverlay isBusy={page.isBusy} />
    </View>
  );
}

const { PIXEL, p16, p24, p40, p44, p120 } = PreDimens;

const styles = StyleSheet.create({
  body: { backgroundColor: PreColors.Grey.grey_16 },
  cards: { alignItems: 'center', paddingBottom: p40 },
  faq: {
    ...PreStyles.rowCenter,
    gap: p16,
    height: p120 + bottomInset(),
    paddingHorizontal: p40,
    paddingBottom: bottomInset(),
    borderTopWidth: PIXEL,
    borderColor: PreColors.line,
  },
  faqIcon: { width: p44, height: p44 },
  faqText: { flex: 1 },
  faqArrow: { width: p24, height: p24 },
});

export default Page<ScreenProps<LoanParams>>({
  name: 'Solvi贷',
  value({ navigation, screenProps }) {
    const [orderId, loanId] = (['orderId', 'loanId'] as const).map(
      (name) => screenProps?.[name] || navigation.state.params?.[name] || '',
    );
    return { orderId, loanId, state: loanId ? '进度' : '申请' };
  },
})(LoanDetailPage);
