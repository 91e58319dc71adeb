import { Dimens } from 'dovra-design';
import { StyleSheet } from 'react-native';

export const colors = {
  ink: '#404040',
  grey: '#919191',
  faint: '#BFBFBF',
  line: '#E3E3E3',
  pale: '#F9F9F9',
  amber: '#FFA940',
  paleAmber: '#FFE7BA',
  orange: '#FA8C16',
  red: '#F5222D',
} as const;

export const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  palePage: { flex: 1, backgroundColor: colors.pale },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  backdrop: { position: 'absolute', top: 0, width: '100%', height: '100%' },
  underlined: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  title: { fontSize: Dimens.p32, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: Dimens.p28, color: colors.ink },
  note: { fontSize: Dimens.p24, color: colors.grey },
  orange: { color: colors.orange },
  red: { color: colors.red },
  white: { color: 'white' },
});
