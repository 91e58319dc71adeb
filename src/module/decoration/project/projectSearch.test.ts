import { expect, test } from 'vitest';
import { buildingSearch as steps } from './ProductProgramAction';
import { matchesQuery } from './projectSearch';

test.for([
  ['Park Lane', 'pL', true],
  ['Park Lane', 'lp', false],
  ['紫麓山居', '紫居', true],
  ['紫麓山居', '居居', false],
  ['紫麓山居', '.*', false],
  ['A区(东)', '(', true],
  ['', 'a', false],
  ['', '', true],
] as const)('"%s" matches "%s": %s', ([name, query, isMatch]) => {
  expect(matchesQuery(name, query)).toBe(isMatch);
});

const companies = [
  {
    companyId: 1,
    companyName: '杭州',
    buildingInfoList: [{ buildingName: '云栖澜庭' }, { buildingName: '映月府' }],
  },
  { companyId: 2, companyName: '南京', buildingInfoList: [{ buildingName: '江心云岸' }] },
  { companyId: 3, companyName: '三亚' },
];

type State = typeof steps.initial;
type Step = (state: State) => Partial<State>;
const type =
  (text: string): Step =>
  (state) =>
    steps.search(state, text);
const choose =
  (position: number): Step =>
  (state) =>
    steps.chooseGroup(state, state.regionList[position]);
const { toggleGroups, focus, close } = steps;
const all = '杭州 南京 三亚';

test.for<[string, Step[], string | false, string]>([
  ['the left part opens the regions', [toggleGroups], `所有地区 ${all}`, all],
  ['and closes them', [toggleGroups, toggleGroups], false, all],
  ['but not in search mode', [type('云'), toggleGroups], `所有地区 ${all}`, all],
  ['a region narrows the list', [toggleGroups, choose(2)], false, '南京'],
  ['all regions widen it again', [choose(2), choose(0)], false, all],
  ['focus alone opens nothing', [focus], false, all],
  ['a search leaves the list alone', [type('云')], '云栖澜庭 江心云岸', all],
  ['a region narrows the matches only', [type('云'), toggleGroups, choose(2)], '江心云岸', all],
  ["an empty text lists the region's buildings", [choose(1), type('')], '云栖澜庭 映月府', '杭州'],
  ['focus brings the last search back', [type('月'), close, focus], '映月府', all],
])('%s', ([, taken, overlay, list]) => {
  let state = { ...steps.initial, ...steps.loaded(companies) };
  for (const step of taken) state = { ...state, ...step(state) };
  expect(state.isShowList && state.showList.map(({ name }) => name).join(' ')).toBe(overlay);
  expect(state.dataList.map(({ companyName }) => companyName).join(' ')).toBe(list);
});
