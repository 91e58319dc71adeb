/*
 * Fills the screen with a web view of the address that the visual model holds, or with a short
 * notice when there is none. The page only reads that state, so the address has to be set before
 * there is anything to show. A close button floats above the view and pops the page.
 */
import { bottomInset, WebFrame } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, type ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ClearSides } from '@/component/page/ClearSides';
import { useLandscape } from '@/component/page/useLandscape';
import { useBack } from '@/component/useBack';
import { useVisual } from '../model/visualSelectModel';
import * as Images from '../VisualSelectImages';

/** The panorama of the packages' solution. */
export default function ScenePage({ navigation }: ScreenProps) {
  // Subscribes to this one field, so an address that arrives while the page is open replaces the
  // notice.
  const uri = useVisual((state) => state.solutionGlobalViewURL);
  useLandscape({ hidesStatusBar: true });
  const close = useBack({ navigation }, { to: 'pop' });
  // The button comes after the web view so that it is drawn on top of it. It moves up from 30 to
  // 50 where the device has a bottom inset.
  return (
    <View style={styles.page}>
      {uri ? (
        <WebFrame source={{ uri }} scrollEnabled style={styles.page} />
      ) : (
        <Text style={styles.none}>该方案无全景图</Text>
      )}
      <ClearSides>
        <Press
          aria-label="关闭"
          hitSlop={10}
          style={[styles.close, { bottom: bottomInset() ? 50 : 30 }]}
          onPress={close}
        >
          <Image source={Images.close} style={styles.mark} />
        </Press>
      </ClearSides>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  none: { margin: 'auto', fontSize: 14, color: PreColors.white },
  close: {
    position: 'absolute',
    right: 12,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: PreColors.white,
  },
  mark: { width: 12, height: 12 },
});
