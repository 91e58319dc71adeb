import { uncheckedRoute } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { BottomSheet, DialogWindow, Press } from 'dovra-design/core';
import { NavigatorStack, useNavigation } from 'pre_box';
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { Text, TextInput, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';

const button = (name: string, onPress: () => void) => (
  <Press onPress={onPress}>
    <Text>{name}</Text>
  </Press>
);
const dialog = (name: string) => page.getByRole('dialog', { name });
const back = () => flushSync(() => window.kelvraHost?.pressBack?.());

/** A question that leads to another one, and a field that both lie over. */
function Questions() {
  const [open, setOpen] = useState<string>();
  const [isSure, setIsSure] = useState(false);
  return (
    <View style={{ zIndex: 5000 }}>
      <TextInput aria-label="面积" />
      {button('删除', () => setOpen('确定吗'))}
      <DialogWindow visible={open !== undefined} label={open} shade="gray" onBack={() => setOpen(undefined)}>
        <TextInput aria-label="原因" />
        {button('确定', () => setIsSure(true))}
        <DialogWindow visible={isSure} label="真的吗" shade="gray" onBack={() => setIsSure(false)}>
          {button('真的', () => {
            setIsSure(false);
            setOpen(undefined);
          })}
        </DialogWindow>
      </DialogWindow>
    </View>
  );
}

test('a dialog lies over its page and the dialogs before it, and alone gets the focus and the back key', async () => {
  const open = await openScreen(Questions, { isAbove: true });
  await page.getByRole('button', { name: '删除' }).click();
  await userEvent.keyboard('{Tab}一');
  await expect.element(page.getByRole('textbox', { name: '原因' })).toHaveValue('一');
  press('确定');
  for (let count = 0; count < 4; count++) {
    await userEvent.keyboard('{Tab}');
    const { activeElement } = document;
    expect(activeElement === document.body || dialog('真的吗').element().contains(activeElement)).toBe(true);
  }
  expect(document.elementFromPoint(100, 400)).toSatisfy((top: Element) =>
    dialog('真的吗').element().contains(top),
  );
  await userEvent.keyboard('{Escape}');
  expect(dialog('真的吗').query()).toBeNull();
  back();
  expect(dialog('确定吗').query()).toBeNull();
  expect(document.activeElement?.textContent).toBe('删除');
  expect(open()).toHaveLength(2);
});

const PageWithSheet = () => (
  <BottomSheet visible swipeToClose={false}>
    <Text style={{ height: 200, width: 375 }}>分享到</Text>
  </BottomSheet>
);

test('on an iPhone a finger that swipes over a dialog leaves the page below it', async () => {
  await startHost({ os: 'ios' });
  const open = await openScreen(PageWithSheet, { isAbove: true });
  const sheet = await eventually(() => page.getByText('分享到').element());
  await drag(sheet, 250, 0);
  expect(open()).toHaveLength(2);
  expect(sheet.getBoundingClientRect().x).toBe(0);
});

const close = vi.fn();
const PageWithForm = () => (
  <DialogWindow visible label="地址" onBack={close}>
    <TextInput aria-label="楼栋" />
  </DialogWindow>
);

test('a dialog keeps what was typed while another page covers it, and takes no back key there', async () => {
  await openScreen(PageWithForm);
  await eventually(() => page.getByRole('textbox').fill('12'));
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Other'));
  await eventually(() => expect(dialog('地址').query()).toBeNull());
  back();
  expect(close).not.toHaveBeenCalled();
  NavigatorStack.currentNavigator()?.goBack();
  await expect.element(page.getByRole('textbox', { name: '楼栋' })).toHaveValue('12');
  back();
  expect(close).toHaveBeenCalledOnce();
});

function BreakingAtTap() {
  const navigation = useNavigation();
  const [isBroken, setIsBroken] = useState(false);
  if (isBroken) throw new Error('expected by this test');
  return button(`坏在${navigation?.state.routeName}`, () => setIsBroken(true));
}

const PageWithBreakingDialog = () => (
  <DialogWindow visible>
    <DialogWindow visible>
      <BreakingAtTap />
    </DialogWindow>
  </DialogWindow>
);

test('a dialog knows the page that opens it, and one that breaks takes no other page along', async () => {
  const open = await openScreen(PageWithBreakingDialog, { isAbove: true });
  await eventually(() => press('坏在Screen'));
  await eventually(() => press('返回'));
  await eventually(() => expect(open()).toHaveLength(1));
});
