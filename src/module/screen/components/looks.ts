import { Colors } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

export const red = PreColors.Red.red_1;

export const looks = StyleSheet.create({
  fill: { flex: 1 },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  inline: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p10 },
  underlined: { borderBottomWidth: PreDimens.PIXEL, borderBottomColor: Colors.Thin },
  name: { fontSize: PreDimens.p30, fontWeight: 'bold', color: Colors.Dark },
  text: { fontSize: PreDimens.p28, color: Colors.Dark },
  note: { fontSize: PreDimens.p24, color: Colors.LightDark },
  white: { fontSize: PreDimens.p24, color: Colors.White },
  orange: { color: Colors.Orange },
  card: {
    flex: 1,
    borderWidth: PreDimens.PIXEL,
    borderColor: Colors.Thin,
    borderRadius: PreDimens.p12,
    overflow: 'hidden',
    backgroundColor: Colors.White,
  },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
