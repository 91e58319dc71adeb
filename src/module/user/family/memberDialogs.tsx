/*
 * Two dialogs about family members: one asks for a new name, the other lists a member's houses.
 * Neither keeps its own visibility: they are visible while mounted, and the owner takes them away
 * when close is called or, after a rename, once it is done.
 */
import { Dimens, Toast } from 'dovra-design';
import { DialogWindow } from 'dovra-design/core';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { colors, look } from '../look';
import type { MemberHouse } from './FamilyApi';
import { Question, Sentence, shortName, WideButton } from './parts';

/** Its owner closes it once the member has the new name. */
export function RenameDialog({
  name,
  onRename,
  close,
}: {
  name?: string;
  /**
   * Gets a trimmed name of one to eight characters.
   */
  onRename(name: string): void;
  close(): void;
}) {
  // The name is only the starting value; a later change of the prop does not reach the field.
  const [typed, setTyped] = useState(name ?? '');
  function confirm() {
    // Trimming comes first, so blanks at the ends do not use up the eight characters. The field
    // accepts 30, and anything beyond eight is cut here with a toast.
    const tagName = shortName(typed.trim());
    // A name of blanks alone is empty after trimming: the dialog closes and a toast asks for a
    // name.
    if (tagName) return onRename(tagName);
    close();
    Toast.info('请输入姓名');
  }
  return (
    <Question visible onCancel={close} onConfirm={confirm}>
      <Sentence>重命名</Sentence>
      <TextInput
        aria-label="姓名"
        value={typed}
        maxLength={30}
        style={[look.text, styles.field]}
        onChangeText={setTyped}
      />
    </Question>
  );
}

/**
 * Empty entries are filtered out before they are destructured, which would throw on null. A
 * missing house name becomes a blank, so its line still holds text.
 */
export const MemberHouseListModal = ({ houseList, close }: { houseList: MemberHouse[]; close(): void }) => (
  <DialogWindow visible animation="fade" shade="rgba(0, 0, 0, 0.6)" onBack={close}>
    <View style={styles.card}>
      <ScrollView>
        {houseList.filter(Boolean).map(({ appBuildingName, appHouseName }, index) => (
          <View
            key={`${appBuildingName}${appHouseName}`}
            style={[styles.house, index < houseList.length - 1 && look.underlined]}
          >
            <Text style={look.title}>{appBuildingName}</Text>
            <Text style={look.note}>{appHouseName ?? ' '}</Text>
          </View>
        ))}
      </ScrollView>
      <WideButton text="知道了" onPress={close} />
    </View>
  </DialogWindow>
);

/**
 * The card's height is capped, so a long list scrolls inside it while the button stays in view.
 */
const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    height: Dimens.p80,
    marginTop: Dimens.p24,
    marginHorizontal: Dimens.p32,
    paddingHorizontal: Dimens.p20,
    paddingVertical: 0,
    borderRadius: Dimens.p8,
    backgroundColor: colors.pale,
  },
  card: {
    width: Dimens.p570,
    maxHeight: Dimens.fill_height / 2 - Dimens.p120,
    gap: Dimens.p16,
    padding: Dimens.p40,
    paddingTop: Dimens.p16,
    borderRadius: Dimens.p20,
    backgroundColor: 'white',
  },
  house: { gap: Dimens.p6, paddingVertical: Dimens.p24 },
});
