/*
 * Mounts the dialogs in a browser page and checks what is drawn and which callbacks run. Several
 * tests mount once and redraw with other props, so the calls counted by a mock add up across their
 * steps. The helpers query the page anew at each call, and faked timeouts let a test pass the
 * press guard without waiting.
 */
import { setBundleName } from '@kelvra/platform';
import { mount, press, wait } from '@sandbox/testing/mount';
import type { ComponentType } from 'react';
import { flushSync } from 'react-dom';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { AlertModal, type AlertModalProps } from './AlertModal';
import { AlertModalV2 } from './AlertModalV2';
import { AlertView } from './AlertView';
import { ConfirmPopUpWindow } from './ConfirmPopUpWindow';
import { PopUpWindow } from './PopUpWindow';
import { TipDialog, type TipDialogProps } from './TipDialog';
import { TwoButtonModal } from './TwoButtonModal';

beforeEach(() => {
  // Only timeouts are faked; Date and animation frames stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
  // The bundle name outlives a test: without this, "user" from the last test would stay set.
  setBundleName('decoration');
});

const buttons = () => page.getByRole('button').elements() as HTMLElement[];
const labels = () => buttons().map((button) => button.textContent);
const shows = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;
/**
 * The point lies in the corner of the window, outside the box, so the click lands on the shade.
 * flushSync makes React apply the updates before the next line checks them.
 */
const tapOutside = () => flushSync(() => (document.elementFromPoint(5, 5) as HTMLElement).click());
const back = () => flushSync(() => window.kelvraHost?.pressBack?.());

/**
 * Computed styles come as rgb texts. A colour that is not listed joins as an empty text, so the
 * comparison fails.
 */
const colours: Record<string, string> = {
  'rgb(237, 113, 0)': 'orange',
  'rgb(236, 233, 230)': 'grey',
  'rgb(255, 169, 64)': 'amber',
  'rgb(255, 255, 255)': 'white',
};

// Each row gives the colours of one button, of three, and of two drawn with `single`.
test.each<[string, ComponentType<AlertModalProps>, one: string, three: string, single: string]>([
  ['AlertView', AlertView, 'orange', 'orange grey orange', 'orange orange'],
  ['AlertModal', AlertModal, 'grey', 'grey orange orange', 'orange orange'],
  ['AlertModalV2', AlertModalV2, 'white', 'white amber amber', 'amber amber'],
])('the place of a button in %s decides its colour', (_, Alert, ...expected) => {
  const bottom = ['一', '二', '三'].map((title) => ({ title }));
  const { draw } = mount(null);
  const drawn = (count: number, single?: boolean) => {
    draw(<Alert visible contain="正文" bottom={bottom.slice(0, count)} single={single} />);
    return buttons()
      .filter(({ textContent }) => textContent !== '正文一')
      .map((button) => colours[getComputedStyle(button).backgroundColor])
      .join(' ');
  };
  expect([drawn(1), drawn(3), drawn(2, true)]).toEqual(expected);
});

test('taps outside the buttons close only the second alert modal, the back key closes both', () => {
  const close = vi.fn();
  const { draw } = mount(<AlertModal visible contain="正文" close={close} />);
  tapOutside();
  expect(close).not.toHaveBeenCalled();
  back();
  expect(close).toHaveBeenCalledTimes(1);
  draw(<AlertModalV2 visible contain="正文" close={close} />);
  tapOutside();
  (page.getByText('正文').element() as HTMLElement).click();
  back();
  // One call came from the first alert. The second adds three: a tap on the shade, one on its own
  // text and the back key.
  expect(close).toHaveBeenCalledTimes(4);
});

test('a question without a handler for its button stays as it is', () => {
  const rightClick = vi.fn();
  const { draw } = mount(<PopUpWindow showWindow title="确定取消?" leftText="算了" rightText="确认" />);
  press('算了');
  press('确认');
  draw(
    <PopUpWindow showWindow isButtonSingle singleButtonText="好" leftText="算了" rightClick={rightClick} />,
  );
  // isButtonSingle wins over leftText, and the single button reports through rightClick.
  expect(labels()).toEqual(['好']);
  press('好');
  expect(rightClick).toHaveBeenCalledOnce();
});

test('the question of a turned page covers the turned window', () => {
  const { draw } = mount(<ConfirmPopUpWindow title="放弃修改?" />);
  expect(shows('放弃修改?')).toBe(false);
  draw(<ConfirmPopUpWindow showWindow title="放弃修改?" type={ConfirmPopUpWindow.TYPE_INPUT} />);
  const { width, height } = page.getByRole('dialog').element().getBoundingClientRect();
  // The layer takes fill_height as its width and fill_width as its height, so the longer side lies
  // across.
  expect([width, height]).toEqual([812, 375]);
  expect(labels()).toHaveLength(2);
});

test.each<[string, TipDialogProps, string[]]>([
  [
    'an acknowledge text wins over a pair',
    { knowText: '知道了', leftText: '是', rightText: '否' },
    ['知道了'],
  ],
  ['a pair', { leftText: '是', rightText: '否' }, ['是', '否']],
  ['half a pair', { leftText: '是' }, []],
])('buttons of a tip: %s', (_, props, expected) => {
  mount(<TipDialog showWindow {...props} />);
  expect(labels()).toEqual(expected);
  expect(shows('温馨提示')).toBe(true);
});

test('a tip tells why it is to be closed, once for each press', () => {
  const [close, anewChoice] = [vi.fn(), vi.fn()];
  const tip = (disappear: boolean) => (
    <TipDialog
      showWindow
      isShowTitle={false}
      disappear={disappear}
      content={
        <Text>
          请联系<Text>在线客服</Text>
        </Text>
      }
      leftText="是"
      rightText="否"
      anewChoice={anewChoice}
      close={close}
    />
  );
  const { draw } = mount(tip(false));
  expect(shows('温馨提示')).toBe(false);
  tapOutside();
  expect(close).not.toHaveBeenCalled();
  draw(tip(true));
  // A tap on text inside the box must not count as one outside, or "disappear" would be listed
  // twice below.
  (page.getByText('在线客服').element() as HTMLElement).click();
  tapOutside();
  press('是');
  press('否');
  wait(1490);
  // Only 1490 ms have passed since the last press of this button, which is within the guard of
  // 1500. The ten more below end it, and the next press counts as the third call.
  press('否');
  expect(anewChoice).toHaveBeenCalledOnce();
  expect(close.mock.calls).toEqual([['disappear'], ['close']]);
  wait(10);
  press('否');
  expect(close).toHaveBeenCalledTimes(3);
});

test('a lone button of two takes the whole row, in the colours of its caller', () => {
  const { draw } = mount(<TwoButtonModal visible rightButtonText="去意已决" rightButtonBgColor="" />);
  const [button] = buttons();
  // The box is 375 less p180, here 90, which leaves 285 for the lone button. Its empty colour is
  // not undefined, so the default is skipped and the fallback orange_11 shows, listed above as
  // grey.
  expect([button.offsetWidth, colours[getComputedStyle(button).backgroundColor]]).toEqual([285, 'grey']);
  draw(<TwoButtonModal visible leftButtonText="继续" rightButtonText="去意已决" />);
  expect(buttons().map((each) => colours[getComputedStyle(each).backgroundColor])).toEqual([
    'orange',
    'orange',
  ]);
});

test('the user bundle dims the page less under its alerts', () => {
  const ground = () => getComputedStyle(document.elementFromPoint(5, 5)!).backgroundColor;
  const { draw } = mount(<AlertModalV2 visible contain="正文" />);
  expect(ground()).toBe('rgba(0, 0, 0, 0.8)');
  setBundleName('user');
  // The new name shows only because this draw renders the alert again, which reads the traits of
  // the bundle anew.
  draw(<AlertModalV2 visible contain="正文" />);
  expect(ground()).toBe('rgba(0, 0, 0, 0.6)');
});
