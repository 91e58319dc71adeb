import { isConnected } from '@kelvra/platform';
import { LoadingPicture, StateFace, useAskAgain } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens, PreStyles, useNavigation } from 'pre_box';
import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { useEvent } from '@/services/bus/useEvent';
import { isAwaitingService } from '@/services/request/send';
import { TouchLayout } from '../../basic/TouchLayout';
import { bundleTraits } from '../../bundleTraits';
import { Code } from '../../common/constants/Code';
import { AppUtils } from '../../common/utils/AppUtils';
import { useRecovery } from '../useRecovery';
import loadingBg from './images/loading_bg.png';
import { loadingFace } from './loadingFaces';

export interface PageLoadingProps {
  /** Called when the error view is tapped, to retry. */
  refreshListener: () => void;
  /** False starts with the offline view. */
  showLoading?: boolean;
  /** What the person waits for. */
  text?: string;
  navigation?: Pick<Navigation, 'dispatch'>;
  ref?: Ref<PageLoading>;
}

/** The ref through which a page reports the outcome of its request. */
export interface PageLoading {
  /** Stops loading for every code but success. */
  processWrongCode(code?: number): void;
  /** Stops loading and shows the view for a `Code`. */
  processContentCode(code?: number): void;
  /** The same with a text of the page's own, which some of the views show. */
  processContent(code?: number, text?: string): void;
  stop(): void;
  /** Does nothing; pages call it before they show their content. */
  stopAnimation(): void;
}

interface Phase {
  isLoading: boolean;
  isOffline: boolean;
  code?: number;
  text?: string;
}

const stillTime = 300;

function usePhase(showLoading: boolean) {
  const { readsShowLoading, hasStillPicture, loadingLimit } = bundleTraits();
  const [phase, setPhase] = useState<Phase>({
    isLoading: showLoading || !readsShowLoading,
    isOffline: false,
    code: 0,
  });
  const [isStill, setIsStill] = useState(hasStillPicture);

  const steps = useMemo(() => {
    const change = (values: Partial<Phase>) => setPhase((old) => ({ ...old, ...values }));
    const timers: ReturnType<typeof setTimeout>[] = [];
    return {
      change,
      async checkNetwork() {
        const isOnline = await isConnected().catch(() => true);
        change(isOnline ? { isOffline: false } : { isOffline: true, isLoading: false });
      },
      // A retry doesn't clear the previous timeout, which may therefore end the loading early.
      limitLoading() {
        if (loadingLimit !== null) timers.push(setTimeout(() => change({ isLoading: false }), loadingLimit));
      },
      stop: () => timers.forEach(clearTimeout),
    };
  }, [loadingLimit]);

  useEffect(() => {
    const still = setTimeout(() => setIsStill(false), stillTime);
    steps.checkNetwork();
    steps.limitLoading();
    return () => {
      clearTimeout(still);
      steps.stop();
    };
  }, [steps]);
  return { phase, isStill, ...steps };
}

/** A page that waits for no response has failed, too. */
const hasFailed = ({ isLoading, isOffline, code }: Phase) =>
  isLoading ? !isAwaitingService() : isOffline || !code;

/** Shown instead of a page's content while that is loading, empty or failed. */
export function PageLoading({
  refreshListener,
  showLoading = true,
  text,
  navigation,
  ref,
}: PageLoadingProps) {
  const { phase, isStill, change, checkNetwork, limitLoading } = usePhase(showLoading);
  const ownNavigation = useNavigation();
  useImperativeHandle(ref, (): PageLoading => {
    const show = (values: Partial<Phase>) => change({ isLoading: false, isOffline: false, ...values });
    return {
      processWrongCode: (code) => code !== Code.RSP_OK && change({ isLoading: false }),
      processContentCode: (code) => show({ code }),
      processContent: (code, text) => show({ code, text }),
      stop: () => change({ isLoading: false }),
      stopAnimation() {},
    };
  }, [change]);

  const retry = () => {
    if (phase.isOffline) checkNetwork();
    refreshListener();
    change({ isLoading: true });
    limitLoading();
  };
  const openOrders = () => {
    const stack = navigation ?? ownNavigation;
    if (stack) AppUtils.replacePage(stack, 'OrderList');
  };

  // Whoever leaves the log-in finds a way back to it.
  useEvent('logInDue', () => change({ isLoading: false }));
  // Some pages stay here after a failure.
  useAskAgain(phase.isLoading ? () => hasFailed(phase) && refreshListener() : undefined);
  useRecovery(refreshListener, () => (hasFailed(phase) ? phase : undefined));

  if (phase.isLoading) {
    const picture = isStill ? (
      <Image role="progressbar" aria-label="加载中" source={loadingBg} style={styles.still} />
    ) : (
      <LoadingPicture size={PreDimens.p300} />
    );
    return <StateFace picture={picture} title={text} isLoading style={styles.page} />;
  }
  const { style, ...face } = phase.isOffline ? loadingFace() : loadingFace(phase.code, phase.text);
  return (
    <StateFace {...face} onPress={retry} style={[styles.page, style]}>
      {!phase.isOffline && phase.code === Code.ERROR_USER ? (
        <TouchLayout onPress={openOrders} underlayColor={PreColors.bgLighOrangePress} style={styles.button}>
          <Text style={styles.label}>查看订单</Text>
        </TouchLayout>
      ) : null}
    </StateFace>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: PreColors.white },
  still: { width: PreDimens.p300, height: PreDimens.p300 },
  button: {
    width: PreDimens.p270,
    height: PreDimens.p70,
    marginTop: PreDimens.p40,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.bgLighOrange,
  },
  label: { ...PreStyles.tvH2, color: PreColors.white },
});
