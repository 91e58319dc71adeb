import { Dimens } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { StyleSheet } from 'react-native';
import { home } from '../useHome';
import { TipLabel } from './TipLabel';
import { useHasNews } from './useHasNews';

/** Offers the pushed cards between the core operation card and the feed. */
export function NewRecommendTip() {
  if (!useHasNews()) return null;
  return (
    <PreTouchView onPress={home.getPushMessageToFlowList} style={styles.pill}>
      <TipLabel />
    </PreTouchView>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: Dimens.p180,
    height: Dimens.p48,
    marginBottom: Dimens.p24,
    borderRadius: Dimens.p24,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
