/*
 * Asks whether to submit although the upgrade rights are not used up, showing their worth next to
 * the amount used so far. It compares nothing itself: the caller decides when to show it and
 * passes both amounts. One button submits, and every other way out, including the back key and a
 * tap on the shade, counts as wanting to choose more.
 */
import { DialogBox, type DialogLook, DialogWindow } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Pressable, StyleSheet, Text } from 'react-native';

interface RightsUpgradeReminderProps {
  showWindow?: boolean;
  /**
   * Printed as it is, without grouping; if it is undefined, only the unit 元 remains.
   */
  upGradeCouponAmount?: number;
  /** What has been chosen against the rights so far. */
  upgradeDisAmount?: number;
  /** Submit all the same. */
  leftButton(): void;
  /** Think again; also a tap anywhere but on the buttons. */
  rightButton(): void;
}

const { Orange, Brown } = PreColors;

const look: DialogLook = {
  width: PreDimens.fill_width - PreDimens.p180,
  titleLine: { width: PreDimens.fill_width - PreDimens.p260, color: PreColors.line },
  body: () => ({ paddingVertical: PreDimens.p36 }),
  buttonHeight: () => PreDimens.p90,
  // `index` follows the order of `bottom` below, so 0 is the submit button. Swapping the buttons
  // there would swap their colours too.
  button: ({ index }) =>
    index === 0
      ? { box: { backgroundColor: Orange.orange_4 }, label: { color: PreColors.white } }
      : { box: { backgroundColor: Orange.orange_11 }, label: { color: Brown.brown_1 } },
  pressedOpacity: 0.8,
};

/** Stops a member who is about to submit with upgrade rights left. The caller hides it. */
export function RightsUpgradeReminder(props: RightsUpgradeReminderProps) {
  const { showWindow, upGradeCouponAmount, upgradeDisAmount, leftButton, rightButton } = props;
  // Since nothing is rendered while hidden, the window below can have `visible` fixed to true.
  if (!showWindow) return null;
  const body = (
    <>
      <Text style={styles.line}>
        您有价值 <Text style={styles.rights}>{upGradeCouponAmount}元</Text> Kel升级权益
      </Text>
      <Text style={[PreStyles.tvSmallGrayLight, styles.use]}>可用于抵扣软硬装选配</Text>
      <Text style={styles.line}>
        当前已选配 <Text style={styles.used}>{upgradeDisAmount}元</Text>，尚未满额
      </Text>
      <Text style={styles.hint}>{'建议充分使用该权益进行更多选配\n若您确认不使用，也可直接提交方案'}</Text>
    </>
  );
  // The `Pressable` around the box makes a tap on its text act like a tap on the shade, while the
  // buttons inside handle their own taps. `accessible={false}` keeps it from merging the whole
  // dialog into one element for screen readers, which would hide the buttons from them.
  return (
    <DialogWindow visible shade="rgba(0,0,0,0.7)" onShadePress={rightButton} onBack={rightButton}>
      <Pressable accessible={false} onPress={rightButton}>
        <DialogBox
          look={look}
          title="Kel升级权益使用提醒"
          contain={body}
          bottom={[
            { title: '确认提交', onPress: leftButton },
            { title: '我再想想', onPress: rightButton },
          ]}
        />
      </Pressable>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  rights: { fontWeight: 'bold', color: Orange.orange_4 },
  used: { fontWeight: 'bold', color: Brown.brown_1 },
  use: { marginTop: PreDimens.p8, marginBottom: PreDimens.p24 },
  hint: {
    marginTop: PreDimens.p24,
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p38,
    textAlign: 'center',
    color: PreColors.warmGrey,
  },
});
