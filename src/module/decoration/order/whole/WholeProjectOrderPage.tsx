/*
 * Shows one whole-home order to a signed-in account and a login prompt to anyone else. A hook owns
 * the loader, the sign-in flag and the mismatch flag, and the page only renders what the hook
 * returns. Control starts with a token check: a token sets the flag and loads, while no token
 * opens the login, whose success message resumes the same path. Payment, login and refresh signals
 * all end in the same load function, and the loaded order is handed down to the body below the
 * navigation bar.
 */
import { AlertModal, NavigationBar } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { leavePage } from '@/component/leavePage';
import { createLoader, failureStatus, initialLoad, type LoaderState, LoadView } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, ServiceError } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { useMessage } from '@/services/bus/useMessage';
import { Page } from '@/services/tracking';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import { WholeOrderActionService } from '../WholeOrderActionService';
import { pageColor } from './cards/Card';
import { OrderBody } from './cards/OrderBody';
import { SignedOutView } from './cards/SignedOutView';
import type { FamilyOrderDetail } from './FamilyOrderDetail';
import { detailRequest, orderIdOf, type WholeOrderParams } from './orderParams';

/** The order that the link names is not the group purchase of the signed-in account. */
const isMismatch = (error: unknown) => error instanceof ServiceError && error.envelope.code === 103007;

// The log-in message tells when it has succeeded.
const signIn = () => FunNativeUtils.fetchTokenEvents(() => {});

/**
 * Joins sign-in, loading and outside signals. The loader and callbacks are created once through
 * lazy useState, so their identity is stable and the token effect does not run again on each
 * render.
 */
function useOrderDetail(params: WholeOrderParams) {
  const scope = usePageScope();
  const [isToken, setIsToken] = useState(false);
  const [showModel, setShowModel] = useState(false);
  const [state, setState] = useState<LoaderState<FamilyOrderDetail>>(initialLoad);
  const [loader] = useState(() =>
    createLoader(() => WholeOrderActionService.queryFamilyOrderDetail(detailRequest(params)), {
      scope,
      onChange: setState,
      // A mismatch gets no failure status here because the alert reports it. Other errors keep
      // their details but are shown as a business error.
      failure: (error) =>
        isMismatch(error) ? undefined : { ...failureStatus(error), status: 'business_error' },
      // Also clears the flag when a later failure has another cause.
      onError: (error) => setShowModel(isMismatch(error)),
    }),
  );
  // Reads loader.state rather than the React state, since this closure is made once and would
  // otherwise keep the first render's value. An order already loaded is refreshed; otherwise a
  // first load starts.
  const [loadData] = useState(() => () => void (loader.state.data ? loader.refresh() : loader.load()));
  useEffect(() => scope.keepFresh(loader.renew), [scope, loader]);

  // Sets the flag before loading, because the page renders the load view only once isToken is
  // true.
  const [onSignedIn] = useState(() => () => {
    setIsToken(true);
    loadData();
  });
  // Without a token the login opens at once, with no press needed.
  useEffect(() => FunNativeUtils.fetchToken((token) => (token ? onSignedIn() : signIn())), [onSignedIn]);
  // A loaded order loads again by itself then, as every open page does.
  useMessage('action_user_login', () => !loader.state.data && onSignedIn());
  useMessage('payResult', loadData);
  // The pages above this one change the order. Some tell it by an event, the others by a message.
  const refresh = () => isToken && loadData();
  // Both channels share one handler, which does nothing until sign-in is known.
  useEvent(TypeCode.EMIT_REFRESH_HOME, refresh);
  useMessage(TypeCode.EMIT_REFRESH_HOME, refresh);

  return { isToken, state, loadData, showModel, closeAlert: () => setShowModel(false) };
}

/** A whole-home order with the actions that the service allows for it. */
function WholeProjectOrderPage(props: ScreenProps<WholeOrderParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const { isToken, state, loadData, showModel, closeAlert } = useOrderDetail(params);

  // Serves the navigation bar, the system back press and the mismatch alert. The route check runs
  // after the page has been left, and when it fails neither the tab bar nor the stored pay flag is
  // touched.
  function back() {
    leavePage(navigation, { to: 'pop' });
    if (!RouteStackHelper.topRouteIsName('WholeProjectOrderPage', 'HomePage')) return;
    FunNativeUtils.hideTabBar(false);
    StoredFlags.clearPayFlag();
  }
  useBackPressed(navigation, back);

  // The order id comes from the loaded order, but the house id and fromName come from the page's
  // own parameters. A deposit sends type 1, any other payment type 0.
  const handlePay = (isDeposit: boolean) =>
    navigation.push('OptPayOrderPage', {
      orderId: state.data?.orderInfo?.orderId ?? '',
      customerHouseId: params.data?.customerHouseId ?? '',
      fromName: params.fromName,
      type: isDeposit ? 1 : 0,
    });
  // Used by both the button and the close callback of the alert, so either way of dismissing it
  // also leaves the page.
  const leaveMismatch = () => {
    closeAlert();
    back();
  };

  return (
    <View style={styles.page}>
      <NavigationBar
        title="Tavora订单"
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="服务流程"
        onRightClick={() => navigation.push('ServiceProcessPage')}
      />
      {isToken ? (
        <LoadView {...state} status={showModel ? 'success' : state.status} retry={loadData}>
          {(orderData) => <OrderBody orderData={orderData} navigation={navigation} onPay={handlePay} />}
        </LoadView>
      ) : (
        <SignedOutView onSignIn={signIn} />
      )}
      <AlertModal
        visible={showModel}
        contain="当前App登录账号的所选订单与拼团订单不一致"
        bottom={[{ title: '知道了', onPress: leaveMismatch }]}
        close={leaveMismatch}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: pageColor } });

export default Page<ScreenProps<WholeOrderParams>>({
  name: '订单详情-Tavora',
  id: '1000013',
  // Taken from the page parameters, so it does not wait for the order to load.
  value: (props) => ({ orderId: orderIdOf(paramsOf(props)) }),
})(WholeProjectOrderPage);
