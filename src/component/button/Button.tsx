import { type ButtonLook, buttonLooks, LookButton, type LookButtonProps, PreDimens } from 'pre_box';

export { AnimLoadingComponent as LoadingSpinner } from 'pre_box';

const { big_loading, big_normal, middle_normal, middle_secondary, normal, normal_loading, small_secondary } =
  buttonLooks;

const secondary: ButtonLook = {
  ...middle_secondary,
  box: {
    ...middle_secondary.box,
    width: PreDimens.p270,
    height: PreDimens.p70,
    marginTop: PreDimens.p60,
    borderRadius: 5,
  },
};

const looks: Record<string, ButtonLook> = {
  '': normal,
  secondary,
  big_normal,
  big_loading,
  middle_normal: { ...middle_normal, box: { ...middle_normal.box, width: 83 }, takesStyle: false },
  middle_secondary: { ...middle_secondary, box: { ...middle_secondary.box, width: 83 } },
  small_secondary,
  normal_loading: { ...normal_loading, takesStyle: false },
};

interface ButtonProps extends Omit<LookButtonProps, 'look' | 'delay'> {
  /** A name of the table of looks; any other value renders nothing. */
  type?: string;
}

export type Button = LookButton;

/** A text button of the older pages. It takes every press. */
export const Button = ({ type, ...rest }: ButtonProps) =>
  type !== undefined && Object.hasOwn(looks, type) ? (
    <LookButton {...rest} look={looks[type]} delay={0} />
  ) : null;

Button.NORMAL = '';
Button.SECONDARY = 'secondary';
/** Names of the states that pages keep for their main button. */
Button.BUTTON_NORMAL = 'button_normal';
Button.BUTTON_LOADING = 'button_loading';
Button.BUTTON_DISABLE = 'button_disable';
