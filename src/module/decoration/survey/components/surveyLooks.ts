import { Colors, Dimens } from 'dovra-design';
import { StyleSheet } from 'react-native';

export const surveyTitle = 'Tavora用户调查问卷';
export const accent = '#FFA940';
export const paleAccent = '#FFF6E9';

export const looks = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  heading: { fontSize: Dimens.p36, fontWeight: 'bold', color: Colors.Dark },
  text: { fontSize: Dimens.p28, lineHeight: Dimens.p44, color: Colors.Dark },
  note: { fontSize: Dimens.p24, lineHeight: Dimens.p38, color: Colors.LightDark },
  accent: { color: accent },
  centered: { textAlign: 'center' },
});
