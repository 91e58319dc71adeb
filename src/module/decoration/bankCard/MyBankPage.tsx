/*
 * Shows the user's bound bank card, an invitation to add one, or a notice that an order is needed
 * first. BankCardAction does the loading and reports through the callbacks given to it; without a
 * card it asks for the user's houses as well before it reports success. The loading view stays
 * until then and displays the error if a request fails. Adding and replacing both push
 * AddBankCardPage, and a finished binding sends the message that makes this page load again.
 */
import { FootBar } from 'dovra-design/core';
import { NavigatorStack, PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TwoButtonModal } from '@/component/dialog/TwoButtonModal';
import { Link } from '@/component/form/buttons';
import { texts } from '@/component/form/looks';
import { Notes } from '@/component/form/Notes';
import { leavePage } from '@/component/leavePage';
import { useRefreshed } from '@/component/load';
import { PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { useBackPressed } from '@/component/useBackPressed';
import { useMessage } from '@/services/bus/useMessage';
import { ChatEntry } from '@/services/chat';
import { Page } from '@/services/tracking';
import { PromotionCode } from '../order/promotion/PromotionCode';
import { BankCardAction, type CardState } from './BankCardAction';
import * as BankCardImages from './BankCardImages';
import { dialogContent, showToast, useRightsEntry } from './bindingFlow';
import { AddCardFace, CardFace } from './CardFace';

/**
 * `showNoOrder` and `bankCardDetail` are filled by BankCardAction; the other two belong to this
 * page alone.
 */
interface State extends CardState {
  showLoading: boolean;
  isShowModal: boolean;
}

const notes = [
  '银行卡将用于Tavora订单的退款和权益的结算',
  '银行卡的持卡人姓名必须和Tavora订单客户姓名一致',
  '只可以添加一张借记卡，不支持信用卡',
];

const NoOrder = () => (
  <View style={styles.noOrder}>
    <Image source={BankCardImages.no_order} style={styles.picture} />
    <Text style={texts.heading}>您需要先成为Tavora用户</Text>
    <Text style={texts.note}>银行卡将用于Tavora订单的退款和权益结算</Text>
  </View>
);

function MyBankPage(props: ScreenProps<{ localFrom?: string }>) {
  const { navigation } = props;
  const { localFrom } = paramsOf<{ localFrom?: string }>(props);
  // `showLoading` starts as true so that neither the add button nor the notice appears before the
  // answers are in.
  const page = useChangingPage<State>({
    showLoading: true,
    showNoOrder: false,
    bankCardDetail: null,
    isShowModal: false,
  });
  const { showLoading, showNoOrder, bankCardDetail: card, isShowModal } = page.state;
  const loading = useRef<PageLoading>(null);
  useRightsEntry(navigation.state.key, localFrom);

  // Serves the load, the retry from PageLoading and the refresh message alike, so they share one
  // set of callbacks.
  const load = useRefreshed(() =>
    BankCardAction.getBankCardDetail({
      // Merges into the latest state, because one load may write twice: first the card, then
      // `showNoOrder`. The callback that BankCardAction also passes is left out; it would only
      // call `adjustBankCard`, which this page does not supply.
      setState: (values) => page.setState((state) => ({ ...state, ...values })),
      showToast,
      onLoaded: () => page.setState({ showLoading: false }),
      // The ref is set only while PageLoading is rendered. When a later refresh fails, it is null,
      // the code is dropped and the content already on screen stays.
      onLoadError: (code) => loading.current?.processWrongCode(code),
    }),
  );
  useMessage('ACTION_REFRESH_MYBANKPAGE', load);

  // Serves the title's arrow and the device's back button. For a flow from the rights page it
  // leaves through the stored entry key: with routes home, entry, MyBankPage, going back from the
  // entry lands on home and drops both pages above it.
  function back() {
    // False for any other origin and undefined if no entry was stored. No route matches either, so
    // both cases end in the plain pop.
    const key = localFrom === 'MineRightsPage' && PromotionCode.mineRightsPageKey;
    // Going back from the lowest route, or from one that has gone, would do nothing.
    const canReturn = NavigatorStack.currentRoutes()?.some((route, index) => index > 0 && route.key === key);
    if (key && canReturn) navigation.goBack(key);
    else leavePage(navigation, { to: 'pop' });
  }
  useBackPressed(navigation, back);

  const closeDialog = () => page.setState({ isShowModal: false });
  // Closes the dialog before leaving, so it is not still open when the user returns. `card.name`
  // is passed even without a bound card, since the service then uses it to say whose card is
  // wanted.
  function addCard(replace: boolean): void {
    closeDialog();
    // A flow that began elsewhere has left its first page below this one, with the old input.
    navigation.push('AddBankCardPage', { localFrom, userName: card?.name, replace });
  }

  // The order matters: while loading, the other values are still defaults, and `showNoOrder` must
  // be tested before the add button is offered. The card number, not the card object, decides
  // between the faces, because an empty object is stored when the service returns none.
  function renderBody() {
    if (showLoading) return <PageLoading ref={loading} refreshListener={load} />;
    if (showNoOrder) return <NoOrder />;
    return (
      <>
        {card?.cardNumber ? <CardFace card={card} /> : <AddCardFace onPress={() => addCard(false)} />}
        <View style={styles.notes}>
          <Notes lines={notes} hasDots />
        </View>
        {card?.cardNumber ? (
          <FootBar>
            <Link
              text="我要更换银行卡"
              onPress={() => page.setState({ isShowModal: true })}
              textStyle={PreStyles.tvH3}
              style={styles.replace}
            />
          </FootBar>
        ) : null}
      </>
    );
  }

  return (
    <View style={PreStyles.container}>
      <Title
        title="我的银行卡"
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="联系客服"
        onRightClick={() => ChatEntry.push('我的银行卡')}
      />
      {renderBody()}
      <TwoButtonModal
        visible={isShowModal}
        modalTitle="更换银行卡"
        contentView={() => (
          <Text style={texts.body}>更换银行卡之后，您的权益结算与退款将结算至新的银行卡中。</Text>
        )}
        contentViewStyle={dialogContent}
        leftButtonText="确定"
        leftButtonBgColor={PreColors.Orange.orange_11}
        leftButtonTextColor={PreColors.Orange.orange_10}
        leftButtonClick={() => addCard(true)}
        rightButtonText="暂不更换"
        rightButtonClick={closeDialog}
        onOutClose={closeDialog}
        onRequestClose={closeDialog}
      />
    </View>
  );
}

const { p16, p40, p80, p200, p300 } = PreDimens;

const styles = StyleSheet.create({
  notes: { flex: 1, paddingHorizontal: p40 },
  replace: { alignSelf: 'center', marginBottom: p80 },
  noOrder: { alignItems: 'center', gap: p16, paddingTop: p200 },
  picture: { width: p300, height: p300 },
});

export default Page({ name: '我的银行卡' })(MyBankPage);
