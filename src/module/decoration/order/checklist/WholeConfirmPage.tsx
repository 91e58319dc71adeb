/*
 * Sends the owner's confirmation of a scheme and then shows that the order has moved on to
 * delivery. Consent comes first: the hook sends nothing until isAgreed is true, which it is from
 * the start unless fromNative is set. While the request runs or after it fails, the page container
 * shows the indicator in place of the body, and pressing it sends again. Title button, back action
 * and the window's cancel button share one back function, whose target depends on consent and on
 * where the flow started.
 */
import { PageContainer } from 'dovra-design';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { failureStatus, type LoadStatus } from '@/component/load';
import { type PageScope, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { DebouncedTouchable } from '@/component/press';
import { DecorationModuleImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { WholeOrderActionService } from '../WholeOrderActionService';
import { ConfirmSchemeWindow } from './parts';

export interface WholeConfirmParams {
  orderId: Id;
  /** The home adviser's. */
  phone?: string;
  /** Both name the route that the flow started from. */
  from?: string;
  localFrom?: string;
  /**
   * Makes the page ask for consent in a window before it sends anything.
   */
  fromNative?: boolean;
}

/** Sends the confirmation, on mount unless the owner is still to agree. */
function useConfirmation(scope: PageScope, orderId: Id, isAgreed: boolean) {
  // Starts as true so that the first render already shows loading; the effect calls send only
  // after that render.
  const [isSending, setIsSending] = useState(true);
  const [isConfirmed, setIsConfirmed] = useState(false);
  // A starting value until onError brings the real status. It can be seen only when sending has
  // stopped and neither onSuccess nor onError has run.
  const [failure, setFailure] = useState<LoadStatus>({ status: 'network_error' });
  // Memoized because the effect below depends on it: a new function on each render would send the
  // confirmation on each render.
  const send = useCallback(
    () =>
      WholeOrderActionService.preConfirmSolution({ scope }, orderId, '', {
        onBusy: setIsSending,
        onSuccess: () => setIsConfirmed(true),
        onError: (error) => setFailure(failureStatus(error)),
      }),
    [scope, orderId],
  );
  // Runs on mount when consent is given, or as soon as isAgreed turns true. It also runs again if
  // scope or orderId changes, since send then changes too, so both must keep their identity while
  // the page is open.
  useEffect(() => {
    if (isAgreed) void send();
  }, [isAgreed, send]);
  // Loading wins over an older failure, so a retry hides the last error while it runs. The page
  // ignores the indicator once isConfirmed is true.
  return { isConfirmed, indicator: isSending ? ({ status: 'loading' } as const) : failure, send };
}

function WholeConfirmPage(props: ScreenProps<WholeConfirmParams>) {
  const { navigation, screenProps } = props;
  // The initializer runs once, so the params of the first render hold for the life of the page and
  // orderId can't change under the hook.
  const [{ orderId, phone, from, localFrom, fromNative }] = useState(() => paramsOf(props));
  const scope = usePageScope();
  // The confirmation can't be undone. Pages that open this one have asked already; a link has not.
  const [isAgreed, setIsAgreed] = useState(!fromNative);
  const { isConfirmed, indicator, send } = useConfirmation(scope, orderId, isAgreed);

  // Takes this page's place with the order page, so going back from there doesn't return to the
  // confirmation.
  const showOrder = () =>
    scope.leave(() =>
      AppUtils.replacePage(navigation, 'WholeProjectOrderPage', { orderId, isFromSuccess: true, from }),
    );
  // Without consent it just leaves, as nothing was sent. With consent, a flow that began on the
  // home page leaves with the tab bar option, and any other flow ends on the order page. For
  // example, from undefined and localFrom equal to the homepage constant still counts as home, as
  // one match is enough.
  function back() {
    // While the scope is held, a back press does nothing.
    if (scope.isHeld) return;
    if (!isAgreed) leavePage(navigation, {}, screenProps);
    else if ([from, localFrom].includes(HomeFrameConst.homepage))
      leavePage(navigation, { tabBar: 'after' }, screenProps);
    else showOrder();
  }
  useBackAction(navigation, back);

  return (
    <View style={styles.page}>
      <Title title={isConfirmed ? '确认成功' : '确认方案'} onLeftClick={back} />
      {isAgreed ? (
        <PageContainer indicator={isConfirmed ? null : indicator} onIndicatorPress={send} isWrite>
          <View style={styles.body}>
            <Image source={DecorationModuleImages.icon_confirm} style={styles.picture} />
            <Text style={styles.line}>您的订单已进入交付阶段</Text>
            <Text style={styles.line}>Kel管家近期将与您沟通确认</Text>
            <DebouncedTouchable
              onPress={() => FunNativeUtils.phone(phone ?? '')}
              style={[styles.button, styles.filled]}
            >
              <Text style={[styles.label, styles.filledLabel]}>置家顾问</Text>
            </DebouncedTouchable>
            <DebouncedTouchable onPress={showOrder} style={styles.button}>
              <Text style={styles.label}>查看订单</Text>
            </DebouncedTouchable>
          </View>
        </PageContainer>
      ) : null}
      <ConfirmSchemeWindow isOpen={!isAgreed} onCancel={back} onConfirm={() => setIsAgreed(true)} />
    </View>
  );
}

const { p30, p300 } = PreDimens;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.gray_five },
  body: { alignItems: 'center', paddingTop: PreDimens.p120 },
  picture: { width: p300, height: p300, marginBottom: p30 },
  line: { fontSize: p30, lineHeight: PreDimens.p52, color: PreColors.tvBlack4 },
  button: {
    ...PreStyles.center,
    width: PreDimens.p480,
    height: PreDimens.p88,
    marginTop: p30,
    borderWidth: 1,
    borderRadius: PreDimens.p8,
    borderColor: PreColors.light_orange,
  },
  filled: { marginTop: PreDimens.p80, backgroundColor: PreColors.light_orange },
  label: { fontSize: p30, color: PreColors.Brown.brown_3 },
  filledLabel: { color: PreColors.white },
});

export default Page({ name: 'Tavora清单确认成功页' })(WholeConfirmPage);
