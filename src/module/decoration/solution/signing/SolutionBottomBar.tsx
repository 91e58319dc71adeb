import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { DecorateImages } from '../../res/DecorateImages';
import { BarButton, PriceBar } from '../components/PriceBar';
import { SolutionDetailImages } from '../SolutionDetailImages';
import { useIsStaffApp, useSolution } from '../solutionStore';
import { barLayout } from './barLayout';

interface SolutionBottomBarProps {
  isActivity: boolean;
  isDetailOpen: boolean;
  /** "自助搭配" */
  saveDraftCallback(): void;
  commitOrderCallback(): void;
  showDetailCallback(): void;
  payCallback(): void;
}

export function SolutionBottomBar(props: SolutionBottomBarProps) {
  const isStaff = useIsStaffApp();
  const layout = useSolution((state) => barLayout(state, { isActivity: props.isActivity, isStaff }));
  const isLatestVersion = useSolution((state) => state.isLatestVersion);
  // A notice may stand directly above.
  if (!layout) return <FootBar />;
  const { price, hasLink, action, isSubmitDisabled } = layout;
  const submit = { text: '提交签约', onPress: props.commitOrderCallback, disabled: isSubmitDisabled };

  return (
    <PriceBar
      price={price}
      label={hasLink ? '选配明细' : undefined}
      arrow={props.isDetailOpen ? DecorateImages.ic_arrow_small_down2 : DecorateImages.ic_arrow_small_up}
      onPress={props.showDetailCallback}
    >
      {(action === 'both' || action === 'select') && (
        <View style={styles.pill}>
          <DebouncedTouchable onPress={props.saveDraftCallback} style={[PreStyles.centerRow, styles.half]}>
            <Image source={SolutionDetailImages.optional} style={styles.icon} />
            <Text style={styles.select}>自助搭配</Text>
          </DebouncedTouchable>
          {action === 'both' && <BarButton {...submit} style={[styles.half, styles.square]} />}
        </View>
      )}
      {action === 'submit' && <BarButton {...submit} style={isLatestVersion && styles.half} />}
      {action === 'pay' && <BarButton text="去支付" onPress={props.payCallback} />}
      {action === 'detail' && <BarButton text="查看选配明细" onPress={props.showDetailCallback} />}
    </PriceBar>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: PreDimens.p84,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 30,
    borderColor: PreColors.Orange.orange_2,
  },
  half: { width: PreDimens.p220, height: PreDimens.p84 },
  square: { borderRadius: 0 },
  icon: { width: PreDimens.p60, height: PreDimens.p60 },
  select: { fontSize: PreDimens.p30, color: PreColors.Orange.orange_2 },
});
