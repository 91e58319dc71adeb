import { Button, type ButtonProps } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

const { p20, p30, p100 } = PreDimens;

export const sheetStyles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: p20,
    borderTopRightRadius: p20,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: p30 },
  button: { width: '100%', height: p100, borderRadius: 0 },
});

/** Across the foot of a sheet or a page. */
export const FootButton = (props: ButtonProps) => (
  <FootBar>
    <Button {...props} style={sheetStyles.button} />
  </FootBar>
);
