/*
 * Turns the name of an alert style into the DialogLook that the alert components pass on. The
 * styles build on each other by spreading: `modal` starts from alertView and `lined` from plainV2,
 * so a change to a base reaches whatever they don't override. Sizes are fixed when the look is
 * made, while body space and button faces are worked out by functions that take the content or the
 * button's index.
 */
import type { DialogLook } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { TextStyle, ViewStyle } from 'react-native';

interface ButtonFace {
  box: ViewStyle;
  label: TextStyle;
}

interface AlertStyle {
  width: number;
  textAlign: 'left' | 'center';
  /** Space above and below a body without a title. */
  bareSpace: { paddingTop: number; paddingBottom: number };
  main: ButtonFace;
  quiet: ButtonFace;
  /** The place of the quiet button among the others. */
  quietIndex: number;
  /** How every button looks where the alert is rendered with `single`. */
  single: ButtonFace;
}

const { p20, p34, p40, p60, p88, p560, p570 } = PreDimens;

const orange: ButtonFace = {
  box: { backgroundColor: PreColors.Orange.orange_4 },
  label: { color: PreColors.white },
};
const grey: ButtonFace = {
  box: { backgroundColor: PreColors.Orange.orange_11 },
  label: { color: PreColors.Orange.orange_10 },
};
const amber: ButtonFace = {
  box: { backgroundColor: PreColors.Orange.orange_2 },
  label: { color: PreColors.white },
};
const white: ButtonFace = {
  box: { backgroundColor: PreColors.white },
  label: { color: PreColors.Orange.orange_2 },
};
/**
 * Returns a new face, so the shared amber and white keep no line where they are used without one.
 */
const withLine = ({ box, label }: ButtonFace): ButtonFace => ({
  box: { ...box, borderTopWidth: 1, borderTopColor: PreColors.Grey.grey_10 },
  label,
});

const alertView: AlertStyle = {
  width: p560,
  textAlign: 'center',
  bareSpace: { paddingTop: p40, paddingBottom: p40 },
  main: orange,
  quiet: grey,
  quietIndex: 1,
  single: orange,
};

const plainV2: AlertStyle = {
  width: p570,
  textAlign: 'center',
  bareSpace: { paddingTop: p60, paddingBottom: p60 },
  main: amber,
  quiet: withLine(white),
  quietIndex: 0,
  single: { ...amber, label: { ...amber.label, fontSize: p34 } },
};

/**
 * `satisfies` checks every entry but keeps the exact keys, from which alertLook takes the names it
 * accepts.
 */
const alertStyles = {
  view: alertView,
  modal: { ...alertView, width: p570, textAlign: 'left', quietIndex: 0 },
  plain: plainV2,
  lined: { ...plainV2, bareSpace: alertView.bareSpace, main: withLine(amber) },
} satisfies Record<string, AlertStyle>;

export function alertLook(name: keyof typeof alertStyles, isSingle = false): DialogLook {
  const style: AlertStyle = alertStyles[name];
  return {
    width: style.width,
    titleLine: { width: style.width, color: PreColors.Grey.grey_10 },
    body: ({ hasTitle, hasText }) => ({
      ...(hasTitle ? { paddingTop: p20, paddingBottom: p40 } : style.bareSpace),
      paddingHorizontal: hasText ? p40 : 0,
      alignItems: style.textAlign === 'left' ? 'flex-start' : 'center',
    }),
    bodyText: { textAlign: style.textAlign },
    buttonHeight: () => p88,
    // With quietIndex 0, three buttons are quiet, main, main; with 1 they are main, quiet, main. A
    // lone button has index 0, so it is quiet in `modal` but main in `view`, unless isSingle
    // decides first.
    button: ({ index }) => {
      if (isSingle) return style.single;
      return index === style.quietIndex ? style.quiet : style.main;
    },
    pressedOpacity: 0.8,
  };
}
