/*
 * A bar at the bottom of a picture that offers the visual selection. It only reports the press;
 * the page around it decides where to go and calls `trackGoSelect` itself.
 */
import { bottomInset } from '@kelvra/platform';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { EventFunc } from '@/services/tracking';

/**
 * Worked out once when the module loads, with the bottom inset included. It is exported because
 * the picture page places its notice above the bar by this height.
 */
export const goSelectBarHeight = PreDimens.p140 + bottomInset();

/**
 * `EventFunc` takes the event first and the page details in a second call, both made here on each
 * use.
 */
export const trackGoSelect = () =>
  EventFunc({ name: '点击方案选配', id: 'action_decoration_click_selection' })({
    page_title: '方案效果图页',
  });

/** Leads from a picture to the visual selection. */
export const GoSelectBar = ({ onPress }: { onPress(): void }) => (
  <View style={styles.bar}>
    <View style={styles.pill}>
      <Text style={styles.text}>方案效果不满意？试试实时选配</Text>
      <DebouncedTouchable onPress={onPress} style={[PreStyles.center, styles.button]}>
        <Text style={styles.text}>去选配</Text>
      </DebouncedTouchable>
    </View>
  </View>
);

/**
 * The bar is positioned absolutely, so its parent must fill the area at whose bottom it should
 * lie.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: goSelectBarHeight,
    padding: PreDimens.p40,
  },
  pill: {
    height: PreDimens.p64,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingLeft: PreDimens.p30,
    borderRadius: PreDimens.p32,
    backgroundColor: PreColors.bgBlack,
  },
  text: { alignSelf: 'center', fontSize: PreDimens.p26, color: PreColors.white },
  button: { width: PreDimens.p200, borderRadius: PreDimens.p32, backgroundColor: PreColors.Orange.orange_2 },
});
