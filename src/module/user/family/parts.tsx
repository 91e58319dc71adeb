/*
 * Small building blocks that the family pages and dialogs share: buttons, tick boxes, avatars, a
 * question dialog, and helpers for names and click tracking. The components keep no state; what
 * they show comes from props and presses go back to the owner. Name cutting relies on the same
 * rule as the invitation model, so a name shown as short enough is also sent unchanged.
 */
import { Dimens, Toast } from 'dovra-design';
import { FootBar, Picture, Press } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AlertModalV2 } from '@/component/dialog/AlertModalV2';
import { EventFunc } from '@/services/tracking';
import { colors, look } from '../look';
import * as FamilyImages from './FamilyImages';
import { cutName } from './invitationRules';

/**
 * The toast appears only if something was cut: "12345678" passes silently, while "123456789"
 * becomes "12345678" with a toast.
 */
export function shortName(name: string): string {
  const short = cutName(name);
  if (short !== name) Toast.info('受邀者姓名最多可填八位');
  return short;
}

/** Gives the click tracker of the page with this number. */
export const clicksOf = (pageNumber: string) => (name: string, id: string) =>
  void EventFunc({ name, id })({ id: pageNumber });

/**
 * Without a uri there is no source at all, and the null fallback leaves the space empty.
 */
export const Avatar = ({ uri }: { uri?: string }) => (
  <Picture fallback={null} source={uri ? { uri } : undefined} style={styles.avatar} />
);

interface TickBoxProps {
  label?: string;
  isTicked?: boolean;
  /**
   * Shows the fixed picture and blocks presses, whatever isTicked says.
   */
  isFixed?: boolean;
  onPress(): void;
}

/**
 * The picture looks at isFixed first, but aria-checked follows isTicked alone. A fixed box that
 * should be announced as checked therefore needs both.
 */
export const TickBox = ({ label, isTicked, isFixed, onPress }: TickBoxProps) => (
  <Press
    role="checkbox"
    aria-label={label}
    aria-checked={!!isTicked}
    disabled={isFixed}
    style={styles.tickBox}
    onPress={onPress}
  >
    <Image
      source={isFixed ? FamilyImages.fixed : isTicked ? FamilyImages.ticked : FamilyImages.unticked}
      style={styles.tick}
    />
  </Press>
);

/**
 * Takes the room of a tick box, so rows without one line up with the others.
 */
export const TickSpace = () => <View style={styles.tickBox} />;

export const AddEntry = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Press guard={500} style={[look.row, styles.add]} onPress={onPress}>
    <Image source={FamilyImages.add} style={styles.avatar} />
    <Text style={[look.text, styles.grey]}>{text}</Text>
  </Press>
);

interface WideButtonProps {
  text: string;
  isOutlined?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/**
 * Later styles win: the disabled background covers the outlined one, and the caller's style can
 * override both.
 */
export const WideButton = ({ text, isOutlined, disabled, style, onPress }: WideButtonProps) => (
  <Press
    guard={500}
    disabled={disabled}
    style={[look.centred, styles.button, isOutlined && styles.outlined, disabled && styles.disabled, style]}
    onPress={onPress}
  >
    <Text style={[look.title, isOutlined ? look.orange : look.white]}>{text}</Text>
  </Press>
);

export const Footer = ({ children }: { children?: ReactNode }) => (
  <FootBar style={styles.footer}>{children}</FootBar>
);

interface QuestionProps {
  /**
   * The owner has to set this to false in its handlers, as pressing a button changes nothing here.
   */
  visible: boolean;
  children: ReactNode;
  /** Without it there is one button. */
  onCancel?(): void;
  /**
   * This button comes last, after the cancel button if there is one.
   */
  onConfirm(): void;
}

/** Only its buttons close it. */
export const Question = ({ visible, children, onCancel, onConfirm }: QuestionProps) => (
  <AlertModalV2
    visible={visible}
    single={!onCancel}
    contain={() => children}
    bottom={[
      ...(onCancel ? [{ title: '取消', onPress: onCancel }] : []),
      { title: '确定', onPress: onConfirm },
    ]}
  />
);

export const Sentence = ({ children }: { children: ReactNode }) => (
  <Text style={[look.text, styles.sentence]}>{children}</Text>
);

/**
 * The avatar's and the button's radius is half their height, which makes a circle and a pill.
 */
const styles = StyleSheet.create({
  avatar: { width: Dimens.p96, height: Dimens.p96, marginRight: Dimens.p24, borderRadius: Dimens.p48 },
  tickBox: { width: Dimens.p68, height: Dimens.p96, justifyContent: 'center' },
  tick: { width: Dimens.p40, height: Dimens.p40 },
  add: { paddingHorizontal: Dimens.p40, paddingVertical: Dimens.p32 },
  grey: { color: colors.grey },
  button: { height: Dimens.p92, borderRadius: Dimens.p46, backgroundColor: colors.amber },
  outlined: { borderWidth: 1, borderColor: colors.amber, backgroundColor: 'white' },
  disabled: { backgroundColor: colors.paleAmber },
  footer: {
    gap: Dimens.p24,
    paddingHorizontal: Dimens.p40,
    paddingTop: Dimens.p20,
    paddingBottom: Dimens.p40,
  },
  sentence: { paddingHorizontal: Dimens.p32, lineHeight: Dimens.p44, textAlign: 'center' },
});
