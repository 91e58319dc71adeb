/*
 * Draws a bottom sheet with a title, a picture, a reason and two buttons side by side. It keeps no
 * state: visibility comes in as a prop and a press only calls back, so the sheet stays up until
 * the owner passes a new value. The left button and the sheet's own close request share one
 * callback, so the owner can't tell them apart.
 */
import { BottomSheet, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import uncompleteHouse from './images/icon_house_uncomplete.png';

interface HouseAddressPromptProps {
  showWindow: boolean;
  /**
   * An empty string counts as missing too, since the fallback is chosen with ||.
   */
  title?: string;
  /** The owner would rather do it later. */
  onClickClose: () => void;
  /**
   * Runs for the right button alone. Nothing here hides the sheet afterwards; that is up to the
   * handler.
   */
  onRightClick: () => void;
}

/** Asks the owner to complete the address of the new house; the page hides the sheet and opens the editor. */
export const HouseAddressPrompt = ({
  showWindow,
  title,
  onClickClose,
  onRightClick,
}: HouseAddressPromptProps) => (
  <BottomSheet
    visible={showWindow}
    swipeToClose={false}
    shade="rgba(0,0,0,0.3)"
    onClose={onClickClose}
    style={styles.sheet}
  >
    <Text style={styles.title}>{title || '在付定金之前，我们需知道您新房的地址~'}</Text>
    <Image source={uncompleteHouse} style={styles.picture} />
    <Text style={styles.reason}>您新房的地址将登记在合同中，以保障您的合法权益</Text>
    <View style={styles.buttons}>
      <Press onPress={onClickClose} style={styles.button}>
        <Text style={styles.later}>稍后再说</Text>
      </Press>
      <View style={PreStyles.lineVertical} />
      <Press onPress={onRightClick} style={styles.button}>
        <Text style={styles.now}>去完善</Text>
      </Press>
    </View>
  </BottomSheet>
);

/**
 * The sheet centres its children, so the button row needs alignSelf 'stretch' to span the full
 * width; flex 1 on both buttons then splits it evenly around the divider.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center' },
  title: {
    marginTop: PreDimens.p60,
    marginHorizontal: PreDimens.p40,
    fontSize: PreDimens.p32,
    textAlign: 'center',
    color: PreColors.tvBlack4,
  },
  picture: { width: PreDimens.p300, height: PreDimens.p240, marginVertical: PreDimens.p40 },
  reason: {
    marginHorizontal: PreDimens.p40,
    fontSize: PreDimens.p26,
    textAlign: 'center',
    color: PreColors.warmGrey,
  },
  buttons: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    marginTop: PreDimens.p50,
    borderTopWidth: PreDimens.p1,
    borderTopColor: PreColors.line,
  },
  button: { flex: 1, height: PreDimens.p100, alignItems: 'center', justifyContent: 'center' },
  later: { fontSize: PreDimens.p30, color: PreColors.warmGrey },
  now: { fontSize: PreDimens.p30, color: PreColors.Orange.orange_4 },
});
