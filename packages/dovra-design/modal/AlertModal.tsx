/*
 * Gives the shared alert window one fixed look, with amber as its accent; everything else passes
 * through from the caller's props.
 */
import { type AlertProps, AlertWindow } from '../core/overlay/AlertWindow';
import type { DialogLook } from '../core/overlay/DialogBox';
import { Dimens } from '../resources/Dimens';

const amber = '#FFA940';

const look: DialogLook = {
  width: Dimens.p570,
  titleLine: { width: Dimens.p570, color: '#f5f5f5' },
  body: ({ hasTitle, hasText }) => ({
    paddingTop: hasTitle ? Dimens.p20 : Dimens.p60,
    paddingBottom: Dimens.p40,
    paddingHorizontal: hasText ? Dimens.p40 : 0,
  }),
  buttonHeight: (count) => (count === 1 ? Dimens.p100 : Dimens.p88),
  button: ({ index, count }) => {
    if (count === 1)
      return { box: { backgroundColor: amber }, label: { color: 'white', fontSize: Dimens.p34 } };
    // Reached with two or more buttons: of three, 1 and 2 are filled amber, while 0 falls through
    // to a plain box with a top line and amber text.
    if (index > 0) return { box: { backgroundColor: amber }, label: { color: 'white' } };
    return { box: { borderTopWidth: 1, borderColor: '#F5F5F5' }, label: { color: amber } };
  },
  pressedOpacity: 0.8,
};

export type AlertModalProps = AlertProps;

export const AlertModal = (props: AlertModalProps) => <AlertWindow {...props} look={look} />;
