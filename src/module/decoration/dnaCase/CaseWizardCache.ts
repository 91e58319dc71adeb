import { readJson } from '@/component/common/utils/readJson';
import type { WizardRun } from './CaseWizardState';

export const WizardCacheUtil = {
  save: ({ state, update }: WizardRun, key: string, value: unknown): void =>
    update({ cache: { ...state.cache, [key]: value } }),
  read: <Value>({ state }: WizardRun, key: string): Value | undefined =>
    state.cache[key] as Value | undefined,
  remove: (run: WizardRun, key: string): void => WizardCacheUtil.save(run, key, undefined),
};

/** The key of the scheme's price before any furniture was replaced. */
export const PRICE_KEY = 'price';

type GetText = (run: WizardRun) => string | undefined;
type Entry<Name extends string> = Record<`save${Name}`, (run: WizardRun, text: string) => void> &
  Record<`get${Name}`, GetText> &
  Record<`remove${Name}`, (run: WizardRun) => void>;

const entry = <Name extends string>(name: Name, key: string) =>
  ({
    [`save${name}`]: (run: WizardRun, text: string) => WizardCacheUtil.save(run, key, text),
    [`get${name}`]: (run: WizardRun) => WizardCacheUtil.read(run, key),
    [`remove${name}`]: (run: WizardRun) => WizardCacheUtil.remove(run, key),
  }) as Entry<Name>;

/** What the steps of a run leave for later ones, as JSON: whoever reads it may change its copy. */
export const CaseWizardCache = {
  ...entry('SelectedCase', 'selectedCase'),
  ...entry('UserInfo', 'userInfo'),
  ...entry('UpdatePatchInfo', 'updatePatchInfo'),
  ...entry('AddBagInfo', 'addbagInfo'),
};

/** `readEntry<CaseEntry>(CaseWizardCache.getSelectedCase, run)`; undefined when there is none. */
export const readEntry = <Value extends object>(get: GetText, run: WizardRun): Value | undefined =>
  readJson<Value>(get(run));
