/*
 * Draws the card's row of buttons and passes the link and label of the pressed one to
 * `pushAndAction`. Order carries meaning, as the last button gets the filled look.
 */
import { Dimens } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { feedColors } from '../feedColors';
import type { CoreButton } from '../model/homeAdaptors';
import type { PushAndAction } from './PushAndAction';

interface CoreButtonsProps {
  actionType?: number;
  /** The main one stands last. */
  buttons: CoreButton[];
  pushAndAction: PushAndAction;
}

export function CoreButtons({ actionType, buttons, pushAndAction }: CoreButtonsProps) {
  // Without buttons the row's top margin goes too.
  if (!buttons.length) return null;
  // For action type 3 with two buttons, the first gets 3/8 of the width left by the gap and the
  // main one 5/8; otherwise two buttons share it equally. The maximum width still caps each.
  const shares = actionType === 3 && buttons.length === 2 ? [3, 5] : [1, 1];
  return (
    <View style={styles.row}>
      {buttons.map(({ copywriting, openUrl }, index) => {
        // A single button is also the last, so it is drawn as the main one.
        const isMain = index === buttons.length - 1;
        return (
          <PreTouchView
            key={copywriting}
            onPress={() => pushAndAction(openUrl, copywriting)}
            style={[styles.button, isMain && styles.main, { flex: shares[index] }]}
          >
            <Text numberOfLines={1} style={[styles.text, isMain && styles.mainText]}>
              {copywriting}
            </Text>
          </PreTouchView>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Dimens.p30, marginTop: Dimens.p32 },
  button: {
    maxWidth: Dimens.p480,
    height: Dimens.p102,
    borderRadius: Dimens.p51,
    borderWidth: Dimens.p2,
    borderColor: feedColors.orange,
    alignItems: 'center',
    justifyContent: 'center',
  },
  main: {
    backgroundColor: feedColors.orange,
    boxShadow: `0 ${Dimens.p8}px ${Dimens.p24}px rgba(255,169,64,0.45)`,
  },
  text: { marginHorizontal: Dimens.p12, fontSize: Dimens.p32, fontWeight: 'bold', color: feedColors.orange },
  mainText: { color: 'white' },
});
