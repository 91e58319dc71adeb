import { Gradient, phoneOS } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { PreColors, type ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page/usePageScope';
import { useBackPressed } from '@/component/useBackPressed';

/** Openers pass these, but the demonstration home is always the same. */
export interface VisualSelectVirtualParams {
  experienceVirtual?: boolean;
  localFrom?: string;
}

const across = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** Hands over to the visual selection of the demonstration home. */
export default function VisualSelectVirtualPage({ navigation }: ScreenProps<VisualSelectVirtualParams>) {
  const scope = usePageScope();
  const { replace } = navigation;
  useBackPressed(navigation, () => {
    StatusBar.setHidden(false);
    leavePage(navigation, { to: 'pop' });
  });
  useEffect(() => {
    let isWaiting = true;
    Toast.loading();
    if (phoneOS() === 'android') StatusBar.setHidden(true);
    const cancel = scope.after(500, () => {
      isWaiting = false;
      Toast.stop();
      replace('VisualSelectPage', { experienceVirtual: true, localFrom: 'HomePage' });
    });
    return () => {
      cancel();
      if (isWaiting) Toast.stop();
    };
  }, [scope, replace]);
  return (
    <View style={styles.page}>
      <Gradient {...across} colors={['black', 'transparent']} style={styles.band} />
      <Gradient {...across} colors={['transparent', 'black']} style={styles.band} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: PreColors.white },
  band: { flex: 1, opacity: 0.5 },
});
