/*
 * Checks the two stage displays by the computed colours of their names, which stand for the state
 * each stage was given. One test covers the order of precedence among the flags, the other the
 * copy of the list taken on mount.
 */
import { mount } from '@sandbox/testing/mount';
import { expect, test } from 'vitest';
import { StatusComponent, type StatusStage } from './StatusComponent';
import { Step } from './Step';

/**
 * Finds the rendered texts by their dir attribute, in page order.
 */
const names = () => [...document.querySelectorAll('[dir=auto]')];
const colorOf = (name: Element) => getComputedStyle(name).color;

test('a cancelled stage of the bar counts as such even if it was reached', () => {
  const states = [
    { isActive: true, isCancel: true },
    { isActive: true, isCancel: false },
    { isActive: false, isCancel: false },
  ];
  mount(<Step stepArr={states.map((state, index) => ({ ...state, name: `阶段${index}` }))} />);
  expect(names().map(colorOf)).toEqual(['rgb(153, 153, 153)', 'rgb(188, 176, 156)', 'rgb(128, 128, 128)']);
});

test('a status line shows the stages that it began with, if there are three', () => {
  const stage = (name: string, isOpen = false): StatusStage => ({ name, isOpen });
  const { draw } = mount(<StatusComponent dataList={[stage('付款'), stage('发货')]} />);
  expect(names()).toEqual([]);

  const stages = [stage('付款'), stage('发货'), stage('完成', true)];
  // The key differs from the first drawing, so this is a fresh mount; the next drawing repeats the
  // key and keeps the old stages.
  draw(<StatusComponent key="order" dataList={stages} />);
  draw(<StatusComponent key="order" dataList={stages.map(({ name }) => stage(name, true))} />);
  const [reached, open] = ['rgb(179, 161, 132)', 'rgb(153, 153, 153)'];
  // The first stage looks reached although it is not open, and the second stays grey although the
  // last drawing opened it.
  expect(names().map(colorOf)).toEqual([reached, open, reached]);
});
