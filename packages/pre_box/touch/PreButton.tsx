/*
 * Turns a look's name into a finished button. `PreButton` finds the name in `buttonLooks` and
 * hands the entry, with the caller's other props, to `LookButton`, which does the drawing and
 * decides by the entry's flags which of those props count. The constants above the table are style
 * fragments that several looks spread into their own.
 */
import { PreColors, PreDimens, PreStyles } from '../resources';
import { type ButtonLook, LookButton, type LookButtonProps } from './LookButton';

const filled = { backgroundColor: PreColors.tv_light_orange };
const outlined = { borderWidth: 1, borderColor: PreColors.tv_light_orange };
/**
 * Has no background, so `big_loading`, which uses it unchanged, shows just the border, while
 * `big_normal` adds `filled`.
 */
const whole = {
  width: PreStyles.fill_width,
  height: PreDimens.p100,
  borderWidth: PreDimens.p1,
  borderColor: PreColors.tv_light_orange,
  borderRadius: 2,
};
const goldLabel = { fontSize: 15, color: PreColors.tv_light_orange };
const whiteLabel = { fontSize: 15, color: PreColors.white };

/**
 * One object stands under two names, `middle_secondary` and `secondary`, so a change here alters
 * both.
 */
const middleSecondary: ButtonLook = {
  pressColor: PreColors.transparent,
  box: { width: PreDimens.p160, height: 30, borderRadius: 2, ...outlined },
  label: goldLabel,
  takesStyle: true,
};

/**
 * `satisfies` checks each entry against `ButtonLook` but keeps the exact keys, which `keyof typeof
 * buttonLooks` needs below. A flag left out counts as off: `normal` and `small_secondary` ignore
 * the caller's style and colours.
 */
export const buttonLooks = {
  middle_normal: {
    pressColor: PreColors.bgLighOrangePress,
    box: { width: PreDimens.p160, height: 30, borderRadius: 2, marginLeft: 15, ...filled },
    label: whiteLabel,
    takesStyle: true,
  },
  middle_secondary: middleSecondary,
  secondary: middleSecondary,
  small_secondary: {
    pressColor: PreColors.transparent,
    box: { width: 76.5, height: 22, borderRadius: 2, borderWidth: 1, borderColor: '#cccccc' },
    label: goldLabel,
  },
  normal: {
    pressColor: PreColors.bgLighOrangePress,
    box: {
      width: PreDimens.p270,
      height: PreDimens.p70,
      marginTop: PreDimens.p60,
      borderRadius: 5,
      borderWidth: PreDimens.p2,
      borderColor: PreColors.bgLighOrange,
      ...filled,
    },
    label: whiteLabel,
  },
  big_normal: {
    pressColor: PreColors.bgLighOrangePress,
    box: { ...whole, ...filled },
    label: { fontSize: PreDimens.p36, color: PreColors.white },
    takesStyle: true,
    takesColors: true,
  },
  normal_loading: {
    pressColor: PreColors.tv_light_orange,
    box: {
      width: PreDimens.p306,
      height: PreDimens.p60,
      borderRadius: PreDimens.p4,
      backgroundColor: PreColors.light_orange,
    },
    label: PreStyles.tvNormalWhite,
    takesStyle: true,
    hasSpinner: true,
  },
  big_loading: {
    pressColor: PreColors.bgOrangePress,
    box: whole,
    label: { fontSize: PreDimens.p36, color: PreColors.white },
    takesStyle: true,
    takesColors: true,
    hasSpinner: true,
  },
} satisfies Record<string, ButtonLook>;

export interface PreButtonProps extends Omit<LookButtonProps, 'look'> {
  /** A name of the table of looks; any other name renders "middle_normal". */
  type?: string;
}

/**
 * Shares its name with the component, so `PreButton` as a type means the ref's handle with
 * `stopAnim`.
 */
export type PreButton = LookButton;

/**
 * `Object.hasOwn` keeps inherited names such as "toString" from passing as looks; they get
 * `middle_normal`, as does a missing type. `look` comes after the spread, so nothing in `rest` can
 * replace it.
 */
export const PreButton = ({ type = '', ...rest }: PreButtonProps) => (
  <LookButton
    {...rest}
    look={
      Object.hasOwn(buttonLooks, type)
        ? buttonLooks[type as keyof typeof buttonLooks]
        : buttonLooks.middle_normal
    }
  />
);

PreButton.BUTTON_NORMAL = 'button_normal';
PreButton.BUTTON_LOADING = 'button_loading';
PreButton.BUTTON_DISABLE = 'button_disable';
// This value and the next are keys of `buttonLooks`.
PreButton.NORMAL = 'normal';
PreButton.SECONDARY = 'secondary';
