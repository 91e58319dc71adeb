import { Colors, Dimens } from 'dovra-design';
import { StyleSheet } from 'react-native';

export const subjectStyles = StyleSheet.create({
  row: {
    paddingHorizontal: Dimens.p20,
    paddingTop: Dimens.p30,
    paddingBottom: Dimens.p16,
    backgroundColor: Colors.White,
  },
  title: { marginTop: Dimens.p20, fontSize: Dimens.p32, fontWeight: 'bold', color: Colors.Dark },
  text: { marginTop: Dimens.p10, fontSize: Dimens.p26, lineHeight: Dimens.p40, color: Colors.LightDark },
  icon: { width: Dimens.p32, height: Dimens.p32, marginRight: Dimens.p8 },
});
