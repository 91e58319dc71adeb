/*
 * Lets the user tick several screens and hands the ticked ones to `actionButton`. The choice is
 * kept together with the list it was made from, so a newly loaded list brings a new first choice.
 */
import { Toast } from 'dovra-design';
import { useState } from 'react';
import { ScreenSheet } from '../components/ScreenSheet';
import type { Closable } from '../components/Sheet';
import type { Screen } from '../records';
import { isApproved, isUsable } from '../service/screens';

interface ScreenPickerSheetProps extends Closable {
  screens: Screen[];
  actionButton(chosen: Screen[]): void;
}

/** The only screen that is online and approved comes chosen. */
function firstChoice(screens: Screen[]) {
  const usable = screens.filter(isUsable);
  return { screens, chosen: usable.length === 1 ? usable : [] };
}

/** An offline screen can be chosen too: it gets the picture when it is back. */
export function ScreenPickerSheet({ screens, actionButton, ...sheet }: ScreenPickerSheetProps) {
  const [choice, setChoice] = useState(() => firstChoice(screens));
  // `isChosen` compares objects, so a choice from the old list would not match the new one.
  if (choice.screens !== screens) setChoice(firstChoice(screens));
  const { chosen } = choice;
  const isChosen = (screen: Screen) => chosen.includes(screen);

  const toggle = (tapped: Screen) => {
    if (!isApproved(tapped)) return Toast.info('设备绑定尚未完成审核');
    // Flips only the tapped screen and keeps the list's order: with a chosen among a, b and c, a
    // tap on b gives a and b.
    setChoice({ screens, chosen: screens.filter((screen) => isChosen(screen) !== (screen === tapped)) });
  };
  const finish = () => {
    // When no screen is usable, an empty choice simply closes the sheet.
    if (!chosen.length && screens.some(isUsable)) return Toast.info('请先选择设备！');
    sheet.onClose();
    if (chosen.length) actionButton(chosen);
  };
  return (
    <ScreenSheet
      {...sheet}
      role="checkbox"
      screens={screens}
      isChosen={isChosen}
      onTap={toggle}
      onDone={finish}
    />
  );
}
